import { links } from './links'

/** A page of its own, which cannot reach the app. */
export const openLinkWithInAppBrowser = (url: string) => links.open(url)

export const closeInAppBrowser = () => {}
