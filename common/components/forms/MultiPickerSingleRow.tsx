/*
 * Puts several pickers side by side in equal widths, each with its own value and handler.
 */
import { Block, Row } from 'common/components/layout'
import { isLargeScreen } from 'common/theme/screenMetrics'
import { useIsDarkTheme, useThemeColors } from 'common/theme/useTheme'
import { ItemPicker, type PickerChoice } from './ItemPicker'

interface MultiPickerSingleRowProps<Values extends (string | number)[]> {
  /**
   * Maps over a tuple, so each picker keeps its own value type: for `[number, string]` the first
   * handler takes a number and the second a string.
   */
  pickers: [...{ [Index in keyof Values]: PickerChoice<Values[Index]> }]
}

export function MultiPickerSingleRow<Values extends (string | number)[]>({
  pickers,
}: MultiPickerSingleRowProps<Values>) {
  const color = useThemeColors()[useIsDarkTheme() ? 'white' : 'black']
  return (
    <Row>
      {pickers.map((picker, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picker is known by its place in the row
        <Block key={index} flex={1}>
          <ItemPicker {...picker} color={color} fontSize={isLargeScreen ? 20 : 18} />
        </Block>
      ))}
    </Row>
  )
}
