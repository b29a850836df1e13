import { type Data, withoutGaps } from './withoutGaps'

const report = (avalancheRisk: number | null, time: string) => ({
  depth: time,
  summary: { avalancheRisk, _updatedAt: time },
})
const hut = (id: string, beds: number | null) => ({ id, beds })
const region = (title: string, avalancheRisk: number | null) => ({
  summary: { avalancheRisk },
  reports: [{ location: { title } }],
})

test.each<[string, Data, Data, (string | number)[] | undefined, Data]>([
  [
    'a part deep inside, with the age that it has',
    { landing: { data: [report(null, 'noon')] } },
    { landing: { data: [report(3, 'dawn')] } },
    ['landing', 'data', 0, 'summary', 'avalancheRisk'],
    { landing: { data: [{ ...report(3, 'dawn'), depth: 'noon' }] } },
  ],
  [
    'a part whose error has emptied what is around it',
    { landing: { data: [null] } },
    { landing: { data: [report(3, 'dawn')] } },
    ['landing', 'data', 0, 'summary', 'avalancheRisk'],
    { landing: { data: [report(3, 'dawn')] } },
  ],
  [
    'a member of a list that has changed',
    { huts: [hut('new', 1), hut('old', null)] },
    { huts: [hut('gone', 7), hut('old', 4)] },
    ['huts', 1, 'beds'],
    { huts: [hut('new', 1), hut('old', 4)] },
  ],
  [
    'the state of a lift, and not of the one that was there before',
    { lifts: [{ liftId: 'b', status: null }] },
    { lifts: [{ liftId: 'a', status: 'OPEN' }] },
    ['lifts', 0, 'status'],
    { lifts: [{ liftId: 'b', status: null }] },
  ],
  [
    'the danger in a region, however the regions are sorted',
    { snowReport: [region('Alba', null), region('Corn', 2)] },
    { snowReport: [region('Corn', 4), region('Alba', 1)] },
    ['snowReport', 0, 'summary', 'avalancheRisk'],
    { snowReport: [region('Alba', 1), region('Corn', 2)] },
  ],
  [
    'nothing of another guest',
    { profile: { id: 'lio', phone: null } },
    { profile: { id: 'mira', phone: '+423' } },
    ['profile', 'phone'],
    { profile: { id: 'lio', phone: null } },
  ],
  [
    'a member that cannot be told from others',
    { blocks: [{ __typename: 'Snow', depth: null }] },
    { blocks: [{ __typename: 'Lake', depth: 30 }] },
    ['blocks', 0, 'depth'],
    { blocks: [{ __typename: 'Snow', depth: null }] },
  ],
  [
    'a member in whose place another one was',
    { alerts: [hut('storm', 1), null] },
    { alerts: [hut('ice', 1), hut('storm', 1)] },
    ['alerts', 1, 'title'],
    { alerts: [hut('storm', 1), null] },
  ],
  ['what the errors do not name', { a: null, b: null }, { a: 1, b: 2 }, ['a'], { a: 1, b: null }],
  ['an error that names nothing', { a: null, b: 3 }, { a: 1, b: 2 }, undefined, { a: 1, b: 3 }],
  ['nothing but errors', null, { a: 1 }, ['a'], { a: 1 }],
  ['a first answer', { a: null }, undefined, ['a'], { a: null }],
])('%s', (_name, data, last, path, whole) => {
  expect(withoutGaps(data, last, [{ message: 'No', path } as never])).toEqual(whole)
})
