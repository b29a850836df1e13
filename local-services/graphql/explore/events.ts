import { addressOf, positionNear, spotAt } from 'content/destination/spots'
import type { VillageId } from 'content/destination/villages'
import { type Envelope, placeEnvelope, primaryCategory } from 'content/records/envelope'
import { uuidOf } from 'content/records/hash'
import { table } from 'content/table'
import type { Moment } from 'moment-timezone'
import { localTime } from '../../localTime'
import { pictures } from './pictures'

interface Occurrence {
  startTime: string | null
  endTime: string | null
  startDate: string
  endDate: string
  allDay: boolean
}

export interface StoredEvent {
  occurrences: Pick<Occurrence, 'startDate' | 'endDate'>[]
}

interface ExploreContentEvent extends Envelope<'exploreContentEvent', 'ExploreContentEvent'> {
  occurrences: Occurrence[]
  bookingDetails: string | null
  meetingPoint: string | null
  priceDetails: { priceType: string; price?: number; minPrice?: number; maxPrice?: number }[] | null
}

const themes: Record<string, [id: string, en: string, de: string]> = {
  children: ['60041dfdeccd', 'Children/Families', 'Kinder/Familien'],
  talk: ['91ce0b34262f', 'Courses, Conferences', 'Kurse, Vorträge'],
  tour: ['0748f6b241a5', 'Excursions, guided tours, trips', 'Exkursionen, Führungen, Ausflüge'],
  food: ['9609211ac964', 'Gastronomy, Culinary', 'Gastronomie, Kulinarik'],
  market: ['69b79eb6c39a', 'Market, Tradition, Festival', 'Markt, Brauchtum, Fest'],
  museum: ['b0f6e36cbe06', 'Museums & Galleries', 'Museen & Galerien'],
  concert: ['021bdb8bc8a5', 'Music, concerts, dance, theatre', 'Musik, Konzerte, Tanz, Theater'],
  sport: ['80a12a8871a8', 'Sport', 'Sport'],
  cinema: ['4d047128e7fb', 'Cinema', 'Kino'],
}

// Theme, village and spot; when: the weekdays of so many weeks (1 is Monday), or days from today; from and to; prices;
// title, summary and description in English and in German.
const rows = table(`
market | talvero | School square | 4 x 9 | 08:00-13:00 | free | Thursday market | Donnerstagsmarkt | Cheese, bread and cut larch | Käse, Brot und frisches Lärchenholz | Come before ten, when the dairy from Mundasch still has the old wheel. | Komm vor zehn, dann hat die Käserei aus Mundasch noch vom alten Laib.
tour | vezzalia | Mill | 2 x 8 | 10:00-11:30 | 15 free | Doors with stories | Türen mit Geschichten | A walk through Vezzalia | Ein Rundgang durch Vezzalia | Every house says who built it, if you can read the signs. Children walk along for free. | Jedes Haus sagt, wer es gebaut hat, wenn man die Zeichen lesen kann. Kinder gehen gratis mit.
concert | mundasch | White church | 7 x 6 | 17:00- | | Organ at five | Orgel um fünf | Half an hour of music before supper | Eine halbe Stunde Musik vor dem Znacht | The organ is from 1774 and breathes a little. A different player every Sunday. | Die Orgel ist von 1774 und schnauft ein wenig. Jeden Sonntag spielt jemand anderes.
food | selvarun | Mill stream | 3 x 7 | 14:00-17:00 | 35 | Rye bread from the stone oven | Roggenbrot aus dem Steinofen | Knead, wait, eat | Kneten, warten, essen | You take home a loaf that keeps for a week, if nobody finds it. | Du nimmst einen Laib mit, der eine Woche hält, wenn ihn niemand findet.
tour | punt-marola | Funicular | 5 6 x 8 | 20:45-22:30 | 12-24 | Stars above Muot Sarnura | Sterne über dem Muot Sarnura | With a telescope and hot punch | Mit Fernrohr und heissem Punsch | The last car takes everybody down again. If there are clouds, there are stories. | Die letzte Bahn bringt alle wieder hinunter. Bei Wolken gibt es Geschichten.
children | talvero | Library | 3 x 8 | 15:00-16:00 | free | Once upon a time | Es war einmal | Stories in two languages | Geschichten in zwei Sprachen | For everybody between four and eight, and for their bears. | Für alle zwischen vier und acht und für ihre Bären.
cinema | talvero | Sports centre | +0 +7 +14 | 20:15- | 18 | Film night | Filmnacht | Original version with subtitles | Originalversion mit Untertiteln | Blankets are there, popcorn too. | Decken sind da, Popcorn auch.
talk | selvarun | Guides’ office | 4 x 6 | 20:00-21:00 | free | What the ice tells | Was das Eis erzählt | An evening with the mountain guides | Ein Abend mit den Bergführern | Pictures from a hundred years of glacier, and the plan for tomorrow. | Bilder aus hundert Jahren Gletscher und der Plan für morgen.
sport | selvarun | Gorge | 1 3 x 10 | 18:30-20:30 | 20 | Climbing for beginners | Klettern für Einsteiger | Shoes and rope are there | Schuhe und Seil sind da | Two hours with a guide in the hall above the gorge. No courage needed to begin with. | Zwei Stunden mit Leiterin in der Halle über der Schlucht. Mut braucht es am Anfang keinen.
concert | talvero | Lakeside promenade | +11 +12 +13 +14 | | 45 160 | Jazz by the lake | Jazz am See | Four days, nine stages | Vier Tage, neun Bühnen | Most concerts are free; the pass opens the big tent. | Die meisten Konzerte sind gratis; der Pass öffnet das grosse Zelt.
museum | punt-marola | Old village | +5 | 18:00-23:00 | >10 | Night of the museums | Museumsnacht | Seven houses, one bus | Sieben Häuser, ein Bus | One ticket for all houses and the bus in between. | Ein Ticket für alle Häuser und den Bus dazwischen.
`)

/** Events that the editors have added, from today on. */
export function newEvents(today: Moment): ExploreContentEvent[] {
  return rows.map(
    ([
      theme = '',
      villageId,
      spotName = '',
      days = '',
      times = '',
      prices = '',
      en = '',
      de = '',
      ...texts
    ]) => {
      const id = uuidOf(`event ${en}`)
      const spot = spotAt(villageId as VillageId, spotName)
      const [categoryId = '', ...name] = themes[theme] ?? []
      const facts = {
        id,
        title: [en, de] as const,
        summary: [texts[0] ?? null, texts[1] ?? null] as const,
        description: [texts[2] ?? null, texts[3] ?? null] as const,
        position: positionNear(spot, id),
        ...addressOf(spot),
      }
      return {
        ...placeEnvelope(family, facts, ''),
        contentType: 'event',
        images: pictures(id, `event-${theme}`),
        categories: [primaryCategory(categoryId, [name[0] ?? null, name[1] ?? null])],
        openTimes: null,
        occurrences: occurrencesOf(days, times, today),
        bookingDetails: /\d/.test(prices) ? 'https://tickets.talvero.example' : null,
        meetingPoint: spot.street,
        priceDetails: priceDetails(prices),
      }
    },
  )
}

const family = {
  _type: 'exploreContentEvent',
  __typename: 'ExploreContentEvent',
  primaryCategory: primaryCategory('event', ['Event', 'Event']),
} as const

function occurrencesOf(days: string, times: string, today: Moment): Occurrence[] {
  const [startTime, endTime] = times.split('-')
  return daysAhead(days, today).map(ahead => {
    const day = today.clone().add(ahead, 'days').format('YYYY-MM-DD')
    return {
      startTime: startTime || null,
      endTime: endTime || null,
      startDate: day,
      endDate: day,
      allDay: !times,
    }
  })
}

function daysAhead(days: string, today: Moment) {
  const [chosen = '', weeks] = days.split(' x ')
  const numbers = chosen.split(' ').map(Number)
  if (!weeks) return numbers
  return Array.from({ length: Number(weeks) * 7 }, (_, ahead) => ahead).filter(ahead =>
    numbers.includes(today.clone().add(ahead, 'days').isoWeekday()),
  )
}

function priceDetails(prices: string) {
  if (!prices) return null
  return prices.split(' ').map(price => {
    if (price === 'free') return { priceType: 'FREE' }
    if (price.startsWith('>')) return { priceType: 'MORETHAN', minPrice: Number(price.slice(1)) }
    const [minPrice, maxPrice] = price.split('-').map(Number)
    return maxPrice ? { priceType: 'FROMTO', minPrice, maxPrice } : { priceType: 'FIXED', price: minPrice }
  })
}

/**
 * The events that came with the app are over. They take place again from today on, moved by whole weeks, so that a
 * Thursday's market stays on Thursdays.
 */
export function repeatedEvents<Event extends StoredEvent>(events: Event[], today: Moment) {
  const days = events.flatMap(({ occurrences }) => occurrences.map(({ startDate }) => startDate)).sort()
  const weeks = Math.ceil(today.clone().startOf('day').diff(localTime(days[0]), 'days') / 7)
  const moved = (day: string) => localTime(day).add(weeks, 'weeks').format('YYYY-MM-DD')
  return events.map(event => ({
    ...event,
    occurrences: event.occurrences.map(occurrence => ({
      ...occurrence,
      startDate: moved(occurrence.startDate),
      endDate: moved(occurrence.endDate),
    })),
  }))
}
