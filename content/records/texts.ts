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

const missing: Texts = [null, null]

export function localeString([en, de]: Texts = missing): LocaleString {
  return { en, de, __typename: 'LocaleString' }
}

export function localeMarkdown([en, de]: Texts = missing): LocaleMarkdown {
  return { en, de, __typename: 'LocaleMarkdown' }
}
