import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { GuestForm } from './GuestForm'
import { type GuestFormData, partyInputFromGuestFormData } from './guestFormData'

const keycardField = {
  __typename: 'ShopProductPerItemAttributeKeycard2',
  attributeId: 'keycard',
  title: 'Keycard number',
}
const mockStores = {
  productConfigStore: {
    guestFieldsPerItemAttributeDefinitions: [keycardField],
    arePerItemRequiredVariantsSatisfied: () => true,
  },
  guestStore: { validateGuest: async (form: object) => form },
}
jest.mock('../shopStores', () => ({ useUniversalShopContext: () => mockStores }))

test('a typed keycard is saved, also where the product does not ask whether there is one', async () => {
  const onSaveGuest = jest.fn(async (_form: GuestFormData) => true)
  const onUnsavedChange = jest.fn()
  renderWithTheme(
    <GuestForm
      parties={[]}
      onChange={() => {}}
      onSaveGuest={onSaveGuest}
      onUnsavedChange={onUnsavedChange}
    />,
  )
  fireEvent.changeText(screen.getByLabelText(/Keycard number/), '7K4T2M9Q-3XA-5BC')
  await act(async () => fireEvent.press(screen.getByText('SAVE')))

  const saved = onSaveGuest.mock.calls.map(([form]) => partyInputFromGuestFormData(form).additionalData)
  expect(saved).toMatchObject([[{ id: 'keycard', value: '7K4T2M9Q-3XA-5BC' }]])
  expect(onUnsavedChange.mock.calls).toEqual([[false], [true], [false]])
})
