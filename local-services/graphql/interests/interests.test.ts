import { destinationRecords } from '../../destinationRecords'
import { startTestServer } from '../../testClient'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

async function placesFor(...poiDeclarationValues: string[]): Promise<string[]> {
  const { data } = await server.send('GetOnboardingPoiDefinitions', { input: { poiDeclarationValues } })
  return data.content
}

test('the interests picked lead to places that fit, each named once', async () => {
  const ids = await placesFor('crafts', 'crafts')
  const places = destinationRecords().filter(({ id }) => ids.includes(id))
  expect(places).toHaveLength(3)
  expect(new Set(ids).size).toBe(3)
  for (const place of places) expect(JSON.stringify(place)).toMatch(/Souvenirs|Delicatessen/)
})

test('a new guest is offered events that are still to come', async () => {
  const { data } = await server.send('GetUpdatedExploreContent', {
    lastSyncTimestamp: '2024-07-09T09:32:14Z',
  })
  const coming = data.updatedExploreContent.items.map(({ id }: { id: string }) => id)
  const ids = await placesFor('events')
  expect(ids).toHaveLength(3)
  expect(ids.filter(id => !coming.includes(id))).toEqual([])
})
