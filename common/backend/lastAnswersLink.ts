import { ApolloLink } from '@apollo/client'

type Data = Record<string, unknown> | null | undefined

/** By question: what the backend has told last, and the turn and time of its last answer without errors, if any. */
export type LastAnswers = Map<string, { data: Data; turn: number; time: number }>

export const questionOf = (operationName: string, variables: Record<string, unknown> = {}) =>
  JSON.stringify([operationName, variables])

let turns = 0

/**
 * For questions whose context has `lastAnswers`. An older answer that comes late gives way to the newer one, and a part
 * that the backend could not tell this time to what it has told before.
 */
export const lastAnswersLink = new ApolloLink((operation, forward) => {
  const lastAnswers: LastAnswers | undefined = operation.getContext().lastAnswers
  if (!lastAnswers) return forward(operation)
  const question = questionOf(operation.operationName, operation.variables)
  const turn = ++turns
  return forward(operation).map(answer => {
    const last = lastAnswers.get(question)
    if (last && last.turn > turn) return { data: last.data }
    const data = answer.errors ? withoutGaps(answer.data, last?.data) : answer.data
    const whole = answer.errors ? last : { turn, time: Date.now() }
    if (data) lastAnswers.set(question, { turn: 0, time: 0, ...whole, data })
    return { ...answer, data }
  })
})

function withoutGaps(data: Data, last: Data): Data {
  if (!data || !last) return data ?? last
  return Object.fromEntries(Object.entries(data).map(([name, part]) => [name, part ?? last[name] ?? null]))
}
