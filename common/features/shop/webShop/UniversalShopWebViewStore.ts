import { kavuQuery } from 'common/backend/kavuQuery'
import { GetShopSignUrl0Document, type MaybeSignedUrl0Fragment } from 'common/backend/operations.generated'
import { momentTz } from 'common/base/dateTime/momentTz'
import { logError } from 'common/base/logger'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import { webPageAddress } from 'common/platform/links/webPageAddress'
import { computed, observable, observableRef } from 'mobx'
import type { ShopUserStore } from '../ShopUserStore'

export type ShopUrl = MaybeSignedUrl0Fragment

const hasExpired = (url: ShopUrl) =>
  url.__typename === 'ShopSignedUrl0' && momentTz(url.expiresAt).valueOf() <= Date.now()

/**
 * The page of the web shop that is open, at an address that tells the page who is buying. The address is good for some
 * minutes, and once the page has come, the guest may take longer.
 */
export class UniversalShopWebViewStore {
  @observable accessor screenTitle = ''
  @observableRef accessor url: ShopUrl | null = null
  /** The address could not be signed. */
  @observable accessor needsRetry = false
  private signings = new LateAnswers()

  constructor(private userStore: ShopUserStore) {
    userStore.addClearUserDataStore(this)
  }

  @computed get source() {
    return this.url && { uri: this.url.url }
  }

  updateWithUrl(url: string | ShopUrl) {
    this.clearUserData()
    this.screenTitle = ''
    if (typeof url === 'string') this.signUrl(url)
    else if (url.__typename === 'ShopSignedUrl0' && !hasExpired(url)) this.hold(url)
    // It may have been signed when its product was opened, and that long ago.
    else if (url.url) this.signUrl(url.url)
  }

  async signUrl(url: string) {
    if (!this.userStore.isLoggedIn) return
    const isWanted = this.signings.watchLatest()
    const unsignedUrl = webPageAddress(url)
    const signed = unsignedUrl
      ? await kavuQuery({ query: GetShopSignUrl0Document, variables: { input: { unsignedUrl } } }).then(
          data => data.shopSignUrl0?.signedUrl,
          logError,
        )
      : undefined
    if (!isWanted()) return
    this.hold(signed ?? undefined)
  }

  clearUserData() {
    this.signings.drop()
    this.url = null
    this.needsRetry = false
  }

  private hold(link?: ShopUrl) {
    const url = link && webPageAddress(link.url)
    this.url = url ? { ...link, url } : null
    this.needsRetry = !url
  }
}
