import { ApolloProvider } from '@apollo/client'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { settings } from 'common/base/settings/settings'
import { appVersion } from 'common/platform/device'
import type { ReactNode } from 'react'
import { AuthProvider } from './AuthProvider'
import { DeviceIdProvider } from './DeviceIdProvider'
import { forgetGuestAnswers } from './guestClient'
import { kavuBackendApollo } from './kavuBackendApollo'
import { kavuMutate } from './kavuMutate'
import { kavuQuery } from './kavuQuery'
import {
  useAcceptPrivacyPolicyMutation,
  useShopGetUserAccountCreditBalanceQuery,
} from './operationHooks.generated'
import {
  AcceptPrivacyPolicyDocument,
  AuthKavuSignOutDocument,
  AuthResetPasswordDocument,
  ShopGetUserAccountCreditBalanceDocument,
} from './operations.generated'
import { UserProvider } from './UserProvider'

jest.mock('common/platform/services/engagement', () => ({
  engagement: { getDeviceId: async () => 'device-1' },
}))

interface Answer {
  /** In place of an answer. */
  failure?: string
  status?: number
  body?: { data?: unknown; errors?: { message: string; extensions?: object | null }[] }
}

let answer: Answer
let requests: { headers: Record<string, string>; body: string }[]
let accessToken: string
let log: jest.SpyInstance

const user = {
  isLoggedIn: false,
  signOuts: [] as (boolean | undefined)[],
  running: false,
  onLogIn: async () => {},
  async logOut(forced?: boolean) {
    if (user.running) return
    user.running = true
    user.signOuts.push(forced)
    await new Promise(resolve => setTimeout(resolve, 20))
    user.isLoggedIn = false
    accessToken = ''
    user.running = false
  },
}

beforeEach(() => {
  forgetGuestAnswers()
  answer = { body: { data: { balance: 12 } } }
  requests = []
  accessToken = 'secret-token'
  Object.assign(user, { isLoggedIn: true, signOuts: [], running: false })
  AuthProvider.setStore({ getAccessToken: async () => accessToken, setRedirectAfterLogin: () => {} })
  UserProvider.setStore(user)
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, options) => {
    requests.push({ headers: options?.headers as Record<string, string>, body: `${options?.body}` })
    if (answer.failure) throw new TypeError(answer.failure)
    return new Response(JSON.stringify(answer.body), { status: answer.status })
  })
  log = jest.spyOn(console, 'info').mockImplementation(() => {})
})

afterEach(() => jest.restoreAllMocks())

const outcomeOf = (call: Promise<unknown>) =>
  call.then(
    data => data,
    error => error.message,
  )

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={kavuBackendApollo}>{children}</ApolloProvider>
)

const queryBalance = () => kavuQuery({ query: ShopGetUserAccountCreditBalanceDocument })
const acceptPolicy = () => kavuMutate({ mutation: AcceptPrivacyPolicyDocument })

describe('every answer has one meaning for stores and one for screens', () => {
  const data = { balance: 12, acceptPrivacyPolicy: true }
  const nothing = { balance: null, acceptPrivacyPolicy: { __typename: 'Consent', date: null } }
  const errors = [{ message: 'first' }, { message: 'second' }]
  const unexpected = 'Unexpected server response'
  const status500 = 'Response not successful: Received status code 500'
  const offline = 'Network request failed'

  // The cache complains about answers without data.
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}))

  test.each<[string, Answer, unknown, unknown, { data: unknown; error?: string }, unknown]>([
    ['data', { body: { data } }, data, data, { data }, data],
    ['data with errors', { body: { data, errors } }, data, 'first', { data }, 'first\nsecond'],
    [
      'nothing but errors in the place of data',
      { body: { data: nothing, errors } },
      unexpected,
      'first',
      { data: nothing },
      'first\nsecond',
    ],
    [
      'errors only',
      { body: { data: null, errors } },
      unexpected,
      'first',
      { data: undefined },
      'first\nsecond',
    ],
    ['nothing', { body: { data: null } }, unexpected, unexpected, { data: undefined }, null],
    [
      'status 500',
      { status: 500, body: {} },
      status500,
      status500,
      { data: undefined, error: status500 },
      status500,
    ],
    ['no answer', { failure: offline }, offline, offline, { data: undefined, error: offline }, offline],
  ])('%s', async (_name, given, queried, mutated, shown, sent) => {
    answer = given
    expect(await outcomeOf(queryBalance())).toEqual(queried)
    expect(await outcomeOf(acceptPolicy())).toEqual(mutated)

    const query = renderHook(() => useShopGetUserAccountCreditBalanceQuery(), { wrapper })
    await waitFor(() => expect(query.result.current.loading).toBe(false))
    const { data, error } = query.result.current
    expect({ data: data ?? undefined, error: error?.message }).toEqual(shown)

    const mutation = renderHook(() => useAcceptPrivacyPolicyMutation(), { wrapper })
    await act(async () => {
      expect(await outcomeOf(mutation.result.current[0]().then(result => result.data))).toEqual(sent)
    })
  })
})

test.each(['no-cache', 'cache-and-network'] as const)(
  'a screen with the policy "%s" keeps its last good answer at hand while newer ones fail to come',
  async fetchPolicy => {
    const balance = renderHook(
      () => useShopGetUserAccountCreditBalanceQuery({ fetchPolicy, pollInterval: 20 }),
      { wrapper },
    )
    await waitFor(() => expect(balance.result.current.data).toEqual({ balance: 12 }))

    answer = { failure: 'Network request failed' }
    await waitFor(() => expect(balance.result.current.error).toBeDefined())
    const failed = requests.length
    await waitFor(() => expect(requests.length).toBeGreaterThan(failed + 1))
    expect(balance.result.current.previousData).toEqual({ balance: 12 })
    await act(() => expect(balance.result.current.refetch()).rejects.toThrow('Network request failed'))
    expect(balance.result.current.previousData).toEqual({ balance: 12 })

    answer = { body: { data: { balance: 13 } } }
    await waitFor(() => expect(balance.result.current.data).toEqual({ balance: 13 }))
    expect(balance.result.current.error).toBeUndefined()
    balance.unmount()
  },
)

test('every request tells who asks, from which build and in which language', async () => {
  await DeviceIdProvider.loadDeviceId()
  await kavuQuery({
    query: ShopGetUserAccountCreditBalanceDocument,
    context: { headers: { Authorization: 'Basic of the caller', 'x-trace': '1' } },
  })
  accessToken = ''
  await queryBalance()

  expect(requests.map(request => request.headers)).toEqual([
    expect.objectContaining({
      'x-kavu-tenant': settings.api.tenantId,
      'x-kavu-source': 'ios',
      'x-kavu-app-version': appVersion,
      'x-kavu-device-id': 'device-1',
      authorization: 'Bearer secret-token',
      'accept-language': 'en',
      'x-trace': '1',
    }),
    expect.objectContaining({ authorization: '' }),
  ])
})

test('identical queries at the same time are each sent', async () => {
  await Promise.all([queryBalance(), queryBalance()])
  expect(requests).toHaveLength(2)
})

test('a caller can cancel its request', async () => {
  const caller = new AbortController()
  jest.mocked(fetch).mockImplementationOnce(async (_address, options) => {
    caller.abort()
    if (options?.signal?.aborted) throw new Error('cancelled')
    return new Response(JSON.stringify(answer.body))
  })
  const context = { fetchOptions: { signal: caller.signal } }
  expect(await outcomeOf(kavuQuery({ query: ShopGetUserAccountCreditBalanceDocument, context }))).toBe(
    'cancelled',
  )
})

test('the log names the operation and its end, and nothing that the guest entered', async () => {
  answer = { body: { data: { authResetPassword: true } } }
  await kavuMutate({ mutation: AuthResetPasswordDocument, variables: { email: 'guest@example.com' } })
  expect(log.mock.calls).toEqual([[expect.stringMatching(/^AuthResetPassword: 200 after \d+ ms$/)]])
})

describe('a guest whom the backend no longer knows is signed out', () => {
  const settle = async () => {
    do await new Promise(resolve => setTimeout(resolve))
    while (user.running)
  }
  const errorWith = (...each: (object | null)[]) => ({
    body: { data: null, errors: each.map(extensions => ({ message: 'No', extensions })) },
  })

  test.each<[string, Answer, boolean]>([
    ['the code UNAUTHENTICATED', errorWith({ code: 'UNAUTHENTICATED' }), true],
    ['the code one level down', errorWith({ extensions: { code: 'UNAUTHENTICATED' } }), true],
    ['the code after an error without any', errorWith(null, { code: 'UNAUTHENTICATED' }), true],
    ['status 401', { status: 401, body: {} }, true],
    ['a failure that is named UNAUTHORIZED', { failure: 'UNAUTHORIZED' }, true],
    ['a failure that mentions it', { failure: 'UNAUTHORIZED by the proxy' }, false],
    ['another code', errorWith({ code: 'FORBIDDEN' }), false],
    ['status 403', { status: 403, body: {} }, false],
  ])('%s', async (_name, given, signsOut) => {
    answer = given
    await outcomeOf(queryBalance())
    await settle()
    expect(user.signOuts).toEqual(signsOut ? [true] : [])
  })

  test('once, however many requests fail at once', async () => {
    answer = { status: 401, body: {} }
    await Promise.all(Array.from({ length: 5 }, () => outcomeOf(queryBalance())))
    await settle()
    await outcomeOf(queryBalance())
    await settle()
    expect(user.signOuts).toEqual([true])
  })

  test('without a message when only a token is left', async () => {
    user.isLoggedIn = false
    answer = { status: 401, body: {} }
    await outcomeOf(queryBalance())
    await settle()
    expect(user.signOuts).toEqual([undefined])
  })

  test('but not by a late answer to the guest before', async () => {
    jest.mocked(fetch).mockImplementationOnce(async () => {
      accessToken = 'token-of-the-next'
      return new Response('{}', { status: 401 })
    })
    await outcomeOf(queryBalance())
    await settle()
    expect(user.signOuts).toEqual([])
  })

  test('but not by the answer to the sign-out itself', async () => {
    answer = { status: 401, body: {} }
    await outcomeOf(kavuMutate({ mutation: AuthKavuSignOutDocument }))
    await settle()
    expect(user.signOuts).toEqual([])
  })
})
