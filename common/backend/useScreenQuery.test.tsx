import { ApolloProvider, NetworkStatus } from '@apollo/client'
import { NavigationContext } from '@react-navigation/native'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { announceNewDay } from 'common/base/dateTime/momentTz'
import { AppStateService } from 'common/platform/AppStateService'
import { reachability } from 'common/platform/reachability'
import type { ReactNode } from 'react'
import { AuthProvider } from './AuthProvider'
import { forgetGuestAnswers } from './guestClient'
import { kavuBackendApollo } from './kavuBackendApollo'
import {
  useLiveGetAlertMessageQuery as useAlertsQuery,
  useShopGetUserAccountCreditBalanceQuery as useBalanceQuery,
  useGetLiveLandingByIdQuery as useLandingQuery,
  useSlopeMapGetLiveDataQuery as useStatesQuery,
} from './operationHooks.generated'
import { timeOfAnswer } from './useScreenQuery'

jest.mock('common/platform/services/engagement', () => ({
  engagement: { getDeviceId: async () => 'device-1' },
}))

let answer: object | 'offline'
let isFocused: boolean
let listeners: Record<string, () => void>
let reach: (isInternetReachable: boolean | null) => void

beforeEach(() => {
  forgetGuestAnswers()
  answer = { data: { balance: 12 } }
  isFocused = true
  listeners = {}
  AuthProvider.setStore({ getAccessToken: async () => 'token', setRedirectAfterLogin: () => {} })
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.spyOn(console, 'info').mockImplementation(() => {})
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const given = answer
    await new Promise(resolve => setTimeout(resolve))
    if (given === 'offline') throw new TypeError('Network request failed')
    return new Response(JSON.stringify(given))
  })
  jest.spyOn(AppStateService, 'addOnResumeListener').mockImplementation(listener => {
    listeners.resume = listener
  })
  jest.spyOn(reachability, 'subscribe').mockImplementation(listener => {
    reach = isInternetReachable => listener({ isInternetReachable })
    return () => {}
  })
})
afterEach(() => jest.restoreAllMocks())

const navigation = {
  isFocused: () => isFocused,
  addListener(event: string, listener: () => void) {
    listeners[event] = listener
    return () => {}
  },
}
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={kavuBackendApollo}>
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  </ApolloProvider>
)

async function openScreen(options?: Parameters<typeof useBalanceQuery>[0]) {
  const shown: unknown[] = []
  const { result } = renderHook(
    () => {
      const query = useBalanceQuery({ notifyOnNetworkStatusChange: true, ...options })
      shown.push(query.loading ? 'loading' : query.data?.balance)
      return query
    },
    { wrapper },
  )
  await waitFor(() => expect(result.current.loading).toBe(false))
  shown.length = 0
  return { result, shown }
}

const timesAsked = () => jest.mocked(fetch).mock.calls.length
const pause = () => new Promise(resolve => setTimeout(resolve, 20))
async function happens(event: () => void) {
  // Apart, so that the screen is drawn while the answer is on its way.
  await act(async () => event())
  await act(pause)
}
const resume = () => happens(() => listeners.resume?.())
function visit(isVisit: boolean) {
  isFocused = isVisit
  return happens(() => listeners[isVisit ? 'focus' : 'blur']?.())
}

test('what was there stays while a return asks anew, and through every kind of failure', async () => {
  const { result, shown } = await openScreen()
  answer = { data: { balance: 13 } }
  await resume()
  await waitFor(() => expect(result.current.data).toEqual({ balance: 13 }))

  for (const failure of ['offline', { data: { balance: null }, errors: [{ message: 'No' }] }] as const) {
    answer = failure
    await resume()
    await waitFor(() => expect(result.current.networkStatus).not.toBe(NetworkStatus.refetch))
    expect(result.current.data).toEqual({ balance: 13 })
  }
  expect(timesAsked()).toBe(4)
  expect(new Set(shown)).toEqual(new Set([12, 13]))
})

test('what a closed screen has shown is there again, but for what would do harm, until the next guest comes', async () => {
  const open = (momentary?: 'balance') =>
    renderHook(() => useBalanceQuery({ notifyOnNetworkStatusChange: true, momentary }), { wrapper })
  const first = open()
  await waitFor(() => expect(first.result.current.data).toEqual({ balance: 12 }))
  first.unmount()

  answer = 'offline'
  const { result } = open()
  expect(result.current).toMatchObject({ data: { balance: 12 }, loading: true })
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(result.current).toMatchObject({ data: { balance: 12 }, error: expect.anything() })

  for (const refusal of [
    answer,
    { data: { balance: null }, errors: [{ message: 'No', path: ['balance'] }] },
  ]) {
    answer = refusal
    const momentary = open('balance')
    expect(momentary.result.current.data).toBeUndefined()
    await waitFor(() => expect(momentary.result.current.loading).toBe(false))
    expect(momentary.result.current.data?.balance).toBeFalsy()
  }

  answer = 'offline'
  await act(async () => forgetGuestAnswers())
  expect(open().result.current.data).toBeUndefined()
  await act(pause)
})

test('what another screen has heard since is there also where no answer comes', async () => {
  const { result } = await openScreen()
  const { resume: resumeFirst } = listeners
  answer = { data: { balance: 13 } }
  await openScreen()
  answer = 'offline'
  await happens(() => resumeFirst?.())
  expect(result.current).toMatchObject({ data: { balance: 13 }, error: expect.anything() })
})

test('a screen behind others asks when the guest comes back to it, and one in front when a new day begins', async () => {
  await openScreen()
  await visit(true)
  expect(timesAsked()).toBe(1)
  await visit(false)
  await resume()
  expect(timesAsked()).toBe(1)
  await visit(true)
  expect(timesAsked()).toBe(2)

  await happens(announceNewDay)
  expect(timesAsked()).toBe(2)
  const tomorrow = Date.now() + 24 * 3_600_000
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow)
  announceNewDay()
  clock.mockRestore()
  await act(pause)
  expect(timesAsked()).toBe(3)
})

test('only a failed query is asked again as soon as the network is back, and a lasting one at a return', async () => {
  answer = 'offline'
  const { result } = await openScreen({ isLasting: true })
  await happens(() => [true, false, null].forEach(reach))
  expect(timesAsked()).toBe(1)
  await happens(() => reach(true))
  await resume()
  expect(timesAsked()).toBe(3)

  answer = { data: { balance: 12 } }
  await resume()
  await waitFor(() => expect(result.current.data).toEqual({ balance: 12 }))
  await happens(() => [false, true].forEach(reach))
  await resume()
  expect(timesAsked()).toBe(4)
})

test('the next guest does not see what came for the last one, and nobody asks for what is skipped', async () => {
  const { result } = await openScreen()
  await openScreen({ skip: true })
  await resume()
  expect(timesAsked()).toBe(1)
  answer = 'offline'
  await act(async () => forgetGuestAnswers())
  expect(result.current.data).toBeUndefined()
  await act(pause)
  expect(timesAsked()).toBe(2)
  expect(result.current).toMatchObject({ data: undefined, loading: false })
})

const warning = (title: string) => ({
  message: { __typename: 'LiveAlerts', alertMessage: [{ id: '1', title }] },
})

/** The titles that two screens show which ask for the same. */
function openTwoScreens() {
  const open = () => renderHook(() => useAlertsQuery({ fetchPolicy: 'network-only' }), { wrapper }).result
  const screens = [open(), open()]
  return () => screens.map(({ current }) => current.data?.message?.alertMessage?.[0]?.title)
}

test('a warning that everybody may read outlasts a change of guest, and an answer that could not tell it', async () => {
  answer = { data: warning('Thin ice') }
  const shown = openTwoScreens()
  await waitFor(() => expect(shown()).toEqual(['Thin ice', 'Thin ice']))
  answer = { data: { message: null }, errors: [{ message: 'No' }] }
  await act(async () => forgetGuestAnswers())
  await resume()
  expect(shown()).toEqual(['Thin ice', 'Thin ice'])
  answer = { data: { message: null } }
  await resume()
  expect(shown()).toEqual([undefined, undefined])
})

test('an older answer that comes later does not replace the newer one', async () => {
  answer = { data: warning('Thin ice') }
  const shown = openTwoScreens()
  await waitFor(() => expect(shown()).toEqual(['Thin ice', 'Thin ice']))
  let answerLate: (response: Response) => void = () => {}
  jest.mocked(fetch).mockImplementationOnce(() => new Promise(resolve => (answerLate = resolve)))
  await resume()
  answer = { data: warning('Storm') }
  await resume()
  answerLate(new Response(JSON.stringify({ data: { message: null } })))
  await act(pause)
  expect(shown()).toEqual(['Storm', 'Storm'])
})

test('a refusal does not outdo the answer that was asked for before it', async () => {
  let answerLate: (response: Response) => void = () => {}
  jest.mocked(fetch).mockImplementationOnce(() => new Promise(resolve => (answerLate = resolve)))
  answer = { data: { landing: null }, errors: [{ message: 'No' }] }
  const open = () => renderHook(() => useLandingQuery({ variables: { id: 'corn' } }), { wrapper }).result
  const first = open()
  await act(pause)
  const second = open()
  await waitFor(() => expect(second.current.errors).toHaveLength(1))
  const landing = { __typename: 'ContentLiveLandingLayout', id: 'corn', data: [] }
  answerLate(new Response(JSON.stringify({ data: { landing } })))
  await waitFor(() => expect(first.current.data).toEqual({ landing }))
})

test('no answer after a refusal does not make it a word that there is nothing', async () => {
  answer = { data: { landing: null }, errors: [{ message: 'No', path: ['landing'] }] }
  const { result } = renderHook(() => useLandingQuery({ variables: { id: 'furka' } }), { wrapper })
  await waitFor(() => expect(result.current.errors).toHaveLength(1))
  answer = 'offline'
  await resume()
  expect(result.current.errors).toHaveLength(1)
  answer = { data: { landing: null } }
  await resume()
  await waitFor(() => expect(result.current).toMatchObject({ data: { landing: null }, errors: undefined }))
})

test('only an answer that tells a part whole says that it is gone, not two that fail in different places', async () => {
  const failAt = (block: number) => {
    answer = {
      data: { landing: null },
      errors: [{ message: 'No', path: ['landing', 'data', block, '_type'] }],
    }
  }
  failAt(0)
  const { result } = renderHook(() => useLandingQuery({ variables: { id: 'alba' } }), { wrapper })
  await waitFor(() => expect(result.current.errors).toHaveLength(1))
  failAt(1)
  await resume()
  expect(result.current.errors).toHaveLength(1)
})

test('each part is as old as its last question, however long the answer lay in the phone', async () => {
  const times = () => ['liftStatuses', 'trailStatuses'].map(part => timeOfAnswer('SlopeMapGetLiveData', part))
  const lift = {
    __typename: 'ContentLiveLiftStatus',
    liftId: 'corn',
    status: 'OPEN',
    message: null,
    lastRide: null,
  }
  let answerLate: (response: Response) => void = () => {}
  jest.mocked(fetch).mockImplementationOnce(() => new Promise(resolve => (answerLate = resolve)))
  const evening = Date.now()
  const morning = evening + 12 * 3_600_000
  const { result } = renderHook(() => useStatesQuery(), { wrapper })
  await act(pause)
  const clock = jest.spyOn(Date, 'now').mockReturnValue(morning)
  answerLate(new Response(JSON.stringify({ data: { liftStatuses: [lift], trailStatuses: [] } })))
  await waitFor(() => expect(result.current.data?.liftStatuses).toEqual([lift]))
  for (const time of times()) expect(time).toBeLessThan(morning)

  const [, timeOfTrails] = times()
  for (const path of [['trailStatuses'], undefined]) {
    clock.mockReturnValue(Date.now() + 1000)
    answer = { data: { liftStatuses: [lift], trailStatuses: null }, errors: [{ message: 'No', path }] }
    await resume()
    expect(times()).toEqual([Date.now(), timeOfTrails])
  }
  clock.mockReturnValue(Date.now() + 1000)
  const unknown = { ...lift, liftId: 'alba', status: null }
  answer = {
    data: { liftStatuses: [lift, unknown], trailStatuses: [] },
    errors: [{ message: 'No', path: ['liftStatuses', 1, 'status'] }],
  }
  await resume()
  expect(times()).toEqual([Date.now(), Date.now()])
  clock.mockRestore()
})
