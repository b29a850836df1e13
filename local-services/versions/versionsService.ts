/*
 * Answers the app's version check. The path is checked first, then the presence of a key, then the
 * parameters, so a request with several faults gets the status of the first.
 */
import type { Service } from '../Service'

/** Knows of no newer version; planned answers bring one. */
export const versionsService: Service = {
  answer(request) {
    const { pathname, searchParams } = new URL(request.url)
    if (pathname !== '/versions/api/v1/versions/check') return new Response('Not found', { status: 404 })
    if (!request.headers.get('x-api-key')) return Response.json({ error: 'Key missing' }, { status: 401 })
    // An empty parameter counts as missing too, and the error names all of them at once.
    const missing = ['app_name', 'app_version', 'platform', 'environment'].filter(
      name => !searchParams.get(name),
    )
    if (missing.length > 0) return Response.json({ error: `Missing: ${missing.join(', ')}` }, { status: 400 })
    return Response.json({ found: false, forceUpgrade: false })
  },
}
