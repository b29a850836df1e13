/*
 * Sets up the shared text editor for each kind of text parameter: keyboard, capitalization, length
 * limit, title and button label. The components only translate a parameter into editor options.
 * The typed text, its trimming and the saving stay in TextEditor, which gets the remaining props
 * unchanged.
 */
import { t } from 'i18next'
import type {
  DecimalParameter,
  EmailAddressParameter,
  LongTextParameter,
  ShortTextParameter,
} from '../FormParameter'
import { type EditorProps, TextEditor } from './TextEditor'

type InputProps<Parameter> = EditorProps & { parameter: Parameter }

const MAX_LENGTH = 255

/**
 * The labels are functions so that t runs at each render and not once at import, before a language
 * may be set.
 */
const textOkLabel = () => t('Forms - Input - Short text - OK button label', 'OK')
const emailOkLabel = () => t('Forms - Input - Email address - OK button label', 'OK')

const capitalizations = { CHARACTERS: 'characters', SENTENCES: 'sentences', WORDS: 'words' } as const

/**
 * 'WORDS' gives 'words'; a missing or unknown setting gives 'none'.
 */
const getShortTextAutoCapitalize = (autoCapitalize?: string | null) =>
  capitalizations[autoCapitalize as keyof typeof capitalizations] ?? 'none'

/**
 * A changed initialStringValue replaces the typed text, unless the stored answer changes at the
 * same time. A maximumLength of 40 is used as it is, while null or 0 falls back to 255.
 */
export function ShortTextInput({ parameter, ...editor }: InputProps<ShortTextParameter>) {
  return (
    <TextEditor
      {...editor}
      title={parameter.name}
      placeholder={parameter.placeholder ?? undefined}
      autofilled={parameter.initialStringValue}
      autoCapitalize={getShortTextAutoCapitalize(parameter.autoCapitalize)}
      autoCorrect={false}
      maxLength={parameter.maximumLength || MAX_LENGTH}
      okLabel={textOkLabel()}
    />
  )
}

/**
 * Being multiline, it has no clear button and the return key does not submit, so saving takes the
 * OK button. No length limit is set.
 */
export function LongTextInput({ parameter, ...editor }: InputProps<LongTextParameter>) {
  return (
    <TextEditor
      {...editor}
      title={parameter.name}
      placeholder={parameter.placeholder ?? undefined}
      autoCapitalize="sentences"
      autoCorrect
      multiline
      numberOfLines={3}
      style={{ minHeight: 90, textAlignVertical: 'top' }}
      okLabel={textOkLabel()}
    />
  )
}

export function EmailAddressInput({ parameter, ...editor }: InputProps<EmailAddressParameter>) {
  return (
    <TextEditor
      {...editor}
      title={parameter.name}
      placeholder={parameter.placeholder ?? undefined}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={MAX_LENGTH}
      okLabel={emailOkLabel()}
    />
  )
}

/**
 * The flag selects the phone number input and makes the editor treat a lone "+" as no answer, so
 * it is saved as null.
 */
export function PhoneNumberInput(editor: EditorProps) {
  return (
    <TextEditor
      {...editor}
      isPhoneNumber
      okLabel={t('Forms - Input - Phone number - OK button label', 'OK')}
    />
  )
}

/**
 * A field Weight in kg is titled "Weight (kg)". The suggestion is read only when the editor mounts
 * without an answer, and is not saved until OK. The result is text, not a number.
 */
export function DecimalInput({ parameter, ...editor }: InputProps<DecimalParameter>) {
  const { name, baseUnitLabel, initialDecimalValue } = parameter
  return (
    <TextEditor
      {...editor}
      title={baseUnitLabel ? `${name} (${baseUnitLabel})` : name}
      suggestion={initialDecimalValue}
      keyboardType="decimal-pad"
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={MAX_LENGTH}
      okLabel={emailOkLabel()}
    />
  )
}
