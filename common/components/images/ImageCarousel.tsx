/*
 * Lays its children out in a horizontal gesture-handler ScrollView that takes theme spacing
 * properties, with a gap before the first child and a gap after the last unless `hideSpacing` is
 * set.
 */
import { applySpacing, Block, type SpacingProps } from 'common/components/layout'
import { styled } from 'common/theme/styled'
import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native-gesture-handler'

interface ImageCarouselProps extends ComponentProps<typeof ScrollView>, SpacingProps {
  hideSpacing?: boolean
}

const Strip = styled(ScrollView)<SpacingProps>(applySpacing)

/** A strip of pictures that also scrolls inside containers that gestures move. */
export function ImageCarousel({ hideSpacing, children, ...props }: ImageCarouselProps) {
  // `horizontal` and the hidden indicator follow the spread, so a caller cannot change them.
  return (
    <Strip {...props} horizontal showsHorizontalScrollIndicator={false}>
      {!hideSpacing && <Block marginLeft="small" />}
      {children}
      {!hideSpacing && <Block marginLeft="xSmall" />}
    </Strip>
  )
}
