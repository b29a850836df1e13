import { createYoga } from 'graphql-yoga'
import { languageOf } from '../languageOf'
import { localNow } from '../localTime'
import type { Service } from '../Service'
import type { Context } from './Context'
import { seedData } from './data'
import { seedExplore } from './explore/seedExplore'
import { schema } from './schema'

export function createGraphqlService(shared: Pick<Context, 'payments' | 'uploads'>): Service {
  let data = seedData()
  const yoga = createYoga({
    // The server itself decides which pages may read its answers.
    cors: false,
    schema,
    context: ({ request }): Context => {
      // Nothing in there belongs to a guest, and a server that runs for weeks would have no events left.
      if (!localNow().isSame(data.explore.changedAt, 'day')) data.explore = seedExplore()
      const accessToken = request.headers.get('authorization')?.replace(/^Bearer /, '') ?? ''
      return {
        ...shared,
        data,
        accessToken,
        userId: data.accounts.sessions.get(accessToken),
        language: languageOf(request),
        origin: new URL(request.url).origin,
      }
    },
  })

  return {
    async describe(request) {
      const { operationName, variables } = (await request.json().catch(() => null)) ?? {}
      return { operation: operationName ?? 'graphql', variables }
    },
    answer: request => yoga.fetch(request),
    reset() {
      data = seedData()
    },
  }
}
