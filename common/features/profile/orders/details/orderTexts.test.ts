import { getPaymentStatusLabel } from '../orderStatus'
import type { ProductOrderDetail } from '../ShopOrder'
import { mapProductClaimDetailToStringValue, mapProductOrderDetailsToStringArray } from './orderTexts'

const detail = (kind: string, fields: object) =>
  ({ __typename: `${kind}ProductOrderDetail0`, ...fields }) as ProductOrderDetail

test.each([
  ['Name', { title: 'mrs', name: 'Anna Caduff' }, ['Mrs Anna Caduff']],
  ['Text', { text: 'Breakfast' }, ['Breakfast']],
  ['Ticket', { tickets: ['1', '2'] }, ['Ticket(s): 1, 2']],
  ['Ticket', { tickets: null }, []],
  ['Key', { keys: ['01-16'] }, ['Keycard(s): 01-16']],
  ['Date', { date: '2026-02-28T23:00:00Z' }, ['01.03.2026']],
  ['Time', { time: '2026-03-01T05:45:00Z' }, ['01.03.2026 - 06:45']],
  ['Time', { time: 'Slot 2' }, ['Slot 2']],
  // The clocks go forward in between.
  ['DateRange', { from: '2026-03-28', to: '2026-03-30' }, ['28.03.2026 - 30.03.2026 (3 days)']],
  [
    'DateRange',
    { from: '2026-03-28T14:00:00Z', to: '2026-03-29T08:00:00Z' },
    ['28.03.2026 - 29.03.2026 (2 days)'],
  ],
  ['Number', { number: 0 }, ['0']],
  ['Unheard', { text: 'New' }, []],
])('%s %j reads %j', (kind, fields, lines) => {
  expect(mapProductOrderDetailsToStringArray([null, detail(kind, fields)])).toEqual(lines)
})

test('a code is labelled with its holders, or else with its product', () => {
  const names = ['Anna', 'Ben'].map(name => detail('Name', { title: 'mr', name }))

  expect(mapProductClaimDetailToStringValue(names, 'Pass')).toBe('Anna | Ben')
  expect(mapProductClaimDetailToStringValue([detail('Key', {})], 'Pass')).toBe('Your ticket: Pass')
})

test.each(['fullyRefunded', 'fully-refunded', 'fully_refunded'])('%s is a refund', status => {
  expect(getPaymentStatusLabel(status)).toBe('Fully refunded')
})
