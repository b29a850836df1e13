/*
 * Builds the message cards for one user in one language, afresh at each call. The season picks the
 * walk that the first card advertises, and the clock sets the age of each card. One card names the
 * user it is meant for, and the last step sorts it out for everybody else. Dismissed cards are
 * still among the result; the events service takes them out afterwards.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { GUEST_ID } from '../graphql/accounts/seedAccounts'
import { winterOrSummer } from '../graphql/live/statuses'
import { localNow } from '../localTime'

/**
 * In seconds, to match `now`.
 */
const HOUR = 3600
/**
 * The term goes into the card's url as it stands, so its space is already percent-encoded. The
 * category goes into the picture's query.
 */
const WALKS = {
  summer: { term: 'Trails', category: 'hike-trail' },
  winter: { term: 'Winter%20trails', category: 'winter-hiking-trail' },
}

/** In the form in which the engagement service delivers its cards: what the app needs to know stands as text in `extras`. */
export function contentCards(userId: string | null, language: LanguageCode, origin: string) {
  // Whole seconds, where Date.now() counts milliseconds. As it is read at each call, the cards
  // stay 2, 5 and 26 hours old however long the server runs.
  const now = Math.floor(Date.now() / 1000)
  const text = (en: string, de: string) => ({ en, de })[language]
  const walks = WALKS[winterOrSummer(localNow())]

  const cards = [
    {
      id: 'card-lake-walk',
      created: now - 2 * HOUR,
      title: text('Early light at the lake', 'Morgenlicht am See'),
      cardDescription: text(
        'The bus to the lake runs every half hour. Be there before the wind is.',
        'Der Bus zum See fährt jede halbe Stunde. Sei da, bevor der Wind kommt.',
      ),
      image: `${origin}/images/card-lake-walk?w=750&h=420&category=${walks.category}`,
      url: `explore/search?term=${walks.term}`,
      domain: text('Find a trail', 'Weg finden'),
      extras: {
        data: JSON.stringify({
          type: 'STANDARD',
          categoryIcon: 'hiking',
          categoryName: text('Tip of the day', 'Tipp des Tages'),
          buttonIcon: 'hiking',
          button2: { icon: 'bus', text: text('Timetable', 'Fahrplan'), url: 'explore/transport-timetable' },
        }),
      },
    },
    {
      id: 'card-keycard-pickup',
      onlyFor: GUEST_ID,
      created: now - 5 * HOUR,
      title: text('Your keycard is ready', 'Deine Keycard ist bereit'),
      cardDescription: text(
        'Scan this code at the machine of any valley station.',
        'Scanne diesen Code am Automaten einer Talstation.',
      ),
      extras: {
        data: JSON.stringify({
          type: 'KEYCARD_PICKUP',
          categoryIcon: 'qr-code',
          categoryName: text('Keycard pick-up', 'Keycard abholen'),
          qrCodeData: 'TALVERO-PICKUP-204817',
          orderNumber: '204817',
        }),
      },
    },
    {
      id: 'card-guest-card',
      created: now - 26 * HOUR,
      title: text('Buses are on us', 'Der Bus geht auf uns'),
      cardDescription: text(
        'With an active guest card every bus in the valley is free, until the last one at about midnight.',
        'Mit aktiver Gästekarte fährst du in jedem Bus im Tal gratis, bis zum letzten gegen Mitternacht.',
      ),
      url: 'explore/membership/offers',
      domain: text('See all offers', 'Alle Angebote'),
      extras: {
        data: JSON.stringify({
          type: 'STANDARD',
          categoryIcon: 'guest-card',
          categoryName: text('Guest card', 'Gästekarte'),
          buttonIcon: 'tag',
        }),
      },
    },
  ]
  // A card without `onlyFor` takes the asking user as its default and so matches everybody, also a
  // null user. Taking `onlyFor` out of the card here also keeps it out of the answer.
  return cards.flatMap(({ onlyFor = userId, ...card }) => (onlyFor === userId ? [card] : []))
}
