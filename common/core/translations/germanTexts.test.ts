/*
 * Reads the sources and collects the keys of their `t` calls, then lists those without a German
 * text. A key is found only as a literal followed by a comma.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { baseTranslations } from './baseTranslations'

const sources = ['common', 'projects'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.|\.generated\./.test(file))
    .map(file => join(folder, file)),
)

/**
 * A call with `defaultValue_plural` needs two texts: 'Tables' asks for 'Tables' and
 * 'Tables_plural'.
 */
function keysOf(file: string) {
  const calls = readFileSync(file, 'utf8').matchAll(
    /\bt\(\s*(['"])((?:\\.|(?!\1).)+)\1,\s*(\{[^}]*defaultValue_plural)?/gs,
  )
  return [...calls].flatMap(([, , key = '', plural]) => (plural ? [key, `${key}_plural`] : [key]))
}

test('every text of the app has a German one', () => {
  const german = baseTranslations.de ?? {}
  const missing = sources.flatMap(file =>
    keysOf(file)
      .filter(key => !german[key])
      .map(key => `${file}: ${key}`),
  )

  expect(missing).toEqual([])
})
