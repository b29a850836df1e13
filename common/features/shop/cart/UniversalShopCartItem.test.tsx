import { screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { UniversalShopCartItem } from './UniversalShopCartItem'

test('an item names its amounts in the currency of the cart', () => {
  renderWithTheme(
    <UniversalShopCartItem
      title="Day pass"
      currency="EUR"
      price={45}
      discount={5}
      totalDiscount={null}
      discountDetails={null}
      expirationDate={null}
      attributes={[]}
      addons={[]}
      onRemove={() => {}}
    />,
  )
  expect(screen.getAllByText(/\d\.\d\d/).map(({ children }) => children.join(''))).toEqual([
    'EUR -5.00',
    'EUR 45.00',
  ])
})
