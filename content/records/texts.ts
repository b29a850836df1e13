/** A text in English, then in German. */
export type Texts = readonly [en: string | null, de: string | null]

export interface LocaleString {
  en: string | null
  de: string | null
  __typename: 'LocaleString'
}

export interface LocaleMarkdown {
  en: string | null
  de: string | null
  __typename: 'LocaleMarkdown'
}

/**
 * Handed out whenever texts are missing, so many records hold this same object and none may change
 * it.
 */
const noText: LocaleString = { en: null, de: null, __typename: 'LocaleString' }
const noMarkdown: LocaleMarkdown = { en: null, de: null, __typename: 'LocaleMarkdown' }

export function localeString(texts?: Texts): LocaleString {
  return texts ? { en: texts[0], de: texts[1], __typename: 'LocaleString' } : noText
}

/**
 * Missing texts still give an object with null in both languages, never null itself, so callers
 * can read en and de without a check.
 */
export function localeMarkdown(texts?: Texts): LocaleMarkdown {
  return texts ? { en: texts[0], de: texts[1], __typename: 'LocaleMarkdown' } : noMarkdown
}
