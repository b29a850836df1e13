/*
 * Draws one token as a row. tokenLook decides on the icon, the status text and what a press does;
 * the outer component turns that into a handler, and the inner one lays it out without knowing
 * about statuses. A press asks to activate, opens the token's link or does nothing.
 */
import { Block } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { Token } from './TokenStoreBase'
import { tokenLook } from './tokenLook'

interface TokensScreenListItemProps {
  token: Token
  onActivateToken: (token: Token) => void
}

export function TokensScreenListItem({ token, onActivateToken }: TokensScreenListItemProps) {
  const { icon, status, isActivatable, link } = tokenLook(token)
  // Without a link there is no handler and no caret. Since tokenLook gives a link only to tokens
  // that open, an activatable row has no caret either.
  const openLink = link ? () => navigateToUrl(link) : undefined
  return (
    <TokenListItem
      icon={icon}
      name={token.name}
      description={token.description}
      status={status}
      action={isActivatable ? t('Profile - Tokens - Tap to activate', 'Tap to activate') : undefined}
      onPress={isActivatable ? () => onActivateToken(token) : openLink}
    >
      {openLink && (
        <Block marginLeft="small">
          <KavuIcon name="caret-right" iconSize="small" />
        </Block>
      )}
    </TokenListItem>
  )
}

interface TokenListItemProps extends Pick<Token, 'name' | 'description'> {
  icon: IconGlyphName
  status?: string
  action?: string
  /**
   * When missing, the row keeps full opacity under a finger, so that it does not look pressable.
   */
  onPress?: () => void
  children?: ReactNode
}

/**
 * The texts pass through !! because an empty string left by && would be a bare string outside a
 * Text, which React Native does not allow.
 */
function TokenListItem({ icon, name, description, status, action, onPress, children }: TokenListItemProps) {
  return (
    <TouchableRow
      alignItems="center"
      padding="small"
      activeOpacity={onPress ? undefined : 1}
      onPress={onPress}
    >
      <KavuIcon name={icon} />
      <Block flex={1} marginLeft="small">
        <Body.std fontWeight="semi">{name}</Body.std>
        {!!description && <Body.small>{description}</Body.small>}
        {!!status && <Body.small color="gray4">{status}</Body.small>}
        {!!action && (
          <Body.small fontWeight="semi" color="actionTextColor">
            {action}
          </Body.small>
        )}
      </Block>
      {children}
    </TouchableRow>
  )
}
