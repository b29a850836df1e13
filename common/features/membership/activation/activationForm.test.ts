/*
 * Checks which fields a card's form gets and what is sent from it. The first two tests pass a
 * small definition to activationParameters, for guests and for staff, and with different first
 * days. The last one fills a real FormStore and follows the values into the input for the backend.
 */
import type { MembershipSubmissionType } from 'common/backend/operations.generated'
import { FormStore } from 'common/features/forms/FormStore'
import {
  activationParameters,
  membershipGetDateRangeFromFormStore,
  membershipMapFormInputs,
} from './activationForm'

/**
 * The maximum of 6 lies above the online cap, so a result of 3 shows that the cap was applied and
 * 6 that it was not.
 */
const count = (id: string) =>
  ({
    __typename: 'IntegerParameter',
    id,
    name: id,
    required: false,
    initialIntegerValue: null,
    minimum: 0,
    maximum: 6,
  }) as const

const definition = (submissionType: MembershipSubmissionType, minimumDate: string | null = null) =>
  ({
    submissionType,
    inputFields: [count('adults'), count('children-under-16')],
    dateRange: {
      __typename: 'DateRangeParameter',
      id: 'date-range',
      name: 'Stay',
      required: true,
      minimumDate,
    },
  }) as Parameters<typeof activationParameters>[0]

afterEach(() => jest.useRealTimers())

// toMatchObject also compares the length of arrays, so a row without adults fails if that field is
// still there.
test.each([
  ['CODE', false, [{ id: 'children-under-16', maximum: 3 }, { id: 'date-range' }]],
  ['CODE', true, [{ id: 'adults' }, { id: 'children-under-16', maximum: 6 }, { id: 'date-range' }]],
  ['APPLICATION', false, [{ id: 'children-under-16', maximum: 3 }]],
] as const)('the form of a %s card, offline: %s', (type, isOffline, parameters) => {
  expect(activationParameters(definition(type), isOffline)).toMatchObject(parameters)
})

test.each([
  ['2025-06-01', '2025-07-10'],
  ['2025-07-17', '2025-07-17'],
  [null, null],
])('on 10 July a stay from %s on begins %s at the earliest', (given, minimumDate) => {
  // The clock has to be set before the call, because the default for today is worked out when
  // activationParameters runs.
  jest.useFakeTimers({ now: new Date('2025-07-10T10:00:00Z') })
  // The stay is appended after the other fields, so pop returns it.
  expect(activationParameters(definition('CODE', given), false).pop()).toMatchObject({ minimumDate })
})

test('only what was filled in is sent, and the stay twice', () => {
  const form = new FormStore(activationParameters(definition('CODE'), true))
  expect(membershipGetDateRangeFromFormStore(form)).toEqual({ startDate: '', endDate: '' })
  expect(membershipMapFormInputs(form)).toMatchObject({ dateRangeInputs: [], integerInputs: null })

  // The children field stays untouched, and the expected integerInputs below therefore hold adults
  // alone.
  form.setValue('adults', 2)
  form.setValue('date-range', { start: '2025-07-01', end: '2025-07-04' })

  const stay = { startDate: '2025-07-01', endDate: '2025-07-04' }
  expect(membershipGetDateRangeFromFormStore(form)).toEqual(stay)
  expect(membershipMapFormInputs(form)).toMatchObject({
    dateRangeInputs: [{ id: 'date-range', value: stay }],
    integerInputs: [{ id: 'adults', value: 2 }],
  })
})
