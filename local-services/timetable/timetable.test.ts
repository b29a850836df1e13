/*
 * Puts requests straight to the timetable service, without a server, and checks the JSON that
 * comes back. Expected times follow from the stops and timings in network.ts, so a change there
 * changes them too. Stations are looked up by name for their ids, and `summary` shortens a
 * connection to one line of text per section. Tests that give no date run against the present
 * moment and so check order and counts, not fixed times.
 */
import { localNow } from '../localTime'
import { stations } from './network'
import { timetableService } from './timetableService'

// biome-ignore lint/suspicious/noExplicitAny: tests name what they expect of an answer
async function ask(path: string): Promise<any> {
  const response = await timetableService.answer(new Request(`http://localhost/timetable/v1/${path}`))
  return response.json()
}

const idOf = (name: string) => stations.find(station => station.name === name)?.id

/**
 * Characters 11 to 16 of 2025-03-06T05:32:00+0100 are 05:32. A section without a journey is a
 * walk.
 */
const summary = ({ sections }: Awaited<ReturnType<typeof ask>>) =>
  sections.map(
    ({ departure, journey, arrival }: Awaited<ReturnType<typeof ask>>) =>
      `${departure.departure.slice(11, 16)} ${departure.station.name} ${journey?.number ?? 'walk'} ${arrival.arrival.slice(11, 16)} ${arrival.station.name}`,
  )

// The same clock times are expected on all three days, so departures must follow the wall clock,
// not the time elapsed since midnight.
test.each([
  ['on any day', '2025-03-05'],
  ['on the day that lacks an hour', '2027-03-28'],
  ['on the day with an hour more', '2027-10-31'],
])('%s connections change trains and buses and come in order of departure, page by page', async (_, day) => {
  const query = `connections?from=${idOf('Arvetta')}&to=${idOf('Ospizi Lischna')}&date=${day}&time=14:07&limit=2`
  const { connections } = await ask(`${query}&page=0`)
  // Bus 2 passes Arvetta at 10 and 40 past, and train 4 leaves Selvarun at 13 past. The 14:10 bus
  // would arrive at 14:38 and wait for the same 15:13 train as the 14:40 one, so the later bus is
  // expected alone.
  expect(connections.map(summary)).toEqual([
    ['14:40 Arvetta 2 15:08 Selvarun', '15:13 Selvarun 4 15:36 Ospizi Lischna'],
    ['15:40 Arvetta 2 16:08 Selvarun', '16:13 Selvarun 4 16:36 Ospizi Lischna'],
  ])
  const next = await ask(`${query}&page=1`)
  // Both times are ISO text of one day with one offset, so comparing them as strings compares the
  // times.
  expect(next.connections[0].from.departure > connections[1].from.departure).toBe(true)
})

test('every station reaches every other, but for the one that no line serves', async () => {
  const [first, ...others] = stations
  for (const { id, name } of others) {
    // Without a date and time the search starts now, so this has to hold at whatever hour the
    // tests run.
    const there = await ask(`connections?from=${first?.id}&to=${id}&limit=1`)
    const back = await ask(`connections?from=${id}&to=${first?.id}&limit=1`)
    expect([there.connections.length, back.connections.length]).toEqual(name === 'Alp Nova' ? [0, 0] : [1, 1])
  }
})

test('after the last bus comes the first one of the next day', async () => {
  const { connections } = await ask(
    `connections?from=${idOf('Giavrina')}&to=${idOf('Crestavel')}&date=2025-03-05&time=23:50&limit=1`,
  )
  // The last bus leaves Giavrina at 23:32, so at 23:50 the next is the 05:32, 13 minutes from
  // Crestavel.
  expect(summary(connections[0])).toEqual(['05:32 Giavrina 2 05:45 Crestavel'])
  expect(connections[0].from.departure).toBe('2025-03-06T05:32:00+0100')
})

test('in the night with an hour more, an offset tells its two hours apart', async () => {
  const query = `connections?from=${idOf('Talvero')}&to=${idOf('Talvero, Lej')}&date=2027-10-31&limit=1`
  for (const offset of ['+02:00', '+01:00']) {
    // A bare plus sign in a query is read as a space, so the offset has to be encoded.
    const { connections } = await ask(`${query}&time=${encodeURIComponent(`02:30${offset}`)}`)
    // No bus runs at 02:30, so this is a walk that starts at the very time asked for. The answer
    // writes the offset without its colon.
    expect(connections[0].from.departure).toBe(`2027-10-31T02:30:00${offset.replace(':', '')}`)
  }
})

test('who walks to the first stop leaves just in time', async () => {
  const { connections } = await ask(
    `connections?from=${idOf('Selvarun, Talstation')}&to=${idOf('Ospizi Lischna')}&date=2025-03-05&time=14:30&limit=1`,
  )
  // Train 4 leaves Punt Marola at 15:05 and Selvarun 8 minutes later. The walk takes 6 minutes, so
  // it starts at 15:07 and not at the 14:30 asked for.
  expect(summary(connections[0])).toEqual([
    '15:07 Selvarun, Talstation walk 15:13 Selvarun',
    '15:13 Selvarun 4 15:36 Ospizi Lischna',
  ])
})

test('a board shows the next departures, soonest first, and never trains that end there', async () => {
  const { stationboard } = await ask('stationboard?station=Talvero&limit=12')
  const times = stationboard.map(
    ({ stop }: { stop: { departureTimestamp: number } }) => stop.departureTimestamp,
  )
  expect(times).toHaveLength(12)
  // `sort` compares as text here, which is right because timestamps in seconds all have ten
  // digits.
  expect(times).toEqual([...times].sort())
  const [{ stop }] = stationboard
  // A late departure may be planned before now, so its delay, in minutes, is added first. Rounding
  // down to the minute allows for the time between the answer and this check.
  expect(stop.departureTimestamp + stop.delay * 60).toBeGreaterThanOrEqual(
    localNow().startOf('minute').unix(),
  )
  expect(stationboard.map(({ to }: { to: string }) => to)).not.toContain('Talvero')
})

test('stations are found by name without accents and by distance', async () => {
  const names = async (query: string) => (await ask(query)).stations.map(({ name }: { name: string }) => name)
  expect(await names('locations?query=ardu&type=station')).toEqual(['Ardüna'])
  // Here x is the latitude and y the longitude, as in the coordinates that the service answers.
  expect((await names('locations?x=46.4721&y=9.8172')).slice(0, 2)).toEqual([
    'Crestavel',
    'Crestavel, Furà Talstation',
  ])
})
