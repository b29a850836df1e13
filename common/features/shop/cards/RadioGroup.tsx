import { InfoBlock } from 'common/components/blocks/InfoBlock'
import { Block } from 'common/components/layout'
import { RadioItem } from 'common/components/sheets/RadioItem'

export interface RadioEntry {
  id: string
  title: string
  subtext?: string | null
  subtitle?: string | null
  /** Shown while the entry is checked. */
  infoText?: string
  additionalInfo?: { title: string | null }[] | null
}

interface RadioGroupProps {
  attributeId: string
  values: readonly RadioEntry[]
  selected?: string | null
  onSelect: (attributeId: string, id: string) => void
  hasMarginLeft?: boolean
  disabled?: boolean
}

export function RadioGroup({
  attributeId,
  values,
  selected,
  onSelect,
  hasMarginLeft = true,
  disabled,
}: RadioGroupProps) {
  return (
    <Block accessibilityRole="radiogroup" marginLeft={hasMarginLeft ? 'xSmall' : 'none'}>
      {values.map(({ id, title, subtext, subtitle, infoText, additionalInfo }) => {
        const info = id === selected && (infoText || additionalInfo?.[0]?.title)
        return (
          <Block key={id} marginBottom="micro">
            <RadioItem
              id={id}
              label={title}
              subtext={subtext || subtitle || undefined}
              checked={id === selected}
              disabled={disabled}
              onPress={() => onSelect(attributeId, id)}
            />
            {!!info && <InfoBlock icon="info" title={info} />}
          </Block>
        )
      })}
    </Block>
  )
}
