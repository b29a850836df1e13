/*
 * Lays the offered times out as wrapping buttons and reports the pressed one in full, while the
 * parent holds the selection.
 */
import { Row } from 'common/components/layout'
import { ActionButton } from 'common/components/sheets/ActionButton'

interface TimePickerProps {
  attributeId?: string
  values: { value: string }[]
  selected?: string | null
  onSelect: (attributeId: string, time: string) => void
}

/** Without the seconds. */
export const shortTime = (time: string) => time.slice(0, 5)

/**
 * The match is on the full value, not on the label: "09:30:00" reads "09:30", but a selected
 * "09:30" would not highlight it.
 */
export function TimePicker({ attributeId = 'time', values, selected, onSelect }: TimePickerProps) {
  return (
    <Row flexWrap="wrap" style={{ gap: 8 }}>
      {values.map(({ value }) => (
        <ActionButton
          key={value}
          label={shortTime(value)}
          backgroundColor={value === selected ? 'accentColorDark' : 'accentColorLight'}
          onPress={() => onSelect(attributeId, value)}
        />
      ))}
    </Row>
  )
}
