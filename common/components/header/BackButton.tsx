/*
 * Draws the left side of a header as nothing, the word "Close" or an icon button. The flags are
 * tried in a fixed order, so an owner may set several and the first match decides.
 */
import { LeaveButton } from 'common/components/buttons/IconButton'
import { Touchable } from 'common/components/touchables'
import { navigateBack } from 'common/core/navigation/NavigationService'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export interface BackButtonProps {
  textColor?: ThemeColor
  noBackButton?: boolean
  showCloseButton?: boolean
  showTextCloseButton?: boolean
  showMenuButton?: boolean
  /** Without it, a press goes back one screen. */
  onBackPress?: () => void
}

const leftArea = { flex: 1, justifyContent: 'center', paddingLeft: 10 } as const

export function BackButton({
  textColor = 'primary',
  noBackButton,
  showCloseButton,
  showTextCloseButton,
  showMenuButton,
  onBackPress,
}: BackButtonProps) {
  // Beats the other props, even an onBackPress.
  if (noBackButton) return null
  // The handler is called without arguments, so the press event does not reach it.
  const onPress = () => (onBackPress ? onBackPress() : navigateBack())
  if (showTextCloseButton) {
    return (
      <Touchable style={leftArea} onPress={onPress}>
        <Body.semi color="actionTextColor" maxFontSizeMultiplier={1.15}>
          {t('Header - Close button - button text', 'Close')}
        </Body.semi>
      </Touchable>
    )
  }
  // With both flags set the menu wins over the cross; with neither, the arrow way 'back' remains.
  const way = showMenuButton ? 'menu' : showCloseButton ? 'close' : 'back'
  return <LeaveButton way={way} color={textColor} style={leftArea} hitSlop={0} onPress={onPress} />
}
