/**
 * Keeps app paths without a leading slash, a few of them with their query already written into the
 * string. The restaurant's id is held apart because three entries build on it: its detail, its
 * opening hours and its table booking have to stay on the same item.
 */
const RESTAURANT = 'imported-content-pool-gastronomie-106929'

/** Screens that show one thing of the seeded data. */
export const detailLinks = [
  'explore/detail/imported-content-pool-hotel-103279',
  `explore/detail/${RESTAURANT}`,
  `explore/detail/${RESTAURANT}/opening-hours`,
  `explore/detail/${RESTAURANT}/book-a-table`,
  'explore/detail/tour_7158136',
  'explore/detail/tour_7158136/tour-map',
  'explore/info/mountain-railways',
  'explore/membership/offer/cable-car',
  'explore/transport-timetable/connections?departureId=8599122&departureName=Lej&arrivalId=8599113&arrivalName=Ospizio',
  'live/detail/corn-fura',
  'live/snow-report/corn-fura',
  'live/weather-overview/corn-fura',
  'live/weather/corn-fura',
  'live/webcams/corn-fura',
  'shop/catalog/tickets/mountains',
  'shop/product?catalogId=tickets&productId=day-pass&subsetId=standard',
  'profile/membership/memberships',
  'profile/membership/activate/second-home',
  'profile/membership/applicationDetails/application-2041',
]
