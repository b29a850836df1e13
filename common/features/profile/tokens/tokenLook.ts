/*
 * Turns a token into what its row needs: an icon, an optional line of text and at most one kind of
 * press. A table keyed by status holds the differences, and tokenLook evaluates the entry for the
 * given token. The result has a link or is activatable, never both, as an entry names a single
 * press.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { t } from 'i18next'
import type { Token, TokenStatus } from './TokenStoreBase'

interface TokenLook {
  icon: IconGlyphName
  status?: (token: Token) => string | undefined
  press?: 'open' | 'activate'
}

const on = (day: string) => ({ date: momentTz(day).format('LL') })
/** The expiry is the last valid day. */
const before = (expiry: string) => ({ date: momentTz(expiry).add(1, 'day').format('LL') })

const looks: Record<TokenStatus, TokenLook> = {
  AVAILABLE: {
    icon: 'special-discount',
    // Valid through 2026-12-31 reads as before January 1, 2027.
    status: ({ expiry }) => t('Profile - Tokens - Use before', 'Use before {{date}}', before(expiry)),
    press: 'open',
  },
  REUSABLE: {
    icon: 'special-discount',
    // Names the last valid day itself: 2026-12-31 reads as December 31, 2026.
    status: ({ expiry }) => t('Profile - Tokens - Expires on', 'Expires on {{date}}', on(expiry)),
    press: 'open',
  },
  ACTIVATABLE: {
    icon: 'special-alert',
    status: ({ expiry }) =>
      t('Profile - Tokens - Activate before', 'Activate before {{date}}', before(expiry)),
    press: 'activate',
  },
  USED: {
    icon: 'special-check',
    // Without a date of use the row has no status line.
    status: ({ used }) => (used ? t('Profile - Tokens - Used on', 'Used on {{date}}', on(used)) : undefined),
  },
  ACTIVATED: {
    icon: 'special-check',
    status: ({ used }) =>
      used ? t('Profile - Tokens - Activated on', 'Activated on {{date}}', on(used)) : undefined,
    press: 'open',
  },
  EXPIRED: {
    icon: 'special-cross',
    status: ({ expiry }) => t('Profile - Tokens - Expired on', 'Expired on {{date}}', on(expiry)),
  },
}

/**
 * For a status outside the type at run time: an icon, no text and no press.
 */
const unknownLook: TokenLook = { icon: 'special-discount' }

/** What a token's row shows and does. */
export function tokenLook(token: Token) {
  const { icon, status, press } = looks[token.status] ?? unknownLook
  return {
    icon,
    status: status?.(token),
    isActivatable: press === 'activate',
    link: press === 'open' ? token.deepLink?.url : undefined,
  }
}
