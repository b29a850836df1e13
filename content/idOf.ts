import type { Texts } from './records/texts'
import { categories, tags } from './vocabulary'

/** The ids of the vocabulary by their English text, so that the sources can be read. */
export const categoryId = idFinder(categories)
export const tagId = idFinder(tags)
/** Pictures show a category or a tag. */
export const motifId = idFinder({ ...categories, ...tags })

function idFinder(vocabulary: Record<string, Texts>) {
  const ids = new Map<string | null, string>()
  for (const [id, [english]] of Object.entries(vocabulary)) {
    if (!ids.has(english)) ids.set(english, id)
  }
  return (english: string) => {
    const id = ids.get(english)
    if (!id) throw new Error(`The vocabulary has no "${english}"`)
    return id
  }
}
