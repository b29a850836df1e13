/*
 * Asks a test server for the places that suit an interest and compares the returned ids with the
 * destination records and the explore content. One server serves all tests, so it has to be up
 * before the first and is stopped after the last.
 */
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

test.each([
  ['crafts', /Souvenirs|Delicatessen/],
  ['sledging', /Toboggan run/],
  ['skating', /Ice rink/],
  ['climbing', /Climbing crag/],
])('an interest in %s leads to places that fit, each named once', async (interest, words) => {
  // The interest goes in twice, so a repeated choice must still give three different places.
  const ids = await placesFor(interest, interest)
  const places = destinationRecords().filter(({ id }) => ids.includes(id))
  expect(places).toHaveLength(3)
  expect(new Set(ids).size).toBe(3)
  for (const place of places) expect(JSON.stringify(place)).toMatch(words)
})

test('a new guest is offered events that are still to come', async () => {
  const { data } = await server.send('GetUpdatedExploreContent', {
    lastSyncTimestamp: '2024-07-09T09:32:14Z',
  })
  const coming = data.updatedExploreContent.items.map(({ id }: { id: string }) => id)
  const ids = await placesFor('events')
  expect(ids).toHaveLength(3)
  // Filtering for the ids that are missing lets a failure name them.
  expect(ids.filter(id => !coming.includes(id))).toEqual([])
})
