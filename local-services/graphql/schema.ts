import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createSchema } from 'graphql-yoga'
import type { Context } from './Context'
import { fillInForGuest } from './fillInForGuest'
import { resolvers } from './resolvers'

const typeDefs = readFileSync(join(__dirname, '../../common/backend/schema.graphql'), 'utf8')

/** The backend without its server, which is how the tests of the app's stores ask it. */
export const schema = fillInForGuest(createSchema<Context>({ typeDefs, resolvers }))
