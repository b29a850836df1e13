/*
 * Joins guides and village pages into one list and derives each id from the page key, or from the
 * first title where there is no key, so renaming a key changes the id.
 */
import { categoryId } from '../idOf'
import type { PlaceFacts } from '../records/envelope'
import { uuidOf } from '../records/hash'
import type { InfoPageFacts } from '../records/infoPage'
import type { TourFacts } from '../records/tour'
import { guides } from './guides'
import { villagePages } from './villagePages'

/** Pages about the valley, and for each village the same set of topics. */
export function infoPages(tours: TourFacts[], houses: PlaceFacts[]): InfoPageFacts[] {
  // A page without a motif ends up without that field.
  return [
    ...guides.map(({ en, de, motif, ...page }) => ({
      ...page,
      motif,
      description: [en.trim(), de.trim()] as const,
    })),
    ...villagePages(tours, houses),
  ].map(({ motif, ...page }) => ({
    ...page,
    id: uuidOf(`info page ${page.infoPageId ?? page.title[0]}`),
    ...(motif && { motif: categoryId(motif) }),
  }))
}
