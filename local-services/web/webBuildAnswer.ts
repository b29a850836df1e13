/*
 * Serves the web build from disk. A path with an extension names a file, and any other gets
 * index.html, so that the app's own routes work when opened directly. The content's hash becomes
 * the etag, which first allows a 304 without a body and later serves as part of the key for
 * compressed copies. Those copies stay in memory as long as the process runs.
 */
import { createHash } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import { extname, join, resolve, sep } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

/**
 * A relative WEB_BUILD counts from two folders up, and an absolute one replaces that start.
 * `resolve` also drops a trailing separator, which the check on the folder needs.
 */
const WEB_BUILD = resolve(__dirname, '../..', process.env.WEB_BUILD ?? 'dist')

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
}
/**
 * Packing these again would cost time and save next to nothing.
 */
const COMPRESSED_ALREADY = ['.ico', '.jpg', '.png', '.webp']

/** Files of the web build; every other path belongs to the app's own routes and gets its one page. */
export async function webBuildAnswer(request: Request, folder = WEB_BUILD) {
  const path = new URL(request.url).pathname
  const file = extname(path) ? resolve(join(folder, path)) : join(folder, 'index.html')
  // The separator matters: without it, a neighbour such as dist-old would pass as part of dist.
  if (!file.startsWith(folder + sep)) return new Response('Not found', { status: 404 })
  // A missing file and a folder both fail to read and end as a 404. An empty file is still served,
  // since an empty buffer is truthy.
  const content = await readFile(file).catch(() => undefined)
  if (!content) return new Response('Not found', { status: 404 })

  // Taken before compression, so all encodings of a file share one tag.
  const etag = `"${createHash('sha1').update(content).digest('hex')}"`
  const headers = new Headers({
    'content-type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream',
    // Bundles and assets carry a hash of their content in their name.
    'cache-control': /[-.][0-9a-f]{32}\./.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    vary: 'accept-encoding',
    etag,
  })
  if (request.headers.get('if-none-match') === etag) return new Response(null, { status: 304, headers })

  const accepted = request.headers.get('accept-encoding') ?? ''
  const encoding = COMPRESSED_ALREADY.includes(extname(file))
    ? undefined
    : (['br', 'gzip'] as const).find(encoding => accepted.includes(encoding))
  if (!encoding) return new Response(content, { headers })
  headers.set('content-encoding', encoding)
  return new Response(await compressed(content, etag, encoding), { headers })
}

const compress = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (content: Buffer) => promisify(gzip)(content),
}
/**
 * Holds promises, not results, so requests that arrive during the first compression wait for it
 * instead of starting their own.
 */
const cache = new Map<string, ReturnType<(typeof compress)['br']>>()

/** A bundle of several megabytes is compressed once, not at every start of the app. */
function compressed(content: Buffer, etag: string, encoding: keyof typeof compress) {
  // The tag is the same for both encodings, so the key needs the encoding as well. A changed file
  // has a new tag and is compressed anew.
  const key = `${encoding}${etag}`
  const known = cache.get(key)
  if (known) return known
  const result = compress[encoding](content)
  cache.set(key, result)
  return result
}
