/*
 * Maps an info page member by member, so a new stored member does not reach the app until it is
 * added here.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { ExploreContentInfoPage, StoredExploreContentOf } from '../ExploreContent'
import { localizeNamed, localizeText, localizeTitle, parseContentType } from './mapAndLocalizeGenerics'

export function mapExploreContentInfoPage(
  record: StoredExploreContentOf<'ExploreContentInfoPage'>,
  language: LanguageCode,
): ExploreContentInfoPage {
  // Without an address, or with an empty one, the page has no images.
  const url = record.headerImage?.url
  // `id` prefers the page's key, and `recordId` keeps the id of the stored record.
  return {
    id: record.infoPageId ?? record.id,
    recordId: record.id,
    contentType: parseContentType(record.contentType),
    title: localizeTitle(record.title, language),
    description: localizeText(record.description, language),
    hideFromSearch: record.hideFromSearch ?? false,
    primaryCategory: localizeNamed(record.primaryCategory, language),
    images: url ? [{ thumbnail: url, medium: url, image: url }] : [],
  }
}
