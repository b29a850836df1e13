/*
 * A touchable picture as wide as the theme's content is covered by a half-transparent veil that
 * holds the title. The caller gives the height and the action, and the feed and the search
 * features both show their full-width items with it.
 */
import { CardImage } from 'common/components/images/CardImage'
import { CenteredCoverContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import { useThemeMaxContentWidth } from 'common/theme/useTheme'

interface TalveroFullWidthCardImageProps {
  title: string
  image: string
  height: number
  onPress: () => void
}

/** A large picture with its title on it. */
export const TalveroFullWidthCardImage = ({
  title,
  image,
  height,
  onPress,
}: TalveroFullWidthCardImageProps) => (
  <Touchable inDrawer activeOpacity={0.8} onPress={onPress}>
    <CardImage
      image={image}
      width={useThemeMaxContentWidth()}
      height={height}
      shadow
      borderRadii="lrg"
      bottomSpacing={false}
    />
    <Veil>
      <Headline color="white" textAlign="center" numberOfLines={4}>
        {title}
      </Headline>
    </Veil>
  </Touchable>
)

/**
 * Black at 30 percent sets the white title off from a bright picture. The radius has to match that
 * of the picture, or the corners of the veil would stick out.
 */
const Veil = styled(CenteredCoverContainer)(
  { backgroundColor: hexToRgba('#000000', 0.3) },
  applyTheme({ borderRadius: 'lrg' }),
)
const Headline = styled(Title.std)(applyTheme({ textShadow: 'small', marginHorizontal: 'small' }))
