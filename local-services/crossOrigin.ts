const LOCAL_PAGE = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/

const LOOPBACK = /^(::1|(::ffff:)?127\.[\d.]+)$/

/** From this machine, under its own name, and not on behalf of a page from elsewhere. */
export function isLocal(request: Request, sender = '') {
  const { origin } = new URL(request.url)
  return (
    LOOPBACK.test(sender) &&
    LOCAL_PAGE.test(origin) &&
    LOCAL_PAGE.test(request.headers.get('origin') ?? origin)
  )
}

/** The page with fast refresh comes from another port of this machine. Pages from elsewhere stay shut out. */
export function allowLocalPages(request: Request, response: Response) {
  const origin = request.headers.get('origin')
  if (!origin || !LOCAL_PAGE.test(origin)) return response
  response.headers.set('access-control-allow-origin', origin)
  response.headers.set('vary', 'origin')
  if (request.method === 'OPTIONS') {
    response.headers.set('access-control-allow-methods', 'GET, POST, PUT, DELETE')
    response.headers.set(
      'access-control-allow-headers',
      request.headers.get('access-control-request-headers') ?? '*',
    )
    response.headers.set('access-control-max-age', '600')
  }
  return response
}
