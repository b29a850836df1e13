import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { gutter } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, type ViewProps } from 'react-native'
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

interface CategoryFilterBarProps {
  categories: { categoryId: string; title: string }[]
  /** Where the sections begin, in the order of the categories. */
  positions: number[]
  scrollY: SharedValue<number>
  onSelect: (index: number) => void
}

/** The section that the content is scrolled to; the first one until all have been measured. */
function categoryAt(scrollY: number, positions: number[], count: number) {
  'worklet'
  if (positions.length !== count) return 0
  return Math.max(0, positions.filter(position => position <= scrollY).length - 1)
}

/** The mark follows the scroll position, and a press only scrolls. */
export function CategoryFilterBar({ categories, positions, scrollY, onSelect }: CategoryFilterBarProps) {
  const [marked, setMarked] = useState(0)
  const count = categories.length
  useAnimatedReaction(
    () => categoryAt(scrollY.value, positions, count),
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setMarked, index)
    },
    [positions, count],
  )

  const bar = useRef<ScrollView>(null)
  const filterItemsCords = useRef<number[]>([]).current
  useEffect(() => {
    bar.current?.scrollTo({ x: Math.max(0, (filterItemsCords[marked] ?? 0) - gutter), animated: true })
  }, [marked, filterItemsCords])

  return (
    <ScrollView
      ref={bar}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: gutter, paddingTop: 8, gap: 8 }}
    >
      {categories.map(({ categoryId, title }, index) => (
        <CategoryFilterItem
          key={categoryId}
          title={title}
          selected={index === marked}
          onPress={() => onSelect(index)}
          onLayout={({ nativeEvent }) => {
            filterItemsCords[index] = nativeEvent.layout.x
          }}
        />
      ))}
    </ScrollView>
  )
}

const Chip = styled(Touchable)<{ selected: boolean }>(
  { height: 38, justifyContent: 'center' },
  applyTheme({ borderWidth: 'semi', borderRadius: 'xLrg', paddingHorizontal: 'small' }),
  ({ selected }) =>
    applyTheme({
      borderColor: selected ? 'gray6' : 'gray3',
      backgroundColor: selected ? 'gray6' : 'transparent',
    }),
)

interface CategoryFilterItemProps extends Pick<ViewProps, 'onLayout'> {
  title: string
  selected: boolean
  onPress: () => void
}

function CategoryFilterItem({ title, ...chip }: CategoryFilterItemProps) {
  return (
    <Chip {...chip} aria-selected={chip.selected}>
      <Body.std color={chip.selected ? 'white' : 'black'}>{title}</Body.std>
    </Chip>
  )
}
