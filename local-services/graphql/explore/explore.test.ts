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
  ['2026-12-26', ['2026-12-29', '2027-01-05']],
  ['2026-12-29', ['2026-12-29', '2027-01-05']],
  ['2026-12-30', ['2027-01-05', '2027-01-12']],
])('on %s events of past Tuesdays take place on %s', (today, days) => {
  const occurrence = (startDate: string) => ({ startDate, endDate: startDate, startTime: '10:00' })
  const [event] = repeatedEvents(
    [{ id: 'market', occurrences: [occurrence('2024-07-09'), occurrence('2024-07-16')] }],
    localTime(today).hour(23),
  )
  expect(event).toEqual({ id: 'market', occurrences: days.map(occurrence) })
})
