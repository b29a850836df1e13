/*
 * Draws the parts of the detail screen with the records of the content snapshot and checks what a
 * guest can read and press. The records are mapped once before the tests, and the clock is then
 * fixed, so that the dates in the expectations hold. One test draws a sample of each shape of
 * record; the others take the first record of a type and replace a few of its members.
 */
import 'react-native-gesture-handler/jestSetup'
import { fireEvent, screen } from '@testing-library/react-native'
import { momentTz } from 'common/base/dateTime/momentTz'
import { CalendarListDatePicker } from 'common/components/forms/CalendarListDatePicker'
import { getPOIStatusDetailsFromOpenTimes } from 'common/core/openingHours/openingHours'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { ContentSnapshot } from 'content/contentSnapshot'
import { OpenHoursSectionList } from '../openingHours/OpenHoursSectionList'
import { type ExploreContentItem, isExploreContentTour } from '../records/ExploreContent'
import { localizeAndMapExploreContent } from '../records/mapping/localizeAndMapExploreContent'
import { ExploreDetailPOIContent } from './sections/ExploreDetailPOIContent'
import { ExploreDetailTourContent } from './sections/ExploreDetailTourContent'
import { ExploreDetailCarouselImages } from './top/ExploreDetailCarouselImages'
import { ExploreDetailTop } from './top/ExploreDetailTop'
import { ExploreTourTop } from './top/ExploreTourTop'

// Holds just what the drawn parts read from the contexts. With isOver false, no event shows the
// text for one that is over.
jest.mock('common/core/contexts/featureContexts', () => ({
  useGlobalContext: () => ({ exploreConfig: { renderAfterTourTop: () => null } }),
  useExploreContext: () => ({ exploreContentStore: { isOver: () => false } }),
}))

/**
 * Puts the parts below each other without the parallax frame and its delays, so that everything is
 * there after one render. Tours count as open, and stations get the general sections here, not the
 * timetable board.
 */
function Detail({ item }: { item: ExploreContentItem }) {
  const now = momentTz()
  const status = getPOIStatusDetailsFromOpenTimes(item.openTimes, now)
  return (
    <>
      <ExploreDetailCarouselImages item={item} />
      {isExploreContentTour(item) ? (
        <>
          <ExploreTourTop tour={item} status="OPEN" />
          <ExploreDetailTourContent tour={item} />
        </>
      ) : (
        <>
          <ExploreDetailTop item={item} status={status} />
          <ExploreDetailPOIContent item={item} status={status} />
        </>
      )}
      {item.openTimes && <OpenHoursSectionList openTimes={item.openTimes} timestamp={now} />}
    </>
  )
}

let records: ExploreContentItem[]
// The clock is replaced only after the mapping, so that the asynchronous work before it runs on
// real timers. The mapping may take up to a minute.
beforeAll(async () => {
  const snapshot = new ContentSnapshot('https://pictures.example').records()
  const { content, infoContent } = await localizeAndMapExploreContent(snapshot, 'en')
  records = [...content.values(), ...infoContent.values()]
  // The events of the snapshot lie ahead.
  jest.useFakeTimers({ now: new Date('2024-07-01T12:00:00+02:00') })
}, 60_000)
afterAll(() => jest.useRealTimers())

/**
 * The facts are spread last and win over the members of the first record of that type. What a test
 * doesn't name comes from the snapshot, so a test has to set each member that its result depends
 * on.
 */
const show = (contentType: string, facts: object) =>
  renderWithTheme(
    <Detail
      item={{ ...records.find(record => record.contentType === contentType), ...facts } as ExploreContentItem}
    />,
  )
/**
 * Gives the names in the order of this list, not in the order on the screen.
 */
const buttons = () =>
  ['Book a table', 'Order now', 'Call'].filter(name => screen.queryByRole('button', { name }))

/** Records that fill and lack the same members draw alike. */
const shapeOf = (record: ExploreContentItem) =>
  record.contentType +
  Object.values(record).map(value => (value && value.length !== 0 ? 'filled' : JSON.stringify(value)))

type Drawn = ReturnType<typeof screen.toJSON> | string
/**
 * Collects strings that are drawn outside a Text, which React Native does not allow. They come
 * easily from conditions such as `count && <Row />`, which leaves a 0 behind when the count is 0.
 * The tree may be null, one node or an array, and the first step turns each of these into an
 * array.
 */
const looseTexts = (drawn: Drawn): string[] =>
  [drawn ?? []].flat().flatMap(node => {
    if (typeof node === 'string') return node
    return node.type === 'Text' ? [] : (node.children ?? []).flatMap(looseTexts)
  })

test('every shape of record in the snapshot draws, and shows no hole as a word', () => {
  const complaints = jest.spyOn(console, 'error')
  // Keeps one record per shape. Of several with the same shape the last one stays, since a later
  // entry of a Map replaces an earlier one with the same key.
  const samples = new Map(records.map(record => [shapeOf(record), record]))
  for (const item of samples.values()) {
    renderWithTheme(<Detail item={item} />)
    const holes = screen.queryAllByText(/undefined|NaN|\bnull\b|Invalid date/).length
    // The id stands on both sides so that a failure tells which record it was.
    expect([item.id, holes, looseTexts(screen.toJSON())]).toEqual([item.id, 0, []])
    // Without this, the next round would draw beside what is still mounted.
    screen.unmount()
  }
  // Guards against a test that passes because the snapshot gave few records or none.
  expect(samples.size).toBeGreaterThan(20)
  expect(complaints).not.toHaveBeenCalled()
}, 600_000)

// In-app booking needs an inAppId: inApp alone brings no "Book a table". An empty phone number
// brings no "Call", and an orderingId on a plain place brings no "Order now".
test.each([
  [
    'restaurant',
    { orderingId: 'riva', tableReservation: { inApp: true }, phone1: '1' },
    ['Order now', 'Call'],
  ],
  ['restaurant', { orderingId: null, tableReservation: { inAppId: 'riva' }, phone1: '' }, ['Book a table']],
  ['poi', { orderingId: 'riva', phone1: null }, []],
])('a %s with %j offers %j', (contentType, facts, offered) => {
  show(contentType, facts)
  expect(buttons()).toEqual(offered)
})

// Without an address the coordinates stand in its place, with six decimals, and can be pressed. A
// longitude of 0 gives no directions, so the second address is plain text and there is no
// "Directions" button either.
test.each([
  [{ lat: 46.5, lon: 9.8 }, null, '46.500000, 9.800000', true],
  [
    { lat: 46.5, lon: 0 },
    { street: 'Via Lej 1', zip: '7570', city: 'Talvero' },
    'Via Lej 1, 7570 Talvero',
    false,
  ],
])('a place at %j with the address %j', (location, address, text, hasDirections) => {
  show('poi', { location, address })
  screen.getByText(text)
  for (const name of [text, 'Directions'])
    expect(!!screen.queryByRole('button', { name })).toBe(hasDirections)
})

// 599 minutes are 9 × 60 + 59 and keep their minutes; 615 are 10 × 60 + 15 and drop them, as do
// full hours such as 120. Heights change from meters to kilometers somewhere between 950 and 1200.
test.each([
  [{ duration: 45 }, 'Duration: 0 h 45 m'],
  [{ duration: 120 }, 'Duration: 2 h'],
  [{ duration: 599 }, 'Duration: 9 h 59 m'],
  [{ duration: 615 }, 'Duration: 10 h'],
  [{ ascent: 950 }, 'Ascent: 950 m'],
  [{ descent: 1200 }, 'Descent: 1.2 km'],
])('a tour with %j reads "%s"', (facts, figure) => {
  show('tour', facts)
  screen.getByLabelText(figure)
})

// Two segments read as a range from the lower to the higher, whatever their order in the list:
// "bargain" is 1, "medium" 2 and "high" 3.
test.each([
  [['medium'], '2 out of 3'],
  [['high', 'bargain'], '1–3 out of 3'],
])('prices of %j are %s', (priceSegment, level) => {
  show('restaurant', { priceSegment })
  screen.getByLabelText(level)
})

describe('the occurrences of an event', () => {
  const on = (startDate: string, startTime?: string) => ({ startDate, startTime })
  // Six entries, of which the first lies on the day before the fixed date, so five are left. The
  // one on July 1 at 09:00 still counts although the clock was set to 12:00 that day.
  const five = [
    on('2024-06-30', '08:00'),
    on('2024-07-01', '09:00'),
    on('2024-07-02', '10:00'),
    on('2024-07-02', '15:00'),
    on('2024-07-03'),
    on('2024-07-04', '11:00'),
  ]

  test('are all listed while five lie ahead', () => {
    show('event', { occurrences: five })
    screen.getByText(/^Mon, 01\. Jul 09:00.*Thu, 04\. Jul 11:00$/)
    expect(screen.queryByText('See all occurrences')).toBeNull()
  })

  test('go into a calendar from the sixth on, which tells the first time of a day', () => {
    // The added entry is the sixth that lies ahead. It is missing from the listed text and brings
    // the link to the calendar.
    show('event', { occurrences: [...five, on('2024-08-09', '12:00')] })
    expect(screen.queryByText(/09\. Aug/)).toBeNull()
    fireEvent.press(screen.getByText('See all occurrences'))
    // Calls the onDayPress of the picker directly, so it also works for days that the calendar
    // would not let a guest press.
    const pressDay = (day: string) =>
      fireEvent(screen.UNSAFE_getByType(CalendarListDatePicker), 'dayPress', day)

    pressDay('2024-07-02')
    // No occurrence falls on July 20, so the footer has to keep July 2. Of the two times on that
    // day it shows 10:00, the first in the list.
    pressDay('2024-07-20')
    screen.getByText('July 2, 2024')
    screen.getByText('10:00')
    pressDay('2024-07-03')
    screen.getByText('No times available for this occurrence')
  })
})
