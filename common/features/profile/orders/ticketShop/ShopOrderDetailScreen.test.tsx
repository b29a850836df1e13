/*
 * Renders the detail screen over a hand-made order store and follows an order from its lines to
 * the modal with the ticket.
 */
import 'react-native-gesture-handler/jestSetup'
import { fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { ShopOrderDetailScreen } from './ShopOrderDetailScreen'
import { createShopProviderKavu } from './ticketShopContext'

test("an edition's ticket shop shows an order's lines, and the ticket behind one", () => {
  const Provider = createShopProviderKavu({
    orderStore: {
      orders: [
        {
          number: '7',
          status: 'COMPLETE',
          createdAt: '2026-03-01',
          grandTotal: 70,
          qrCodes: [],
          items: [
            { title: 'Day pass', price: 75, qrCode: { data: 'TLV-1', orderNumber: '7' } },
            { title: 'Voucher', price: 5, priceNegative: true },
          ],
        },
      ],
      loading: false,
      refreshing: false,
      // The screen's header calls this through OrdersLoader, so the store needs it although the
      // orders are already there.
      loadShopOrders: async () => {},
      refreshOrders() {},
    },
  })
  renderWithTheme(
    <Provider>
      <ShopOrderDetailScreen route={{ params: { id: '7' } }} />
    </Provider>,
  )
  // The voucher's price of 5 with priceNegative, at two decimals.
  expect(screen.getByText('– 5.00')).toBeTruthy()

  fireEvent.press(screen.getByText('Day pass'))
  // The code has no label, so the modal shows its data as text.
  expect(screen.getByText('TLV-1')).toBeTruthy()
  expect(screen.getByText('Order: #7')).toBeTruthy()
})
