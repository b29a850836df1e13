/**
 * Data names pictures and pages of this server by path alone. The guest's device needs the whole address, and only the
 * request tells by which one it reaches this machine.
 */
export function atOrigin<T>(value: T, origin: string) {
  return typeof value === 'string' && /^\/(images|pages|pay|uploads)\//.test(value) ? origin + value : value
}
