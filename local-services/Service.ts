/** One of the things that the app talks to, behind a path of its own. */
export interface Service {
  /** What is asked for, under the name that the request log and the planned answers use. */
  describe?(request: Request): Promise<ServiceCall>
  answer(request: Request): Response | Promise<Response>
  /** Puts the seeded data back. */
  reset?(): void
}

export interface ServiceCall {
  operation: string
  variables?: unknown
}
