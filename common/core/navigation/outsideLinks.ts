import { matchStringToRegexSafely } from 'common/base/guards'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { platformName } from 'common/platform/device'
import { links } from 'common/platform/links/links'
import { closeInAppBrowser, openLinkWithInAppBrowser } from 'common/platform/links/openLinkWithInAppBrowser'
import { callPhone } from 'common/platform/links/phone'
import { webPageAddress } from 'common/platform/links/webPageAddress'
import { t } from 'i18next'
import { onLinkFollowed } from './uncoverScreens'

/** An iPhone app that shows the pages of a site better than the browser does. Android finds it by the page's address. */
interface SiteApp {
  host: string
  /** Must stand among the schemes that the app may ask for, in `app.config.js`. */
  scheme: string
}

const mapApp: SiteApp = { host: 'www.google.com', scheme: 'comgooglemapsurl' }
const videoApp: SiteApp = { host: 'www.youtube.com', scheme: 'youtube' }

const appLink = ({ host, scheme }: SiteApp, page: string) => `${scheme}://${host}/${page}`

/** Opens the page where the phone has no app for it. Never fails. */
export async function openLink(app: string, page: string) {
  try {
    const hasApp = platformName === 'ios' && (await links.canOpen(app))
    await links.open(hasApp ? app : page)
  } catch {
    // The guest has declined, or the phone has no browser: there is nothing else to try.
  }
}

export function openMapDirectionsLink(lat: number, lon: number) {
  const page = `maps/search/?api=1&query=${lat},${lon}`
  return openLink(appLink(mapApp, page), `https://${mapApp.host}/${page}`)
}

const VIDEO_ID = /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/
const VIDEO_ID_LENGTH = 11

export function openYoutubeLink(address: string) {
  const id = matchStringToRegexSafely(address, VIDEO_ID)?.[1]
  return openLink(id?.length === VIDEO_ID_LENGTH ? appLink(videoApp, `watch?v=${id}`) : address, address)
}

/**
 * Shows the page over the app, in the browser that the guest knows: there it has to ask for the camera, cannot steer the
 * app, and the guest sees whose it is.
 */
export function openWebsite(url: string) {
  const address = webPageAddress(url)
  if (address) openLinkWithInAppBrowser(address).finally(onLinkFollowed(closeInAppBrowser))
  else
    showToastShortCenter(
      t(
        'Webview modal - Opening webpage error - in page text',
        'Sorry, something went wrong trying to open this webpage.',
      ),
    )
}

/** Takes the number as places write it: "+41 (0)81 555 01 23". The guest confirms the call. */
export const callPOI = (phoneNumber: string) => callPhone(phoneNumber.replace('(0)', ''), { prompt: true })
