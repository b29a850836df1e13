/*
 * Shows which times are free and lets the guest pick one. The props record goes whole to one of
 * the states: loading, failed, nothing free, or a list of times. Nothing is stored here: a pick
 * leaves through setSelectedBooking and comes back as selectedBooking.
 */
import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { Spinner } from 'common/components/blocks/Spinner'
import { TextButton } from 'common/components/buttons/TextButton'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { MultiOptionsButtonSelect } from 'common/components/forms/MultiOptionsButtonSelect'
import { Block, CenteredContainer } from 'common/components/layout'
import { callPOI } from 'common/core/navigation/outsideLinks'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ExploreContentItem } from '../../records/ExploreContent'
import { bookingsErrorText, noBookingServiceText, type TableBooking } from '../tableBooking'

interface AvailableTimesProps {
  item: ExploreContentItem
  /** Whether anybody was asked. */
  isConnected: boolean
  loadingBookings: boolean
  hasFailed: boolean
  onRetry: () => void
  bookings: TableBooking[]
  selectedBooking?: TableBooking
  setSelectedBooking: (booking: TableBooking) => void
  /** About the selected booking. */
  specialMessage?: string
}

/**
 * The order of the tests matters. useFreeTables hands over an empty list while it loads and after
 * a failure too, so testing the length first would tell the guest that nothing is free.
 */
export const ExploreTableBookingAvailableTimes = (props: AvailableTimesProps) => (
  <Block marginBottom="std">
    <SectionHeadline
      headline={t('Table Booking - Step 2 - Select an available time', '2. Select an available time')}
    />
    {props.loadingBookings ? (
      <CenteredContainer height={42}>
        <Spinner />
      </CenteredContainer>
    ) : props.hasFailed ? (
      <Failure {...props} />
    ) : props.bookings.length === 0 ? (
      <NoTimes {...props} />
    ) : (
      <Times {...props} />
    )}
  </Block>
)

/**
 * This label is the text of an option, its value and the key that finds the booking again, so all
 * of these have to be formatted by this one function.
 */
const timeOf = ({ selectedDate }: TableBooking) => getTimeStringFromDate(selectedDate)

function Times({ bookings, selectedBooking, setSelectedBooking, specialMessage }: AvailableTimesProps) {
  // Two tables at one time are one choice for the guest, however their dates are written.
  const times = [...new Set(bookings.map(timeOf))]
  const select = (time: string) => {
    // The first booking with the label wins: if two tables are free at 19:15, the guest sees one
    // option and gets the table that comes earlier in the list.
    const booking = bookings.find(booking => timeOf(booking) === time)
    if (booking) setSelectedBooking(booking)
  }
  return (
    <>
      <MultiOptionsButtonSelect
        items={times.map(time => ({ text: time, value: time }))}
        selected={selectedBooking && timeOf(selectedBooking)}
        onItemSelected={select}
      />
      {!!specialMessage && <Body.small color="gray5">{specialMessage}</Body.small>}
    </>
  )
}

/**
 * An empty list has two meanings: the provider was asked and has no table, or there is no provider
 * to ask. The call button depends on the phone number alone and is offered in both cases.
 */
const NoTimes = ({ item: { phone1 }, isConnected }: AvailableTimesProps) => (
  <>
    <Body.std>
      {isConnected
        ? t(
            'Table Booking - No bookings founds',
            'There are no available bookings for your selected configuration. Please try another date and/or time. You can also call for availability.',
          )
        : noBookingServiceText()}
    </Body.std>
    {!!phone1 && (
      <TextButton marginVertical="xSmall" onPress={() => callPOI(phone1)}>
        {t('Table Booking - Call now text', 'Call now: {{phoneNumber}}', { phoneNumber: phone1 })}
      </TextButton>
    )}
  </>
)

/**
 * Kept apart from NoTimes so that an error offers a repeat of the search and not a change of date.
 */
const Failure = ({ onRetry }: AvailableTimesProps) => (
  <>
    <Body.std>{bookingsErrorText()}</Body.std>
    <TextButton marginVertical="xSmall" onPress={onRetry}>
      {t('Generic error block - try again button - button text', 'Try again')}
    </TextButton>
  </>
)
