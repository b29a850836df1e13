import type { Moment } from 'moment-timezone'
import { seasonAt } from './statuses'

export function alertMessages(now: Moment) {
  const alert = {
    active: true,
    global: false,
    locations: [] as string[],
    _updatedAt: now.clone().startOf('hour').format(),
  }
  return [
    seasonAt(now) === 'winter'
      ? {
          ...alert,
          id: 'ice',
          global: true,
          title: { en: 'Lej da Talvero', de: 'Lej da Talvero' },
          description: {
            en: 'The ice is too thin. Please stay off the lake until the green flags are up.',
            de: 'Das Eis ist zu dünn. Bitte betritt den See erst, wenn die grünen Fahnen stehen.',
          },
        }
      : {
          ...alert,
          id: 'thunderstorms',
          global: true,
          title: { en: 'Thunderstorms', de: 'Gewitter' },
          description: {
            en: 'Expected from four in the afternoon. Please be back from the ridges by then.',
            de: 'Ab vier Uhr nachmittags erwartet. Sei bis dahin von den Graten zurück.',
          },
        },
    {
      ...alert,
      id: 'corn-fura-terrace',
      locations: ['corn-fura'],
      title: { en: 'Corn Furà', de: 'Corn Furà' },
      description: {
        en: 'The summit terrace is being repaired. The restaurant is open.',
        de: 'Die Gipfelterrasse wird repariert. Das Restaurant ist offen.',
      },
    },
    {
      ...alert,
      id: 'night-bus',
      active: false,
      global: true,
      title: null,
      description: { en: 'The night bus runs again.', de: 'Der Nachtbus fährt wieder.' },
    },
  ]
}
