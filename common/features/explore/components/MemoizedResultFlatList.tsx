import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import { memo, type ReactElement } from 'react'
import Animated, { type SharedValue } from 'react-native-reanimated'

interface ResultFlatListProps<Item> {
  items: Item[]
  renderItem: (item: Item) => ReactElement
  keyExtractor: (item: Item, position: number) => string
  /** The list is drawn anew when it changes, and only then. */
  lastUpdate: number
  scrollY: SharedValue<number>
  header: ReactElement
  emptyState: ReactElement
  /** Stays free for what floats over the list. */
  topInset: number
  bottomInset: number
}

function ResultFlatList<Item>({
  items,
  renderItem,
  keyExtractor,
  scrollY,
  header,
  emptyState,
  topInset,
  bottomInset,
}: ResultFlatListProps<Item>) {
  const onScroll = useScrollOffsetHandler(scrollY)
  return (
    <Animated.FlatList
      data={items}
      renderItem={({ item }) => renderItem(item)}
      keyExtractor={keyExtractor}
      ListHeaderComponent={header}
      ListEmptyComponent={emptyState}
      contentContainerStyle={{ paddingTop: topInset, paddingBottom: bottomInset }}
      onScroll={onScroll}
      scrollEventThrottle={1}
      initialNumToRender={5}
      windowSize={12}
      // More cards at once would hold up the finger.
      maxToRenderPerBatch={2}
    />
  )
}

export const MemoizedResultFlatList = memo(
  ResultFlatList,
  (old, next) => old.lastUpdate === next.lastUpdate,
) as typeof ResultFlatList
