/*
 * Checks that the payment page opens at the checkout's address and in incognito mode, by catching
 * the props that reach the web view.
 */
import 'react-native-gesture-handler/jestSetup'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { UniversalShopCheckoutWebviewModal } from './UniversalShopCheckoutWebviewModal'

/**
 * Draws nothing and keeps the props. Jest lets a mock factory use this variable because its name
 * begins with `mock`.
 */
const mockPage = jest.fn(_props => null)
jest.mock('common/platform/InAppWebView', () => ({ InAppWebView: (props: object) => mockPage(props) }))
jest.mock('../../shopStores', () => ({
  useUniversalShopContext: () => ({ checkoutStore: { redirectUrl: 'https://pay.example/7' } }),
}))

test("nothing of a payment stays in the phone's web views", () => {
  renderWithTheme(<UniversalShopCheckoutWebviewModal isVisible hideModal={() => {}} />)
  expect(mockPage).toHaveBeenCalledWith(
    expect.objectContaining({ uri: 'https://pay.example/7', incognito: true }),
  )
})
