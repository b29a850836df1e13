/*
 * Confirms a reservation that has been made, with its facts and a button that leads on to the
 * profile's transactions. Everything shown comes from props; date and time are two renderings of
 * the same selectedDate.
 */
import { convertTimeToCustomFormat, getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { TextButton } from 'common/components/buttons/TextButton'
import { Block, CenteredContainer, ContentContainer } from 'common/components/layout'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body, StrongText, Title } from 'common/theme/typography'
import { t } from 'i18next'

/**
 * A snapshot that TableBookingForm takes when the provider has accepted. It is kept apart from the
 * form's config, so the facts on screen stay those of the booked table even if the config moves
 * on, as it can when a new day begins.
 */
export interface MadeReservation {
  reservationId: string
  selectedDate: string
  numGuests: number
}

/**
 * For example, a selectedDate of 2027-08-02T20:30 is shown as the date "2. August, 2027" and the
 * time "20:30".
 */
export const ExploreTableBookingSuccess = ({
  reservationId,
  selectedDate,
  numGuests,
  restaurantName,
}: MadeReservation & { restaurantName: string }) => (
  <ContentContainer marginTop="semi">
    <CenteredContainer marginBottom="semi">
      <KavuIcon name="special-check" color="green2" iconSize="xLrg" />
    </CenteredContainer>
    <Block marginBottom="small">
      <Title.std role="heading">
        {t(
          'Table reservation - Success - Headline text',
          'Your reservation at {{restaurantName}} was accepted.',
          {
            restaurantName,
          },
        )}
      </Title.std>
    </Block>
    <Fact
      label={t('Table reservation - Success - Reservation id label', 'Reservation ID:')}
      value={reservationId}
    />
    <Fact
      label={t('Table reservation - Success - Date label', 'Date:')}
      value={convertTimeToCustomFormat(selectedDate, 'D. MMMM, YYYY')}
    />
    <Fact
      label={t('Table reservation - Success - Time label', 'Time:')}
      value={getTimeStringFromDate(selectedDate)}
    />
    <Fact
      label={t('Table reservation - Success - Guest count label', 'Number of guests:')}
      value={numGuests}
    />
    <TextButton marginTop="std" onPress={() => navigateToUrl('profile/transactions')}>
      {t('Table reservation - Success - My reservations button text', 'My reservations')}
    </TextButton>
  </ContentContainer>
)

/**
 * JSX drops white space that contains a line break, so the gap needs an expression of its own;
 * without it the text would read "Time:20:30".
 */
const BLANK = ' '

const Fact = ({ label, value }: { label: string; value: string | number }) => (
  <Block marginBottom="micro">
    <Body.semi>
      <StrongText>{label}</StrongText>
      {BLANK}
      {value}
    </Body.semi>
  </Block>
)
