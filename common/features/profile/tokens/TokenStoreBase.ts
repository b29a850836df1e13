/*
 * Keeps the guest's tokens and runs the operations on them: load, refresh, redeem and activate.
 * Each takes a watch from the shared LateAnswers before it calls the backend and writes its result
 * only if that watch is still wanted. Redeeming, activating and clearing drop the watches under
 * way, so that a list asked for earlier does not overwrite theirs or fill a cleared store.
 * Subclasses supply the backend calls; the flags drive the spinners and overlays.
 */
import { delay, delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { isStartedQuietly } from 'common/base/quietly'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { observable, observableRef, runInAction } from 'mobx'

export type TokenStatus = 'AVAILABLE' | 'REUSABLE' | 'ACTIVATABLE' | 'USED' | 'ACTIVATED' | 'EXPIRED'

export interface Token {
  id: string
  name: string
  description?: string | null
  status: TokenStatus
  /** The last day on which it is valid. */
  expiry: string
  /** When it was used or activated. */
  used?: string | null
  deepLink?: { url: string } | null
}

/**
 * In milliseconds. A faster answer is held back until then; a slower one is not delayed further.
 */
const SHORTEST_LOAD = 1000
const SHORTEST_CHANGE = 2000
/** The spinner stops before the rows change. */
const SPINNER_LEAD = 150

/** The guest's vouchers and benefits, which promo codes bring. */
export abstract class TokenStoreBase implements PersistableStore {
  persistenceKey = 'TokenStore'
  entrySamples = { tokens: { id: '', name: '' } }
  enabled = true
  @observable accessor rehydrated = false
  /** Null until they are loaded. */
  @observableRef accessor tokens: Token[] | null = null
  @observable accessor promoCodeInput = ''
  @observable accessor loading = false
  @observable accessor refreshing = false
  @observable accessor redeeming = false
  @observable accessor activating = false
  private answers = new LateAnswers()

  abstract load(): Promise<Token[]>
  /**
   * The list in the answer replaces the whole of tokens, so it must hold every token and not just
   * the awarded one.
   */
  abstract redeem(code: string): Promise<{ awardedToken: Token; tokens: Token[] }>
  abstract activate(id: string): Promise<{ activatedToken: Token; tokens: Token[] }>

  /** The first load shows as a refresh. */
  get isRefreshing() {
    // Empty is not null: once a list without tokens has loaded, later loads show in the header
    // instead.
    return (this.tokens === null && this.loading) || this.refreshing
  }

  get isLoading() {
    return this.loading && !this.isRefreshing
  }

  get isRedeeming() {
    return this.redeeming
  }

  get isActivating() {
    return this.activating
  }

  loadTokens = async (delayed = false) => {
    const isWanted = this.answers.watch()
    // Fixed before the first await and kept for the catch, where a quiet load is logged but shows
    // no toast.
    const isQuiet = isStartedQuietly()
    this.loading = true
    try {
      const tokens = await (delayed ? delayAtLeast(this.load(), SHORTEST_LOAD) : this.load())
      this.loading = false
      // With an instant answer the spinner stops at 1000 ms and the rows come at 1150 ms.
      if (delayed) await delay(SPINNER_LEAD)
      if (isWanted()) this.tokens = tokens
    } catch (error) {
      logError(error)
      this.loading = false
      if (isQuiet) return
      showToastShortCenter(
        t('Profile - Tokens - Error loading tokens', 'Sorry, something went wrong loading your tokens'),
      )
    }
  }

  refreshTokens = async () => {
    const isWanted = this.answers.watch()
    this.refreshing = true
    try {
      const tokens = await delayAtLeast(this.load(), SHORTEST_LOAD)
      if (isWanted()) this.tokens = tokens
    } catch (error) {
      // Unlike in loadTokens, a failure shows no toast; the old rows stay.
      logError(error)
    } finally {
      this.refreshing = false
    }
  }

  /** Gives the token that the code has brought, if any. */
  redeemPromoCode = async (code: string) => {
    const isWanted = this.answers.watch()
    this.redeeming = true
    try {
      const { awardedToken, tokens } = await delayAtLeast(this.redeem(code), SHORTEST_CHANGE)
      // Dropped meanwhile by a clearing or another change. The finally still ends the overlay.
      if (!isWanted()) return undefined
      // A load that is still on its way does not know the new token.
      this.answers.drop()
      runInAction(() => {
        this.tokens = tokens
        this.promoCodeInput = ''
      })
      return awardedToken
    } catch (error) {
      // The typed code is kept for another try. The error is passed along, and its message can
      // take the place of the text.
      showToastShortCenter(
        t(
          'Profile - Tokens - Error redeeming promo code',
          'Sorry, something went wrong. Please double check the code and try again.\n\nThe code may already have been redeemed.',
        ),
        error,
      )
      return undefined
    } finally {
      this.redeeming = false
    }
  }

  onPressActivateToken = (token: Token) =>
    areYouSureAlert({
      message: t(
        'Profile - Tokens - Activate token confirmation',
        'Your token will be activated.\n({{tokenName}})',
        {
          tokenName: token.name,
        },
      ),
      okLabel: t('Profile - Tokens - Activate button label', 'Activate'),
      // Nothing is sent before the guest confirms.
      onConfirm: () => this.activateToken(token),
    })

  activateToken = async ({ id }: Token) => {
    const isWanted = this.answers.watch()
    this.activating = true
    try {
      const { activatedToken, tokens } = await delayAtLeast(this.activate(id), SHORTEST_CHANGE)
      if (!isWanted()) return
      // A load begun before the activation could bring the token back as not yet activated.
      this.answers.drop()
      if (activatedToken.deepLink) navigateToUrl(activatedToken.deepLink.url)
      this.tokens = tokens
    } catch (error) {
      logError(error)
      showToastShortCenter(
        t(
          'Profile - Tokens - Error activating token',
          'Sorry, something went wrong activating your token. Please try again later.',
        ),
      )
    } finally {
      this.activating = false
    }
  }

  setPromoCodeInput = (text: string) => {
    this.promoCodeInput = text
  }

  getPersistedValues() {
    return { tokens: this.tokens }
  }

  clearUserData() {
    // Without this, a request still under way could fill in the former guest's tokens after the
    // clearing.
    this.answers.drop()
    this.tokens = null
    this.promoCodeInput = ''
  }
}
