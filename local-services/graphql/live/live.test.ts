/*
 * Checks the live pages through a test server, and the status rules by calling them directly. The
 * server tests fix the clock or compare the answers with each other and with areas, while the
 * later tests pass their own local times. Several expectations rest on the lift and trail tables,
 * so changed hours or a new first lift can call for new values here.
 */
import moment from 'moment-timezone'
import { localTime } from '../../localTime'
import { startTestServer } from '../../testClient'
import { areas } from './areas'
import { liftStatus, statusInDay, trailStatus } from './statuses'

describe('through the year', () => {
  let server: Awaited<ReturnType<typeof startTestServer>>
  beforeAll(async () => {
    server = await startTestServer()
  })
  afterAll(() => server.stop())
  // Gives moment its real clock back, so a fixed time does not leak into the next test.
  afterEach(() => jest.restoreAllMocks())

  test.each([
    '2026-01-10T03:00',
    '2026-04-20T08:20',
    '2026-05-10T12:00',
    '2026-08-20T14:00',
    '2026-11-01T19:00',
  ])('every landing is whole at %s', async time => {
    // Moment reads the current time through this function, so replacing it sets the date for code
    // that asks for now.
    jest.spyOn(moment, 'now').mockReturnValue(localTime(time).valueOf())
    for (const id of ['talvero', ...areas.map(({ id }) => id)]) {
      const { data, errors } = await server.send('GetLiveLandingById', { id })
      expect(errors).toBeUndefined()
      for (const { summary } of data.landing.data) {
        for (const { open, pending, closed, nonOperational, title } of summary?.stats ?? []) {
          // Only the figures for lifts and trails carry counts; snow and weather have none to add
          // up.
          if (open === undefined) continue
          expect(title).toBe(`${open} / ${open + pending + closed + nonOperational}`)
        }
      }
    }
  })

  test('a place that nobody measures has no snow report, rather than one without danger', async () => {
    expect((await server.send('GetSnowReportFromLanding', { id: 'nowhere' })).data.snowReport).toBeNull()
  })

  test('every lift and trail of a slope map has a state, and its line lies on the picture', async () => {
    const { liftStatuses, trailStatuses } = (await server.send('SlopeMapGetLiveData')).data
    const known = [
      ...liftStatuses.map(({ liftId }: never) => liftId),
      ...trailStatuses.map(({ trailId }: never) => trailId),
    ]
    for (const { id } of areas) {
      const { slopeMap, lifts, trails } = (
        await server.send('SlopeMapGetStaticData', { id, pixelDensity: 3 })
      ).data
      for (const drawn of [...lifts, ...trails.trails]) {
        expect(known).toContain(drawn.id)
        // Positions are given on the full drawing, so the offsets of the picture are taken off
        // before comparing with its size.
        const [left, top] = [drawn.svg.x - slopeMap.svgLeftOffset, drawn.svg.y - slopeMap.svgTopOffset]
        expect(left).toBeGreaterThanOrEqual(0)
        expect(top).toBeGreaterThanOrEqual(0)
        expect(left + drawn.svg.width).toBeLessThanOrEqual(slopeMap.imageWidth)
        expect(top + drawn.svg.height).toBeLessThanOrEqual(slopeMap.imageHeight)
      }
    }
  })
})

// The last lift in the table runs until 22:00, so at 23:00 none is left to carry anyone up.
test('by night, when no lift leads up, only those who walk get to the top', () => {
  const open = areas.flatMap(area =>
    area.trails
      .filter(trail => trailStatus(trail, area, localTime('2027-01-10T23:00')).status === 'OPEN')
      .map(({ type }) => type),
  )
  expect(new Set(open)).toEqual(new Set(['SNOWSHOE_TRAIL']))
})

// A lift is pending from 45 minutes before its first ride, and the minute of the last ride still
// counts as open.
test.each([
  ['07:44', 'CLOSED'],
  ['07:45', 'PENDING'],
  ['08:30', 'OPEN'],
  ['16:00', 'OPEN'],
  ['16:01', 'CLOSED'],
])('at %s a lift that runs from half past eight to four is %s', (time, status) => {
  expect(statusInDay(['08:30', '16:00'], localTime(`2026-01-10T${time}`))).toBe(status)
})

// The first lift of the first area starts at 08:10 in winter and summer. On the last evening of
// April there is no message, since the lift does not run in May.
test.each([
  ['2027-01-10T03:00', 'Opens at 08:10'],
  ['2027-01-10T07:40', 'Opens at 08:10'],
  ['2027-01-10T20:00', 'Opens tomorrow at 08:10'],
  ['2027-04-30T20:00', undefined],
])('at %s the lift from the village says "%s"', (time, message) => {
  const [area] = areas
  const [lift] = area?.lifts ?? []
  expect(lift && area && liftStatus(lift, area, localTime(time)).message?.en).toBe(message)
})
