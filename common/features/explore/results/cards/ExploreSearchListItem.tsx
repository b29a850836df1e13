/*
 * Chooses a card by the record's content type and turns the record, with what holds for it now,
 * into the props of that card. A table leads from the type to a small adapter; all but the
 * webcam's get title and pictures from one helper. Props that an adapter does not name travel on
 * through `card`. The comparison given to memo decides when a card is drawn again, so a new prop
 * that changes what is seen belongs there too.
 */
import { formatDistance } from 'common/components/Search/formatDistance'
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import { webcamImageAt } from 'common/features/live/webcams/Webcam'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { t } from 'i18next'
import { compareStructural } from 'mobx'
import { type ComponentType, memo } from 'react'
import type { TableBooking } from '../../booking/tableBooking'
import { openStatusFromStatusDetails } from '../../openingHours/openStatus'
import type {
  ExploreContentEvent,
  ExploreContentItem,
  ExploreContentRestaurant,
  ExploreContentTour,
  ExploreContentType,
} from '../../records/ExploreContent'
import {
  datesOfSeveralDays,
  isEventOverText,
  isExploreContentEventSpecificOccurrence,
  nextDayOfEvent,
  timeFromEventOccurrence,
} from '../../records/eventOccurrences'
import { categoryName } from '../../records/placeTexts'
import { getExploreTourOpenStatus } from '../../records/tourLooks'
import type { SearchResultProps } from './BaseSearchResult'
import { EventResult } from './EventResult'
import { POIResult } from './POIResult'
import { SearchResultCTAButtonGroup } from './SearchResultCTAButtonGroup'
import { TrailResult } from './TrailResult'
import { WebcamResult } from './WebcamResult'

/** A record in a list of results, and what holds for it right now. */
export interface ExploreSearchListItemProps<Item extends ExploreContentItem = ExploreContentItem>
  extends Pick<SearchResultProps, 'distance' | 'onPress' | 'onFavorite' | 'favorite' | 'renderForCarousel'> {
  /**
   * Compared by identity: a change inside the same object does not by itself draw the card anew.
   */
  item: Item
  /** Changes every five minutes; pictures of webcams are fetched anew with it. */
  now: string
  /** "YYYY-MM-DD" */
  today: string
  status?: POIStatusDetails
  /** An event that cannot be visited any more. */
  isOver?: boolean
  tourStatus?: string
  tableBookings?: TableBooking[]
  filterOnlyOrderNow?: boolean
}

export const ExploreSearchListItem = memo(function ExploreSearchListItem(props: ExploreSearchListItemProps) {
  const Card = cards[props.item.contentType]
  return Card ? <Card {...props} /> : null
}, looksTheSame)

/** Lists hold hundreds of cards; what alone is new in most of them can wait until they come into view again. */
function looksTheSame(old: ExploreSearchListItemProps, next: ExploreSearchListItemProps) {
  // Props missing here, such as `now` and the handlers, keep the values of the last drawing until
  // something listed differs, so a handler must not rely on being replaced. Status and bookings
  // are compared by content, because equal ones may arrive as new objects.
  return (
    old.item === next.item &&
    old.today === next.today &&
    old.favorite === next.favorite &&
    old.isOver === next.isOver &&
    old.tourStatus === next.tourStatus &&
    distanceText(old) === distanceText(next) &&
    compareStructural(old.tableBookings, next.tableBookings) &&
    compareStructural(old.status, next.status)
  )
}

/**
 * Stands for what the guest reads, not for the number: going from 1 to 1.01 km leaves the text as
 * it is, going to 2 km gives "2.0km".
 */
const distanceText = ({ distance }: ExploreSearchListItemProps) => distance && formatDistance(distance)

// Types without a card never stand in a list.
// biome-ignore lint/suspicious/noExplicitAny: each card knows the records of its type
const cards: { [Type in ExploreContentType]?: ComponentType<ExploreSearchListItemProps<any>> } = {
  webcam: WebcamCard,
  event: EventCard,
  tour: TourCard,
  'public-transport': StationCard,
  poi: PlaceCard,
  restaurant: RestaurantCard,
  'info-content': PageCard,
}

interface ExploreContentWebcam extends ExploreContentItem {
  /** Metres. */
  altitude?: number
}

/**
 * The picture's address is made from the first thumbnail and `now`, or from an empty text when
 * there is no thumbnail.
 */
function WebcamCard({ item, now, ...card }: ExploreSearchListItemProps<ExploreContentWebcam>) {
  return (
    <WebcamResult
      {...card}
      title={item.title}
      url={webcamImageAt(item.images?.[0]?.thumbnail ?? '', now)}
      elevation={item.altitude}
    />
  )
}

function EventCard({ item, today, isOver, ...card }: ExploreSearchListItemProps<ExploreContentEvent>) {
  // A record of one occurrence brings its own day; any other is asked for its next day, counted
  // from `today`. When there is none, the empty object leaves both names undefined, and the card
  // has no badge and no line of dates.
  const { day, occurrence } =
    (isExploreContentEventSpecificOccurrence(item) ? item : nextDayOfEvent(item, today)) ?? {}
  return (
    <EventResult
      {...card}
      {...titleAndImages(item, card)}
      date={day ?? ''}
      dates={occurrence && datesOfSeveralDays(occurrence)}
      time={isOver ? isEventOverText() : timeFromEventOccurrence(occurrence)}
    />
  )
}

function TourCard({ item, tourStatus, ...card }: ExploreSearchListItemProps<ExploreContentTour>) {
  // The record's distance is the length of the tour in metres. It is renamed because `card`
  // carries the guest's distance, in kilometres, under the same name.
  const { distance: length, duration, ascent, descent, difficulty, loop } = item
  return (
    <TrailResult
      {...card}
      {...titleAndImages(item, card)}
      category={categoryName(item)}
      icon={(item.icon || 'activity') as IconGlyphName}
      trail={{ length, duration, ascent, descent, difficulty, loop }}
      openStatus={getExploreTourOpenStatus(tourStatus)}
    />
  )
}

function StationCard({ item, ...card }: ExploreSearchListItemProps) {
  return (
    <POIResult
      {...card}
      {...titleAndImages(item, card)}
      category={categoryName(item)}
      tags={[
        { text: t('Explore list item - Public transport category text', 'Public transport'), icon: 'bus' },
      ]}
    />
  )
}

/**
 * A status counts only for a record with opening times; without them no open status is shown even
 * when one is given.
 */
function PlaceCard({ item, status, ...card }: ExploreSearchListItemProps) {
  return (
    <POIResult
      {...card}
      {...titleAndImages(item, card)}
      category={categoryName(item)}
      tags={(item.categories ?? []).map(({ name }) => ({ text: name }))}
      openStatus={item.openTimes && status && openStatusFromStatusDetails(status)}
    />
  )
}

/** Guests mark places, not pages. */
function PageCard({ item, onFavorite: _, ...card }: ExploreSearchListItemProps) {
  return (
    <POIResult
      {...card}
      {...titleAndImages(item, card)}
      category={t('Explore Info Screen - Category name', 'Information')}
      tags={[]}
    />
  )
}

/**
 * Bookings reach POIResult inside `card` and there replace tags and status. Unlike in PlaceCard,
 * the status does not depend on openTimes.
 */
function RestaurantCard({
  item,
  status,
  filterOnlyOrderNow,
  ...card
}: ExploreSearchListItemProps<ExploreContentRestaurant>) {
  // An empty orderingId counts as none.
  const canOrderOnline = !!item.orderingId
  const canBookTable = !!item.tableReservation.inApp
  // With neither button, renderButtons stays undefined, so no container is laid over the picture.
  return (
    <POIResult
      {...card}
      {...titleAndImages(item, card)}
      category={categoryName(item)}
      tags={(item.tags ?? []).slice(0, 2).map(text => ({ text }))}
      openStatus={status && openStatusFromStatusDetails(status)}
      renderButtons={
        canOrderOnline || canBookTable
          ? () => (
              <SearchResultCTAButtonGroup
                id={item.id}
                canOrderOnline={canOrderOnline}
                canBookTable={canBookTable}
                filterOnlyOrderNow={filterOnlyOrderNow}
              />
            )
          : undefined
      }
    />
  )
}

/**
 * carouselImages comes from tours; being optional here, it lets records of other types use the
 * same helper.
 */
type WithImages = ExploreContentItem & Pick<Partial<ExploreContentTour>, 'carouselImages'>

function titleAndImages(
  { title, images, carouselImages }: WithImages,
  { renderForCarousel }: Pick<SearchResultProps, 'renderForCarousel'>,
) {
  // The small card prefers carouselImages, but an empty list falls back to `images`, and no list
  // at all gives []. With two carouselImages and five images, the map's card is handed two and the
  // list's card five. A missing thumbnail becomes an empty url and still takes up its position.
  const shown = (renderForCarousel && carouselImages?.length ? carouselImages : images) ?? []
  return { title, images: shown.map(({ thumbnail }) => ({ url: thumbnail ?? '' })) }
}
