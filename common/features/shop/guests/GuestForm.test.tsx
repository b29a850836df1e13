import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { GuestForm } from './GuestForm'
import { type GuestFormData, partyInputFromGuestFormData } from './guestFormData'

const keycardField = {
  __typename: 'ShopProductPerItemAttributeKeycard2',
  attributeId: 'keycard',
  title: 'Keycard number',
  optional: true,
}
const nameField = {
  __typename: 'ShopProductAttributeTextInput2',
  attributeId: 'firstName',
  title: 'First name',
}
const mockStores = {
  productConfigStore: {
    guestFieldsPerItemAttributeDefinitions: [keycardField] as object[],
    arePerItemRequiredVariantsSatisfied: () => true,
  },
  guestStore: { validateGuest: async (form: object) => form, loadShopPartiesGql() {} },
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

test('an empty field that the product needs is marked, and what is being saved cannot be changed', async () => {
  mockStores.productConfigStore.guestFieldsPerItemAttributeDefinitions = [nameField]
  let finish = (_isSaved: boolean) => {}
  const onSaveGuest = jest.fn((_form: GuestFormData) => new Promise<boolean>(resolve => (finish = resolve)))
  renderWithTheme(
    <GuestForm parties={[]} onChange={() => {}} onSaveGuest={onSaveGuest} onUnsavedChange={() => {}} />,
  )
  const save = () => act(async () => fireEvent.press(screen.getByText('SAVE')))
  await save()
  expect(screen.getByText('Please fill in this field')).toBeTruthy()
  expect(onSaveGuest).not.toHaveBeenCalled()

  const name = () => screen.getByLabelText('First name')
  fireEvent.changeText(name(), 'Ada')
  await save()
  expect(onSaveGuest).toHaveBeenCalledTimes(1)
  expect(name().props.editable).toBe(false)
  await act(async () => finish(false))
  expect(name().props.editable).toBe(true)
})

test('what another phone has changed meanwhile is kept', async () => {
  mockStores.productConfigStore.guestFieldsPerItemAttributeDefinitions = [nameField]
  const onSaveGuest = jest.fn(async (_form: GuestFormData) => true)
  const form = (guest: object) => (
    <GuestForm
      guest={{ id: 'lio', firstName: 'Leo', additionalData: [], ...guest } as never}
      parties={[]}
      onChange={() => {}}
      onSaveGuest={onSaveGuest}
      onUnsavedChange={() => {}}
    />
  )
  const { rerender } = renderWithTheme(form({}))
  fireEvent.press(screen.getByLabelText('Edit guest'))
  fireEvent.changeText(screen.getByLabelText('First name'), 'Lio')
  rerender(form({ lastName: 'Sundal', additionalData: [{ id: 'keycard', value: '01-1614 7133 4051' }] }))
  await act(async () => fireEvent.press(screen.getByText('SAVE')))

  const saved = onSaveGuest.mock.calls.map(([data]) => partyInputFromGuestFormData(data))
  expect(saved).toMatchObject([
    { firstName: 'Lio', lastName: 'Sundal', additionalData: [{ id: 'keycard', value: '01-1614 7133 4051' }] },
  ])
})
