/** Writes a path with numbers no finer than anybody can see. */
export function path(parts: TemplateStringsArray, ...values: (number | string)[]) {
  const texts = values.map(value => (typeof value === 'number' ? String(Math.round(value * 10) / 10) : value))
  return String.raw({ raw: parts }, ...texts)
}
