/*
 * Builds the stored record of an information page from its facts. Titles and descriptions become
 * language objects, and members that the facts leave out are stored as null. A header picture
 * appears only when a motif is given; its address combines the motif with digits worked out from
 * the page's id.
 */
import { type PrimaryCategory, primaryCategory } from './envelope'
import { cmsPictureAddress } from './pictures'
import { type LocaleMarkdown, type LocaleString, localeMarkdown, localeString, type Texts } from './texts'

export interface ExploreContentInfoPage {
  id: string
  _type: 'exploreContentInfoPage'
  contentType: 'info-content'
  infoPageId: string | null
  title: LocaleString
  description: LocaleMarkdown
  hideFromSearch: boolean | null
  headerImage: { url: string; crop: null; __typename: 'ExploreContentInfoPageImage' } | null
  primaryCategory: PrimaryCategory
  __typename: 'ExploreContentInfoPage'
}

export interface InfoPageFacts {
  id: string
  /** The key that links name the page by. */
  infoPageId?: string
  title: Texts
  description: Texts
  hideFromSearch?: boolean
  /** The category whose sign the header picture shows; without one there is no picture. */
  motif?: string
}

/**
 * Made once and held by each page's record, so changing it through one record would change it in
 * the others.
 */
const infoCategory = primaryCategory('poi', ['POI', 'POI'])

export function infoPageRecord(facts: InfoPageFacts, imageHost: string): ExploreContentInfoPage {
  // An explicit false for hideFromSearch is kept as false; only a missing value becomes null.
  return {
    id: facts.id,
    _type: 'exploreContentInfoPage',
    contentType: 'info-content',
    infoPageId: facts.infoPageId ?? null,
    title: localeString(facts.title),
    description: localeMarkdown(facts.description),
    hideFromSearch: facts.hideFromSearch ?? null,
    headerImage: facts.motif
      ? {
          url: `${cmsPictureAddress(imageHost, facts.motif, facts.id)}?w=750`,
          crop: null,
          __typename: 'ExploreContentInfoPageImage',
        }
      : null,
    primaryCategory: infoCategory,
    __typename: 'ExploreContentInfoPage',
  }
}
