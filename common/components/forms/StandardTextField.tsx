/*
 * Draws a text entry with a title, a subtitle, an underline and, if wanted, extra children or an
 * eye beside it. Props that are not picked out here go on to the native input, so the text itself
 * stays with the owner. The one piece of state is whether the text is masked, which the eye flips.
 */
import { Block, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { keepsInputFocused } from 'common/platform/keepsInputFocused'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Text, TextInput } from 'common/theme/Text'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { View } from 'react-native'

export interface StandardTextFieldProps extends ComponentProps<typeof TextInput> {
  title?: ReactNode
  subtitle?: ReactNode
  /** Adds a star to a title that is a text. */
  required?: boolean
  /**
   * Reaches the entry with the remaining props and turns its text red, even where the field cannot
   * be edited.
   */
  invalid?: boolean
  /**
   * Both masked modes start hidden; only 'maskedWithToggle' offers a way to show the text.
   */
  maskedEntryMode?: 'unmasked' | 'masked' | 'maskedWithToggle'
}

const Field = styled(View)(
  applyTheme({ marginBottom: 'std', borderBottomWidth: 'std', borderBottomColor: 'gray2' }),
)

/**
 * The zero minWidth lets the entry shrink in a browser, where an input otherwise insists on its
 * natural width. The eye lies over the row and takes up no room in it, so the right padding keeps
 * long text from running underneath.
 */
const Entry = styled(TextInput)<{ invalid?: boolean; hasEye: boolean }>(
  // Browsers ignore the width of the focus ring that they draw by themselves.
  { flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
  applyTheme({ textStyle: 'semi', paddingTop: 'tiny', paddingBottom: 'small' }),
  ({ invalid, editable, hasEye }) =>
    applyTheme({
      color: invalid ? 'red2' : editable ? 'primary' : 'placeholderTextColor',
      paddingRight: hasEye ? 'lrg' : undefined,
    }),
)

export function StandardTextField({
  title,
  subtitle,
  required,
  maskedEntryMode = 'unmasked',
  editable = true,
  onChangeText,
  children,
  ...entry
}: StandardTextFieldProps) {
  // The mode only sets the starting state; from then on the eye alone changes it.
  const [masked, setMasked] = useState(maskedEntryMode !== 'unmasked')
  const colors = useThemeColors()
  const hasEye = maskedEntryMode === 'maskedWithToggle'
  // The order of the entry's props matters. The label stands before the spread, so a caller can
  // replace it, and must give one when the title is not a plain string. What follows the spread
  // wins over the caller: a secureTextEntry passed in has no effect, as maskedEntryMode decides.
  return (
    <Field>
      {typeof title === 'string' ? (
        <Body.small>
          {title}
          {required && <Text style={{ color: colors.red1 }}>*</Text>}
        </Body.small>
      ) : (
        title
      )}
      {typeof subtitle === 'string' ? <Body.small>{subtitle}</Body.small> : subtitle}
      <Row alignItems="center">
        <Entry
          placeholderTextColor={colors.placeholderTextColor}
          aria-label={typeof title === 'string' ? title : undefined}
          {...entry}
          // An e-mail address has no blanks, but keyboards set one behind a suggestion.
          onChangeText={
            entry.keyboardType === 'email-address' ? text => onChangeText?.(text.trim()) : onChangeText
          }
          editable={editable}
          secureTextEntry={masked}
          hasEye={hasEye}
        />
        {/* Level with the text, which has more space below than above. */}
        {children && (
          <Block marginBottom="tiny" {...keepsInputFocused}>
            {children}
          </Block>
        )}
        {hasEye && <EyeToggle masked={masked} onPress={() => setMasked(!masked)} />}
      </Row>
    </Field>
  )
}

const Eye = styled(Touchable)({ position: 'absolute' }, applyTheme({ right: 'small', bottom: 'xSmall' }))

/**
 * The switch stands for "text is visible", so its checked state is the opposite of masked and
 * agrees with its label.
 */
function EyeToggle({ masked, onPress }: { masked: boolean; onPress: () => void }) {
  return (
    <Eye
      {...keepsInputFocused}
      accessibilityRole="switch"
      aria-checked={!masked}
      aria-label={t('Text field - Show masked text', 'Show text')}
      hitSlop={12}
      onPress={onPress}
    >
      <KavuIcon name={masked ? 'eye-crossed' : 'eye-open'} iconSize="small" />
    </Eye>
  )
}
