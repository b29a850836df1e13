/*
 * Scrolls cards sideways, one `interval` per card, and follows which one is selected. The scroll
 * handler writes the offset to a shared value, a reaction on the UI thread turns it into a
 * position, and only a changed position crosses to the JavaScript side, where `select` updates the
 * bar and tells the caller. Snapping has two sources: `snapToInterval` of the list, and the style
 * and points from `./snapping`. Both must agree with `interval`.
 */
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { useTheme } from 'common/theme/useTheme'
import { type ReactElement, type RefObject, useState } from 'react'
import { type FlatList, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { selectedPosition } from './selectedPosition'
import { SnapPoints, snapStyle } from './snapping'

interface SnappingCarouselProps<Item> {
  items: Item[]
  /** Draws a card `itemWidth` wide, with the gap of `itemSpacing` beside it. */
  renderItem: (item: Item, position: number) => ReactElement
  itemWidth: number
  itemSpacing?: ThemeSpace
  /**
   * A plain number, unlike `itemSpacing`, which is a name from the theme.
   */
  leftSpacing?: number
  onSelectedChanged?: (position: number) => void
  indicatorColor?: ThemeColor
  hideSelectedIndicator?: boolean
  ListEmptyComponent?: ReactElement
  flatListRef?: RefObject<FlatList<Item> | null>
}

/** Comes to rest with a card at its left edge, and tells which one that is while the finger still moves. */
export function SnappingCarousel<Item>({
  items,
  renderItem,
  itemWidth,
  itemSpacing = 'small',
  leftSpacing = 16,
  onSelectedChanged,
  indicatorColor = 'accentColorDark',
  hideSelectedIndicator,
  ListEmptyComponent,
  flatListRef,
}: SnappingCarouselProps<Item>) {
  const { space } = useTheme()
  // The distance from one card's left edge to the next: a card of 271 with a gap of 12 gives 283.
  // The width drawn by `renderItem` must match it, or cards and snap points drift apart.
  const interval = itemWidth + (space[itemSpacing] ?? 0)
  // An empty list gives -1, which `selectedPosition` raises to 0.
  const lastPosition = items.length - 1
  const [selected, setSelected] = useState(0)
  // Without the bar the state stays untouched, which saves a render of the list at each change;
  // the caller is told either way.
  const select = (position: number) => {
    if (!hideSelectedIndicator) setSelected(position)
    onSelectedChanged?.(position)
  }

  const scrollX = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(event => {
    scrollX.value = event.contentOffset.x
  })
  // On its first run there is no previous position, so the starting one is reported too.
  useAnimatedReaction(
    () => selectedPosition(scrollX.value, interval, lastPosition),
    (position, previous) => {
      // `select` is an ordinary function that sets React state, so it has to be scheduled over
      // from the UI thread.
      if (position !== previous) scheduleOnRN(select, position)
    },
  )

  // The initialiser runs once, which keeps the same gesture object across renders.
  const [scrolling] = useState(() => Gesture.Native())
  // `extraData` makes the list redraw its rows when the selection moves. The offsets leave out the
  // header: scrolling to card 1 goes to 283, where the card rests `leftSpacing` from the edge,
  // just as after a snap. The footer keeps a gap after the last card.
  return (
    <GestureDetector gesture={scrolling}>
      <Animated.FlatList
        ref={flatListRef}
        horizontal
        data={items}
        extraData={selected}
        renderItem={({ item, index }) => (
          <View>
            {renderItem(item, index)}
            {index === selected && !hideSelectedIndicator && (
              <SelectionBar color={indicatorColor} style={{ width: itemWidth }} />
            )}
          </View>
        )}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: interval, offset: interval * index, index })}
        initialNumToRender={5}
        windowSize={6}
        onScroll={onScroll}
        scrollEventThrottle={1}
        snapToInterval={interval}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        style={snapStyle(leftSpacing)}
        ListHeaderComponent={
          <View style={{ width: leftSpacing }}>
            <SnapPoints leftSpacing={leftSpacing} interval={interval} count={items.length} />
          </View>
        }
        ListFooterComponent={<View style={{ width: space.small }} />}
        ListEmptyComponent={ListEmptyComponent}
      />
    </GestureDetector>
  )
}

/**
 * Lies over the card's top edge without moving it, and spans `itemWidth`, so the gap stays free.
 */
const SelectionBar = styled(View)<{ color: ThemeColor }>(
  { position: 'absolute', top: 0, left: 0, height: 4 },
  ({ color }) => applyTheme({ backgroundColor: color }),
)
