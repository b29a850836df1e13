import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import { stackedRows } from 'common/platform/stackedRows'
import { type ComponentType, memo, type ReactElement } from 'react'
import { type CellRendererProps, FlatList, type ScrollViewProps, View } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'

interface ResultFlatListProps<Item extends { id: string }> {
  items: Item[]
  renderItem: (item: Item) => ReactElement
  scrollY: SharedValue<number>
  Header: ComponentType
  EmptyState: ComponentType
  /** Stays free for what floats over the list. */
  topInset: number
  bottomInset: number
}

function ResultFlatList<Item extends { id: string }>({
  items,
  renderItem,
  scrollY,
  Header,
  EmptyState,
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
      // An event stands there once for each of its days.
      keyExtractor={(item, position) => `${(item as Item).id}-${position}`}
      CellRendererComponent={Cell}
      ListHeaderComponent={Header}
      ListEmptyComponent={EmptyState}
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

export const MemoizedResultFlatList = memo(ResultFlatList) as typeof ResultFlatList
