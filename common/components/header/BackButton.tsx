import { Touchable } from 'common/components/touchables'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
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

const LeftArea = styled(Touchable)({ flex: 1, justifyContent: 'center', paddingLeft: 10 })

export function BackButton({
  textColor = 'primary',
  noBackButton,
  showCloseButton,
  showTextCloseButton,
  showMenuButton,
  onBackPress,
}: BackButtonProps) {
  if (noBackButton) return null
  const glyph = showMenuButton ? 'menu' : showCloseButton ? 'cancel' : 'caret-left'
  return (
    <LeftArea onPress={() => (onBackPress ? onBackPress() : navigateBack())}>
      {showTextCloseButton ? (
        <Body.semi color="actionTextColor">{t('Header - Close button - button text', 'Close')}</Body.semi>
      ) : (
        <KavuIcon name={glyph} color={textColor} />
      )}
    </LeftArea>
  )
}
