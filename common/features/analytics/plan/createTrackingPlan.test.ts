/*
 * Checks what a plan passes to its destination, sends through `fetch` and writes as log lines in
 * production, development and noop mode. `startPlan` builds a fresh plan from the shared `events`
 * and `ids` and starts it twice, with a fake destination and logger that fill `calls` and `lines`.
 * Those arrays, the answer of `fetch` and the draw of `Math.random` are set anew before each test,
 * so a test that needs another answer must set it before it starts the plan.
 */
import { createTrackingPlan, type PlannedEvents } from './createTrackingPlan'

interface Values {
  place: string
  note: string
  places: string[]
}

const events = {
  placeSeen: { properties: ['note?', 'place'] },
  placeKept: { properties: ['place'], userProperties: { my_places: 'places' } },
  guestLeft: { forgetsUser: true },
} as const satisfies PlannedEvents<Values>

const ids = {
  workspace: 'workspace',
  schema: 'schema',
  source: 'source',
  events: {
    placeSeen: { name: 'place_seen', id: 'seen', hash: 'hash-1' },
    placeKept: { name: 'place_kept', id: 'kept', hash: 'hash-2' },
    guestLeft: { name: 'guest_left', id: 'left', hash: 'hash-3' },
  },
  properties: { place: 'id-1', note: 'id-2', my_places: 'id-3' },
}

let calls: unknown[][]
let lines: string[]
let answer: () => Response
const fetching = jest.spyOn(globalThis, 'fetch')
const random = jest.spyOn(Math, 'random')

beforeEach(() => {
  calls = []
  lines = []
  answer = () => Response.json({ sa: 1 })
  // Looks up `answer` at the time of the request, so a test can still replace it after this setup.
  // Each call makes a new `Response`, because a body can be read only once.
  fetching.mockReset().mockImplementation(async () => answer())
  random.mockReturnValue(0.5)
})

const reports = () => fetching.mock.calls.map(([, request]) => JSON.parse(`${request?.body}`))

function startPlan(env: 'prod' | 'dev', noop?: boolean) {
  const plan = createTrackingPlan<Values, typeof events>(events, ids)
  // `push` returns the new length, so the line counts as taken and does not fall through to
  // `logInfo`.
  const write = (_env: string, line: string) => lines.push(line) > 0
  const call =
    (name: string) =>
    (...values: unknown[]) => {
      calls.push([name, ...values])
    }
  const destination = {
    make: call('make'),
    logEvent: call('logEvent'),
    setUserProperties: call('setUserProperties'),
    unidentify: call('unidentify'),
  }
  plan.initAvo(
    { env, noop, avoLogger: { logDebug: write, logWarn: write, logError: write } },
    {},
    destination,
  )
  // Must have no effect: otherwise `second` would turn up in `calls`.
  plan.initAvo({ env: 'dev' }, {}, { logEvent: call('second') })
  return plan
}

test('production sends each event to the services alone, the first start counts', () => {
  const plan = startPlan('prod')
  plan.placeSeen({ place: 'lake' })
  plan.placeKept({ place: 'lake', places: ['lake'], userId_: 'guest' })
  plan.guestLeft()

  expect(calls).toEqual([
    ['make', 'prod', null],
    ['logEvent', 'place_seen', { note: null, place: 'lake' }],
    ['setUserProperties', 'guest', { my_places: ['lake'] }],
    ['logEvent', 'place_kept', { place: 'lake' }],
    ['logEvent', 'guest_left', {}],
    ['unidentify'],
  ])
  // `toEqual` ignores the order of keys, so the text is compared too: `note` comes first, as in
  // the plan, although the caller gave only `place`.
  expect(JSON.stringify(calls[1]?.[2])).toBe('{"note":null,"place":"lake"}')
  expect([fetching.mock.calls, lines]).toEqual([[], []])
})

test('a development build also reports its start and each event to the keeper of the plan', async () => {
  startPlan('dev').placeSeen({ place: 'lake' })
  const plan = { ac: 'workspace', br: 'master', en: 'dev', sc: 'schema', so: 'source', va: true, me: [] }
  expect(reports()).toEqual([
    { ...plan, ty: 'init', se: expect.any(String), or: 'init' },
    { ...plan, ev: 'seen', ha: 'hash-1', se: expect.any(String), or: 'event' },
  ])
  expect(calls).toHaveLength(2)
})

test.each<[string, () => Response, number]>([
  ['a share above the draw', () => Response.json({ sa: 0.6 }), 2],
  ['a share below the draw', () => Response.json({ sa: 0.4 }), 1],
  ['no share', () => Response.json({}), 1],
  ['no JSON', () => new Response('busy'), 2],
])('after an answer with %s the next event is reported accordingly', async (_name, firstAnswer, count) => {
  answer = firstAnswer
  const plan = startPlan('dev')
  // Lets the answer to the start report be read before the event. With the draw at 0.5, a share of
  // 0.6 allows the second request and 0.4 does not.
  await new Promise(setImmediate)
  plan.placeSeen({ place: 'lake' })
  expect(fetching).toHaveBeenCalledTimes(count)
})

test('a plan that must send nothing sends nothing, except in production', () => {
  startPlan('dev', true).placeSeen({ place: 'lake' })
  expect([fetching.mock.calls, calls]).toEqual([[], []])
  expect(lines).toContain('[avo] - No events will be sent')
  expect(lines.at(-1)).toContain('place_seen')

  lines = []
  startPlan('prod', true).placeSeen({ place: 'lake' })
  // These five are the refusal of noop; production writes no line for the event itself.
  expect(lines).toHaveLength(5)
  expect(calls.map(([name]) => name)).toEqual(['make', 'logEvent'])
})
