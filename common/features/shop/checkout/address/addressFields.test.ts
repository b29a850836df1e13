/*
 * Checks that an address survives the way into the form and back into an update, and which
 * addresses may be saved. Both tests use a real FormStore, so the field ids and the store's own
 * checks are covered as well.
 */
import { FormStore } from 'common/features/forms/FormStore'
import type { ShopAddress } from '../UniversalShopCheckoutStore'
import { canSaveAddress, mapFormInputsToUpdateAddressInput, mapShopAddressToFormInput } from './addressFields'

const saved = {
  id: 'home',
  title: 'mrs',
  firstName: 'Maria Magdalena',
  lastName: 'Caduff',
  addressLines: ['Chesa Alva', 'Via Maistra 1'],
  postalCode: '9490',
  city: 'Vaduz',
  countryCode: 'LI',
  phone: '+423 230 12 34',
  company: 'Alva AG',
  isDefault: true,
}

/**
 * Only undefined picks the default titles; null gets through and stands for a form without a title
 * field.
 */
function edit(changes: Partial<ShopAddress>, titles: string[] | null = ['mr', 'mrs']) {
  const address: ShopAddress = { __typename: 'ShopAddress', ...saved, ...changes }
  return { address, form: new FormStore(mapShopAddressToFormInput(address, titles, ['CH', 'LI'])) }
}

// The last row has no title field, so the expected title can only come from the address itself.
test.each([
  [{}, undefined],
  [{ isDefault: false, company: '', title: null }, undefined],
  [{}, null],
])('an edit keeps all that it leaves alone: %j, with the titles %j', (changes, titles) => {
  const { form, address } = edit(changes, titles)
  form.setValue('city', 'Schaan')

  expect(mapFormInputsToUpdateAddressInput(form, address)).toEqual({
    ...saved,
    ...changes,
    city: 'Schaan',
    region: null,
  })
})

// An empty list of titles still makes a required field, which nobody can fill in; null leaves the
// field out.
test.each([
  ['a long first name', edit({}), true],
  ['no company', edit({ company: '' }), true],
  ['no title where none is asked for', edit({ title: null }, null), true],
  ['no title to choose from', edit({ title: null }, []), false],
  ['no first name', edit({ firstName: '' }), false],
  ['blanks as last name', edit({ lastName: ' ' }), false],
])('an address with %s', (_, { form }, canBeSaved) => {
  expect(canSaveAddress(form)).toBe(canBeSaved)
})
