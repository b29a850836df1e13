/*
 * Shows a row of category pills that scrolls sideways, headed by a filter pill if onFilterPress is
 * given. The caller owns the selection: a press reports the id, and the pill changes once
 * selectedIds comes back changed.
 */
import { applySpacing, Block } from 'common/components/layout'
import { styled } from 'common/theme/styled'
import { ScrollView } from 'react-native'
import { FilterBarButton, FilterBarCategoryButton } from './FilterBarButton'

export const FilterBarScroller = styled(ScrollView)<{ floating?: boolean }>(({ floating }) =>
  applySpacing({ paddingBottom: floating ? 'tiny' : 'none' }),
)

export const Spacer = () => <Block marginLeft="small" />
/**
 * After the last pill, whose own margin is 'tiny', it makes the row end with twice that space.
 */
export const TinySpacer = () => <Block marginLeft="tiny" />
export const FlexSpacer = () => <Block flex={1} />

interface FilterBarSimpleProps {
  /**
   * Ids must be unique: they serve as React keys and are what selectedIds is compared with.
   */
  items: { id: string; title: string }[]
  selectedIds: string[]
  onCategoryPress: (id: string) => void
  onFilterPress?: () => void
}

export function FilterBarSimple({
  items,
  selectedIds,
  onCategoryPress,
  onFilterPress,
}: FilterBarSimpleProps) {
  return (
    <FilterBarScroller horizontal showsHorizontalScrollIndicator={false}>
      <Spacer />
      {onFilterPress && <FilterBarButton onPress={onFilterPress} />}
      {items.map(({ id, title }) => (
        <FilterBarCategoryButton
          key={id}
          selected={selectedIds.includes(id)}
          onPress={() => onCategoryPress(id)}
        >
          {title}
        </FilterBarCategoryButton>
      ))}
      <TinySpacer />
    </FilterBarScroller>
  )
}
