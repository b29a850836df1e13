/*
 * Checks the texts and links of tokenLook and the timing of TokenStoreBase, by way of the mock
 * store. Time is faked, so a test of a request starts it without awaiting it and then moves the
 * clock to the moment of interest. Where the mock's own answers would not do, Object.assign puts
 * other backend calls on the instance.
 */
import { delay } from 'common/base/delay'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { showToast } from 'common/platform/messages/toast'
import type { Token, TokenStatus } from './TokenStoreBase'
import { TokenStoreMock } from './TokenStoreMock'
import { tokenLook } from './tokenLook'

jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/core/navigation/NavigationService', () => ({ navigateToUrl: jest.fn() }))

/**
 * Takes any string, so that a status outside the type can be tried. There is no used date, which
 * is why USED expects no text.
 */
const token = (status: string): Token => ({
  id: 'coffee',
  name: 'A coffee',
  status: status as TokenStatus,
  expiry: '2026-12-31',
  deepLink: { url: 'shop' },
})

/**
 * The async form also lets promises settle between the timers; the store's steps after an await
 * depend on it.
 */
const wait = (time: number) => jest.advanceTimersByTimeAsync(time)
beforeEach(() => jest.useFakeTimers())

test.each([
  ['AVAILABLE', 'Use before January 1, 2027', 'shop'],
  ['REUSABLE', 'Expires on December 31, 2026', 'shop'],
  ['ACTIVATABLE', 'Activate before January 1, 2027', undefined],
  ['USED', undefined, undefined],
  ['EXPIRED', 'Expired on December 31, 2026', undefined],
  ['WITHDRAWN', undefined, undefined],
])('a token that is %s says "%s" and leads to %s', (status, text, link) => {
  expect(tokenLook(token(status))).toMatchObject({ status: text, link })
})

test('the first load shows as a refresh, and its spinner stops before the rows come', async () => {
  const store = new TokenStoreMock()
  store.loadTokens(true)
  await wait(999)
  expect(store).toMatchObject({ isRefreshing: true, isLoading: false })
  await wait(1)
  // At 1000 ms the spinner is off, but the rows wait another 150 ms.
  expect(store).toMatchObject({ isRefreshing: false, tokens: null })
  await wait(150)

  store.loadTokens(true)
  expect(store).toMatchObject({ isRefreshing: false, isLoading: true, tokens: [] })
})

test('a refused code is reported after two seconds and stays in the field', async () => {
  const store = new TokenStoreMock()
  store.setPromoCodeInput('SNOW')
  store.redeemPromoCode('SNOW')
  await wait(1999)
  expect(showToast).not.toHaveBeenCalled()

  await wait(1)
  // The text is the message of the mock's error, not the store's general sentence.
  expect(showToast).toHaveBeenCalledWith({ text: 'Not implemented', duration: 'short' })
  expect(store).toMatchObject({ isRedeeming: false, promoCodeInput: 'SNOW' })
})

test('an activated token opens its link, unless its guest has left', async () => {
  const activatedToken = token('ACTIVATED')
  const store = Object.assign(new TokenStoreMock(), {
    activate: async () => ({ activatedToken, tokens: [activatedToken] }),
  })
  store.activateToken(token('ACTIVATABLE'))
  await wait(2000)
  expect(store).toMatchObject({ isActivating: false, tokens: [activatedToken] })

  store.activateToken(token('ACTIVATABLE'))
  // The guest leaves while the activation is under way, so its answer is dropped: the tokens stay
  // null, and the link is opened just once, by the first activation.
  store.clearUserData()
  await wait(2000)
  expect(store.tokens).toBeNull()
  expect(jest.mocked(navigateToUrl).mock.calls).toEqual([['shop']])
})

test('a new token stays when an older load answers late', async () => {
  const awardedToken = token('AVAILABLE')
  const store = Object.assign(new TokenStoreMock(), {
    load: () => delay(3000).then(() => []),
    redeem: async () => ({ awardedToken, tokens: [awardedToken] }),
  })
  // The load would answer at 3000 ms with an empty list; the redemption ends at 2000 ms and drops
  // it. Waiting 4000 ms covers the late answer too.
  store.loadTokens(true)
  store.redeemPromoCode('SNOW')
  await wait(4000)
  expect(store).toMatchObject({ tokens: [awardedToken], loading: false })
})

test('a code that one guest has typed is not there for the next', () => {
  const store = new TokenStoreMock()
  store.setPromoCodeInput('SNOW')
  store.clearUserData()
  expect(store.promoCodeInput).toBe('')
})
