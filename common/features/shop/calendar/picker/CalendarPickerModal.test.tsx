/*
 * Opens the whole modal on March 2025, with each of its days available and ranges limited to seven
 * days, and works it by the texts on the screen. The callbacks are mocks, so the tests read from
 * them what the parent would be told and when, and check prices, messages and legend on the
 * screen.
 */
import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { getDateRange } from 'common/base/dateTime/calendarDays'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { CalendarPickerModal, type CalendarPickerModalProps } from './CalendarPickerModal'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The given props come last and win over the defaults. A callback passed that way would leave its
 * mock in the result without calls.
 */
function openCalendar(props?: Partial<CalendarPickerModalProps>) {
  const calls = {
    onSave: jest.fn(),
    onClearDatesPress: jest.fn(),
    clearDraftOffer: jest.fn(),
    hideModal: jest.fn(),
  }
  renderWithTheme(
    <CalendarPickerModal
      isVisible
      minDate="2025-03-01"
      maxDate="2025-03-31"
      availableDates={getDateRange('2025-03-01', '2025-03-31')}
      maxConsecutiveDays={7}
      {...calls}
      {...props}
    />,
  )
  // Moves the clock past the delayed rendering of the list and the modal's 200 ms wait before it
  // scrolls.
  act(() => jest.advanceTimersByTime(1000))
  return calls
}

const press = (text: string) => fireEvent.press(screen.getByText(text, { includeHiddenElements: true }))
/**
 * A function, because the screen has to be asked anew after each press.
 */
const tooLong = () => screen.queryByText(/maximum period of 7 consecutive days/)

test('each press is reported at once, and one too far away empties the selection and says why', () => {
  const { onSave, onClearDatesPress, clearDraftOffer, hideModal } = openCalendar()
  press('10')
  press('12')
  expect(onSave.mock.calls).toEqual([
    ['2025-03-10', undefined],
    ['2025-03-10', '2025-03-12'],
  ])
  // The 10th sets a new start and clears the offer; the 12th only completes the range and leaves
  // it alone.
  expect(clearDraftOffer).toHaveBeenCalledTimes(1)

  // From the 10th to the 20th is eleven days, above the limit of seven. With the selection
  // emptied, the save button does nothing.
  press('20')
  expect(tooLong()).toBeTruthy()
  expect(onClearDatesPress).toHaveBeenCalledTimes(1)
  press('Save your dates')
  expect(hideModal).not.toHaveBeenCalled()

  press('14')
  expect(tooLong()).toBeNull()
  press('Save your dates')
  expect(onSave).toHaveBeenLastCalledWith('2025-03-14', undefined)
  expect(hideModal).toHaveBeenCalled()
})

// A price per person of 0 counts as no price, and without a price there is no discount either. A
// stale offer is treated as if there were none.
test.each([
  [{ basePrice: 12000, maxPrice: 15000 }, false, '120.00 CHF', 'CHF 150.00'],
  [{ basePrice: 12000, maxPrice: 12000 }, false, '120.00 CHF', null],
  [{ defaultPersonTypePrice: 900, maxPrice: 10000 }, false, '9.00 CHF', 'CHF 100.00'],
  [{ defaultPersonTypePrice: 0, maxPrice: 15000 }, false, '— CHF', null],
  [{ basePrice: 12000, maxPrice: 15000 }, true, '— CHF', null],
])('the offer %j, stale: %s, costs %s in place of %s', (draftOffer, stale, price, fullPrice) => {
  openCalendar({ draftOffer, draftOfferLoading: { stale } })

  expect(screen.getByText(price)).toBeTruthy()
  // The placeholder "CHF -" fits the pattern too, but it is hidden from accessibility and the
  // query leaves such elements out.
  expect(screen.queryAllByText(/^CHF \S/).map(line => line.children.join(''))).toEqual(
    fullPrice ? [fullPrice] : [],
  )
})

// The empty list of the offer still counts as its messages. The empty marking is enough to bring
// up the legend, as only its presence is checked.
test("an offer's messages replace the calendar's, and the legend gives way to a selection", () => {
  openCalendar({
    calendarMessages: [{ name: 'calendarInfoBox', type: 'INFO', text: 'Book early' }],
    draftOffer: { messages: [] },
    calendarDatesMarking: {},
  })
  expect(screen.queryByText('Book early')).toBeNull()
  expect(screen.getByText('Sold out')).toBeTruthy()

  press('10')
  expect(screen.queryByText('Sold out')).toBeNull()
})
