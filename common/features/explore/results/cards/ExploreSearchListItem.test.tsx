/*
 * Draws cards for sample records and compares the texts on screen, in order, with what a guest
 * should read. Each row of the table lays a few facts over one sample place and adds the props
 * that hold right now. A second test counts how often a title is read, to tell whether memo let
 * the card be drawn again.
 */
import { screen } from '@testing-library/react-native'
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { ExploreContentItem } from '../../records/ExploreContent'
import { ExploreSearchListItem, type ExploreSearchListItemProps } from './ExploreSearchListItem'

/**
 * The title holds a backslash and an n as two characters, not a line break. The first row expects
 * the first pair as a space and the one at the end unchanged. Without openTimes the card would
 * show no status.
 */
const place = {
  id: 'lake',
  contentType: 'poi',
  title: 'Lai Sura\\nwith a view\\n',
  primaryCategory: { id: 'lake', name: 'Lake' },
  categories: ['Swimming', 'Barbecue', 'Boats'].map(name => ({ id: name, name })),
  openTimes: { ranges: null },
  images: [],
} as unknown as ExploreContentItem

const open: POIStatusDetails = { status: 'open', color: 'green2', closesAt: '18:00' }

const card = (props: Partial<ExploreSearchListItemProps>) => (
  <ExploreSearchListItem item={place} now="" today="2027-08-01" onPress={() => {}} {...props} />
)
const texts = () => screen.getAllByText(/\w/).map(({ props }) => props.children)

// Today is 1 August 2027, a Sunday. The weekly event thus lands on 2 August although its days are
// out of order, and the one begun on 30 July shows today on its badge. Six free tables shrink to
// five, and a tour of 250 minutes, 4 × 60 + 10, reads "4h 10m".
test.each<[string, object, Partial<ExploreSearchListItemProps>, string[]]>([
  [
    'place',
    {},
    { status: open, distance: 0.85 },
    ['Lai Sura with a view\\n', 'Lake', '850m', 'Swimming', 'Barbecue', 'Open · Closes 18:00'],
  ],
  ['place without hours', { openTimes: undefined, categories: [] }, { status: open }, ['Lake']],
  [
    'restaurant with free tables',
    { contentType: 'restaurant', tableReservation: { inApp: true }, orderingId: 'order' },
    {
      status: open,
      tableBookings: [10, 11, 12, 13, 14, 15].map(hour => ({
        restaurantId: '',
        selectedDate: `2027-08-02T${hour}:00`,
      })),
    },
    ['Lake', '10:00', '11:00', '12:00', '13:00', '14:00', 'See ordering menu', 'Book a table'],
  ],
  [
    'event on one of its days',
    {
      contentType: 'event',
      occurrences: [{ startDate: '2027-08-01' }],
      day: '2027-08-02',
      occurrence: { startDate: '2027-08-02', startTime: '18:00:00' },
    },
    {},
    ['Event', '18:00', 'Mo', '2'],
  ],
  [
    'weekly event',
    {
      contentType: 'event',
      occurrences: ['2027-07-26', '2027-08-09', '2027-08-02'].map(startDate => ({ startDate })),
    },
    {},
    ['Event', 'Mo', '2'],
  ],
  [
    'event that has begun',
    { contentType: 'event', occurrences: [{ startDate: '2027-07-30', endDate: '2027-08-03' }] },
    {},
    ['Event', '30 Jul – 3 Aug', 'Su', '1'],
  ],
  [
    'event that is over',
    { contentType: 'event', occurrences: [{ startDate: '2027-07-31', startTime: '18:00' }] },
    { isOver: true },
    ['Event', 'This event is over'],
  ],
  [
    'event that may have new days',
    { contentType: 'event', occurrences: [{ startDate: '2027-07-31', startTime: '18:00' }] },
    { isOver: false },
    ['Event'],
  ],
  [
    'tour',
    { contentType: 'tour', distance: 12_400, duration: 250, ascent: 640, descent: 999.6, difficulty: 'easy' },
    { distance: 3 },
    ['Lake', 'Easy', '12.4km', '640m', '1000m', '4h 10m'],
  ],
])('the card of a %s', (_kind, facts, props, expected) => {
  renderWithTheme(card({ item: { ...place, ...facts } as ExploreContentItem, ...props }))

  // Compares the end of the list: a row may leave out the title, but nothing may follow its last
  // text, such as a badge.
  expect(texts().slice(-expected.length)).toEqual(expected)
})

test('a card is drawn anew for what the guest sees, and for nothing else', () => {
  const readTitle = jest.fn(() => 'Lake')
  // The copy leaves `place` as it is. The same `item` goes into each drawing, since another object
  // would itself cause a new one.
  const item = Object.defineProperty({ ...place }, 'title', { get: readTitle })
  renderWithTheme(card({ item, status: open, distance: 1 }))
  readTitle.mockClear()

  // A status of equal content, a distance that reads the same and a later `now` must not count as
  // changes.
  screen.rerender(card({ item, status: { ...open }, distance: 1.01, now: '2027-08-01T10:05:00Z' }))
  expect(readTitle).not.toHaveBeenCalled()

  screen.rerender(card({ item, status: open, distance: 2 }))
  expect(screen.getByText('2.0km')).toBeTruthy()

  screen.rerender(card({ item, status: { status: 'closing', color: 'orange2', closesAt: '18:00' } }))
  expect(screen.getByText('Closing soon · Closes 18:00')).toBeTruthy()
})
