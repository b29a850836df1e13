/*
 * Translates input settings named by the backend into those of the app's text inputs. lookUp
 * builds each translator from a table and a fallback, which also answers for null, undefined and
 * names that the table lacks.
 */
import type { TextInputProps } from 'react-native'

export type MaskType =
  'cel-phone' | 'credit-card' | 'datetime' | 'money' | 'custom' | 'only-numbers' | 'zip-code'

const lookUp =
  <Setting>(settings: Record<string, Setting>, otherwise: Setting) =>
  (backendValue?: string | null) =>
    settings[backendValue ?? ''] ?? otherwise

export const mapKeyboardType = lookUp<TextInputProps['keyboardType']>(
  {
    NUMBER_PAD: 'number-pad',
    DECIMAL_PAD: 'decimal-pad',
    // So spelt by the backend.
    NUMBERIC: 'numeric',
    EMAIL_ADDRESS: 'email-address',
    PHONE_PAD: 'phone-pad',
    URL: 'url',
  },
  'default',
)

export const mapAutoCapitalize = lookUp<TextInputProps['autoCapitalize']>(
  { SENTENCES: 'sentences', WORDS: 'words', CHARACTERS: 'characters' },
  'none',
)

/**
 * The fallback 'custom' makes maskText apply the format as it is written.
 */
export const mapMaskType = lookUp<MaskType>(
  {
    PHONE: 'cel-phone',
    CREDIT_CARD: 'credit-card',
    DATETIME: 'datetime',
    MONEY: 'money',
    ONLY_NUMBERS: 'only-numbers',
    ZIP_CODE: 'zip-code',
  },
  'custom',
)
