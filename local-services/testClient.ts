import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { addTypenameToDocument } from '@apollo/client/utilities'
import { type DocumentNode, parse, print, separateOperations } from 'graphql'
import { startServer } from './server'

const OPERATIONS = join(__dirname, '../common/backend/operations')

/** What the app may send, by the operation's name, each with the fragments that it needs. */
export const catalogue: Record<string, DocumentNode> = separateOperations(
  parse(
    readdirSync(OPERATIONS)
      .map(file => readFileSync(join(OPERATIONS, file), 'utf8'))
      .join('\n'),
  ),
)

// biome-ignore lint/suspicious/noExplicitAny: tests name what they expect of an answer
type Answer = { data: any; errors?: { message: string; extensions?: { code?: string } }[] }

/** A server of its own for a test file, and what is needed to talk to it as the app does. */
export async function startTestServer() {
  const server = await startServer()
  const call = (path: string, init?: RequestInit) => fetch(server.url + path, init)

  async function send(operationName: string, variables = {}, { token = '', language = 'en' } = {}) {
    const document = catalogue[operationName]
    if (!document) throw new Error(`The catalogue has no ${operationName}`)
    const response = await call('/graphql', {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        authorization: token && `Bearer ${token}`,
        'accept-language': language,
      },
      body: JSON.stringify({ operationName, query: print(addTypenameToDocument(document)), variables }),
    })
    return (await response.json()) as Answer
  }

  async function signUp(email: string) {
    const { data } = await send('AuthKavuPasswordSignUp', { email, password: 'mountains' })
    return { token: data.credentials.accessToken as string }
  }

  async function signIn(email: string) {
    const { data } = await send('AuthKavuPasswordSignIn', { email, password: 'mountains' })
    return { token: data.credentials.accessToken as string }
  }

  return { ...server, call, send, signUp, signIn }
}
