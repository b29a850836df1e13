import { hash } from './records/hash'
import type { Texts } from './records/texts'

export type ChooseText = (choices: readonly Texts[], ...lists: string[]) => Texts

/**
 * Chooses the text that has the smallest share in the lists in which guests will read it, of a village or a
 * category, and among equals the one told least often, so that those who read on rarely meet it again.
 */
export function leastUsed(): ChooseText {
  const uses = new Map<string, number>()
  const usesOf = (key: string) => uses.get(key) ?? 0
  return (choices, ...lists) => {
    const [chosen] = choices
      .map(choice => {
        const keys = lists.map(list => `${list}: ${choice[1]}`)
        const shares = keys.map((key, index) => usesOf(key) / (usesOf(`${lists[index]}`) + 1))
        return {
          choice,
          keys: [...keys, `${choice[1]}`],
          share: Math.max(...shares),
          order: usesOf(`${choice[1]}`) + hash(`${keys[0]}`) / 2 ** 32,
        }
      })
      .sort((a, b) => a.share - b.share || a.order - b.order)
    if (!chosen) throw new Error(`Nothing to tell about ${lists}`)
    for (const key of [...lists, ...chosen.keys]) uses.set(key, usesOf(key) + 1)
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
