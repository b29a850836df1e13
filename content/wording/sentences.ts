import { hash } from '../records/hash'
import type { Texts } from '../records/texts'

/** Puts words into the braces of a text, as in "The village shop of {village}". */
export function fill([en, de]: Texts, words: Record<string, Texts | string>): Texts {
  const filled = (text: string | null, language: 0 | 1) =>
    text?.replace(/\{(\w+)\}/g, (_, name: string) => {
      const word = words[name]
      const inLanguage = typeof word === 'string' ? word : word?.[language]
      if (inLanguage == null) throw new Error(`No word for {${name}} in "${text}"`)
      return inLanguage
    }) ?? null
  return [filled(en, 0), filled(de, 1)]
}

/** The texts one after the other, language by language. */
export function joined(texts: readonly Texts[], between = ' '): Texts {
  return [texts.map(([en]) => en).join(between), texts.map(([, de]) => de).join(between)]
}

/** Some of the choices, none twice, always the same for the same key. */
export function pickSome<Choice>(key: string, count: number, choices: readonly Choice[]) {
  return choices
    .map((choice, index) => ({ choice, order: hash(`${key}/${index}`) }))
    .sort((a, b) => a.order - b.order)
    .slice(0, count)
    .map(({ choice }) => choice)
}
