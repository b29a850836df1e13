/*
 * Runs `webBuildAnswer` on a small web build in a temporary folder and checks status, caching
 * headers and compression. The build is a subfolder, so that a file can lie next to it, outside of
 * what may be served.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { brotliDecompressSync, gunzipSync } from 'node:zlib'
import { webBuildAnswer } from './webBuildAnswer'

const parent = mkdtempSync(join(tmpdir(), 'web-build-'))
const folder = join(parent, 'dist')
/**
 * The 32 hex digits between a dash and a dot are what marks the file as one to keep for good.
 */
const BUNDLE = 'bundle-0123456789abcdef0123456789abcdef.js'
beforeAll(() => {
  mkdirSync(folder)
  writeFileSync(join(folder, 'index.html'), '<title>App</title>')
  writeFileSync(join(folder, BUNDLE), 'start()')
  writeFileSync(join(parent, 'secret.txt'), 'secret')
})
afterAll(() => rmSync(parent, { recursive: true }))

const ask = (path: string, headers = {}) =>
  webBuildAnswer(new Request(`http://localhost${path}`, { headers }), folder)

// A path without an extension gets the page, one with an extension has to exist. The slash is
// encoded because the URL parser would resolve a plain /../ before the function sees it.
test.each([
  ['/', 200, '<title>App</title>'],
  ['/explore/detail/a-place', 200, '<title>App</title>'],
  [`/${BUNDLE}`, 200, 'start()'],
  ['/missing.js', 404, 'Not found'],
  ['/..%2fsecret.txt', 404, 'Not found'],
])('%s answers %i', async (path, status, text) => {
  const response = await ask(path)
  expect([response.status, await response.text()]).toEqual([status, text])
})

test('bundles stay in the browser, the page is asked for again', async () => {
  expect((await ask(`/${BUNDLE}`)).headers.get('cache-control')).toContain('immutable')
  const page = await ask('/')
  expect(page.headers.get('cache-control')).toBe('no-cache')
  // Sends the tag back as a browser does, to learn that its copy still holds.
  expect((await ask('/', { 'if-none-match': page.headers.get('etag') })).status).toBe(304)
})

// Brotli wins although the first browser names gzip before it.
test.each([
  ['gzip, deflate, br', 'br', brotliDecompressSync],
  ['gzip', 'gzip', gunzipSync],
])('a browser that takes %s gets %s', async (accepted, encoding, decompress) => {
  const response = await ask(`/${BUNDLE}`, { 'accept-encoding': accepted })
  expect(response.headers.get('content-encoding')).toBe(encoding)
  // Unpacking shows that the body really is in the encoding that the header names.
  expect(decompress(Buffer.from(await response.arrayBuffer())).toString()).toBe('start()')
})
