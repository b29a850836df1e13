/*
 * Picks an action from the method and the path segment after /control, then reads or changes the
 * log and planned answers it is given. Reading the requests gives JSON, a finished change 204
 * without a body.
 */
import type { PlannedAnswers } from './PlannedAnswers'
import type { RequestLog } from './RequestLog'

interface Controlled {
  log: RequestLog
  plannedAnswers: PlannedAnswers
  reset: () => void
}

/** Lets tests and trials look at what the app sent, make operations fail, and start over. */
export async function controlAnswer(request: Request, { log, plannedAnswers, reset }: Controlled) {
  // /control/answers/Foo splits into '', 'control', 'answers' and 'Foo'; the first two are
  // skipped.
  const [, , subject, name] = new URL(request.url).pathname.split('/')
  switch (`${request.method} ${subject}`) {
    case 'GET requests':
      return Response.json(log.requests)
    case 'DELETE requests':
      log.clear()
      break
    case 'PUT answers':
      if (!name) return new Response('Name the operation: /control/answers/<operation>', { status: 400 })
      plannedAnswers.set(decodeURIComponent(name), await request.json())
      break
    case 'DELETE answers':
      plannedAnswers.clear()
      break
    case 'POST reset':
      reset()
      break
    default:
      return new Response('Not found', { status: 404 })
  }
  return new Response(null, { status: 204 })
}
