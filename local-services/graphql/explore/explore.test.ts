/*
 * Checks what the explore data hands out as changed, partly through a started test server and
 * partly by calling the functions behind it. The server tests read the clock, so they reckon from
 * localNow, and one of them moves the clock. The direct tests pass in a fixed day, which lets them
 * compare whole dates. Each test that starts a server stops it as its last step.
 */
import { amounts } from 'content/amounts'
import { occurrencesOf } from 'content/records/occurrences'
import { openTimesRecord } from 'content/records/openTimes'
import moment from 'moment-timezone'
import { destinationRecords } from '../../destinationRecords'
import { localNow, localTime } from '../../localTime'
import { startTestServer } from '../../testClient'
import { repeatedEvents, withoutDaysInWords } from './events'
import { reopenedPlaces, restingRestaurants } from './seasons'

test('the first sync brings what is new, the next one nothing until the data is put back', async () => {
  const server = await startTestServer()
  const sync = async (lastSyncTimestamp: string) => {
    const { data, errors } = await server.send('GetUpdatedExploreContent', { lastSyncTimestamp })
    expect(errors).toBeUndefined()
    return data.updatedExploreContent
  }
  // Two separate calls, because add changes a moment in place and would otherwise move today as
  // well.
  const [today, nextMonth] = [localNow(), localNow().add(1, 'month')]
  const { items } = await sync('2024-07-09T09:32:14+02:00')
  const ofType = (type: string) =>
    items.filter(({ contentType }: { contentType: string }) => contentType === type)

  const days = ofType('event').flatMap((event: { occurrences: { startDate: string }[] }) =>
    event.occurrences.map(({ startDate }) => startDate),
  )
  expect(days).toContain(today.format('YYYY-MM-DD'))
  // Days written as YYYY-MM-DD sort as text in the order of the calendar, so plain string
  // comparison is enough.
  expect(days.filter((day: string) => day < today.format('YYYY-MM-DD'))).toEqual([])
  // The new places come before the reopened ones in the list, so the first poi is the sauna, whose
  // season starts on the first of next month.
  expect(ofType('poi')[0].openTimes.ranges[0].startDate).toBe(nextMonth.format('YYYY-MM-01'))
  expect(ofType('restaurant')[0]).toMatchObject({
    paymentOptions: expect.arrayContaining(['CASH']),
    priceSegment: expect.arrayContaining(['medium']),
    tableReservation: { inApp: true },
  })
  expect(ofType('webcam')).toHaveLength(1)
  expect(ofType('public-transport')).toHaveLength(1)

  // The data counts as changed at midnight, and the current time is not before that, so nothing is
  // due.
  expect(await sync(today.format())).toMatchObject({ items: [], deleted: [] })
  await server.stop()
})

// 2024-07-09 was a Tuesday, and so is 2027-07-06, exactly 156 weeks later: a series moves by whole
// weeks. The single feast of 2024-12-31 stays on 31 December although its weekday changes.
test.each([
  [
    'a series keeps its weekday and season',
    '2024-07-09*3',
    '2027-07-01',
    ['2027-07-06', '2027-07-13', '2027-07-20'],
  ],
  ['what is over is left out', '2024-07-09*3', '2027-07-14', ['2027-07-20']],
  ['the winter goes on into the new year', '2024-12-24*3', '2026-12-26', ['2026-12-29', '2027-01-05']],
  ['a feast keeps its date', '2024-12-31', '2026-12-26', ['2026-12-31']],
  ['a summer event is not held in winter', '2024-07-09*3', '2026-12-26', undefined],
])('repeated events: %s', (_, dates, today, days) => {
  const [event] = repeatedEvents(
    [{ id: 'market', occurrences: occurrencesOf(dates) }],
    localTime(today).hour(23),
  )
  // An event with no days left is missing from the result altogether, so the summer case compares
  // undefined and not an empty list.
  expect(event?.occurrences.map(({ startDate }) => startDate)).toEqual(days)
})

// The last day still belongs to the season: on 2027-10-20 it runs, on 2027-10-21 the one of 2028
// is next. A winter is counted by the year of its end, so on 2027-07-15 the end 2027-03-30 is over
// and both dates move three years instead of two.
test.each([
  ['2024-05-18', '2024-10-20', '2027-10-20', '2027-05-18 to 2027-10-20'],
  ['2024-05-18', '2024-10-20', '2027-10-21', '2028-05-18 to 2028-10-20'],
  ['2024-12-07', '2025-03-30', '2028-02-29', '2027-12-07 to 2028-03-30'],
  ['2024-12-07', '2025-03-30', '2027-07-15', '2027-12-07 to 2028-03-30'],
])('a court or rink that was open from %s to %s has on %s the season from %s', (from, to, today, season) => {
  // The beginning of the id matters: reopenedPlaces drops places whose id starts differently.
  const place = {
    id: 'imported-content-pool-sport-1',
    openTimes: openTimesRecord({ ranges: [{ from, to, days: '1-7 10:00-21:00' }] }),
  }
  const seasons = reopenedPlaces([place], localTime(today)).flatMap(({ openTimes }) => openTimes.ranges)
  expect(seasons.map(({ startDate, endDate }) => `${startDate} to ${endDate}`)).toEqual([season])
})

test('the restaurants of a mountain are closed while no lift leads up', () => {
  const restaurants = destinationRecords().filter(record => record.__typename === 'ExploreContentRestaurant')
  // The last hour of May still counts as May. The twelve months looked at run from May 2027 to
  // April 2028, so each resting month turns up once.
  const resting = restingRestaurants(restaurants, localTime('2027-05-31T23:00'))
  const sites = resting.map(({ address }) => address?.street)
  expect(new Set(sites)).toEqual(new Set(['Corn Furà', 'Plaun Furà', 'Plaun Curtins']))
  const closures = resting[0]?.openTimes.ranges?.map(({ startDate, endDate }) => `${startDate} to ${endDate}`)
  expect(closures).toEqual(['2027-05-01 to 2027-05-31', '2027-11-01 to 2027-11-30'])
})

test('an event that is held again names no days in its texts', () => {
  const events = destinationRecords().filter(
    record => record.__typename === 'ExploreContentEvent' && record.title.en,
  )
  // Finds days such as "9 July" or "9. Juli". The twenty characters in front are there to show in
  // a failure which text is meant.
  const datesIn = (texts: unknown) =>
    JSON.stringify(texts).match(/.{20}\d\.? (?:Ja|Fe|Ma|Mä|Ap|Ju|Au|Sep|Oc|Ok|No|De)[a-zä]+/g)
  // The untouched texts must contain such days, or the null below would prove nothing.
  expect(datesIn(events)).not.toBeNull()
  expect(datesIn(events.map(withoutDaysInWords))).toBeNull()
})

test('a server that runs for weeks goes on to have events', async () => {
  const server = await startTestServer()
  const inTenWeeks = localNow().add(10, 'weeks')
  // The server has to be started before the clock moves, so that its data is ten weeks old when
  // the question comes. valueOf gives a plain number, which the subtract below can't change.
  jest.spyOn(moment, 'now').mockReturnValue(inTenWeeks.valueOf())
  // Asking from a day earlier brings items only if the data was made anew: the midnight of the old
  // data would lie before the question and give an empty list.
  const { data } = await server.send('GetUpdatedExploreContent', {
    lastSyncTimestamp: inTenWeeks.subtract(1, 'day').format(),
  })
  expect(data.updatedExploreContent.items.length).toBeGreaterThan(100)
  jest.restoreAllMocks()
  await server.stop()
})

test('all through the year each of the next weeks has a programme on every day, in well under a megabyte', () => {
  const events = destinationRecords().filter(record => record.__typename === 'ExploreContentEvent')
  for (let month = 0; month < 12; month++) {
    const today = localTime('2030-01-05').add(month, 'months')
    const repeated = repeatedEvents(events, today)
    const perDay = amounts(
      repeated.flatMap(({ occurrences }) => occurrences.map(({ startDate }) => startDate)),
    )
    // 56 different days are eight full weeks without a gap.
    expect(Object.keys(perDay)).toHaveLength(56)
    expect(Math.min(...Object.values(perDay))).toBeGreaterThanOrEqual(2)
    expect(JSON.stringify(repeated).length).toBeLessThan(600_000)
  }
})
