/*
 * Checks the timetable service from the address it asks for to the entries it returns, with the
 * global fetch replaced. answerWith sets the body of the answer and hands back a reader for the
 * requested address, which has something to read once the service has been called. The mocks are
 * restored after each test.
 */
import { isFreeConnection, isWalkingConnection } from '../connections/connectionFacts'
import { PublicTransportService } from './PublicTransportService'

const service = new PublicTransportService()

function answerWith(body: object | string, status = 200) {
  const text = typeof body === 'string' ? body : JSON.stringify(body)
  // Each call gets a fresh Response, because a body can be read only once and some tests ask twice
  // of the same stub.
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(text, { status }))
  return () => String(fetch.mock.lastCall?.[0]).split('/v1/')[1]
}
afterEach(() => jest.restoreAllMocks())

/**
 * The offset comes without a colon, +0100, and the mapping is expected to write it as +01:00.
 */
const stop = (id: string, time = '14:10') => ({
  station: { id, name: `Stop ${id}`, coordinate: { x: 46.5, y: 9.8 } },
  departure: `2024-03-05T${time}:00+0100`,
  arrival: `2024-03-05T${time}:00+0100`,
})
const shuttle = { category: 'B', number: '9', operator: 'Talvero Bus', to: 'Valley' }
/**
 * Shares its number with the shuttle, so a match by number alone would wrongly make it free.
 */
const stranger = { category: 'FUN', number: '9', operator: 'Other', to: 'Top' }

test('a board is asked for by its encoded name, and its rows lead to the last stop', async () => {
  const passList = [stop('2'), stop('3')]
  const asked = answerWith({
    stationboard: [shuttle, stranger].map(line => ({ ...line, stop: stop('1'), passList })),
  })

  const rows = await service.getStationBoardByName('Furà (See)')

  // The brackets of the station name must arrive as %28 and %29, which encodeURIComponent alone
  // would not do.
  expect(asked()).toMatch(/^stationboard\?station=Fur%C3%A0%20%28See%29&transportations%5B0%5D=bus&/)
  // Index 7 is the last of the eight means of transport, and the datetime that was not given
  // leaves no trace.
  expect(asked()).toMatch(/&transportations%5B7%5D=tramway_underground&limit=10$/)
  expect(rows).toMatchObject([
    {
      departure: '2024-03-05T14:10:00+01:00',
      departureId: '1',
      arrivalId: '3',
      transportType: 'bus',
      free: true,
    },
    { transportType: 'unknown', free: false, routeColor: '' },
  ])
})

test('the nearest stations are asked for with the latitude as x, and cut to the count', async () => {
  const asked = answerWith({ stations: [{ id: null, name: 'Square' }, stop('1').station, stop('2').station] })

  // Three stations come and two stay. The square has no coordinate, and toEqual passes over its
  // undefined latitude and longitude.
  expect(await service.getStationsByGeo(46.5, 9.8, 2)).toEqual([
    { id: '', name: 'Square' },
    { id: '1', name: 'Stop 1', latitude: 46.5, longitude: 9.8 },
  ])
  expect(asked()).toMatch(/^locations\?x=46\.5&y=9\.8&/)
  expect(await service.getStationsByGeo(46.5, 9.8)).toHaveLength(3)
})

test('connections that begin alike have different ids, and only shuttles all the way are free', async () => {
  // All three connections start at the same stop and time with a walk, so an id made from the
  // first section alone would be the same for each.
  const ends = { from: stop('1'), to: stop('2') }
  const by = (...journeys: (object | null)[]) => ({
    ...ends,
    sections: journeys.map(journey => ({ journey, departure: ends.from, arrival: ends.to })),
  })
  const asked = answerWith({ connections: [by(null), by(null, shuttle), by(null, shuttle, stranger)] })

  const connections = await service.getConnections('1', '2', '2024-03-05', '14:07', 0)

  expect(asked()).toBe('connections?from=1&to=2&date=2024-03-05&time=14%3A07&page=0&limit=6')
  expect(new Set(connections.map(({ id }) => id)).size).toBe(3)
  expect(connections.map(isWalkingConnection)).toEqual([true, false, false])
  // A walk alone is not counted as free, and one ride with another operator is enough to spoil a
  // free trip.
  expect(connections.map(isFreeConnection)).toEqual([false, true, false])
})

test('who walks to a late train leaves as much later', async () => {
  // The walk starts without a delay of its own and takes the 5 minutes of the shuttle at the
  // platform; the time itself stays 14:10.
  const [from, platform, to] = [stop('1'), { ...stop('2', '14:15'), delay: 5 }, stop('3', '14:30')]
  const sections = [
    { journey: null, departure: from, arrival: platform },
    { journey: shuttle, departure: platform, arrival: to },
  ]
  answerWith({ connections: [{ from, to, sections }] })
  const [connection] = await service.getConnections('1', '3', '2024-03-05', '14:07', 0)
  expect(connection?.departure).toMatchObject({ time: '2024-03-05T14:10:00+01:00', delay: 5 })
})

test('an entry that cannot be read is left out, and only where all are is it a failure', async () => {
  // An empty list of sections is still a list, so this trip can be read; the one below fails for
  // want of an arrival time.
  const trip = { from: stop('1'), to: stop('2'), sections: [] }
  const endless = { ...trip, to: { ...stop('2'), arrival: null } }
  const ask = () => service.getConnections('1', '2', '2024-03-05', '14:07', 0)

  answerWith({ connections: [endless, trip, null] })
  expect(await ask()).toHaveLength(1)
  answerWith({ connections: [endless] })
  await expect(ask()).rejects.toThrow()
})

test.each([
  ['stations', () => service.getStationsByName('Tal')],
  ['stationboard', () => service.getStationBoardById('1')],
  ['connections', () => service.getConnections('1', '2', '2024-03-05', '14:07', 0)],
])('an answer without "%s" is a failure, an empty list is none', async (list, ask) => {
  // The status here is 200: what makes the failure is the body without its list.
  answerWith({ errors: [{ message: 'Too many requests' }] })
  await expect(ask()).rejects.toThrow()
  answerWith('<html>', 502)
  await expect(ask()).rejects.toThrow()
  // The reverse case: the status says failure, yet the list is there, and the list decides.
  answerWith({ [list]: [] }, 500)
  await expect(ask()).resolves.toEqual([])
})
