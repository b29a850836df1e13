/*
 * Scrolls its children sideways between two empty blocks. Because these lie inside the scrolled
 * content, they move away with it and the items can run up to the edges of the row.
 */
import { applySpacing, Block, type SpacingProps } from 'common/components/layout'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native-gesture-handler'

interface ButtonCarouselProps extends SpacingProps, ComponentProps<typeof ScrollView> {
  leftSpacing?: ThemeSpace
  rightSpacing?: ThemeSpace
}

/** A row to swipe through; its items bring their own gaps. */
export function ButtonCarousel({
  leftSpacing = 'small',
  rightSpacing = 'tiny',
  children,
  ...props
}: ButtonCarouselProps) {
  // `handled` lets an item take a tap while the keyboard is open, instead of the tap only closing
  // it. Props of the caller come later and can replace these settings.
  return (
    <Scroller
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
    >
      <Block marginLeft={leftSpacing} />
      {children}
      <Block marginLeft={rightSpacing} />
    </Scroller>
  )
}

const Scroller = styled(ScrollView)<SpacingProps>(applySpacing)
