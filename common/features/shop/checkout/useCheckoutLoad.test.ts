/*
 * Runs the checkout's loading hook on real stores with a fake backend. It covers which failed
 * queries count as a failed checkout, which of two overlapping visits wins, and what a return to
 * the app brings up to date. Tests change the backend's answer between steps and read the result
 * from the hook or the checkout store.
 */
import { getOperationName } from '@apollo/client/utilities'
import { act, renderHook } from '@testing-library/react-native'
import { kavuQuery } from 'common/backend/kavuQuery'
import { PaymentStoreKavu } from 'common/features/profile/payment/PaymentStoreKavu'
import { AppStateService } from 'common/platform/AppStateService'
import { showToast } from 'common/platform/messages/toast'
import { createShopStores, type UniversalShopStores } from '../createShopStores'
import { useCheckoutLoad } from './useCheckoutLoad'

/**
 * Both context mocks read this when a hook is called, so each test gets the stores that
 * `beforeEach` has just made.
 */
let mockStores: UniversalShopStores & { paymentStoreKavu: PaymentStoreKavu }
jest.mock('../shopStores', () => ({ useUniversalShopContext: () => mockStores }))
jest.mock('common/core/contexts/featureContexts', () => ({ useProfileContext: () => mockStores }))
jest.mock('common/theme/useTheme', () => ({ useThemeComponents: () => ({ universalShop: {} }) }))
jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/backend/kavuMutate', () => ({ kavuMutate: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/base/logger')
jest.useFakeTimers()

/**
 * Holds the fields of all the queries at once, so that the same object can answer any of them.
 */
const answer = {
  generalTermsAndConditions: [],
  addresses: [{ id: 'home' }],
  countries: ['CH'],
  titles: [],
  paymentMethods: { paymentMethodTypes: [{ id: 'card' }] },
  cart: { items: [] },
}

beforeEach(() => {
  jest.clearAllMocks()
  mockStores = {
    ...createShopStores({ isLoggedIn: true, isLoggingOut: false, userId: 'lio', addClearUserDataStore() {} }),
    paymentStoreKavu: new PaymentStoreKavu(),
  }
})

// The first four are needed to order at all. Without countries or titles the checkout still counts
// as loaded.
test.each([
  ['GetGeneralTermsAndConditionsForCart', true],
  ['ShopGetAddresses', true],
  ['ShopPaymentMethods', true],
  ['GetShopCart', true],
  ['ShopGetCountries', false],
  ['ShopGetAddressTitles', false],
])('without %s the checkout has failed: %s, until another try', async (operation, hasFailed) => {
  // Only the named operation fails and the others succeed, which ties the result to that one
  // query.
  jest.mocked(kavuQuery).mockImplementation(async ({ query }) => {
    if (getOperationName(query) === operation) throw new Error('Offline')
    return answer
  })
  const { result } = renderHook(() => useCheckoutLoad())
  // Moves no time forward but lets the waiting promises finish within `act`.
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(result.current.hasFailed).toBe(hasFailed)
  // The screen has a notice.
  expect(showToast).not.toHaveBeenCalled()

  jest.mocked(kavuQuery).mockResolvedValue(answer)
  await act(() => result.current.load())
  expect(result.current.hasFailed).toBe(false)
})

test('each visit loads the terms of its cart, whatever comes later of an earlier visit', async () => {
  // Two equal but distinct objects: passing the second to the hook is what makes a new visit.
  const visits = [{}, {}]
  let [terms, delay] = ['of the first cart', 1000]
  jest.mocked(kavuQuery).mockImplementation(() => {
    // Taken when the query is made, so an answer keeps the terms of its own visit even if it
    // arrives after `terms` has changed.
    const data = { ...answer, generalTermsAndConditions: [terms] }
    return new Promise(resolve => setTimeout(() => resolve(data), delay))
  })
  const { result, rerender } = renderHook(useCheckoutLoad, { initialProps: visits[0] })
  ;[terms, delay] = ['of the second cart', 100]
  rerender(visits[1])
  // The second visit's answers come after 100 ms and the first's after 1000 ms. By now both are
  // in, and the late ones must not have replaced the newer terms.
  await act(() => jest.advanceTimersByTimeAsync(1000))

  expect(mockStores.checkoutStore.generalTermsAndConditions).toEqual(['of the second cart'])
  expect(result.current.hasFailed).toBe(false)
})

test('a return brings the terms of a changed cart, and no address that another phone has removed', async () => {
  const listen = jest.spyOn(AppStateService, 'addOnResumeListener')
  jest.mocked(kavuQuery).mockResolvedValue(answer)
  renderHook(() => useCheckoutLoad())
  // The listener that the hook registered last. Calling it plays a return to the app without a
  // real change of the app's state.
  const [comeBack] = listen.mock.lastCall ?? []
  const terms = async () => {
    await act(() => jest.advanceTimersByTimeAsync(0))
    return mockStores.checkoutStore.generalTermsAndConditions
  }
  expect(await terms()).toEqual([])

  // Another item in the cart, so that the terms loaded before no longer fit it.
  const cart = { items: [{ cartItemId: 'insurance' }] }
  jest.mocked(kavuQuery).mockResolvedValue({ ...answer, cart, generalTermsAndConditions: ['insurance'] })
  comeBack?.()
  expect(await terms()).toEqual(['insurance'])

  // The cart stays the same this time; only the address is gone, and the selection must go with
  // it.
  jest.mocked(kavuQuery).mockResolvedValue({ ...answer, cart, addresses: [] })
  comeBack?.()
  await terms()
  expect(mockStores.checkoutStore.selectedAddress).toBe(undefined)
})
