/*
 * Draws the rows that only events have: when, where to meet, the price and the registration. Each
 * row depends on its own member and is left out when that is empty. The dates come from the
 * occurrences that still lie ahead; when there are too many to list, a link opens the calendar
 * with all of them.
 */
import { isUrl } from 'common/base/guards'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { Row } from 'common/components/layout'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useBoolean } from 'common/core/hooks/state'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { EventOccurrence, ExploreContentEvent } from '../../records/ExploreContent'
import { isEventOverText, occurrenceToString, validEventOccurrences } from '../../records/eventOccurrences'
import { directionsTo } from './directionsTo'
import { EventOccurencesModal } from './EventOccurencesModal'
import { WebPageRow } from './WebPageRow'

/**
 * Exactly five are still listed in full. From the sixth on, the first five stay in the text and
 * the link to the calendar comes below them.
 */
const MOST_LISTED = 5

export const ExploreDetailEventInfoItems = observer(function ExploreDetailEventInfoItems({
  event,
}: {
  event: ExploreContentEvent
}) {
  const { occurrences, meetingPoint, priceDetails, bookingDetails } = event
  const { exploreContentStore } = useExploreContext()
  // The limit is compared with this filtered list, not with all occurrences: six entries of which
  // one is past give five lines and no link.
  const upcoming = validEventOccurrences(occurrences, exploreContentStore.now)
  // Conditions are made boolean with a comparison or "!!", because a bare 0 or empty string would
  // be drawn outside a Text. The meeting point opens the directions to the event itself; its own
  // text is only shown, not searched for.
  return (
    <>
      {exploreContentStore.isOver(event) && (
        <IconArrowLinkListItem
          icon="calendar-date"
          text={t('Explore - Drawer detail - Event when label', 'When')}
          subText={isEventOverText()}
        />
      )}
      {upcoming.length > 0 && (
        <IconArrowLinkListItem
          icon="calendar-date"
          text={t('Explore - Drawer detail - Event when label', 'When')}
          subText={upcoming.slice(0, MOST_LISTED).map(occurrenceToString).join('\n')}
          subComponent={upcoming.length > MOST_LISTED && <AllOccurrences occurrences={occurrences} />}
        />
      )}
      {!!meetingPoint && (
        <IconArrowLinkListItem
          icon="location"
          text={t('Explore - Drawer detail - Event meeting point label', 'Meeting point')}
          subText={meetingPoint}
          onPress={directionsTo(event)}
        />
      )}
      {!!priceDetails && (
        <IconArrowLinkListItem
          icon="dollar"
          text={t('Explore - Drawer detail - Event price label', 'Price')}
          subText={priceDetails}
        />
      )}
      {!!bookingDetails && <Registration details={bookingDetails} />}
    </>
  )
})

/**
 * A component of its own, so that the state of the modal exists only where the link is drawn. It
 * gets all occurrences, since the modal filters them by itself.
 */
function AllOccurrences({ occurrences }: { occurrences: EventOccurrence[] }) {
  const [isVisible, show, hide] = useBoolean(false)
  return (
    <Row marginTop="xSmall">
      <LinkButton
        text={t('Explore - Drawer detail - Event all occurrences label', 'See all occurrences')}
        color="actionTextColor"
        onPress={show}
      />
      <EventOccurencesModal isVisible={isVisible} onClose={hide} occurrences={occurrences} />
    </Row>
  )
}

/**
 * The details are either a web address or free text. An address becomes a row that leads to the
 * page, anything else is shown as it is.
 */
function Registration({ details }: { details: string }) {
  const text = t('Explore - Drawer detail - Event registration label', 'Registration')
  return isUrl(details) ? (
    <WebPageRow icon="contact-card" text={text} url={details} />
  ) : (
    <IconArrowLinkListItem icon="contact-card" text={text} subText={details} />
  )
}
