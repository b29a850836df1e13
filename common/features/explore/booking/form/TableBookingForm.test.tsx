/*
 * Drives TableBookingForm through what a guest sees and presses, with the service, the toasts and
 * the navigation mocked. By default the service offers 18:00, 19:15 and 20:30 for a request at
 * 19:00, so the form opens with 19:15 selected, and openForm waits for that. A test then changes
 * an answer or a prop, acts on the screen, and checks the calls made or the text shown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { announceNewDay } from 'common/base/dateTime/momentTz'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { ExploreContentRestaurant } from '../../records/ExploreContent'
import { BookATableModal } from '../BookATableModal'
import type { TableBookingServiceBase } from '../TableBookingServiceBase'
import { bookingDetailsFromProfile, type TableBooking } from '../tableBooking'
import { TableBookingForm, type TableBookingFormProps } from './TableBookingForm'

jest.mock('common/core/feedback/toasts', () => ({ showToastLongCenter: jest.fn() }))
jest.mock('common/core/navigation/NavigationService', () => ({ navigateToExploreScreen: jest.fn() }))

const restaurant = {
  title: 'Sorlun Hut',
  phone1: '+41 81 555 01 23',
  tableReservation: { inAppId: 'hut' },
} as ExploreContentRestaurant
const mia = {
  firstName: 'Mia',
  lastName: 'Caduff',
  phoneNumber: '+41 79 555 00 00',
  email: 'mia@hut.example',
}
/**
 * The date is fixed whatever day was asked for, and each call builds a new object, so the
 * expectations compare tables by content.
 */
const table = (time: string): TableBooking => ({ restaurantId: 'hut', selectedDate: `2027-08-02T${time}` })

const service: jest.Mocked<TableBookingServiceBase> = {
  isConnected: true,
  findAvailableBookings: jest.fn(),
  getShiftSpecialMessage: jest.fn(),
  createReservation: jest.fn(),
  cancelReservation: jest.fn(),
}

beforeEach(() => {
  // This forgets the recorded calls but keeps implementations, so the default answers are set
  // again below. Otherwise the rejecting createReservation of one test would carry over into the
  // next.
  jest.clearAllMocks()
  service.findAvailableBookings.mockResolvedValue(['18:00', '19:15', '20:30'].map(table))
  service.getShiftSpecialMessage.mockResolvedValue(undefined)
  service.createReservation.mockResolvedValue({ id: 'R-7' })
})

const form = (props?: Partial<TableBookingFormProps>) => (
  <TableBookingForm
    restaurant={restaurant}
    service={service}
    initialConfig={{ numGuests: 3, date: '2027-08-02', time: '19:00' }}
    isLoggedIn
    knownContact={mia}
    termsUrl=""
    {...props}
  />
)

async function openForm(props?: Partial<TableBookingFormProps>) {
  renderWithTheme(form(props))
  await screen.findByRole('radio', { name: '19:15', checked: true })
}

/**
 * The async act gives promises started by the press time to settle and render before the test goes
 * on.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))
/**
 * Calls the picker's onSave directly, and for two guests where the form began with three, so a
 * later expectation can tell the requests apart.
 */
const askFor = (time: string) =>
  act(async () => screen.UNSAFE_getByType(BookATableModal).props.onSave(2, '2027-08-02', time))

test('the guest reserves the table of their choice', async () => {
  await openForm()
  // Set only after the form has opened, so the message comes with the 20:30 table and not with the
  // suggested one at 19:15.
  service.getShiftSpecialMessage.mockResolvedValue('Fondue only')
  await press('20:30')
  screen.getByText('Fondue only')
  fireEvent.changeText(screen.getByLabelText('Special requests'), 'By the stove')
  await press('Reserve table')

  // Comparing the whole list of calls also proves that one press makes exactly one reservation.
  expect(service.createReservation.mock.calls).toEqual([
    [table('20:30'), 3, { ...mia, specialRequest: 'By the stove' }],
  ])
  screen.getByText('Your reservation at Sorlun Hut was accepted.')
  for (const fact of ['Reservation ID: R-7', 'Date: 2. August, 2027', 'Time: 20:30', 'Number of guests: 3'])
    screen.getByText(fact)
})

// The last column is the message of the error handed to the toast. Only a rejection has one; an
// answer that is missing or has an empty id is reported without an error.
test.each([
  ['gives none', async () => undefined, undefined],
  ['gives one without an id', async () => ({ id: '' }), undefined],
  ['fails', () => Promise.reject(new Error('Closed on Mondays')), 'Closed on Mondays'],
])('no reservation is shown when the provider %s', async (_, answer, reason) => {
  service.createReservation.mockImplementation(answer)
  await openForm()
  await press('Reserve table')

  const [[text, error] = []] = jest.mocked(showToastLongCenter).mock.calls
  expect(text).toMatch(/^The table could not be reserved/)
  expect((error as Error | undefined)?.message).toBe(reason)
  expect(screen.queryByText(/was accepted/)).toBeNull()
})

test('a form that lay open overnight asks for the coming meal', async () => {
  // At 15:00 the request for 19:00 still lies ahead. At 08:00 the next morning it is past, so the
  // form has to move on to 12:00 of the new day and keep its three guests.
  jest.useFakeTimers({ now: new Date('2027-08-02T15:00:00+02:00') })
  await openForm()
  jest.setSystemTime(new Date('2027-08-03T08:00:00+02:00'))
  await act(async () => announceNewDay())
  jest.useRealTimers()

  expect(service.findAvailableBookings).toHaveBeenLastCalledWith(3, '2027-08-03', '12:00', ['hut'])
  screen.getByText('Tue, 3 Aug')
})

test('a table of an earlier request is never reserved, however late its answer comes', async () => {
  await openForm()
  // Will hold the resolver of the pending search, so that the test decides when that answer
  // arrives.
  let answerLate = (_: TableBooking[]) => {}
  service.findAvailableBookings.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)))
  await askFor('15:00')
  // While the search is pending there is no selected table, so this press must not reserve one
  // from the answer before.
  await press('Reserve table')
  expect(service.createReservation).not.toHaveBeenCalled()

  service.findAvailableBookings.mockResolvedValueOnce(['11:00', '12:15'].map(table))
  await askFor('12:00')
  // The answer to the 15:00 request comes after the one to the 12:00 request. The selection has to
  // stay at 12:15, the nearer of 11:00 and 12:15.
  await act(async () => answerLate([table('15:15')]))
  await press('Reserve table')
  expect(service.createReservation).toHaveBeenCalledWith(table('12:15'), 2, expect.anything())
})

test('a guest who is signed out signs in first, and keeps what they have typed', async () => {
  await openForm({ isLoggedIn: false, knownContact: bookingDetailsFromProfile() })
  fireEvent.changeText(screen.getByLabelText('First name'), 'Maria')
  await press('Log in to reserve')
  expect(navigateToExploreScreen).toHaveBeenCalledWith('ExploreLogin')
  expect(service.createReservation).not.toHaveBeenCalled()

  // Stands for the sign-in: the profile now fills the untouched fields, while the typed first name
  // still wins over "Mia".
  screen.rerender(form())
  await press('Reserve table')
  expect(service.createReservation.mock.lastCall?.[2]).toMatchObject({ ...mia, firstName: 'Maria' })
})

test('nothing that a guest has typed is left for the next one', async () => {
  await openForm()
  fireEvent.changeText(screen.getByLabelText('First name'), 'Maria')
  screen.rerender(form({ isLoggedIn: false, knownContact: bookingDetailsFromProfile() }))
  expect(screen.queryByDisplayValue('Maria')).toBeNull()

  // The second round signs out from the success screen, where the reservation has to vanish just
  // as the typed text did.
  screen.rerender(form())
  await press('Reserve table')
  screen.rerender(form({ isLoggedIn: false, knownContact: bookingDetailsFromProfile() }))
  expect(screen.queryByText(/R-7/)).toBeNull()
})

// Each row spoils one field of an otherwise valid contact, so the message shown must come from the
// check for that field.
test.each([
  [{ lastName: ' ' }, /last name\./],
  [{ phoneNumber: '079 555 00 00' }, /its country code/],
  [{ email: '' }, /no valid email/],
])('the contact %j is not enough', async (lack, message) => {
  await openForm({ knownContact: { ...mia, ...lack } })
  await press('Reserve table')

  screen.getByText(message)
  expect(service.createReservation).not.toHaveBeenCalled()
})

test('a failed search is not taken for a full house, and can be repeated', async () => {
  jest.spyOn(console, 'error').mockReturnValueOnce()
  service.findAvailableBookings.mockRejectedValueOnce(new Error('Down')).mockResolvedValueOnce([])
  // openForm would not do here: it waits for a selected table, and neither of these two searches
  // yields one.
  renderWithTheme(form())
  await waitFor(() => screen.getByText(/An error occurred/))
  await press('Try again')

  screen.getByText(/no available bookings/)
  screen.getByText('Call now: +41 81 555 01 23')
})
