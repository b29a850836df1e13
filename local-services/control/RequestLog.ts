import type { ServiceCall } from '../Service'

interface LoggedRequest extends ServiceCall {
  at: string
  service: string
  headers: Record<string, string>
  /** Missing while the answer is on its way and when the connection was closed without one. */
  status?: number
}

/** Everything received since the last clear, in order of arrival. */
export class RequestLog {
  requests: LoggedRequest[] = []

  add(service: string, call: ServiceCall, request: Request) {
    const entry: LoggedRequest = {
      at: new Date().toISOString(),
      service,
      ...call,
      headers: Object.fromEntries(request.headers),
    }
    this.requests.push(entry)
    return entry
  }

  clear() {
    this.requests = []
  }
}
