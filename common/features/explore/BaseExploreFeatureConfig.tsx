import { applySpacing, type SpacingProps } from 'common/components/layout'
import type { Webcam } from 'common/features/live/webcams/Webcam'
import { ProfileMenuKavu } from 'common/features/profile/landing/ProfileMenuKavu'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import type { ReactElement, ReactNode } from 'react'
import { type ImageSourcePropType, View } from 'react-native'
import type { FeedItemOf } from './feed/FeedItem'
import type { ExploreContentTour } from './records/ExploreContent'
import {
  BaseExploreCategoryConfig,
  BaseExploreDefaultCategoryConfig,
  BaseExploreTourCategoryConfig,
  type ExploreCategoryConfig,
  type ExploreTourCategoryConfig,
} from './records/exploreCategories'
import { ExploreSearchListItem, type ExploreSearchListItemProps } from './results/cards/ExploreSearchListItem'
import { SEARCH_RESULT_HEIGHT } from './results/cards/searchResultSizes'
import type { SearchTermFeatureLayout } from './searchTerms/searchTermFeatures'

type FeedItemType =
  | 'FEED_ITEM_LIVE_REPORT'
  | 'FEED_ITEM_DIVIDER_CTA'
  | 'FEED_ITEM_LOGIN_CTA'
  | 'FEED_ITEM_TWO_BY_TWO'
  | 'FEED_ITEM_FULL_WIDTH_CTA'
  | 'FEED_ITEM_LARGE_CAROUSEL'
  | 'FEED_ITEM_REQUEST_PUSH_CTA'
  | 'FEED_ITEM_SMALL_CAROUSEL'

/** How an edition draws parts of the shared screens; a screen draws its own where an entry is missing. */
export interface ExploreFeatureConfig {
  slopeMapToggleBarEnabled: boolean
  stravaProfileSettingsEnabled: boolean
  guestCardProfileSettingsEnabled: boolean
  membershipProfileSettingsEnabled: boolean
  profileMenuSections: string[]
  renderProfileMenu(): ReactNode
  /** How records look on maps and beside suggestions, by the id of their primary category. */
  categories: Record<string, ExploreCategoryConfig>
  defaultCategory: ExploreCategoryConfig
  tourCategories: Record<string, ExploreTourCategoryConfig>
  tagIconMap: Record<string, IconGlyphName>
  successScreenBackgroundImage?: ImageSourcePropType
  /** The card of a record in a list of results or over the map. */
  renderExploreSearchListItem(props: ExploreSearchListItemProps): ReactElement
  searchListItemHeight: number
  /** NFC is short for a card of the news feed. */
  renderExploreLiveReportNFC(): ReactNode
  /** Below the facts of a tour. */
  renderAfterTourTop(tour: ExploreContentTour): ReactNode
  renderQuickAccessHeaderTitle(title: string): ReactNode
  /** Above the forecast of a weather station. */
  renderWeatherWidgetHeader?(title: string, elevation: number | null, onPress: () => void): ReactNode
  renderFeedDividerComponent?(item: FeedItemOf<'DividerCta'>, feedId: string): ReactNode
  renderFeedFullWidthCTAComponent?(item: FeedItemOf<'FullWidthCta'>, feedId: string): ReactNode
  renderFeedLargeCarouselComponent?(item: FeedItemOf<'LargeCarousel'>, feedId: string): ReactNode
  renderFeedSmallCarouselComponent?(item: FeedItemOf<'SmallCarousel'>, feedId: string): ReactNode
  renderFeedTwoByTwoComponent?(item: FeedItemOf<'TwoByTwo'>, feedId: string): ReactNode
  /** Where a feed asks the guest to sign in; without it that item shows nothing. */
  renderExploreLoginNFC?(): ReactNode
  /** Above the feed of the landing. */
  renderExploreGastroOrderingStatusNFC?(): ReactNode
  renderExploreShuttleRidesStatusNFC?(): ReactNode
  /** Over the landing. */
  renderFeatureOnboarding?(): ReactNode
  /** For both kinds of full-width layouts. */
  renderExploreSearchFeatureFullWidthCTA?(layout: SearchTermFeatureLayout): ReactNode
  renderExploreSearchFeatureLargeCarousel?(layout: SearchTermFeatureLayout): ReactNode
  renderExploreSearchFeatureSmallCarousel?(layout: SearchTermFeatureLayout): ReactNode
  /** The card of a webcam among the featured ones, and on the screen of its group. */
  renderFeaturedWebcamHighlightCarouselItem?(webcam: Webcam, onPress: () => void): ReactNode
  renderWebcamScreenBlockItem?(webcam: Webcam, onPress: () => void): ReactNode
  renderContentDivider(): ReactNode
  renderContentDividerWithoutMargin(spacing: SpacingProps): ReactNode
  renderSmallContentDivider(): ReactNode
  renderSmallContentDividerWithoutMargin(spacing: SpacingProps): ReactNode
  feedItemNeedsContentDivider(type: FeedItemType | (string & {})): boolean
}

declare module 'common/core/contexts/featureContexts' {
  interface GlobalStores {
    exploreConfig: ExploreFeatureConfig
  }
}

const Divider = styled(View)<SpacingProps & { height: number }>(
  applyTheme({ backgroundColor: 'borderColor' }),
  ({ height }) => ({ height }),
  applySpacing,
)

const BAND = 5
const LINE = 0.5

const itemsWithDivider: string[] = [
  'FEED_ITEM_TWO_BY_TWO',
  'FEED_ITEM_FULL_WIDTH_CTA',
  'FEED_ITEM_LARGE_CAROUSEL',
  'FEED_ITEM_REQUEST_PUSH_CTA',
  'FEED_ITEM_SMALL_CAROUSEL',
]

/** What every edition starts from. */
export const BaseExploreFeatureConfig: ExploreFeatureConfig = {
  slopeMapToggleBarEnabled: true,
  stravaProfileSettingsEnabled: false,
  guestCardProfileSettingsEnabled: false,
  membershipProfileSettingsEnabled: false,
  profileMenuSections: ['settings', 'support', 'payments', 'community'],
  renderProfileMenu: () => <ProfileMenuKavu />,
  categories: BaseExploreCategoryConfig,
  defaultCategory: BaseExploreDefaultCategoryConfig,
  tourCategories: BaseExploreTourCategoryConfig,
  tagIconMap: {},
  renderExploreSearchListItem: props => <ExploreSearchListItem key={props.item.id} {...props} />,
  searchListItemHeight: SEARCH_RESULT_HEIGHT,
  renderExploreLiveReportNFC: () => null,
  renderAfterTourTop: () => null,
  renderQuickAccessHeaderTitle: title => <Title.lrg>{title}</Title.lrg>,
  renderContentDivider: () => <Divider height={BAND} marginVertical="std" />,
  renderContentDividerWithoutMargin: spacing => <Divider height={BAND} {...spacing} />,
  renderSmallContentDivider: () => <Divider height={LINE} marginVertical="std" />,
  renderSmallContentDividerWithoutMargin: spacing => <Divider height={LINE} {...spacing} />,
  feedItemNeedsContentDivider: type => itemsWithDivider.includes(type),
}
