/*
 * The explore feature asks this object how to draw its parts, and gets the Talvero components with
 * their measures filled in. It starts from the base configuration and replaces single entries, so
 * whatever is not named here keeps the common look. Feed items, search features, webcams, the
 * weather header and the dividers are covered. The feed and the search share the same card sizes.
 */
import { Block } from 'common/components/layout'
import {
  BaseExploreFeatureConfig,
  type ExploreFeatureConfig as FeatureConfig,
} from 'common/features/explore/BaseExploreFeatureConfig'
import { contentWidth } from 'common/theme/screenMetrics'
import { TalveroFeedTwoByTwoStoriesComponent } from '../explore/feed/TalveroFeedTwoByTwoStoriesComponent'
import {
  TalveroFeedDividerCTAComponent,
  TalveroFeedFullWidthCTAComponent,
  TalveroFeedLargeCarouselComponent,
  TalveroFeedSmallCarouselComponent,
} from '../explore/feed/talveroFeedItems'
import { TalveroContentDivider } from '../explore/TalveroContentDivider'
import {
  TalveroExploreSearchFeatureFullWidthCTA,
  TalveroExploreSearchFeatureLargeCarouselCarousel,
  TalveroExploreSearchFeatureSmallCarousel,
} from '../explore/talveroSearchFeatures'
import { TalveroFeaturedWebcamCarouselItem } from '../live/TalveroFeaturedWebcamCarouselItem'
import { TalveroWeatherWidgetHeader } from '../live/TalveroWeatherWidgetHeader'

/**
 * The two-by-two stories and the divider call to action bring a coloured band from edge to edge,
 * which sets them apart without dashes.
 */
const itemsWithoutDivider = [
  'FEED_ITEM_LIVE_REPORT',
  'FEED_ITEM_DIVIDER_CTA',
  'FEED_ITEM_LOGIN_CTA',
  'FEED_ITEM_TWO_BY_TWO',
]

/**
 * At a content width of 344 a card is 160 wide, so two fit with a little of a third, gaps aside.
 * The picture takes 0.58 of the 320, about 186.
 */
const smallCards = { height: 320, width: contentWidth / 2.15, imageToTextRatioPercentage: 0.58 }
/**
 * Only the width differs: at a content width of 360 a card takes 300, and the next one peeks in.
 */
const largeCards = { ...smallCards, width: contentWidth / 1.2 }
const FULL_WIDTH_HEIGHT = 300

/**
 * One function for two entries below, so a webcam looks the same in the highlights and on the
 * webcam screen.
 */
const renderWebcam: FeatureConfig['renderWebcamScreenBlockItem'] = (webcam, onPress) => (
  <TalveroFeaturedWebcamCarouselItem webcam={webcam} onPress={onPress} />
)

/**
 * The spread must come first, or the base entries would replace those of Talvero.
 */
export const ExploreFeatureConfig: FeatureConfig = {
  ...BaseExploreFeatureConfig,
  profileMenuSections: ['settings', 'support', 'universal-shop-payments'],
  renderWeatherWidgetHeader: (title, elevation, onPress) => (
    <TalveroWeatherWidgetHeader title={title} elevation={elevation} onPress={onPress} />
  ),
  renderFeedSmallCarouselComponent: (item, feedId) => (
    <TalveroFeedSmallCarouselComponent item={item} feedId={feedId} {...smallCards} />
  ),
  renderFeedLargeCarouselComponent: (item, feedId) => (
    <TalveroFeedLargeCarouselComponent item={item} feedId={feedId} {...largeCards} />
  ),
  renderFeedDividerComponent: (item, feedId) => (
    <TalveroFeedDividerCTAComponent item={item} feedId={feedId} />
  ),
  renderFeedTwoByTwoComponent: (item, feedId) => (
    <TalveroFeedTwoByTwoStoriesComponent item={item} feedId={feedId} />
  ),
  renderFeedFullWidthCTAComponent: (item, feedId) => (
    <TalveroFeedFullWidthCTAComponent item={item} feedId={feedId} height={FULL_WIDTH_HEIGHT} />
  ),
  renderExploreSearchFeatureSmallCarousel: item => (
    <TalveroExploreSearchFeatureSmallCarousel item={item} {...smallCards} />
  ),
  renderExploreSearchFeatureLargeCarousel: item => (
    <TalveroExploreSearchFeatureLargeCarouselCarousel item={item} {...largeCards} />
  ),
  renderExploreSearchFeatureFullWidthCTA: item => (
    <TalveroExploreSearchFeatureFullWidthCTA item={item} height={FULL_WIDTH_HEIGHT} />
  ),
  renderFeaturedWebcamHighlightCarouselItem: renderWebcam,
  renderWebcamScreenBlockItem: renderWebcam,
  // The four dividers differ in two ways: black or gray, and with a fixed margin or with the
  // caller's.
  renderContentDivider: () => (
    <Block marginVertical="std">
      <TalveroContentDivider color="black" />
    </Block>
  ),
  // The caller's spacing is spread onto the block as its props, and no margin is added here.
  renderContentDividerWithoutMargin: spacing => (
    <Block {...spacing}>
      <TalveroContentDivider color="black" />
    </Block>
  ),
  renderSmallContentDivider: () => (
    <Block marginVertical="std">
      <TalveroContentDivider color="gray1" />
    </Block>
  ),
  renderSmallContentDividerWithoutMargin: spacing => (
    <Block {...spacing}>
      <TalveroContentDivider color="gray1" />
    </Block>
  ),
  // A type that is not in the list gets a divider, so a new kind of item has one until it is added
  // there. FEED_ITEM_TWO_BY_TWO gives false.
  feedItemNeedsContentDivider: type => !itemsWithoutDivider.includes(type),
}
