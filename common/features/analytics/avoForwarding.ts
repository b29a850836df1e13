import { neverFailing } from 'common/base/neverFailing'
import { settings } from 'common/base/settings/settings'
import { appAnalytics } from 'common/platform/services/appAnalytics'
import { engagement, type UserAttribute } from 'common/platform/services/engagement'
import { avoAnalyticsEnabled, segmentClient } from './Analytics'
import { AvoEnv, type PropertyMap } from './plan/createTrackingPlan'
import { ButtonId } from './planValues'

/** Other clicks are worth nothing to the engagement and app-analytics services. */
export const brazeSupportedButtonClickEvents: string[] = [
  ButtonId.EXPLORE_QUICK_ACCESS,
  ButtonId.LIVE_QUICK_ACCESS,
  ButtonId.SHOP_QUICK_ACCESS,
  ButtonId.PLAY_QUICK_ACCESS,
]

const isText = (value: unknown) => typeof value === 'string'

/** The engagement service tells pages and buttons apart by the event's name. */
export function transformEventName(eventName: string, { pageId, buttonId }: PropertyMap) {
  if (eventName === 'page_viewed') return `${pageId}_${eventName}`
  if (eventName === 'button_clicked') return `${buttonId}_${eventName}`
  return eventName
}

/** Hands one event of a plan to all services that want it, never with the guest's id. */
export function logAvoEvent(eventName: string, { userId_, ...properties }: PropertyMap) {
  const { pageId, pageCategory, buttonId } = properties
  segmentClient.track(eventName, properties)
  if (
    eventName === 'button_clicked' &&
    isText(buttonId) &&
    !brazeSupportedButtonClickEvents.includes(buttonId)
  ) {
    return
  }
  engagement.logEvent(transformEventName(eventName, properties), properties)
  appAnalytics.logEvent(eventName, properties)
  if (eventName.includes('page_viewed') && isText(pageId) && isText(pageCategory)) {
    appAnalytics.logScreenView(pageId, pageCategory)
  }
}

const isValidUserAttribute = (value: unknown): value is UserAttribute =>
  ['number', 'string', 'boolean'].includes(typeof value) ||
  value instanceof Date ||
  (Array.isArray(value) && value.every(isText))

/** What the services cannot keep is left out. */
export function setUserAvoProperties(userProperties: PropertyMap) {
  for (const [name, value] of Object.entries(userProperties)) {
    if (!isValidUserAttribute(value)) continue
    engagement.setAttribute(name, value)
    appAnalytics.setUserProperty(name, JSON.stringify(value))
  }
}

const handled = () => true

export const planOptions = {
  env: settings.services.avo.isProd ? AvoEnv.Prod : AvoEnv.Dev,
  // The local services list what was sent, so the plan's own lines are not wanted.
  avoLogger: { logDebug: handled, logWarn: handled, logError: handled },
}

/** The edition's settings may keep everything from the services. */
export const whenEnabled = <Args extends unknown[]>(forward: (...args: Args) => void) =>
  avoAnalyticsEnabled ? neverFailing(forward) : () => {}
