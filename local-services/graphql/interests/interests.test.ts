import { destinationRecords } from '../../destinationRecords'
import { startTestServer } from '../../testClient'

test('the interests picked lead to places that fit, each named once', async () => {
  const server = await startTestServer()
  const { data } = await server.send('GetOnboardingPoiDefinitions', {
    input: { poiDeclarationValues: ['crafts', 'crafts'] },
  })
  await server.stop()
  const places = destinationRecords().filter(({ id }) => data.content.includes(id))
  expect(places).toHaveLength(3)
  expect(new Set(data.content).size).toBe(3)
  for (const place of places) expect(JSON.stringify(place)).toMatch(/Souvenirs|Delicatessen/)
})
