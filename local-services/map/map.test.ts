/*
 * Packs a route as GeoJSON into the address of a static picture, as a client would, and checks the
 * SVG or the status that comes back.
 */
import { mapService } from './mapService'

const ask = (path: string) =>
  mapService.answer(new Request(`http://localhost/map/styles/v1/talvero/talvero-outdoor${path}`))

const picture = (properties: object) => {
  const geometry = {
    type: 'LineString',
    coordinates: [
      [9.83, 46.49],
      [9.85, 46.5],
    ],
  }
  const features = {
    type: 'FeatureCollection',
    features: [{ type: 'Feature', geometry, id: '', properties }],
  }
  return ask(
    `/static/geojson(${encodeURIComponent(JSON.stringify(features))})/auto/400x200@2x?access_token=pk`,
  )
}

test('a route fills the middle of its picture in its colour', async () => {
  const svg = await (await picture({ stroke: '#2F7FC1' })).text()
  expect(svg).toMatch(/^<svg [^>]*width="400" height="200"/)
  // The route is drawn in white first and then in its colour; asking for the stroke picks the
  // second line.
  const [, x1, y1, x2, y2] = /d="M([\d.]+) ([\d.]+)L([\d.]+) ([\d.]+)"[^>]*stroke="#2F7FC1"/.exec(svg) ?? []
  expect([(Number(x1) + Number(x2)) / 2, (Number(y1) + Number(y2)) / 2]).toEqual([200, 100])
  // The first point lies further south, which means a larger y.
  expect(Number(y1)).toBeGreaterThan(Number(y2))
})

test('what is no colour and what is no route is not drawn', async () => {
  expect(await (await picture({ stroke: '"/><script>' })).text()).not.toContain('<script')
  // %7B is a lone brace and so no valid JSON.
  expect((await ask('/static/geojson(%7B)/auto/400x200@2x')).status).toBe(400)
})
