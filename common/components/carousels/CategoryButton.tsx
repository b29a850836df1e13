/*
 * Draws a picture with a text below it as one card that takes presses, in one of two looks. With a
 * background the card is a coloured, rounded box; without one it is white, ends in a line and only
 * the picture is rounded. Both looks are built as theme styles while rendering and handed to
 * `Card` and `Picture`, which merely apply them.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Block } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme, type ThemedStyle } from 'common/theme/applyTheme'
import {
  carouselCardHeight,
  carouselCardImageHeight,
  carouselCardWidth,
  isTablet,
} from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'

interface CategoryButtonProps {
  image: string
  text: string
  onPress: () => void
  disabled?: boolean
  width?: number
  /** Of the picture. */
  height?: number
  /** Sets the text on a coloured card; without it a line closes the button. */
  showBackground?: boolean
  marginRight?: ThemeSpace
  backgroundColor?: ThemeColor
  textColor?: ThemeColor
}

const TABLET_SIZE = 150
/**
 * Off tablets this is what the picture leaves of the card, so the default picture height plus this
 * gives exactly `carouselCardHeight`.
 */
const TEXT_HEIGHT = isTablet ? 74 : carouselCardHeight - carouselCardImageHeight

/** A small card of a carousel: a picture over two lines of text. */
export function CategoryButton({
  image,
  text,
  width = isTablet ? TABLET_SIZE : carouselCardWidth,
  height = isTablet ? TABLET_SIZE : carouselCardImageHeight,
  showBackground,
  marginRight = 'xSmall',
  backgroundColor = 'gray1',
  textColor,
  ...press
}: CategoryButtonProps) {
  const { borderRadius } = useThemeComponents().categoryButton
  // The two choices belong together. On a coloured card the picture rounds just its top corners,
  // as its lower edge meets the text; without the colour it stands alone and rounds all four.
  const ground: ThemedStyle = showBackground
    ? { backgroundColor, borderRadius }
    : { backgroundColor: 'white', borderBottomWidth: 'std', borderBottomColor: 'gray2' }
  const corners: ThemedStyle = showBackground
    ? { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius }
    : { borderRadius }
  // Another `height` resizes the picture and the card with it, while the text keeps its room: the
  // tablet default gives 150 + 74 = 224. `press` holds what is left of the props, `onPress` and
  // `disabled`.
  return (
    <Card
      inDrawer
      {...press}
      look={{ ...ground, marginRight }}
      style={{ width, height: height + TEXT_HEIGHT }}
    >
      <Picture source={{ uri: image }} width={width} height={height} look={corners} />
      <Block padding="xSmall">
        <Body.std color={textColor} numberOfLines={2}>
          {text}
        </Body.std>
      </Block>
    </Card>
  )
}

/**
 * The look is a prop because its set of keys changes with `showBackground`.
 */
const Card = styled(Touchable)<{ look: ThemedStyle }>(({ look }) => applyTheme(look))
const Picture = styled(WebImage)<{ look: ThemedStyle }>(({ look }) => applyTheme(look))
