/*
 * Draws a title with a minus button, a number and a plus button. It holds no count itself: a press
 * calls the owner, and the number changes when the owner passes a new value. The buttons stop at
 * zero and at the maximum.
 */
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { isIOS } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeRadius } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { StdUniversalShopContainer } from '../../cards/StdUniversalShopContainer'

interface ItemCounterProps {
  title: string
  subtitle?: ReactNode
  value: number
  /**
   * Inclusive: with a maximum of 3 the plus button still works at 2 and is disabled at 3. A value
   * already above it can be lowered but not raised.
   */
  maxValue: number
  increment: () => void
  decrement: () => void
}

/**
 * The dark theme sets the buttons off with a border. Otherwise they get a shadow, on iOS alone and
 * while they are enabled.
 */
const ItemCounterButton = styled(IconButton)<{ backgroundColor: ThemeColor; borderRadius: ThemeRadius }>(
  { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  ({ backgroundColor, borderRadius }) => applyTheme({ backgroundColor, borderRadius }),
  ({ theme, disabled }) =>
    theme.darkTheme
      ? applyTheme({ borderWidth: 'semi', borderColor: 'black' })
      : applyTheme({ shadow: isIOS && !disabled ? 'small' : undefined }),
)

export function ItemCounter({ title, subtitle, value, maxValue, increment, decrement }: ItemCounterProps) {
  // Can be absent from the theme. The title and subtitle are then drawn without the number or the
  // buttons.
  const look = useThemeComponents().universalShop.itemCounterButton
  // The handler is called without arguments, so the press event does not reach the owner's
  // callback. The label carries the item's title, which tells the buttons of several counters
  // apart for a screen reader.
  const button = (icon: 'minus' | 'add', label: string, disabled: boolean, onPress: () => void) =>
    look && (
      <ItemCounterButton
        icon={icon}
        label={label}
        iconSize="small"
        hitSlop={4}
        color={disabled ? 'black' : look.activeTextColor}
        backgroundColor={disabled ? look.disabledBackgroundColor : look.backgroundColor}
        borderRadius={look.borderRadius}
        disabled={disabled}
        onPress={() => onPress()}
      />
    )

  // The counter has a fixed width and the text takes the rest, so the buttons line up from row to
  // row. The polite live region has a changed number read out without interrupting.
  return (
    <StdUniversalShopContainer>
      <Row alignItems="center">
        <Block flex={1} marginRight="tiny" style={{ gap: 4 }}>
          <Body.std color="black" numberOfLines={3}>
            {title}
          </Body.std>
          {!!subtitle && <Body.tiny color="gray4">{subtitle}</Body.tiny>}
        </Block>
        {look && (
          <Row width={128} alignItems="center" justifyContent="space-between">
            {button(
              'minus',
              t('Item counter - Fewer', '{{title}}: one fewer', { title }),
              value <= 0,
              decrement,
            )}
            <Body.std color="black" aria-live="polite">
              {value}
            </Body.std>
            {button(
              'add',
              t('Item counter - More', '{{title}}: one more', { title }),
              value >= maxValue,
              increment,
            )}
          </Row>
        )}
      </Row>
    </StdUniversalShopContainer>
  )
}
