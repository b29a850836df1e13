/*
 * Checks the request log, the planned answers, the reset and the refusal of unsuitable requests,
 * all over HTTP against one shared server. Plans and log entries outlive the call that made them,
 * so both are cleared before each test. Accounts are not, which is why the test that signs up a
 * guest uses an address of its own.
 */
import { request } from 'node:http'
import { startTestServer } from '../testClient'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())
beforeEach(async () => {
  await server.call('/control/answers', { method: 'DELETE' })
  await server.call('/control/requests', { method: 'DELETE' })
})

/**
 * Plans are kept by name, so a second one for the same operation replaces the first.
 */
const plan = (operation: string, answer: object) =>
  server.call(`/control/answers/${operation}`, { method: 'PUT', body: JSON.stringify(answer) })
const requests = async () => (await server.call('/control/requests')).json()
/**
 * This service is logged with its own name as the operation, so a plan called `versions` applies
 * to this call.
 */
const checkVersion = () =>
  server.call('/versions/api/v1/versions/check?app_name=a&app_version=1&platform=ios&environment=e', {
    headers: { 'x-api-key': 'key' },
  })

test('requests are listed in order, with what they carried and how they ended', async () => {
  await server.send('AuthUserStatus', { email: 'a@b.example' }, { language: 'de' })
  await checkVersion()
  // Compares the whole list, so it also shows that the calls to `/control` are not logged
  // themselves.
  expect(await requests()).toEqual([
    expect.objectContaining({
      service: 'graphql',
      operation: 'AuthUserStatus',
      variables: { email: 'a@b.example' },
      headers: expect.objectContaining({ 'accept-language': 'de' }),
      status: 200,
    }),
    expect.objectContaining({ service: 'versions', operation: 'versions', status: 200 }),
  ])
})

test('an operation fails as often as planned, others do not', async () => {
  await plan('MembershipPrograms', { times: 2, errors: [{ message: 'No' }] })
  const answers = []
  // One after the other, as each call uses up one of the two: the first leaves a count of 1, the
  // second removes the plan, the third is answered as always.
  for (let i = 0; i < 3; i++) answers.push(await server.send('MembershipPrograms'))
  expect(answers.map(({ errors }) => errors?.[0]?.message)).toEqual(['No', 'No', undefined])
  expect((await server.send('GetOnboardingLandingDefinitions')).errors).toBeUndefined()
})

test('a plan may set the status, the data and the time, or close the connection', async () => {
  const forced = { found: true, forceUpgrade: true }
  // Outside GraphQL the planned data is the whole body, not wrapped in a `data` field.
  await plan('versions', { data: forced, status: 503, delay: 60 })
  const start = Date.now()
  const response = await checkVersion()
  expect([response.status, await response.json()]).toEqual([503, forced])
  // Timers and `Date.now()` work in whole milliseconds, so a wait of 60 can measure as 59.
  expect(Date.now() - start).toBeGreaterThanOrEqual(59)

  // Named after the service, the plan catches every GraphQL operation that has none of its own. It
  // has no `times`, so it must be deleted before the next call can succeed.
  await plan('graphql', { drop: true })
  await expect(server.send('MembershipPrograms')).rejects.toThrow('fetch failed')
  await server.call('/control/answers', { method: 'DELETE' })
  expect((await server.send('MembershipPrograms')).data.membershipPrograms).toHaveLength(1)
})

test('a reset brings the seeded data back and ends all sessions', async () => {
  const guest = await server.signUp('reset@talvero.example')
  await server.call('/control/reset', { method: 'POST' })
  // The old session is refused, and the question after it shows that the account is gone too, not
  // merely signed out.
  const { errors } = await server.send('UserGetProfile', {}, guest)
  expect(errors?.[0]?.extensions?.code).toBe('UNAUTHENTICATED')
  const { data } = await server.send('AuthUserStatus', { email: 'reset@talvero.example' })
  expect(data.authUserStatus.signedUp).toBe(false)
})

test.each([
  ['http://localhost:8081', 'http://localhost:8081'],
  ['https://elsewhere.example', null],
])('a page of %s may read answers when it comes from this machine', async (origin, allowed) => {
  // A browser asks with OPTIONS before it sends the POST, and both answers need the header. For
  // another origin it has to be absent, which reads as null.
  for (const method of ['OPTIONS', 'POST']) {
    const response = await server.call('/graphql', { method, headers: { origin } })
    expect(response.headers.get('access-control-allow-origin')).toBe(allowed)
  }
})

// The rows with 403 name a foreign host or origin. Those with 400 cannot be read: JSON that breaks
// off, a percent code that is no complete character, `null` where an object is needed, a host with
// a space.
test.each([
  [403, 'GET', '/control/requests', { host: 'evil.example' }, ''],
  [403, 'POST', '/control/reset', { origin: 'https://evil.example' }, ''],
  [200, 'GET', '/control/requests', { origin: 'http://localhost:8081' }, ''],
  [400, 'PUT', '/control/answers/cms', {}, '{"times":'],
  [400, 'PUT', '/control/answers/%E0%A4', {}, '{}'],
  [400, 'POST', '/graphql', { 'content-type': 'application/json' }, 'null'],
  [400, 'POST', '/events/analytics', {}, 'null'],
  [400, 'GET', '/versions', { host: 'no host' }, ''],
])('%i answers %s %s with %j', async (status, method, path, headers, body) => {
  // Uses `node:http` because the Fetch standard reserves the Host header, which some rows set.
  // `resume()` discards the body, so that the connection can finish.
  const answered = new Promise(resolve => {
    request(server.url + path, { method, headers }, response => resolve(response.resume().statusCode)).end(
      body,
    )
  })

  expect(await answered).toBe(status)
})
