/*
 * Reports visits to the live and webcam screens, and the tap on the slope map's webcam button, as
 * events of AvoKavu. The page views built with pageView take no arguments.
 */
import { AvoKavu } from './AvoKavu'
import { pageView } from './pageView'
import { ButtonId, PageCategory, PageId } from './planValues'

const { LIVE, WEBCAMS } = PageCategory

export const trackLiveLandingPageView = pageView(PageId.LIVE_LANDING, LIVE)
/**
 * Sends the same page and category as an explore search for contentType 'webcam', so the two
 * events look alike.
 */
export const trackWebcamsPageView = pageView(PageId.WEBCAMS_ALL, WEBCAMS)
export const trackPremiumPageView = pageView(PageId.WEBCAMS_PREMIUM, WEBCAMS)
export const trackWidgetGageEntriesView = pageView(PageId.LIVE_WIDGET_GATE_ENTRIES, LIVE)
/** The reports know the page of a resort by this id. */
export const trackWeatherStationDetail = pageView(PageId.WEATHER_STATION_DETAIL, LIVE)

export const trackWebcamPageView = (cmsId: string) =>
  AvoKavu.pageViewed({ pageId: PageId.WEBCAM_DETAIL, pageCategory: WEBCAMS, cmsId })

export const trackSlopeMapWebcamButtonTap = () =>
  AvoKavu.buttonClicked({ buttonId: ButtonId.MAP_WEBCAMS_ICON })
