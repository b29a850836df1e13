import { hash } from './records/hash'
import type { Texts } from './records/texts'

export type ChooseText = (choices: readonly Texts[], place: string) => Texts

/**
 * Chooses the text that has been told least often at the same place, and among those the one told least often
 * anywhere, so that guests who read on rarely meet it again.
 */
export function leastUsed(): ChooseText {
  const uses = new Map<string, number>()
  const usesOf = (key: string) => uses.get(key) ?? 0
  return (choices, place) => {
    const [chosen] = choices
      .map(choice => {
        const keys = [`${place}: ${choice[1]}`, `${choice[1]}`] as const
        return { choice, keys, order: usesOf(keys[0]) * 1000 + usesOf(keys[1]) + hash(keys[0]) / 2 ** 32 }
      })
      .sort((a, b) => a.order - b.order)
    if (!chosen) throw new Error(`Nothing to tell about ${place}`)
    for (const key of chosen.keys) uses.set(key, usesOf(key) + 1)
    return chosen.choice
  }
}

/** One text each from as many of the groups as asked, and from all if there are fewer. */
export function oneEach(groups: Texts[][], count: number, choose: (texts: Texts[]) => Texts) {
  const told: Texts[] = []
  while (told.length < count) {
    const untold = groups.filter(texts => !texts.some(text => told.includes(text))).flat()
    if (untold.length === 0) break
    told.push(choose(untold))
  }
  return told
}
