import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import { stackedRows } from 'common/platform/stackedRows'
import { memo, type ReactElement } from 'react'
import { type CellRendererProps, FlatList, type ScrollViewProps, View } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'

interface ResultFlatListProps<Item> {
  items: Item[]
  renderItem: (item: Item) => ReactElement
  keyExtractor: (item: Item, position: number) => string
  /** The list is drawn anew when it changes, and only then. */
  lastUpdate: string
  scrollY: SharedValue<number>
  header: ReactElement
  emptyState: ReactElement
  /** Stays free for what floats over the list. */
  topInset: number
  bottomInset: number
}

function ResultFlatList<Item extends object>({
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
  const cards = new Map<Item, ReactElement>()
  const cardOf = (item: Item) => {
    const card = cards.get(item) ?? renderItem(item)
    cards.set(item, card)
    return card
  }
  return (
    <AnimatedFlatList
      data={items}
      renderItem={({ item }) => cardOf(item as Item)}
      keyExtractor={(item, position) => keyExtractor(item as Item, position)}
      CellRendererComponent={Cell}
      ListHeaderComponent={header}
      ListEmptyComponent={emptyState}
      contentContainerStyle={[
        { paddingTop: topInset, paddingBottom: bottomInset },
        items.length > 0 && stackedRows,
      ]}
      onScroll={onScroll as ScrollViewProps['onScroll']}
      scrollEventThrottle={1}
      initialNumToRender={5}
      windowSize={12}
      // More cards at once would hold up the finger.
      maxToRenderPerBatch={2}
    />
  )
}

// The ready-made one animates each of its cells, which costs more than to draw the card in it.
const AnimatedFlatList = Animated.createAnimatedComponent(FlatList)

/** The list looks through all its cells with every card that comes; those that hold the same card can rest. */
const Cell = memo(
  (cell: CellRendererProps<unknown>) => <View {...cell} />,
  (old, next) => cardIn(old) === cardIn(next),
)
const cardIn = ({ children }: CellRendererProps<unknown>) =>
  Array.isArray(children) ? children[0] : children

export const MemoizedResultFlatList = memo(
  ResultFlatList,
  (old, next) => old.lastUpdate === next.lastUpdate,
) as typeof ResultFlatList
