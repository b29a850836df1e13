/*
 * Holds the conversions that the mappers share: picking one language of a text, naming a category,
 * reading the content type and localizing opening times. mapAndLocalizeGenerics joins them for a
 * stored place, and mappers such as the one for events spread its result and add their own
 * members.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import {
  type ExploreContentItem,
  type ExploreContentType,
  type ExploreOpenTimeDay,
  type ExploreOpenTimes,
  exploreContentTypes,
  type StoredExploreContent,
} from '../ExploreContent'

/**
 * Chosen by the member `openTimes`, so a kind of record without it cannot be passed to
 * mapAndLocalizeGenerics.
 */
type StoredPlace = Extract<StoredExploreContent, { openTimes: unknown }>
type StoredOpenTimes = NonNullable<StoredPlace['openTimes']>
type StoredOpenTimeDay = NonNullable<StoredOpenTimes['main']>[number]

export type LocalizedText = { [Language in LanguageCode]?: string | null } | null | undefined

/** Never falls back to another language. */
export const localizeText = (text: LocalizedText, language: LanguageCode) => text?.[language] || ''

/** Nobody can find a record without its name, or tell it from others, so a name in another language will do. */
export const localizeTitle = (title: LocalizedText, language: LanguageCode) =>
  localizeText(title, language) || title?.en || title?.de || ''

/**
 * A missing or unknown type counts as 'poi', so the result is one that the app knows.
 */
export function parseContentType(contentType?: string | null): ExploreContentType {
  if (contentType === 'velunda-trail') return 'tour'
  return exploreContentTypes.find(type => type === contentType) ?? 'poi'
}

/** What all records with a place have in common; members that it does not name stay as they are. */
export function mapAndLocalizeGenerics(record: StoredPlace, language: LanguageCode): ExploreContentItem {
  // The spread must stand first, or the stored texts in several languages would replace the
  // localized ones. The stored `tags` are used only where `localizedTags` is missing; an empty
  // list of those gives no tags.
  return {
    ...record,
    contentType: parseContentType(record.contentType),
    title: localizeTitle(record.title, language),
    summary: localizeText(record.summary, language),
    description: localizeText(record.description, language),
    primaryCategory: localizeNamed(record.primaryCategory, language),
    categories: record.categories?.map(category => localizeNamed(category, language)),
    tags: record.localizedTags?.map(tag => localizeText(tag.text, language)) ?? record.tags,
    openTimes: record.openTimes ? localizeOpenTimes(record.openTimes, language) : undefined,
  }
}

/**
 * Throws when the category itself is null.
 */
export const localizeNamed = ({ id, name }: { id: string; name: LocalizedText }, language: LanguageCode) => ({
  id,
  name: localizeText(name, language),
})

function localizeOpenTimes({ main, ranges }: StoredOpenTimes, language: LanguageCode): ExploreOpenTimes {
  // Turns '' into null, so a missing comment has a single form.
  const comment = (text: LocalizedText) => localizeText(text, language) || null
  const localizeDay = (day: StoredOpenTimeDay): ExploreOpenTimeDay => ({
    ...day,
    localizedComment: comment(day.localizedComment),
  })
  return {
    main: main?.map(localizeDay),
    ranges:
      ranges?.map(range => ({
        ...range,
        localizedComment: comment(range.localizedComment),
        days: range.days?.map(localizeDay) ?? null,
      })) ?? null,
  }
}
