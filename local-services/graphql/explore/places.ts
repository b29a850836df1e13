/*
 * Builds the four places that are added to the explore content. Each builder collects its facts
 * through placeFacts, has a record made from them and then lays its own fields over that record.
 * The sauna and the restaurant reckon their seasons from the day passed in, while the webcam and
 * the bus stop take details from the live webcams and the timetable. Texts come in pairs, English
 * first, then German.
 */
import { addressOf, positionNear, type Spot, spotAt } from 'content/destination/spots'
import { type PlaceFacts, primaryCategory } from 'content/records/envelope'
import { uuidOf } from 'content/records/hash'
import { placeRecord } from 'content/records/place'
import { restaurantRecord } from 'content/records/restaurant'
import type { Moment } from 'moment-timezone'
import { stations } from '../../timetable/network'
import { webcams } from '../live/webcams'
import { pictures } from './pictures'

const RESTAURANT_CATEGORIES = ['5e3b4bc8ff59', '85beb360e0d5']
const WELLNESS_CATEGORY = 'd34d3d680947'

/** Places that the editors have added, one for each thing that those which came with the app lack. */
export const newPlaces = (today: Moment) => [sauna(today), restaurant(today), webcam(), busStop()]

/** Opens next month. */
function sauna(today: Moment) {
  // The clone is needed because moment changes dates in place and the caller goes on using today.
  // On 2027-01-31 adding a month gives 2027-02-28, and the start of that month is 2027-02-01.
  const start = today.clone().add(1, 'month').startOf('month')
  // The season covers four whole months: a start on 2027-02-01 gives an end on 2027-05-31.
  const season = { from: day(start), to: day(start.clone().add(3, 'months').endOf('month')) }
  const facts = placeFacts('sauna', spotAt('arvetta', 'Surf school'), {
    title: ['Sauna by the lake', 'Sauna am See'],
    summary: ['Hot inside, cold outside, stars above', 'Drinnen heiss, draussen kalt, oben Sterne'],
    description: [
      'A wooden hut for eight with a window to the lake. From the bench it is eleven steps into the water.',
      'Eine Holzhütte für acht mit Fenster zum See. Von der Bank sind es elf Schritte ins Wasser.',
    ],
    categories: [WELLNESS_CATEGORY],
    openTimes: { ranges: [{ ...season, days: '3-5 16:00-22:00; 6-7 11:00-22:00' }] },
  })
  // Fields after the spread win, so these pictures replace whatever images the record has.
  return { ...placeRecord(facts, ''), images: pictures(facts.id, 'spa') }
}

/** Takes bookings and orders, and says what it costs. */
function restaurant(today: Moment) {
  // Starting a month back puts today inside the season: on 2027-07-15 it runs from 2027-06-15 to
  // 2027-10-15.
  const season = {
    from: day(today.clone().subtract(1, 'month')),
    to: day(today.clone().add(3, 'months')),
  }
  const facts = placeFacts('restaurant', spotAt('talvero', 'Lakeside promenade'), {
    title: ['Ustaria Riva', 'Ustaria Riva'],
    summary: ['Char, barley and the evening sun', 'Saibling, Gerste und die Abendsonne'],
    description: [
      'The fish comes from the lake in front of the window, everything else from not much further away.',
      'Der Fisch kommt aus dem See vor dem Fenster, alles andere von nicht viel weiter her.',
    ],
    phone1: '+41 00 570 21 21',
    website: 'https://www.ustaria-riva.example',
    categories: RESTAURANT_CATEGORIES,
    openTimes: {
      main: '3-7 11:30-14:00 18:00-22:00; 1-2 closed',
      ranges: [{ ...season, days: '1-7 09:00-23:30' }],
    },
  })
  // Only the booking id goes in with the facts; prices, payment, menu and ordering are laid over
  // the finished record.
  return {
    ...restaurantRecord({ ...facts, bookingId: 'ustaria-riva' }, ''),
    images: pictures(facts.id, 'restaurant'),
    priceSegment: ['medium', 'high'],
    paymentOptions: ['DEBITCARD', 'CREDITCARD', 'CASH'],
    menuUrl: 'https://www.ustaria-riva.example/menu',
    orderingId: 'ustaria-riva',
    orderInfoMarkdown: 'Ready after **20 minutes**.',
  }
}

function webcam() {
  const facts = placeFacts('webcam', spotAt('talvero', 'Lakeside promenade'), {
    title: ['Webcam Lej da Talvero', 'Webcam Lej da Talvero'],
    summary: ['A new picture every five minutes', 'Alle fünf Minuten ein neues Bild'],
  })
  // The picture is borrowed from the live webcam with this id. If none has it, the empty object
  // leaves both addresses undefined instead of failing.
  const { thumbnail, medium } = webcams.find(({ id }) => id === 'lej-talvero-promenade')?.image ?? {}
  // The content type has to follow the spread to replace that of an ordinary place. The medium
  // picture also serves as the large one.
  return {
    ...placeRecord(facts, ''),
    contentType: 'webcam',
    images: [{ thumbnail, medium, image: medium, title: null, author: null }],
  }
}

/** Its title is the name under which the timetable knows it. */
function busStop() {
  // Must match the station's name to the letter, since the search below compares for equality.
  const name = 'Talvero, Lej'
  const stop = stations.find(station => station.name === name)
  // Longitude comes first in a position. The one given here takes the place of the one that
  // placeFacts works out.
  const facts = placeFacts('bus stop', spotAt('talvero', 'Lakeside promenade'), {
    title: [name, name],
    summary: ['Bus stop', 'Bushaltestelle'],
    position: stop && [stop.longitude, stop.latitude],
  })
  return {
    ...placeRecord(facts, ''),
    contentType: 'public-transport',
    primaryCategory: primaryCategory('public-transport', ['Public transport', 'Öffentlicher Verkehr']),
    images: pictures(facts.id, 'bus'),
  }
}

function placeFacts(key: string, spot: Spot, facts: Omit<PlaceFacts, 'id'>): PlaceFacts {
  // The id depends on the key alone, so every place needs a key of its own.
  const id = uuidOf(`new ${key}`)
  // The facts are spread last, so a caller can override the position and address derived from the
  // spot.
  return { id, position: positionNear(spot, id), ...addressOf(spot), ...facts }
}

/**
 * Drops the time of day, as seasons are counted in whole days.
 */
const day = (date: Moment) => date.format('YYYY-MM-DD')
