import { Picker } from '@react-native-picker/picker'

export interface ItemPickerProps {
  items: { value: string | number; label: string }[]
  selectedValue: string | number
  // A method, so that a picker of texts may have a handler that takes texts alone.
  onValueChange(value: string | number): void
  color: string
  fontSize: number
}

export function ItemPicker({ items, color, fontSize, ...picker }: ItemPickerProps) {
  return (
    <Picker
      {...picker}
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
