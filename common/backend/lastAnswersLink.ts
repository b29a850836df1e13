import { ApolloLink } from '@apollo/client'
import { getMainDefinition } from '@apollo/client/utilities'
import { isNonNullable } from 'common/base/guards'
import { compareStructural } from 'mobx'
import { type Data, type Errors, withoutGaps } from './withoutGaps'

interface LastAnswer {
  data: Data
  /** The errors of parts that were never told, so that nothing can be said to be gone. */
  untold: Errors
  /** That of the last answer without errors, if there was one. */
  turn: number
  /** By part: when it was last asked for and needed nothing that was told before. */
  times: Record<string, number>
}

/** By question: what the backend has told last. */
export type LastAnswers = Map<string, LastAnswer>

export interface LastAnswersContext {
  lastAnswers?: LastAnswers
  /** The part that only a new answer can tell. */
  momentary?: string
}

/** Brings into what was told before what a change has just answered, for where no newer answer comes. */
export function amendAnswers(
  lastAnswers: LastAnswers,
  amend: (data: Record<string, unknown>) => Record<string, unknown>,
) {
  for (const [question, last] of [...lastAnswers]) {
    if (last.data) lastAnswers.set(question, { ...last, data: amend(last.data) })
  }
}

export const questionOf = (operationName: string, variables: Record<string, unknown> = {}) =>
  JSON.stringify([operationName, variables])

let turns = 0

/**
 * For questions whose context has `lastAnswers`. An older answer that comes late gives way to the newer one, and a part
 * that the backend could not tell this time to what it has told before.
 */
export const lastAnswersLink = new ApolloLink((operation, forward) => {
  const { lastAnswers, momentary }: LastAnswersContext = operation.getContext()
  const definition = getMainDefinition(operation.query)
  const isQuery = 'operation' in definition && definition.operation === 'query'
  if (!lastAnswers || !isQuery) return forward(operation)
  const question = questionOf(operation.operationName, operation.variables)
  const turn = ++turns
  // An answer can lie in a locked phone until the next morning.
  const time = Date.now()
  return forward(operation).map(answer => {
    const last = lastAnswers.get(question)
    if (last && last.turn > turn) return { data: last.data }

    const errors = answer.errors ?? []
    const data = withKnownParts(
      withoutGaps(answer.data, lastingParts(last?.data, momentary), errors),
      last?.data,
    )
    const missing = Object.keys(data ?? {}).filter(part => !isNonNullable(answer.data?.[part]))
    const partsWithGaps = ({ path }: Errors[number]) => (path ? [`${path[0]}`] : missing)
    const gaps = errors.flatMap(partsWithGaps)
    const times = { ...last?.times }
    for (const [part, value] of Object.entries(answer.data ?? {})) {
      // One lift without a state makes those of the others no older.
      if (!gaps.includes(part) || (value && compareStructural(value, data?.[part]))) times[part] = time
    }
    const isUntold = (part: string) => part === momentary || !times[part]
    if (data) {
      lastAnswers.set(question, {
        data,
        untold: errors.filter(error => partsWithGaps(error).some(isUntold)),
        turn: errors.length === 0 ? turn : (last?.turn ?? 0),
        times,
      })
    }
    return { ...answer, data }
  })
})

export function lastingParts(data: Data, momentary?: string): Data {
  if (!data || !momentary) return data
  const { [momentary]: _old, ...lasting } = data
  return Object.keys(lasting).length > 0 ? lasting : undefined
}

/** What is as it was stays the same object, so that no screen takes it for news. */
function withKnownParts(data: Data, last: Data) {
  if (!data || !last) return data
  const parts = Object.entries(data).map(([name, part]) => [
    name,
    compareStructural(part, last[name]) ? last[name] : part,
  ])
  return Object.fromEntries(parts) as Data
}
