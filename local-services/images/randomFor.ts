import { hash } from 'content/records/hash'

export interface Random {
  /** Between two numbers. */
  between(low: number, high: number): number
  chance(share: number): boolean
  pick<Item>(items: readonly Item[]): Item
}

/** Chance that always falls the same way for the same text. */
export function randomFor(text: string): Random {
  let round = 0
  const next = () => hash(`${text}/${round++}`) / 2 ** 32
  return {
    between: (low, high) => low + next() * (high - low),
    chance: share => next() < share,
    pick: items => items[Math.floor(next() * items.length)] as (typeof items)[number],
  }
}
