import { fetchInTime } from 'common/base/fetchInTime'
import type { Engagement } from './engagement'
import { createEventQueue } from './localEvents'
import { servicesUrl } from './servicesUrl'

const DEVICE_ID = 'engagement-device-id'
const USER_ID = 'engagement-user-id'

const queue = createEventQueue('engagement')
let language = ''

function getDeviceId() {
  const deviceId = localStorage.getItem(DEVICE_ID) ?? crypto.randomUUID()
  localStorage.setItem(DEVICE_ID, deviceId)
  return deviceId
}

/** Whoever has never signed in is known by the device. */
const getUserId = () => localStorage.getItem(USER_ID) ?? getDeviceId()

/** Under the name of the function that was called. */
const tell = (name: keyof Engagement, values: object = {}) =>
  queue.add({ name, userId: getUserId(), ...values })

export const engagement: Engagement = {
  getDeviceId: async () => getDeviceId(),
  changeUser: userId => {
    localStorage.setItem(USER_ID, userId)
    tell('changeUser')
  },
  setEmail: email => tell('setEmail', { email }),
  setFirstName: firstName => tell('setFirstName', { firstName }),
  setLastName: lastName => tell('setLastName', { lastName }),
  setPhoneNumber: phoneNumber => tell('setPhoneNumber', { phoneNumber }),
  setLanguage: newLanguage => {
    language = newLanguage
    tell('setLanguage', { language })
  },
  setAttribute: (attribute, value) => tell('setAttribute', { attribute, value }),
  logEvent: (event, properties) => tell('logEvent', { event, properties }),
  logFeedCardClick: cardId => tell('logFeedCardClick', { cardId }),
  logFeedCardImpression: cardId => tell('logFeedCardImpression', { cardId }),
  // The cards come fresh each time, but a dismissal must have arrived before.
  refreshContentCards: queue.flush,
  getContentCards: async () => {
    const userId = getUserId()
    const headers = { 'accept-language': language }
    const answer = await fetchInTime(`${servicesUrl}/events/content-cards?userId=${userId}`, { headers })
    // As on phones, nobody gets the messages of a guest who has left meanwhile.
    return userId === getUserId() ? answer.json() : []
  },
  logContentCardImpression: cardId => tell('logContentCardImpression', { cardId }),
  logContentCardDismissal: cardId => tell('logContentCardDismissal', { cardId }),
}
