import { amounts } from 'content/amounts'
import { occurrencesOf } from 'content/records/occurrences'
import { destinationRecords } from '../../destinationRecords'
import { localNow, localTime } from '../../localTime'
import { startTestServer } from '../../testClient'
import { repeatedEvents } from './events'

test('the first sync brings what is new, the next one nothing until the data is put back', async () => {
  const server = await startTestServer()
  const sync = async (lastSyncTimestamp: string) => {
    const { data, errors } = await server.send('GetUpdatedExploreContent', { lastSyncTimestamp })
    expect(errors).toBeUndefined()
    return data.updatedExploreContent
  }
  const [today, nextMonth] = [localNow(), localNow().add(1, 'month')]
  const { items } = await sync('2024-07-09T09:32:14+02:00')
  const ofType = (type: string) =>
    items.filter(({ contentType }: { contentType: string }) => contentType === type)

  const days = ofType('event').flatMap((event: { occurrences: { startDate: string }[] }) =>
    event.occurrences.map(({ startDate }) => startDate),
  )
  expect(days).toContain(today.format('YYYY-MM-DD'))
  expect(days.filter((day: string) => day < today.format('YYYY-MM-DD'))).toEqual([])
  expect(ofType('poi')[0].openTimes.ranges[0].startDate).toBe(nextMonth.format('YYYY-MM-01'))
  expect(ofType('restaurant')[0]).toMatchObject({
    paymentOptions: expect.arrayContaining(['CASH']),
    priceSegment: expect.arrayContaining(['medium']),
    tableReservation: { inApp: true },
  })
  expect(ofType('webcam')).toHaveLength(1)
  expect(ofType('public-transport')).toHaveLength(1)

  expect(await sync(today.format())).toMatchObject({ items: [], deleted: [] })
  await server.stop()
})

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
  expect(event?.occurrences.map(({ startDate }) => startDate)).toEqual(days)
})

test('all through the year each of the next weeks has a programme on every day, in well under a megabyte', () => {
  const events = destinationRecords().filter(record => record.__typename === 'ExploreContentEvent')
  for (let month = 0; month < 12; month++) {
    const today = localTime('2030-01-05').add(month, 'months')
    const repeated = repeatedEvents(events, today)
    const perDay = amounts(
      repeated.flatMap(({ occurrences }) => occurrences.map(({ startDate }) => startDate)),
    )
    expect(Object.keys(perDay)).toHaveLength(56)
    expect(Math.min(...Object.values(perDay))).toBeGreaterThanOrEqual(2)
    expect(JSON.stringify(repeated).length).toBeLessThan(600_000)
  }
})
