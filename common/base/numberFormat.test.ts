import { formatAltitude, formatAmount, formatNumber, setNumberLocale } from './numberFormat'

test('numbers are grouped as the readers of the language know it', () => {
  expect([formatNumber(1234), formatAltitude(2346.4), formatNumber(1.25, 1)]).toEqual([
    '1,234',
    '2,346m',
    '1.3',
  ])

  setNumberLocale('de')
  expect(formatNumber(1234)).toMatch(/^1['’]234$/)
  setNumberLocale('en')
})

test('a missing sum stays empty', () => {
  expect([formatAmount(null, 2.5), formatAmount('EUR', null)]).toEqual(['CHF 2.50', ''])
})
