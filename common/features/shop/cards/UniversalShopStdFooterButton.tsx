import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { FooterContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { useThemeComponents, useThemeTouchableSize } from 'common/theme/useTheme'
import type { ReactElement } from 'react'

interface UniversalShopStdFooterButtonProps {
  text: string
  Subtext?: string | ReactElement | null
  disabled?: boolean
  loading?: boolean
  onPress: () => void
}

/** Of the words on the footer button. */
export function useFooterTextColor(disabled?: boolean) {
  const { textColor } = useThemeComponents().universalShop.actionButton
  return disabled ? 'gray4' : textColor
}

/** The next step of a purchase, in the bar at the bottom of the screen. */
export function UniversalShopStdFooterButton({
  text,
  Subtext,
  disabled,
  loading,
  onPress,
}: UniversalShopStdFooterButtonProps) {
  const look = useThemeComponents().universalShop.actionButton
  const height = useThemeTouchableSize('semi')
  const color = useFooterTextColor(disabled)
  return (
    <FooterContainer>
      <FullWidthButton
        fullOpacity
        disabled={disabled}
        loading={loading}
        aria-disabled={disabled}
        height={height}
        borderRadius={look.borderRadius}
        backgroundColor={disabled ? look.disabledBackgroundColor : look.backgroundColor}
        onPress={() => onPress()}
      >
        <Body.std
          color={color}
          fontWeight="lrg"
          maxFontSizeMultiplier={1.25}
          style={{ textTransform: look.textTransform }}
        >
          {text}
        </Body.std>
        {typeof Subtext === 'string' ? !!Subtext && <Body.tiny color={color}>{Subtext}</Body.tiny> : Subtext}
      </FullWidthButton>
    </FooterContainer>
  )
}
