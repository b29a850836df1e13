/*
 * Builds the sample offers of the guest cards together with their categories, with texts in
 * English and German. Small helpers fill in providers, pictures and places, and `seedOffers` puts
 * them together. The offers share one season whose dates are computed whenever they are read, so
 * the data does not go out of date while the services run.
 */
import { slug } from 'content/destination/contacts'
import { village } from 'content/destination/villages'
import { localNow } from '../../localTime'
import { type Localized, text } from '../Localized'

/**
 * How soon an offer can be redeemed again with the same card: never, from the next calendar day,
 * from the seventh day after, or at once. The limit holds per card, so a guest with two cards can
 * redeem a one-time offer twice.
 */
export type ClaimFrequency = 'ONE_TIME' | 'DAILY' | 'WEEKLY' | 'UNLIMITED'

export interface Offer {
  id: string
  title: Localized
  summary: Localized
  description: Localized
  /**
   * Date and weekday must both fit: a Saturday within a window does not count for an offer limited
   * to Monday to Friday.
   */
  availability: { dateFrom: string; dateTo: string }[]
  /** 1 is Monday, 7 is Sunday. */
  availabilityWeekDays: number[]
  categories: { id: string; title: Localized }[]
  images: { image: string; medium: string; thumbnail: string }[]
  deepLinkUrl: string | null
  /**
   * Follows what `poiIn` returns, so a change to that object changes this type as well. Null for
   * an offer without a fixed place, such as the buses.
   */
  poi: ReturnType<typeof poiIn> | null
  provider: Provider
  claimFrequency: ClaimFrequency
  termsAndConditions: Localized | null
  /** Ids of the definitions that grant the offer. */
  grantedBy: string[]
}

/**
 * A title is a plain string where the name is the same in every language, as for `Bogn Selvarun`,
 * and localized otherwise.
 */
interface Provider {
  title: string | Localized
  phone1: string
  website: string
  email: string
}

/**
 * `host` goes into both the website and the mail address, so it must be usable as a domain label,
 * without spaces or umlauts.
 */
const provider = (title: Provider['title'], host: string, number: string): Provider => ({
  title,
  phone1: `+41 00 ${number}`,
  website: `https://${host}.example`,
  email: `hello@${host}.example`,
})

const providers = {
  railways: provider(
    text('Talvero Mountain Railways', 'Bergbahnen Talvero'),
    'talvero-railways',
    '000 70 10',
  ),
  bath: provider('Bogn Selvarun', 'bogn-selvarun', '000 70 20'),
  museums: provider(text('Museums of the Valley', 'Museen im Tal'), 'valley-museums', '000 70 30'),
  bikes: provider('Velo Crestavel', 'velo-crestavel', '000 70 40'),
  buses: provider('Talvero Bus', 'talvero-bus', '000 70 50'),
}

/**
 * The order here is the order in which `seedOffers` returns the categories. Offers refer to these
 * same objects, so a changed title shows in both places.
 */
const categories = {
  mobility: { id: 'mobility', title: text('Getting around', 'Unterwegs') },
  outdoors: { id: 'outdoors', title: text('Outdoors', 'Draussen') },
  culture: { id: 'culture', title: text('Culture', 'Kultur') },
  wellness: { id: 'wellness', title: text('Wellness', 'Wellness') },
}

/**
 * One picture in three widths. The id becomes part of the file name: `free-bus` needs a picture
 * called `offer-free-bus`, so renaming an offer's picture id means renaming its image.
 */
const pictures = (id: string) => {
  const address = (width: number) => `/images/offer-${id}?w=${width}`
  return [{ image: address(1152), medium: address(750), thumbnail: address(400) }]
}

/**
 * Postcode, town, altitude and coordinates come from the village; only title and street are given.
 * The id is made from the title, so two places with the same title would get the same id.
 */
function poiIn(villageId: Parameters<typeof village>[0], title: string, street: string) {
  const { name, zip, altitude, position } = village(villageId)
  // The village keeps its position with the longitude first. Swapping the two names would still
  // compile, as both are numbers, but move the place on the map.
  const [lng, lat] = position
  return {
    id: `offer-poi-${slug(title)}`,
    title,
    description: null,
    location: { lat, lng, alt: altitude },
    address: { street, zip, city: name, district: null, country: 'CH' },
  }
}

const EVERY_DAY = [1, 2, 3, 4, 5, 6, 7]

export function seedOffers() {
  // Moves on with the months.
  const season = [
    {
      // A getter, so that the date is computed at each read: on 15 March the season runs from 1
      // February to 31 July. Copying this object with a spread would fix the dates at that moment.
      get dateFrom() {
        return localNow().subtract(1, 'month').startOf('month').format()
      },
      get dateTo() {
        // Moment shortens a day that the target month lacks, so 31 October plus four months lands
        // on the last of February, and `endOf` still finds the right month.
        return localNow().add(4, 'months').endOf('month').format()
      },
    },
  ]
  // The ids in `grantedBy` must match membership definitions, as unknown ones vanish from an
  // offer's supported memberships without an error. The tests build on some values here:
  // `cable-car` has to stay a one-time offer open on every weekday, and `museum-day` a daily one.
  const offers: Offer[] = [
    {
      id: 'free-bus',
      title: text('Free buses', 'Gratis Bus fahren'),
      summary: text(
        'All lines, until the last bus at about midnight',
        'Alle Linien, bis zum letzten Bus gegen Mitternacht',
      ),
      description: text(
        'Get on, show your active guest card to the driver and sit down. That is all. Bikes travel for half the price.',
        'Einsteigen, dem Fahrer die aktive Gästekarte zeigen, hinsetzen. Mehr braucht es nicht. Velos fahren zum halben Preis mit.',
      ),
      availability: season,
      availabilityWeekDays: EVERY_DAY,
      categories: [categories.mobility],
      images: pictures('free-bus'),
      deepLinkUrl: 'explore/transport-timetable',
      poi: null,
      provider: providers.buses,
      claimFrequency: 'UNLIMITED',
      termsAndConditions: null,
      grantedBy: ['gaeste-der-lorvent', 'second-home', 'festival'],
    },
    {
      id: 'cable-car',
      title: text('One ride up Corn Furà', 'Eine Fahrt auf den Corn Furà'),
      summary: text('Up and down once, on the house', 'Einmal rauf und runter, geschenkt'),
      description: text(
        'From larches to ice in a quarter of an hour. Once in your stay the ride is free; go early, when the air is clear.',
        'Von den Lärchen zum Eis in einer Viertelstunde. Einmal während deines Aufenthalts ist die Fahrt gratis; fahr früh, wenn die Luft klar ist.',
      ),
      availability: season,
      availabilityWeekDays: EVERY_DAY,
      categories: [categories.outdoors],
      images: pictures('cable-car'),
      deepLinkUrl: null,
      poi: poiIn('crestavel', 'Staziun Corn Furà', 'Via da la Furà 30'),
      provider: providers.railways,
      claimFrequency: 'ONE_TIME',
      termsAndConditions: text(
        'Not on days with a storm warning. Dogs and children under 6 ride along for free.',
        'Nicht an Tagen mit Sturmwarnung. Hunde und Kinder unter 6 fahren gratis mit.',
      ),
      grantedBy: ['gaeste-der-lorvent'],
    },
    {
      id: 'thermal-bath',
      title: text('Two hours in the bath for the price of one', 'Zwei Stunden baden, eine zahlen'),
      summary: text('Warm water and snow on the fence', 'Warmes Wasser und Schnee auf dem Zaun'),
      description: text(
        'The outdoor pool has 34 degrees and looks at the glacier. Come after six and you share it with the stars.',
        'Das Aussenbecken hat 34 Grad und Blick auf den Gletscher. Wer nach sechs kommt, teilt es mit den Sternen.',
      ),
      availability: season,
      availabilityWeekDays: [1, 2, 3, 4, 5],
      categories: [categories.wellness],
      images: pictures('thermal-bath'),
      deepLinkUrl: null,
      poi: poiIn('selvarun', 'Bogn Selvarun', 'Via dal Bogn 2'),
      provider: providers.bath,
      claimFrequency: 'WEEKLY',
      termsAndConditions: text(
        'Monday to Friday. Towels can be rented for CHF 6.',
        'Montag bis Freitag. Badetücher gibt es für CHF 6 zu mieten.',
      ),
      grantedBy: ['gaeste-der-lorvent', 'second-home'],
    },
    {
      id: 'museum-day',
      title: text('All museums, one ticket', 'Alle Museen, ein Ticket'),
      summary: text('Half price, valid all day', 'Zum halben Preis, einen Tag lang'),
      description: text(
        'Painters in the morning, smugglers in the afternoon: from Giavrina to Plan Sulèr, with the bus in between.',
        'Am Morgen die Maler, am Nachmittag die Schmuggler: von Giavrina bis Plan Sulèr, dazwischen der Bus.',
      ),
      availability: season,
      availabilityWeekDays: [2, 3, 4, 5, 6, 7],
      categories: [categories.culture],
      images: pictures('museum-day'),
      deepLinkUrl: null,
      poi: poiIn('talvero', 'Museum Talvero', 'Via Maistra 8'),
      provider: providers.museums,
      claimFrequency: 'DAILY',
      termsAndConditions: null,
      grantedBy: ['gaeste-der-lorvent', 'second-home'],
    },
    {
      id: 'bike-service',
      title: text('Your bike, checked for free', 'Velocheck gratis'),
      summary: text('Brakes, chain, air: ten minutes', 'Bremsen, Kette, Luft: zehn Minuten'),
      description: text(
        'Long descents wear brakes out. Roll in before your tour; parts cost extra, the look and a coffee don’t.',
        'Lange Abfahrten fressen Bremsen. Roll vor der Tour vorbei; Ersatzteile kosten, der Blick und ein Kaffee nicht.',
      ),
      availability: season,
      availabilityWeekDays: [1, 2, 3, 4, 5, 6],
      categories: [categories.outdoors, categories.mobility],
      images: pictures('bike-service'),
      deepLinkUrl: null,
      poi: poiIn('crestavel', 'Velo Crestavel', 'Via Maistra 41'),
      provider: providers.bikes,
      claimFrequency: 'WEEKLY',
      termsAndConditions: null,
      grantedBy: ['gaeste-der-lorvent', 'second-home'],
    },
  ]
  // The categories come from the constant above and not from the offers, so one that no offer uses
  // would be listed too.
  return { offers, categories: Object.values(categories) }
}
