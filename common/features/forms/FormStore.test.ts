import { setFormProfileStoreRef } from 'common/core/contexts/formProfileStoreRef'
import type { Answer } from './answers/formAnswers'
import type { FormParameter } from './FormParameter'
import { createFormStoreWithProfileRef, FormStore } from './FormStore'
import { testParameter } from './testParameter'

const countries = [
  { id: 'CH', label: 'Switzerland' },
  { id: 'IT', label: 'Italy' },
]
const country = testParameter('SingleChoice', {
  id: 'country',
  values: countries,
  initialSingeChoiceValue: countries[0],
})
const square = {
  type: 'Polygon',
  coordinates: [
    [
      [0, 0],
      [2, 0],
      [2, 2],
      [0, 2],
      [0, 0],
    ],
  ],
}
const oneToFive = { minimumDecimal: '1', maximumDecimal: '5,5' }

test.each<[type: Parameters<typeof testParameter>[0], fields: object, answer: Answer, isComplete: boolean]>([
  ['ShortText', { maximumLength: 3 }, 'Gian', false],
  ['ShortText', { maximumLength: 0 }, 'Gian', true],
  ['ShortText', {}, '', false],
  ['EmailAddress', { required: false }, '', true],
  ['EmailAddress', { required: false }, 'gian @talvero.example', false],
  ['EmailAddress', {}, 'gian@talvero.example', true],
  ['PhoneNumber', {}, '0041 81', false],
  ['PhoneNumber', {}, '+41 81', true],
  ['Integer', { minimum: 0, maximum: null }, 0, true],
  ['Integer', { maximum: 0 }, 1, false],
  ['Decimal', oneToFive, '5,2', true],
  ['Decimal', oneToFive, '7', false],
  ['Decimal', {}, '12kg', true],
  ['Decimal', {}, 'abc', false],
  ['Boolean', {}, null, false],
  ['Time', { required: false }, null, true],
  ['Location', { allowedRegions: null }, { longitude: 3, latitude: 1 }, true],
  ['Location', { allowedRegions: [{ polygon: square }] }, { longitude: 3, latitude: 1 }, false],
  ['Location', { allowedRegions: [{ polygon: square }] }, { longitude: 1, latitude: 1 }, true],
  ['ProductChoice', { required: false }, { selections: [] }, false],
  ['SingleChoice', { values: countries }, { id: 'AT', label: 'Austria' }, false],
  ['Party', {}, null, true],
])('a form of one %s with %j and the answer %j is complete: %s', (type, fields, answer, isComplete) => {
  const parameter = testParameter(type, fields)
  const store = new FormStore([parameter])
  store.setValue(parameter.id, answer)

  expect(store.valuesOk).toBe(isComplete)
})

test('a form without questions is complete, one whose questions are not known yet is not', () => {
  expect(new FormStore([])).toMatchObject({ valuesOk: true, simpleInputs: [] })
  expect(new FormStore().valuesOk).toBe(false)
})

test('answers are sent grouped by kind, initial and empty ones too', () => {
  const store = new FormStore([
    country,
    testParameter('ShortText', { id: 'city', nameId: 'City', initialStringValue: 'Talvero' }),
    testParameter('ShortText', { id: 'floor', nameId: 'Floor', initialStringValue: '' }),
    testParameter('LongText', { id: 'unanswered' }),
    testParameter('Decimal', { id: 'weight' }),
    testParameter('Boolean'),
  ])
  store.setValue('weight', '3,5')

  expect(Object.entries(store.formInputs)).toEqual([
    ['decimalInputs', [{ id: 'weight', value: '3,5' }]],
    [
      'shortTextInputs',
      [
        { id: 'city', nameId: 'City', value: 'Talvero' },
        { id: 'floor', nameId: 'Floor', value: '' },
      ],
    ],
    ['singleChoiceInputs', [{ id: 'country', value: { id: 'CH' } }]],
  ])
  expect(store.simpleInputs.map(({ value, valueId }) => [value, valueId])).toEqual([
    ['Talvero', null],
    ['', null],
    ['Switzerland', 'CH'],
  ])
  expect(store.formattedInputValues).toMatch(/^City: Talvero\nFloor: \n/)
})

test('earlier inputs are restored; a choice that is gone hides the initial one until the form is cleared', () => {
  const city = testParameter('ShortText', { id: 'city' })
  const store = new FormStore([city, country], {
    longTextInputs: [{ id: 'city', value: 'Crestavel' }],
    shortTextInputs: [
      { id: 'city', value: 'Talvero' },
      { id: 'unknown', value: 'Lost' },
    ],
    singleChoiceInputs: [{ id: 'country', value: { id: 'AT' } }],
  })
  expect([...store.values]).toEqual([
    ['city', 'Talvero'],
    ['country', null],
  ])
  expect(store.getValue(country)).toBeNull()

  store.clearValues()
  expect(store.getValue(country)).toEqual(countries[0])
})

test('the profile fills answers in when the parameters are set, and only then', () => {
  const profileStore = { profile: { firstName: 'Gian' } }
  setFormProfileStoreRef(profileStore)
  const store = createFormStoreWithProfileRef()
  const parameters: FormParameter[] = [
    testParameter('ShortText', { autofill: 'firstName' }),
    testParameter('EmailAddress', { autofill: 'email', initialStringValue: 'old@talvero.example' }),
  ]
  store.setParameters(parameters)
  profileStore.profile = { firstName: 'Ladina' }

  expect(parameters.map(parameter => store.getValue(parameter))).toEqual(['Gian', null])
})
