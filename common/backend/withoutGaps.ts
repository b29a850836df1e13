import type { FetchResult } from '@apollo/client'

export type Data = Record<string, unknown> | null | undefined
export type Errors = NonNullable<FetchResult['errors']>

/** The data with what was told last in the place of each part that the errors name, however deep it lies. */
export function withoutGaps(data: Data, last: Data, errors: Errors) {
  if (!data) return last ?? data
  // An error that names no part may mean each that is missing.
  const paths = errors.flatMap(({ path }) => (path ? [path] : Object.keys(data).map(name => [name])))
  return paths.reduce<Data>((filled, path) => withPartAt(filled, last, path) as Data, data)
}

/** Where the part at the path cannot be null, its error has emptied the next one around it that can. */
function withPartAt(whole: unknown, last: unknown, [step, ...rest]: readonly (string | number)[]): unknown {
  if (whole === null || whole === undefined) return last ?? whole
  if (step === undefined || !isRecord(whole) || !isRecord(last) || idOf(whole) !== idOf(last)) return whole
  const part = withPartAt(whole[step], partOfLast(whole, last, step), rest)
  if (part === whole[step]) return whole
  if (Array.isArray(whole)) return whole.map((member, index) => (index === step ? part : member))
  // With something old in it, the whole is as old.
  return { ...whole, [step]: part, ...('_updatedAt' in last && { _updatedAt: last._updatedAt }) }
}

type Parts = Record<string | number, unknown>

const isRecord = (value: unknown): value is Parts => typeof value === 'object' && value !== null

const idOf = (part: Parts | undefined | null) =>
  part?.id ??
  part?.liftId ??
  part?.trailId ??
  part?.livePageReference ??
  part?.categoryId ??
  part?.sectionId ??
  placesOf(part)

/** Snow reports have no id, but name the places where the snow was measured. */
function placesOf(part: Parts | undefined | null): unknown {
  if (Array.isArray(part?.reports)) return part.reports.map(placesOf).join()
  return isRecord(part?.location) ? part.location.title : undefined
}

/** In a list that has changed meanwhile, only an id tells which member is which. */
function partOfLast(whole: Parts, last: Parts, step: string | number) {
  if (!Array.isArray(whole) || !Array.isArray(last)) return last[step]
  const member = whole[Number(step)]
  const id = idOf(member)
  if (id) return last.find(other => idOf(other) === id)
  const other = whole.length === last.length ? last[Number(step)] : undefined
  const otherId = idOf(other)
  const isAnother = member
    ? member.__typename !== other?.__typename
    : otherId && whole.some(part => idOf(part) === otherId)
  return isAnother ? undefined : other
}
