/*
 * Connects each kind of text answer to its row and its editor. The exported fields choose the
 * editor, the validity check and the texts, and a shared component draws the row and opens the
 * editor when it is pressed. The answer itself belongs to the caller: it comes in as value, and a
 * new one goes out through onSave, straight from the editor.
 */
import { isValidEmailAddress, isValidPhoneNumber } from 'common/base/guards'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import type { ComponentProps, ComponentType } from 'react'
import { isValidDecimalValue, isValidShortText } from '../answers/validity'
import type {
  DecimalParameter,
  EmailAddressParameter,
  LongTextParameter,
  PhoneNumberParameter,
  ShortTextParameter,
} from '../FormParameter'
import type { FieldProps } from '../rows/FieldProps'
import { InputField } from '../rows/InputField'
import type { EditorProps } from './TextEditor'
import {
  DecimalInput,
  EmailAddressInput,
  LongTextInput,
  PhoneNumberInput,
  ShortTextInput,
} from './textInputs'

interface TypedFieldProps<Parameter>
  extends Pick<EditorProps, 'value' | 'onSave'>,
    Pick<ComponentProps<typeof InputField>, 'placeholder' | 'invalid' | 'dontFlex' | 'last' | 'loading'> {
  parameter: Parameter
  Input: ComponentType<EditorProps & { parameter: Parameter }>
  /** Shown in place of an answer that is not valid. */
  invalidText?: string
}

/** A row that opens its editor above the keyboard. */
function TypedField<Parameter extends { name: string; required: boolean; placeholder?: string | null }>({
  parameter,
  value,
  onSave,
  Input,
  invalidText,
  ...row
}: TypedFieldProps<Parameter>) {
  // The editor stays mounted while it is hidden, which is how TextEditor can keep unsaved text
  // from one opening to the next.
  const [open, editor] = useModalProps()
  // Only the row shows invalidText; the editor still gets the real answer, so that it can be
  // corrected. The row props are spread last, so a placeholder from the field replaces the one of
  // the parameter.
  return (
    <>
      <InputField
        name={parameter.name}
        required={parameter.required}
        placeholder={parameter.placeholder}
        value={value && row.invalid && invalidText ? invalidText : value}
        onPress={open}
        {...row}
      />
      <Input {...editor} parameter={parameter} value={value} onSave={onSave} />
    </>
  )
}

/**
 * There is no invalidText here, so an invalid answer is itself shown in red.
 */
export function ShortTextField(props: FieldProps<ShortTextParameter> & { loading?: boolean }) {
  return (
    <TypedField {...props} Input={ShortTextInput} invalid={!isValidShortText(props.value, props.parameter)} />
  )
}

/**
 * No validity is passed, so the row does not turn red. As last follows the spread, the line below
 * is left out whatever the caller says.
 */
export function LongTextField(props: FieldProps<LongTextParameter>) {
  return <TypedField {...props} Input={LongTextInput} last />
}

/**
 * An address is often longer than the name of its field, so the value gets the free width.
 */
export function EmailAddressField(props: FieldProps<EmailAddressParameter>) {
  return (
    <TypedField
      {...props}
      Input={EmailAddressInput}
      invalid={!isValidEmailAddress(props.value)}
      invalidText={t('Forms - Input - Email address - Invalid', 'Invalid email address')}
      dontFlex
    />
  )
}

export function PhoneNumberField(props: FieldProps<PhoneNumberParameter>) {
  return (
    <TypedField
      {...props}
      Input={PhoneNumberInput}
      invalid={!isValidPhoneNumber(props.value)}
      invalidText={t('Forms - Input - Phone number - Invalid', 'Invalid phone number')}
    />
  )
}

export function DecimalField(props: FieldProps<DecimalParameter> & { loading?: boolean }) {
  // With the unit kg the English placeholder is "Enter value (kg)"; without a unit the brackets
  // are left out.
  const unit = props.parameter.baseUnitLabel
  return (
    <TypedField
      {...props}
      Input={DecimalInput}
      invalid={!isValidDecimalValue(props.value, props.parameter)}
      placeholder={
        unit
          ? t('Forms - Input - Decimal - Enter value', 'Enter value ({{unit}})', { unit })
          : t('Forms - Input - Decimal - Enter value without unit', 'Enter value')
      }
    />
  )
}
