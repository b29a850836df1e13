/*
 * Draws the pills that lie over a restaurant's picture, each only if its flag is set, ordering
 * before booking. A tap on booking opens the booking screen with the record's id and the settings
 * held in the explore store. Each pill sits in a gesture detector of its own inside the card's,
 * while the press itself is handled by the pill.
 */
import { logError } from 'common/base/logger'
import { Row } from 'common/components/layout'
import { TapDetector, Touchable } from 'common/components/touchables'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { Gesture } from 'react-native-gesture-handler'
import { SEARCH_RESULT_CTA_BUTTON_HEIGHT } from './searchResultSizes'

interface SearchResultCTAButtonGroupProps {
  /** Of the restaurant's record. */
  id: string
  /**
   * Both flags may be set, or neither, which leaves an empty row.
   */
  canBookTable: boolean
  canOrderOnline: boolean
  /**
   * Picks the words of the ordering button, "Order now" instead of "See ordering menu", and not
   * whether it is there.
   */
  filterOnlyOrderNow?: boolean
}

/** What the guest can do at a restaurant without opening it. */
export function SearchResultCTAButtonGroup({
  id,
  canBookTable,
  canOrderOnline,
  filterOnlyOrderNow,
}: SearchResultCTAButtonGroupProps) {
  // Just the store is taken while drawing; its `config` is read inside bookTable, at the moment of
  // the tap.
  const { exploreStore } = useExploreContext()
  // The card may be older than the guest's request for a table.
  const bookTable = () =>
    navigateToExploreScreen('ExploreTableBooking', { id, ...exploreStore.tableBookingStore.config })
  return (
    <Row>
      {canOrderOnline && (
        <SearchResultCTAButton
          text={
            filterOnlyOrderNow
              ? t('Explore - Search Results CTA Button Order Now - button text', 'Order now')
              : t(
                  'Explore - Search Results CTA Button - See ordering menu - button text',
                  'See ordering menu',
                )
          }
          onPress={() => logError(new Error('Navigation To Gastro Ordering Not Implemented'))}
        />
      )}
      {canBookTable && (
        <SearchResultCTAButton
          text={t('Explore - Search Results CTA Button Book a table  - button text', 'Book a table')}
          onPress={bookTable}
        />
      )}
    </Row>
  )
}

/** Its own recogniser keeps the tap from the card that it lies on. */
export const SearchResultCTAButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TapDetector gesture={Gesture.Tap()}>
    <Pill inDrawer accessibilityRole="button" onPress={onPress}>
      <Body.semi textAlign="center">{text}</Body.semi>
    </Pill>
  </TapDetector>
)

/**
 * BaseSearchResult works out the place of the buttons from the same height constant, so a change
 * to it keeps their gap to the picture's lower edge.
 */
const Pill = styled(Touchable)(
  { height: SEARCH_RESULT_CTA_BUTTON_HEIGHT, justifyContent: 'center' },
  applyTheme({
    backgroundColor: 'white',
    borderRadius: 'xLrg',
    shadow: 'std',
    paddingHorizontal: 'small',
    marginRight: 'tiny',
  }),
)
