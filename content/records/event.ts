/*
 * Turns the short facts of an event into the full record that is stored. eventRecord lets
 * placeEnvelope build what an event has in common with a place, then lays the event's own members
 * over the result. On the way occurrencesOf spells out the dates, and priceDetails reads each word
 * of the prices. Members that come later in the returned object win, so their order matters.
 */
import { type Envelope, type PlaceFacts, placeEnvelope, primaryCategory } from './envelope'
import { type Dates, type ExploreContentEventOccurrence, occurrencesOf } from './occurrences'

export interface PriceDetails {
  price: number | null
  priceType: 'FREE' | 'FIXED' | 'MORETHAN' | 'FROMTO'
  maxPrice: number | null
  minPrice: number | null
  __typename: 'PriceDetails'
}

export interface ExploreContentEvent extends Envelope<'exploreContentEvent', 'ExploreContentEvent'> {
  occurrences: ExploreContentEventOccurrence[]
  bookingDetails: string | null
  meetingPoint: string | null
  priceDetails: PriceDetails[] | null
}

export interface EventFacts extends Omit<PlaceFacts, 'country' | 'sparse' | 'tags' | 'openTimes'> {
  dates: Dates
  /** Francs, as in "25 free >30 10-20". Some editors also fill in an amount where none belongs: "free=99", ">38=38". */
  prices?: string
  bookingDetails?: string | null
  meetingPoint?: string | null
  /** Null together with the social media. */
  address?: null
  district?: null
  country?: string | null
}

const family = {
  _type: 'exploreContentEvent',
  __typename: 'ExploreContentEvent',
  primaryCategory: primaryCategory('event', ['Event', 'Event']),
} as const

export function eventRecord(facts: EventFacts, imageHost: string): ExploreContentEvent {
  // The defaults step in only for a member that is left out: a district or country given as null
  // stays null in the address.
  const { website = null, district = 'Graubünden', country = 'Schweiz' } = facts
  const envelope = placeEnvelope(
    family,
    { ...facts, website, country: undefined, openTimes: null },
    imageHost,
  )
  const { address } = envelope
  return {
    ...envelope,
    contentType: 'event',
    address: address && { ...address, district, country },
    ...(facts.address === null && { address: null, socialMedia: null }),
    occurrences: occurrencesOf(facts.dates),
    bookingDetails: facts.bookingDetails ?? null,
    meetingPoint: facts.meetingPoint ?? null,
    priceDetails: facts.prices ? facts.prices.split(' ').map(priceDetails) : null,
  }
}

function priceDetails(text: string): PriceDetails {
  const [kind = '', alsoGiven] = text.split('=')
  // "10-20" gives 10 and 20, "25" gives 25 and null, and "free" has no digits, so both stay null.
  const [lower = null, upper = null] = kind.match(/[\d.]+/g)?.map(Number) ?? []
  const priceType = kind === 'free' ? 'FREE' : kind.startsWith('>') ? 'MORETHAN' : upper ? 'FROMTO' : 'FIXED'
  const isFixed = priceType === 'FIXED'
  // "25" puts 25 in price and leaves both bounds null. ">38=38" has 38 as minPrice and, from
  // behind the equals sign, as price too; plain ">38" has a null price.
  return {
    price: isFixed ? lower : Number(alsoGiven) || null,
    priceType,
    maxPrice: upper,
    minPrice: isFixed ? null : lower,
    __typename: 'PriceDetails',
  }
}
