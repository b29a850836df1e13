/*
 * Draws a card of fixed size with a picture on top and a title and subtitle below. The title is
 * measured once it is laid out, and its number of lines decides how many the subtitle may have.
 * Colours come from the theme's slope map card, and both texts limit how far the system's font
 * scaling may enlarge them, since the card does not grow.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Block } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import { useState } from 'react'

interface ShadowCarouselCardProps {
  title: string
  subtitle?: string
  image: string
  width: number
  height: number
  /** How much of the height the picture takes, from 0 to 1. */
  imageToTextRatioPercentage: number
  /** Sets the subtitle to the bottom of the card. */
  flexSubtitle?: boolean
  /**
   * The gap between title and subtitle, despite standing on the subtitle's block.
   */
  bottomTitleMargin?: ThemeSpace
  marginRight?: ThemeSpace
  onPress: () => void
}

export function ShadowCarouselCard({
  title,
  subtitle = '',
  image,
  width,
  height,
  imageToTextRatioPercentage,
  flexSubtitle,
  bottomTitleMargin = 'none',
  marginRight = 'xSmall',
  onPress,
}: ShadowCarouselCardProps) {
  const { textStyles, components } = useTheme()
  const { backgroundColor, titleColor, subtitleColor } = components.slopeMap.slopeMapCard
  // Starts with the room that a title of two lines leaves; the title's layout raises it to three.
  const [subtitleLines, setSubtitleLines] = useState(2)

  // With a height of 200 and a ratio of 0.6 the picture takes 120, and the text block fills the
  // remaining 80 through `flex`.
  return (
    <Card
      onPress={onPress}
      backgroundColor={backgroundColor}
      marginRight={marginRight}
      style={{ width, height }}
    >
      <Picture source={{ uri: image }} width={width} height={height * imageToTextRatioPercentage} />
      <Block flex={1} padding="small">
        <Title.small
          color={titleColor}
          numberOfLines={2}
          maxFontSizeMultiplier={1.1}
          onLayout={({ nativeEvent: { layout } }) => {
            // A short title leaves its second line to the subtitle. Of a covered screen a browser reports no height.
            const lines = layout.height / textStyles.titleSmall.lineHeight
            // With a line height of 20, a title of one line gives 1, or 1.1 at the largest
            // scaling, and one of two lines gives 2 to 2.2: the bound of 1.5 lies clear of both. A
            // height of 0 says nothing about the lines and is passed over.
            if (lines && lines < 1.5) setSubtitleLines(3)
          }}
        >
          {title}
        </Title.small>
        <Block marginTop={bottomTitleMargin} flex={flexSubtitle ? 1 : undefined} justifyContent="flex-end">
          <Body.tiny color={subtitleColor} numberOfLines={subtitleLines} maxFontSizeMultiplier={1.25}>
            {subtitle}
          </Body.tiny>
        </Block>
      </Block>
    </Card>
  )
}

/**
 * Width and height arrive by `style`, as they are plain numbers and not names from the theme.
 */
const Card = styled(Touchable)<{ backgroundColor: ThemeColor; marginRight: ThemeSpace }>(
  applyTheme({ shadow: 'std', borderRadius: 'lrg', marginBottom: 'std' }),
  ({ backgroundColor, marginRight }) => applyTheme({ backgroundColor, marginRight }),
)

/**
 * The styles of the card do not clip its content, so the picture rounds its own top corners with
 * the card's radius.
 */
const Picture = styled(WebImage)(applyTheme({ borderTopLeftRadius: 'lrg', borderTopRightRadius: 'lrg' }))
