import { matchStringToRegexSafely } from 'common/base/guards'
import { platformName } from 'common/platform/device'
import { links } from 'common/platform/links/links'
import { callPhone } from 'common/platform/links/phone'

/** An app that shows the pages of a site better than the browser does. */
interface SiteApp {
  host: string
  /** Must stand among the schemes that the iOS app may ask for, in `app.config.js`. */
  iosScheme: string
  androidPackage: string
}

const mapApp: SiteApp = {
  host: 'www.google.com',
  iosScheme: 'comgooglemapsurl',
  androidPackage: 'com.google.android.apps.maps',
}

const videoApp: SiteApp = {
  host: 'www.youtube.com',
  iosScheme: 'youtube',
  androidPackage: 'com.google.android.youtube',
}

const appLink = ({ host, iosScheme, androidPackage }: SiteApp, page: string, androidPage = page) =>
  platformName === 'ios'
    ? `${iosScheme}://${host}/${page}`
    : `intent://${host}/${androidPage}#Intent;package=${androidPackage};scheme=https;end`

/** Opens the fallback where no app takes the first choice. Never fails. */
export async function openLink(firstChoice: string, fallback: string) {
  try {
    await links.open((await links.canOpen(firstChoice)) ? firstChoice : fallback)
  } catch {
    // The guest has declined, or the phone has no browser: there is nothing else to try.
  }
}

export function openMapDirectionsLink(lat: number, lon: number) {
  const query = `?api=1&query=${lat},${lon}`
  const searchPage = `maps/search/${query}`
  return openLink(appLink(mapApp, searchPage, `maps/place/${query}`), `https://${mapApp.host}/${searchPage}`)
}

const VIDEO_ID = /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/
const VIDEO_ID_LENGTH = 11

export function openYoutubeLink(address: string) {
  const id = matchStringToRegexSafely(address, VIDEO_ID)?.[1]
  return openLink(id?.length === VIDEO_ID_LENGTH ? appLink(videoApp, `watch?v=${id}`) : address, address)
}

/** Takes the number as places write it: "+41 (0)81 555 01 23". The guest confirms the call. */
export const callPOI = (phoneNumber: string) => callPhone(phoneNumber.replace('(0)', ''), { prompt: true })
