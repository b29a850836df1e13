/*
 * Starts i18next with small edition tables over the real shared ones and reads texts back through
 * `t`.
 */
import { t } from 'i18next'
import { i18nInitKavu } from './i18nInitKavu'

/**
 * Has no `persistenceKey`, so the restore finds no record and 'de' stays.
 */
const german = { language: 'de' as const }

test('the edition words replace the shared ones, and English stands where German lacks', async () => {
  await i18nInitKavu(german, {
    en: {},
    de: {
      'Alerts - Are you sure - title': 'Wirklich?',
      'Test - Tables': '{{count}} Tisch',
      'Test - Tables_plural': '{{count}} Tische',
    },
  })

  expect(t('Alerts - Are you sure - title', 'Are you sure?')).toBe('Wirklich?')
  expect(t('Alerts - Are you sure - ok button text', 'OK')).toBe('OK')
  expect(t('Test - Station: {{name}}', 'From {{name}}', { name: "Val d'Or" })).toBe("From Val d'Or")
  expect([1, 2].map(count => t('Test - Tables', { count }))).toEqual(['1 Tisch', '2 Tische'])
})

test('a language without texts stops the start', async () => {
  // The English table is missing here; an empty one would do, as above.
  await expect(i18nInitKavu(german, { de: {} })).rejects.toThrow('Translations for en are not available')
})
