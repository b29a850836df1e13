/*
 * Hands requests straight to the service and reads the SVG it returns, without a server.
 */
import { imagesService } from './imagesService'

const draw = async (path: string) =>
  (await imagesService.answer(new Request(`http://localhost/images/${path}`))).text()

// The name's 1800x1200 is a ratio of 1.5, so w=750 gives height 500. Sides stay within 1 and 4000.
test.each([
  ['talvero0/production/7fdebbc16ff6d180dbaecfb3008605c76a0884ab-1800x1200.jpg?w=750', 750, 500],
  ['offer?w=400&h=300', 400, 300],
  ['webcam/summit-750x500.jpg?2025-06-02T10:00:00.000Z', 750, 500],
  ['huge?w=1e9&h=-4', 4000, 1],
])('%s is %i by %i pixels', async (path, width, height) => {
  expect(await draw(path)).toMatch(new RegExp(`^<svg [^>]*width="${width}" height="${height}"`))
})

test('a title is text and nothing else', async () => {
  expect(await draw(`card?title=${encodeURIComponent('<script>')}`)).not.toContain('<script')
})
