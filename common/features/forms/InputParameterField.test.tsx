/*
 * Draws one field at a time against a real form store, presses and types as a guest would, and
 * reads the answer back from that store. Each test starts from drawField, which sets the
 * parameters before it renders, and then acts through press and the editor helpers. The clock is
 * frozen before each test, because the first day of a stay depends on today. Changes from outside
 * the field run inside act, so that the redraw is done before the next expectation.
 */
import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { announceNewDay } from 'common/base/dateTime/momentTz'
import { setFormProfileStoreRef } from 'common/core/contexts/formProfileStoreRef'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { FormParameter } from './FormParameter'
import { createFormStoreWithProfileRef } from './FormStore'
import { InputParameterField } from './InputParameterField'
import { testParameter } from './testParameter'

// It is the 11th already in the destination.
beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-10T23:30:00Z') }))
afterEach(() => jest.useRealTimers())

/**
 * The store keeps the very record that the field gets, so text that autofill writes into it
 * reaches both. The returned answer function reads the store anew at each call.
 */
function drawField(parameter: FormParameter) {
  const store = createFormStoreWithProfileRef()
  store.setParameters([parameter])
  renderWithTheme(<InputParameterField parameter={parameter} formStore={store} />)
  return { store, answer: () => store.getValue(parameter) }
}

/**
 * Looks for a label first and for a text second, hidden elements included. Several matches throw,
 * so a name has to be unique on the screen. The clock then runs on by 1.5 seconds to let timers
 * that the press started fire.
 */
function press(name: string | RegExp) {
  fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name, { includeHiddenElements: true }))
  act(() => jest.advanceTimersByTime(1500))
}

const openEditor = () => press(/\*$/)
/**
 * Matches whatever the input holds, even nothing, and therefore needs exactly one text input on
 * the screen.
 */
const editor = () => screen.getByDisplayValue(/.*/)

describe('a typed answer', () => {
  test.each([
    ['ShortText', '  Gian ', 'Gian', 'Gian'],
    ['LongText', '   ', null, 'Empty'],
    ['EmailAddress', 'gian talvero', 'gian talvero', 'Invalid email address'],
    ['PhoneNumber', '+41818301234', '+41 81 830 12 34', '+41 81 830 12 34'],
    ['PhoneNumber', '+', null, 'Empty'],
    ['Decimal', '3,5', '3,5', '3,5'],
  ] as const)('of a %s, "%s", is kept as %j and shown as "%s"', (kind, typed, kept, shown) => {
    // The initial "Old" tells a stored null from no stored answer: had the blank text not been
    // saved, getValue would fall back to "Old".
    const { answer } = drawField(testParameter(kind, { placeholder: 'Empty', initialStringValue: 'Old' }))
    openEditor()
    fireEvent.changeText(editor(), typed)
    press('OK')

    expect(answer()).toBe(kept)
    expect(screen.getByText(shown)).toBeTruthy()
  })

  test('is not saved by clearing or typing, and gives way to an answer from outside', () => {
    const { store, answer } = drawField(testParameter('EmailAddress', { initialStringValue: 'a@b.ch' }))
    openEditor()
    press('Clear text')
    // The editor is empty while the store still has the old answer: only OK saves the draft.
    expect([editor().props.value, answer()]).toEqual(['', 'a@b.ch'])

    act(() => store.setValue('EmailAddress', 'c@d.ch'))
    expect(editor().props.value).toBe('c@d.ch')
    act(() => store.clearValues())
    expect(editor().props.value).toBe('a@b.ch')
  })

  test('follows the profile when the parameters are set again', () => {
    const profileStore = { profile: { firstName: 'Gian' } }
    setFormProfileStoreRef(profileStore)
    const parameter = testParameter('ShortText', { autofill: 'firstName' })
    const { store } = drawField(parameter)
    profileStore.profile = { firstName: 'Ladina' }
    // The same record goes in again and its initial text changes in place. The store wraps it in a
    // new list, and that is what observers notice.
    act(() => store.setParameters([parameter]))
    openEditor()

    expect(editor().props.value).toBe('Ladina')
  })
})

// Without an answer, the first "more" lands on the minimum (2, or 0), or counts from zero to 1
// when there is none. "Fewer" leaves a missing answer at null when there is a minimum, and presses
// beyond a bound change nothing.
test.each([
  [{ minimum: 2, maximum: 3 }, '-+++--', [null, 2, 3, 3, 2, 2]],
  [{ minimum: 0 }, '++', [0, 1]],
  [{ minimum: null, maximum: null }, '+--', [1, 0, -1]],
])('a number with %j steps by "%s" through %j', (bounds, presses, numbers) => {
  const { answer } = drawField(testParameter('Integer', bounds))
  const answers = [...presses].map(sign => {
    press(sign === '+' ? 'Integer: more' : 'Integer: fewer')
    return answer()
  })

  expect(answers).toEqual(numbers)
})

test('a choice of one value is a switch', () => {
  const yes = { id: 'yes', label: 'Yes' }
  const { answer } = drawField(testParameter('SingleChoice', { values: [yes] }))
  press(/^SingleChoice/)
  // The stored answer is the value object itself, not true, and switching off stores null.
  expect(answer()).toBe(yes)
  press(/^SingleChoice/)
  expect(answer()).toBeNull()
})

describe('dates', () => {
  const march = { minimumDate: '2025-03-01', maximumDate: '2025-03-31', maximumConsecutiveDays: null }
  // The display title selects the field that asks for a number of days, and the input title
  // becomes the start of its button labels, as in "Nights: more".
  const stay = (fields?: object) =>
    testParameter('DateRange', {
      ...march,
      displayTitle: 'DateAndNumberOfDaysPicker',
      numberOfDaysInputTitle: 'Nights',
      ...fields,
    })
  // Days are not padded, so only two-digit ones give a proper date.
  const days = (start: number, end: number) => ({ start: `2025-03-${start}`, end: `2025-03-${end}` })

  test('a range is saved at each press, and the calendar opens on the answer as it is now', () => {
    const { store, answer } = drawField(testParameter('DateRange', march))
    press(/^DateRange/)
    press('12')
    expect(answer()).toEqual(days(12, 12))
    press('Save your dates')

    // The answer changes while the calendar is closed. Pressing 30 then has to extend the 14th,
    // not the 12th that was pressed earlier.
    act(() => store.setValue('DateRange', days(14, 14)))
    press(/^DateRange/)
    press('30')
    press('Save your dates')
    expect(answer()).toEqual(days(14, 30))
    expect(screen.getByText('14.03.2025 - 30.03.2025')).toBeTruthy()
  })

  // The first day is the later one of today and the minimum: the 11th when the minimum is the 1st,
  // the 20th when it is the 20th.
  test.each([
    ['2025-03-01', days(11, 12)],
    ['2025-03-20', days(20, 21)],
  ])('with the minimum %s one night is %j', (minimumDate, range) => {
    const { answer } = drawField(stay({ minimumDate }))
    press('Nights: more')

    expect(answer()).toEqual(range)
  })

  test('a stay has no answer before its nights, and keeps them when it moves', () => {
    const { answer } = drawField(stay())
    press(/^DateRange/)
    press('15')
    expect(answer()).toBeNull()
    press('Nights: more')
    press('Nights: more')
    // The end is the first day plus the nights: 15 and 2 make 17, and after the move 20 and 2 make
    // 22.
    expect(answer()).toEqual(days(15, 17))
    press('20')
    expect(answer()).toEqual(days(20, 22))
  })

  // A required stay has its one night again after closing, so the next press makes two. An
  // optional one stays empty and starts over with one night.
  test.each([
    [true, days(11, 12), days(11, 13)],
    [false, null, days(11, 12)],
  ])(
    'a calendar that is closed after "Clear" leaves a stay that is required (%s) as %j',
    (required, left, next) => {
      const { answer } = drawField(stay({ required }))
      press('Nights: more')
      press(/^DateRange/)
      press('Clear')
      press('Close')
      expect(answer()).toEqual(left)
      press('Nights: more')
      expect(answer()).toEqual(next)
    },
  )

  test.each([
    ['nobody has chosen', undefined, days(12, 13)],
    ['has passed', '11', days(12, 13)],
    ['is still ahead', '15', days(15, 16)],
  ])('after a night, a first day that %s leads to a stay of %j', (_, chosen, range) => {
    const { answer } = drawField(stay())
    const pressNights = () => press('Nights: more')
    if (chosen) {
      press(/^DateRange/)
      press(chosen)
      press('Select date')
      pressNights()
    }
    // Moving the clock notifies nobody by itself; announceNewDay does. The 11th is then in the
    // past and gives way to the 12th, while the 15th stays.
    jest.setSystemTime(new Date('2025-03-12T07:00:00Z'))
    act(announceNewDay)
    if (!chosen) pressNights()

    expect(answer()).toEqual(range)
  })

  test('the nights follow an answer from outside, and move to the first day of another parameter', () => {
    const { store, answer } = drawField(stay())
    act(() => store.setValue('DateRange', days(14, 17)))
    press('Nights: more')
    // The 14th to the 17th are three nights, so one more ends on the 18th. These four nights then
    // move along to the 20th.
    expect(answer()).toEqual(days(14, 18))

    screen.rerender(<InputParameterField parameter={stay({ minimumDate: '2025-03-20' })} formStore={store} />)
    expect(answer()).toEqual(days(20, 24))
  })
})
