/*
 * Shows one highlight as a card that works as a checkbox: a press anywhere on it toggles the id in
 * the onboarding store. The record comes from the explore content store by the same id, and the
 * heart reflects whether the id is among the selected ones. The card holds no state of its own, so
 * the observer wrapper is what redraws it when the selection or the content changes. Height and
 * number of description lines are chosen by whoever renders it.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Block } from 'common/components/layout'
import { wordsOfMarkdown } from 'common/components/texts/markdownParser'
import { Touchable } from 'common/components/touchables'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { GlassContainer } from './GlassContainer'

/**
 * Height and line count belong together: a card of 385 has room for 4 lines of description, one of
 * 335 for 3. The card does not check the pair.
 */
export const HighlightCardSize = { Large: 385, Small: 335 }
export const HighLightNumOfLines = { Large: 4, Small: 3 }

const HEART_CONTAINER_SIZE = 44
const HEART_BORDER_RADIUS = 10
/** Shares of the card's height: what the picture covers, and what lies above the texts. */
const IMAGE_CONTAINER_SCALE = 0.45
/**
 * The difference between the two shares is the gap under the picture. At a height of 385 the upper
 * block takes 192.5 and the picture 173.25, which leaves 19.25.
 */
const CONTENT_CONTAINER_SCALE = 0.5

interface OnboardingHighlightItemProps {
  id: string
  height: number
  /** Of the description. */
  numberOfLines: number
}

export const OnboardingHighlightItem = observer(function OnboardingHighlightItem({
  id,
  height,
  numberOfLines,
}: OnboardingHighlightItemProps) {
  const { onboardingStore } = useGlobalContext()
  const { selectedIcon, notSelectedIcon } = useThemeComponents().onboarding
  const record = useExploreContext().exploreContentStore.content.get(id)
  // Has to stay below the hooks, which must run in the same order on each render, whether the
  // record is there or not.
  if (!record) return null
  const isSelected = onboardingStore.selectedHighlights.includes(id)
  // Records without images are fine: the upper block keeps its height, so the texts of
  // neighbouring cards still start level.
  const thumbnail = record.images?.[0]?.thumbnail

  return (
    <Card
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      aria-label={record.title}
      style={{ height }}
      onPress={() => onboardingStore.toggleSelectedHighlightId(id)}
    >
      <Block height={height * CONTENT_CONTAINER_SCALE}>
        {!!thumbnail && (
          <PictureFrame>
            <WebImage source={{ uri: thumbnail }} width="100%" height={height * IMAGE_CONTAINER_SCALE} />
          </PictureFrame>
        )}
      </Block>
      <Block marginHorizontal="xSmall" marginBottom="xSmall">
        <Title.small numberOfLines={2} maxFontSizeMultiplier={1.1}>
          {record.title}
        </Title.small>
        <Block marginTop="tiny">
          <Body.std color="gray4" numberOfLines={numberOfLines} maxFontSizeMultiplier={1.2}>
            {wordsOfMarkdown(record.description ?? '')}
          </Body.std>
        </Block>
      </Block>
      <Heart>
        <GlassContainer
          width={HEART_CONTAINER_SIZE}
          height={HEART_CONTAINER_SIZE}
          borderRadius={HEART_BORDER_RADIUS}
        >
          <KavuIcon
            name={isSelected ? selectedIcon : notSelectedIcon}
            color={isSelected ? 'accentColorDark' : 'gray4'}
          />
        </GlassContainer>
      </Heart>
    </Card>
  )
})

/**
 * Two cards fit side by side once the two spaces are taken off. With a screen of 390 and spaces of
 * 24 and 12, each would be (390 - 24 - 12) / 2 = 177 wide.
 */
const Card = styled(Touchable)(
  applyTheme({ backgroundColor: 'white', borderRadius: 'lrg', shadow: 'tiny', marginBottom: 'small' }),
  ({ theme: { space } }) => ({ width: (screenWidth - space.semi - space.small) / 2 }),
)
/**
 * Rounds the picture here rather than by clipping the card, because clipping a view on iOS also
 * cuts off its shadow.
 */
const PictureFrame = styled(View)(
  { overflow: 'hidden' },
  applyTheme({ borderTopLeftRadius: 'lrg', borderTopRightRadius: 'lrg' }),
)
/**
 * Taken out of the layout and rendered last, so it lies over the picture's corner without moving
 * the texts.
 */
const Heart = styled(View)({ position: 'absolute' }, applyTheme({ top: 'xSmall', right: 'xSmall' }))
