export const isDefined = <T>(value: T | undefined): value is T => value !== undefined
export const isNonNull = <T>(value: T | null): value is T => value !== null
export const isNonNullable = <T>(value: T): value is NonNullable<T> => value !== undefined && value !== null

export function isJsonString(text: string) {
  try {
    JSON.parse(text)
    return true
  } catch {
    return false
  }
}

/** Ends a switch over a closed set of cases: a case without a branch does not compile. */
export function assertNever(value: never, mode?: 'throw', message = 'Unexpected value in switch') {
  if (mode === 'throw') throw new Error(`${message}: ${value}`)
}

/** An absolute web address. */
export const isUrl = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\/[^\s/?#]+\S*$/i.test(value)

export const isValidEmailAddress = (value: unknown) =>
  typeof value === 'string' && /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(value)

export const isValidPhoneNumber = (value: unknown) => typeof value === 'string' && /^\+[\d ]/.test(value)

export const matchStringToRegexSafely = (text: unknown, expression: RegExp): RegExpMatchArray | null =>
  typeof text === 'string' ? text.match(expression) : null

interface MapLocation {
  lon?: number | null
  lat?: number | null
  zoom?: number | null
}

export function getValidatedExploreLocationObject(location?: MapLocation | null) {
  const lon = location?.lon ?? 0
  const lat = location?.lat ?? 0
  return { lon, lat, zoom: location?.zoom ?? undefined, isValidLocation: lon !== 0 && lat !== 0 }
}
