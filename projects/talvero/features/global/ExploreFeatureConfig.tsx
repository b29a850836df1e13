import { Block } from 'common/components/layout'
import {
  BaseExploreFeatureConfig,
  type ExploreFeatureConfig as FeatureConfig,
} from 'common/features/explore/BaseExploreFeatureConfig'
import { TalveroContentDivider } from '../explore/TalveroContentDivider'
import { TalveroWeatherWidgetHeader } from '../live/TalveroWeatherWidgetHeader'

const itemsWithoutDivider = [
  'FEED_ITEM_LIVE_REPORT',
  'FEED_ITEM_DIVIDER_CTA',
  'FEED_ITEM_LOGIN_CTA',
  'FEED_ITEM_TWO_BY_TWO',
]

export const ExploreFeatureConfig: FeatureConfig = {
  ...BaseExploreFeatureConfig,
  profileMenuSections: ['settings', 'support', 'universal-shop-payments'],
  renderWeatherWidgetHeader: (title, elevation, onPress) => (
    <TalveroWeatherWidgetHeader title={title} elevation={elevation} onPress={onPress} />
  ),
  renderContentDivider: () => (
    <Block marginVertical="std">
      <TalveroContentDivider color="black" />
    </Block>
  ),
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
  feedItemNeedsContentDivider: type => !itemsWithoutDivider.includes(type),
}
