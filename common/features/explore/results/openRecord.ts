/*
 * Opens the screen that fits a record, sending info-content to ExploreInfo and other content types
 * to ExplorePOIDetail.
 */
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import type { ExploreContentItem } from '../records/ExploreContent'

export const openRecord = ({ id, contentType }: ExploreContentItem) =>
  navigateToExploreScreen(contentType === 'info-content' ? 'ExploreInfo' : 'ExplorePOIDetail', { id })
