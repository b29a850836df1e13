import { AvoKavu } from './AvoKavu'
import type { PageCategory, PageId } from './planValues'

/** Reports the visit of a screen that needs no further words. */
export const pageView = (pageId: PageId, pageCategory: PageCategory) => () =>
  AvoKavu.pageViewed({ pageId, pageCategory })
