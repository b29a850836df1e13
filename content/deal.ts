import { hash } from './records/hash'

/**
 * Gives each id a value so that every value comes out exactly as often as asked. Which id gets which is
 * scattered, but the same in every build. The purpose keeps two deals over the same ids apart.
 */
export function deal<Id extends string | number, Value>(
  purpose: string,
  ids: Id[],
  amounts: [amount: number, value: Value][],
) {
  const cards = amounts.flatMap(([amount, value]) => Array<Value>(amount).fill(value))
  if (cards.length !== ids.length) {
    throw new Error(`${purpose}: ${cards.length} values for ${ids.length} records`)
  }
  const shuffled = [...ids].sort((a, b) => hash(purpose + a) - hash(purpose + b) || (a < b ? -1 : 1))
  return new Map(shuffled.map((id, index) => [id, cards[index] as Value]))
}

/** One of the choices, always the same for the same key. */
export function pick<Choice>(key: string, choices: readonly Choice[]): Choice {
  const choice = choices[hash(key) % choices.length]
  if (choice === undefined) throw new Error(`Nothing to choose from for ${key}`)
  return choice
}
