/*
 * Renders a list of rows with radio circles, of which the one whose id equals selectedId is
 * filled. The selection belongs to the owner: a press only reports the row's id, and the circle
 * changes once a new selectedId comes back.
 */
import { InputListItem, type InputListItemProps } from 'common/components/forms/InputListItem'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { View } from 'react-native'

interface RadioLook {
  selectedColor?: ThemeColor
  /** Diameter of the circle. */
  size?: number
}

/**
 * Row props given here apply to the whole group.
 */
interface RadioButtonGroupProps extends RadioLook, Partial<InputListItemProps> {
  items: (InputListItemProps & { id: string })[]
  selectedId?: string
  setSelectedId: (id: string) => void
  buttonsOnLeft?: boolean
}

export function RadioButtonGroup({
  items,
  selectedId,
  setSelectedId,
  buttonsOnLeft,
  ...rows
}: RadioButtonGroupProps) {
  // The group's row props are spread last and so win over an item's own. If no id matches, as with
  // an undefined selectedId, no row is selected.
  return items.map(({ id, ...item }) => (
    <RadioButtonListItem
      key={`item-${id}`}
      {...item}
      selected={id === selectedId}
      onPress={() => setSelectedId(id)}
      buttonsOfLeft={buttonsOnLeft}
      {...rows}
    />
  ))
}

interface RadioButtonListItemProps extends RadioLook, InputListItemProps {
  selected?: boolean
  buttonsOfLeft?: boolean
}

const Circle = styled(View)<{ selected?: boolean; selectedColor: ThemeColor }>(
  { alignItems: 'center', justifyContent: 'center' },
  applyTheme({ borderRadius: 'xLrg', borderWidth: 'semi' }),
  ({ selected, selectedColor }) =>
    applyTheme({
      borderColor: selected ? selectedColor : 'gray3',
      backgroundColor: selected ? selectedColor : 'white',
    }),
)
/**
 * Keeps its 12 whatever the size of the circle: at the default of 28 that leaves 8 on each side,
 * border included.
 */
const Dot = styled(View)(
  { width: 12, height: 12 },
  applyTheme({ backgroundColor: 'white', borderRadius: 'xLrg', shadow: 'small' }),
)

export function RadioButtonListItem({
  selected,
  selectedColor = 'accentColorDark',
  size = 28,
  buttonsOfLeft,
  ...row
}: RadioButtonListItemProps) {
  // An undefined selected is announced as not checked, rather than as no state at all. The row's
  // props may replace the role, but not the side of the circle.
  return (
    <InputListItem
      accessibilityRole="radio"
      aria-checked={!!selected}
      {...row}
      childrenOnLeft={buttonsOfLeft}
    >
      <Circle selected={selected} selectedColor={selectedColor} style={{ width: size, height: size }}>
        {selected && <Dot />}
      </Circle>
    </InputListItem>
  )
}
