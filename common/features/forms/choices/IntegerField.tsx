/*
 * Asks for a whole number with a minus and a plus button in a form row. The number belongs to the
 * parent: each press computes the neighbouring value and passes it to onSave, and the limits of
 * the parameter only switch the buttons off.
 */
import { Block, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { gutter } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { IntegerParameter } from '../FormParameter'
import type { FieldProps } from '../rows/FieldProps'
import { InputField, InputFieldButton } from '../rows/InputField'

interface IntegerFieldProps extends Omit<FieldProps<IntegerParameter>, 'onSave'> {
  onSave: (number: number) => void
  /** Shown in place of the badge with the number. */
  customValue?: ReactNode
  /**
   * Not read here; it reaches InputField with the other row props.
   */
  left?: ReactNode
}

const Badge = styled(Block)(
  { minWidth: 26, borderRadius: 2 },
  applyTheme({ backgroundColor: 'actionTextColor', padding: 'micro' }),
)

// The last button's own width is its gutter.
const Buttons = styled(Row)({ marginRight: -gutter }, applyTheme({ marginLeft: 'small' }))

export function IntegerField({ parameter, value, onSave, customValue, ...row }: IntegerFieldProps) {
  const { name, subText, required, minimum, maximum } = parameter
  // Null and 0 both give false, so neither draws a badge. A customValue takes its place even then.
  const badge = !!value && (
    <Badge aria-live="polite">
      <Body.std color="white" fontWeight="semi" textAlign="center">
        {value}
      </Body.std>
    </Badge>
  )
  // Null means no answer yet: minus is off, and the first plus saves the minimum, or 1 if there is
  // none. With a minimum of 3 and a maximum of 5, plus goes from null to 3, 4 and 5 and is then
  // off, while minus is off at 3.
  return (
    <InputField {...row} name={name} subText={subText} required={required} value={customValue ?? badge}>
      <Buttons>
        <InputFieldButton
          icon="minus"
          label={t('Forms - Input - Integer - Decrease', '{{name}}: fewer', { name })}
          disabled={value === null || value <= (minimum ?? -Infinity)}
          onPress={() => value !== null && onSave(value - 1)}
        />
        <InputFieldButton
          icon="add"
          label={t('Forms - Input - Integer - Increase', '{{name}}: more', { name })}
          disabled={value !== null && value >= (maximum ?? Infinity)}
          onPress={() => onSave(value === null ? (minimum ?? 1) : value + 1)}
        />
      </Buttons>
    </InputField>
  )
}
