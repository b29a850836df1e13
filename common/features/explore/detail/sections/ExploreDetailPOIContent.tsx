/*
 * Lists what is known about a record: the description, rows of essential facts, and additional
 * information at the end. Each row comes only when its member is filled, and where there is
 * something to open, the row can be pressed to call, write, get directions or see the opening
 * hours. Events and restaurants add rows of their own in between, chosen by type guards on the
 * record.
 */
import { Block, ContentContainer } from 'common/components/layout'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { navigateToExploreScreen, navigateToUrl } from 'common/core/navigation/NavigationService'
import { callPOI } from 'common/core/navigation/outsideLinks'
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import { isAndroid, screenHeight } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { openStatusFromStatusDetails } from '../../openingHours/openStatus'
import {
  type ExploreContentItem,
  isExploreContentEvent,
  isExploreContentRestaurant,
} from '../../records/ExploreContent'
import { getCoordinatesFromLocationAsString, poiAddressToString } from '../../records/placeTexts'
import { OpenStatusTag } from '../../results/cards/OpenStatusTag'
import {
  EssentialInformation,
  ExploreDetailAdditionalInformation,
  ExploreDetailDescription,
} from './commonSections'
import { directionsTo } from './directionsTo'
import { ExploreDetailEventInfoItems } from './ExploreDetailEventInfoItems'
import { ExploreDetailRestaurantInfoItems } from './ExploreDetailRestaurantInfoItems'
import { WebPageRow } from './WebPageRow'

interface ExploreDetailPOIContentProps {
  item: ExploreContentItem
  /**
   * Left out or "unknown", it has the same effect: no row for the opening hours.
   */
  status?: POIStatusDetails
}

/** The sections of all records but tours and stations. */
export function ExploreDetailPOIContent({ item, status }: ExploreDetailPOIContentProps) {
  const { id, phone1, categories, website, email } = item
  // Empty when there is nothing to write, which makes the row below fall back on the coordinates.
  const address = poiAddressToString(item.address)
  // Undefined when there is no place to lead to. The row of the address then stays as plain text.
  const openDirections = directionsTo(item)
  // The row of the place needs an address or directions. With both, the address opens the
  // directions; without an address, the coordinates do, such as "46.500000, 9.800000"; without
  // directions, the address is only text; without either, there is no row. The "!!" before the
  // strings matters as well: an empty string left by a condition would be drawn outside a Text.
  // The row for the hours shows just the current status and hands the id to the screen with the
  // full times.
  return (
    <ContentContainer paddingBottom="semi" style={isAndroid && { minHeight: screenHeight / 2 }}>
      <ExploreDetailDescription item={item} />
      <EssentialInformation>
        {isExploreContentEvent(item) && <ExploreDetailEventInfoItems event={item} />}
        {!!phone1 && (
          <IconArrowLinkListItem
            icon="phone"
            text={t('POI detail - phone number', 'Phone number')}
            subText={phone1}
            onPress={() => callPOI(phone1)}
          />
        )}
        {!!(address || openDirections) && (
          <IconArrowLinkListItem
            icon="map-location"
            text={address || getCoordinatesFromLocationAsString(item.location)}
            onPress={openDirections}
          />
        )}
        {status && status.status !== 'unknown' && (
          <IconArrowLinkListItem
            icon="time"
            text={t('POI detail - opening hours', 'Hours')}
            subComponent={
              <Block marginTop="micro">
                <OpenStatusTag {...openStatusFromStatusDetails(status)} />
              </Block>
            }
            onPress={() => navigateToExploreScreen('ExplorePOIOpeningHours', { id })}
          />
        )}
        {!!categories?.length && (
          <IconArrowLinkListItem
            icon="tag"
            text={t('POI detail - categories', 'Categories')}
            subText={categories.map(({ name }) => name).join(', ')}
          />
        )}
        {!!website && <WebPageRow icon="earth" text={t('POI detail - website', 'Website')} url={website} />}
        {isExploreContentRestaurant(item) && <ExploreDetailRestaurantInfoItems restaurant={item} />}
        {!!email && (
          <IconArrowLinkListItem
            icon="envelope"
            text={t('POI detail - email', 'Email address')}
            subText={email}
            onPress={() => navigateToUrl(`mailto:${email}`)}
          />
        )}
      </EssentialInformation>
      <ExploreDetailAdditionalInformation item={item} />
    </ContentContainer>
  )
}
