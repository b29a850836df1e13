/*
 * Shows a picture in card form, with rounded corners and an optional shadow. One shape object
 * feeds both the frame and the picture, so their widths and corners agree.
 */
import { Block } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeRadius } from 'common/theme/Theme'
import { appendContentfulImageParams, DEFAULT_IMAGE_HEIGHT } from './contentfulImages'
import { WebImage } from './WebImage'

interface CardImageProps {
  image?: string
  width?: number
  height?: number
  bottomSpacing?: boolean
  /** The picture is the top of a coloured card: its lower corners stay square. */
  hasBackground?: boolean
  shadow?: boolean
  borderRadii?: ThemeRadius
}

/**
 * Used twice because the picture rounds itself, while the frame rounds the background and shadow
 * behind it.
 */
const corners = ({ borderRadii, hasBackground }: CardImageProps) =>
  applyTheme({
    borderTopLeftRadius: borderRadii,
    borderTopRightRadius: borderRadii,
    borderBottomLeftRadius: hasBackground ? 'none' : borderRadii,
    borderBottomRightRadius: hasBackground ? 'none' : borderRadii,
  })

/**
 * The white fill gives the shadow a solid shape to fall from.
 */
const Frame = styled(Block)<CardImageProps>(corners, ({ shadow }) =>
  applyTheme(shadow ? { shadow: 'std', backgroundColor: 'white' } : { shadow: 'none' }),
)
const RoundedImage = styled(WebImage)<CardImageProps>(corners)

export function CardImage({
  image = '',
  width = screenWidth,
  height = DEFAULT_IMAGE_HEIGHT,
  bottomSpacing = true,
  hasBackground,
  shadow,
  borderRadii = 'semi',
}: CardImageProps) {
  // An address that already has a query, such as a.jpg?w=100, stays as it is; otherwise the size
  // asked for follows from the card's width and height.
  const uri = image.includes('?') ? image : appendContentfulImageParams(image, width, height)
  // The height goes to the picture alone, and the frame grows around it.
  const shape = { width, hasBackground, borderRadii }
  return (
    <Frame {...shape} shadow={shadow} marginBottom={bottomSpacing ? 'tiny' : 'none'}>
      <RoundedImage {...shape} height={height} source={{ uri }} />
    </Frame>
  )
}
