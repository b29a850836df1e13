import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createSchema, createYoga } from 'graphql-yoga'
import { languageOf } from '../languageOf'
import type { Service } from '../Service'
import type { Context } from './Context'
import { seedData } from './data'
import { fillInForGuest } from './fillInForGuest'
import { resolvers } from './resolvers'

const typeDefs = readFileSync(join(__dirname, '../../common/backend/schema.graphql'), 'utf8')

export function createGraphqlService(shared: Pick<Context, 'payments' | 'uploads'>): Service {
  let data = seedData()
  const yoga = createYoga({
    // The server itself decides which pages may read its answers.
    cors: false,
    schema: fillInForGuest(createSchema({ typeDefs, resolvers })),
    context: ({ request }): Context => {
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
      const { operationName, variables } = await request.json().catch(() => ({}))
      return { operation: operationName ?? 'graphql', variables }
    },
    answer: request => yoga.fetch(request),
    reset() {
      data = seedData()
    },
  }
}
