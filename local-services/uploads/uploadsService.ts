/*
 * Serves the pictures kept in `Uploads` by the id in the path, with a 404 for an id it does not
 * hold.
 */
import type { Service } from '../Service'
import type { Uploads } from './Uploads'

export const createUploadsService = (uploads: Uploads): Service => ({
  answer(request) {
    const picture = uploads.get(new URL(request.url).pathname.split('/')[2] ?? '')
    if (!picture) return new Response('Not found', { status: 404 })
    // The store keeps bytes without a type, so each picture goes out as JPEG.
    return new Response(new Uint8Array(picture), { headers: { 'content-type': 'image/jpeg' } })
  },
})
