/*
 * Lets a guest choose a time, enter contact details and reserve a table, then swaps the form for a
 * confirmation. The config drives the search: setting a new record, even an equal copy as the
 * retry does, makes useFreeTables ask again and select anew. The selected table, the config and
 * the contact meet in submit, which sends them to the service. Typed text and a finished
 * reservation belong to one guest and are dropped on sign-out.
 */
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { isValidEmailAddress, isValidPhoneNumber } from 'common/base/guards'
import { readableTitle } from 'common/base/texts'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { Block, ContentContainer, ScreenFooterContainer } from 'common/components/layout'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { useSetter } from 'common/core/hooks/async'
import { useBoolean } from 'common/core/hooks/state'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { openWebsite } from 'common/core/navigation/outsideLinks'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import type { ExploreContentRestaurant } from '../../records/ExploreContent'
import type { TableBookingServiceBase } from '../TableBookingServiceBase'
import { type TableBookingConfig, type TableBookingContactDetails, upcomingRequest } from '../tableBooking'
import { ExploreTableBookingAvailableTimes } from './ExploreTableBookingAvailableTimes'
import { ExploreTableBookingContactInformation } from './ExploreTableBookingContactInformation'
import { ExploreTableBookingReservationDetails } from './ExploreTableBookingReservationDetails'
import { ExploreTableBookingSuccess, type MadeReservation } from './ExploreTableBookingSuccess'
import { StandardTermsAndConditionsButton } from './StandardTermsAndConditionsButton'
import { useFreeTables, useShiftSpecialMessage } from './useFreeTables'

export interface TableBookingFormProps {
  restaurant: ExploreContentRestaurant
  service: TableBookingServiceBase
  initialConfig: TableBookingConfig
  isLoggedIn: boolean
  /** Fills the fields that the guest has not touched, also when it comes only with a sign-in on the way. */
  knownContact: TableBookingContactDetails
  termsUrl: string
}

export const TableBookingForm = observer(function TableBookingForm(props: TableBookingFormProps) {
  const { restaurant, service, initialConfig, isLoggedIn, knownContact, termsUrl } = props
  const [config, setConfig] = useState(initialConfig)
  // The effect below hands upcomingRequest to setConfig as an updater, so it works on the latest
  // config and not on the one of this render. It runs on mount and again when the date changes: a
  // request for 2 August at 19:00 becomes one for 3 August at 12:00 the next morning.
  const today = getTodaysDate()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form that lay open overnight asks for yesterday
  useEffect(() => setConfig(upcomingRequest), [today])
  const tables = useFreeTables(service, restaurant.tableReservation.inAppId, config)
  const { selectedBooking } = tables
  const specialMessage = useShiftSpecialMessage(service, selectedBooking)

  // Holds only the fields that the guest has edited. They are spread last and win one by one, even
  // when emptied: a deleted first name is an empty string and still hides the one from the
  // profile.
  const [typed, setTyped] = useState({})
  const contact = { ...knownContact, specialRequest: '', ...typed }
  // The updater form keeps edits to other fields that are still waiting to be rendered.
  const setterOf = (field: keyof typeof contact) => (text: string) =>
    setTyped(others => ({ ...others, [field]: text }))
  // Holds the contact message back until a signed-in guest has pressed the button once, so an
  // untouched form does not open with a complaint.
  const [hasTried, markTried] = useBoolean(false)
  const problem = contactProblem(contact)

  const [reservation, setReservation] = useState<MadeReservation>()
  const [isReserving, submit] = useSetter(async () => {
    // Sign-in comes before the other checks, because the profile may still supply what the contact
    // lacks. Nothing is cleared, so the typed text is there when the guest returns.
    if (!isLoggedIn) return navigateToExploreScreen('ExploreLogin')
    markTried()
    if (problem || !selectedBooking) return
    // A selected booking exists only while the answer matches the current config, so this is the
    // number of guests that the table was searched for.
    const { numGuests } = config
    const made = await service.createReservation(selectedBooking, numGuests, contact)
    // An answer without an id counts as a failure, so the confirmation always has an id to show. A
    // rejected call reaches the same toast through the second argument of useSetter, with its
    // error.
    if (!made?.id) return showReservationError()
    setReservation({ reservationId: made.id, selectedDate: selectedBooking.selectedDate, numGuests })
  }, showReservationError)

  // The form may lie open in its tab while one guest signs out and another one in.
  useEffect(() => {
    // Only signing out clears the state. Clearing on sign-in as well would lose what a guest typed
    // before logging in.
    if (isLoggedIn) return
    setTyped({})
    setReservation(undefined)
  }, [isLoggedIn])

  const title = readableTitle(restaurant.title)
  // React needs the same hooks in the same order on each render, so all of them have to stay above
  // this early return.
  if (reservation) {
    return (
      <BasicScrollViewScreen title={title}>
        <ExploreTableBookingSuccess {...reservation} restaurantName={title} />
      </BasicScrollViewScreen>
    )
  }

  return (
    <InputFieldScrollViewScreen
      title={title}
      Footer={
        <ScreenFooterContainer>
          {hasTried && problem && (
            <Block marginBottom="tiny">
              <Body.small role="alert" color="red1" textAlign="center">
                {problem}
              </Body.small>
            </Block>
          )}
          <FullWidthButton disabled={!selectedBooking} loading={isReserving} onPress={submit}>
            {isLoggedIn
              ? t('Table Booking - Submit button text', 'Reserve table')
              : t('Table Booking - Login button text', 'Log in to reserve')}
          </FullWidthButton>
        </ScreenFooterContainer>
      }
    >
      <ContentContainer paddingVertical="std">
        <ExploreTableBookingReservationDetails config={config} setConfig={setConfig} />
        <ExploreTableBookingAvailableTimes
          {...tables}
          item={restaurant}
          isConnected={service.isConnected}
          specialMessage={specialMessage}
          onRetry={() => setConfig({ ...config })}
        />
        <ExploreTableBookingContactInformation
          {...contact}
          setFirstName={setterOf('firstName')}
          setLastName={setterOf('lastName')}
          setPhoneNumber={setterOf('phoneNumber')}
          setSpecialRequest={setterOf('specialRequest')}
        />
        <StandardTermsAndConditionsButton onPress={termsUrl ? () => openWebsite(termsUrl) : undefined} />
      </ContentContainer>
    </InputFieldScrollViewScreen>
  )
})

/** The first thing that the restaurant would miss. */
function contactProblem({ firstName, lastName, phoneNumber, email }: TableBookingContactDetails) {
  // Trimming makes a name of mere spaces count as missing. The checks run from top to bottom, and
  // only the first problem is reported.
  if (!firstName.trim() || !lastName.trim())
    return t('Table Booking - Missing name', 'Please enter your first and last name.')
  if (!isValidPhoneNumber(phoneNumber))
    return t('Table Booking - Invalid phone number', 'Please enter your phone number with its country code.')
  // The form has no field for the email, so the message points to the profile instead of asking
  // for input.
  if (!isValidEmailAddress(email))
    return t('Table Booking - Invalid email', 'Your profile has no valid email address.')
  return undefined
}

const showReservationError = (error?: unknown) =>
  showToastLongCenter(
    t(
      'Table Booking - Reservation error',
      'The table could not be reserved. Please try again or call the restaurant.',
    ),
    error,
  )
