/*
 * Shows options as chips that wrap onto further lines, with at most one value chosen. The owner
 * holds that value: a press reports the chip's value, and the colours change once it comes back as
 * `selected`.
 */
import { Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'

interface MultiOptionsButtonSelectProps<Value> {
  items: { text: string; value: Value }[]
  selected?: Value
  onItemSelected: (value: Value) => void
}

/**
 * `maxWidth` keeps a long text within the row, where it is cut to one line. The margins to the
 * right and below make the gaps between chips, also between wrapped lines.
 */
const Chip = styled(Touchable)<{ selected: boolean }>(
  { height: 34, maxWidth: '100%', justifyContent: 'center' },
  applyTheme({
    paddingHorizontal: 'small',
    marginRight: 'tiny',
    marginBottom: 'tiny',
    borderWidth: 'std',
    borderRadius: 'std',
  }),
  ({ selected }) =>
    applyTheme({
      backgroundColor: selected ? 'accentColorDark' : 'white',
      borderColor: selected ? 'accentColorDark' : 'gray4',
    }),
)

export function MultiOptionsButtonSelect<Value extends string | number>({
  items,
  selected,
  onItemSelected,
}: MultiOptionsButtonSelectProps<Value>) {
  return (
    <Row flexWrap="wrap">
      {items.map(({ text, value }) => {
        // Values are compared strictly, so the number 1 does not select "1". With `selected`
        // undefined no chip is chosen.
        const isSelected = value === selected
        return (
          <Chip
            key={value}
            accessibilityRole="radio"
            aria-checked={isSelected}
            selected={isSelected}
            onPress={() => onItemSelected(value)}
          >
            <Body.semi color={isSelected ? 'white' : 'gray5'} numberOfLines={1}>
              {text}
            </Body.semi>
          </Chip>
        )
      })}
    </Row>
  )
}
