/*
 * Wraps the platform's wheel or dropdown so that it takes its choices as a list and one colour for
 * text and icon. The owner holds the chosen value.
 */
import { Picker } from '@react-native-picker/picker'

export interface PickerChoice<Value> {
  items: { value: Value; label: string }[]
  selectedValue: Value
  onValueChange: (value: Value) => void
}

export interface ItemPickerProps<Value> extends PickerChoice<Value> {
  color: string
  fontSize: number
}

export function ItemPicker<Value extends string | number>({
  items,
  color,
  fontSize,
  ...choice
}: ItemPickerProps<Value>) {
  // Each value is also a key, so values must differ within one picker.
  return (
    <Picker
      {...choice}
      style={{ color }}
      itemStyle={{ color, fontSize }}
      dropdownIconColor={color}
      dropdownIconRippleColor={color}
    >
      {items.map(({ value, label }) => (
        <Picker.Item key={value} value={value} label={label} />
      ))}
    </Picker>
  )
}
