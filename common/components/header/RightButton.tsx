/*
 * Draws the right side of a header: "Clear", a spinner, an icon, the word "Save" or nothing. The
 * conditions are tried in that order of precedence, and the owner supplies both the handlers and
 * the saving state.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { Touchable } from 'common/components/touchables'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export interface RightButtonProps {
  /**
   * The union ties icon and label together: an icon has no words, so its label has to be there for
   * a screen reader.
   */
  rightButton?: {
    onPress?: () => void
    /** Any text but the empty one shows the label "Save". */
    text?: string
    /**
     * Colours the icon only; "Save" keeps the action colour.
     */
    color?: ThemeColor
    /**
     * Swaps the content for a spinner and blocks further presses.
     */
    saving?: boolean
    disabled?: boolean
  } & ({ icon?: undefined; label?: undefined } | { icon: IconGlyphName; label: string })
  /** Shows "Clear" in place of the right button. */
  onClear?: () => void
}

const RightArea = styled(Touchable)({
  flex: 1,
  alignItems: 'flex-end',
  justifyContent: 'center',
  paddingRight: 12,
})

export function RightButton({ rightButton, onClear }: RightButtonProps) {
  if (onClear) {
    return (
      <RightArea onPress={onClear}>
        <Body.std color="actionTextColor" maxFontSizeMultiplier={1.15}>
          {t('Button text - Clear button text', 'Clear')}
        </Body.std>
      </RightArea>
    )
  }
  // Only an empty text hides a button without an icon. A missing one passes, so that { onPress,
  // saving: true } still gets its spinner.
  if (!rightButton?.onPress || (!rightButton.icon && rightButton.text === '')) return null
  const { onPress, icon, label, text, color, saving, disabled } = rightButton
  return (
    <RightArea aria-label={label} onPress={onPress} disabled={saving || disabled}>
      {saving ? (
        <Spinner />
      ) : icon ? (
        <KavuIcon name={icon} iconSize="xSmall" color={color} />
      ) : (
        !!text && (
          <Body.semi color="actionTextColor" maxFontSizeMultiplier={1.15}>
            {t('Header - Save button text', 'Save')}
          </Body.semi>
        )
      )}
    </RightArea>
  )
}
