import { kavuQuery } from 'common/backend/kavuQuery'
import {
  GetShopContentsDocument,
  type GetShopContentsResponseFragment,
  type GetShopContentsResponseShopContentsItemFragment,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { computed, observableRef, runInAction } from 'mobx'
import type { UniversalShopProductCartStore } from '../cart/UniversalShopProductCartStore'
import type { Upid } from '../product/ShopProduct'
import type { UniversalShopProductConfigStore } from '../product/UniversalShopProductConfigStore'
import type { UniversalShopProductContentStore } from '../product/UniversalShopProductContentStore'

/** A section of the shop, or one of its categories. */
export type ShopContentsItem = GetShopContentsResponseShopContentsItemFragment & {
  items?: ShopContentsItem[] | null
}

/** The sections of the shop, and the way into a product. */
export class UniversalShopStore implements PersistableStore {
  persistenceKey = 'UniversalShopStore'
  @observableRef accessor shopContents: GetShopContentsResponseFragment | null = null
  @observableRef accessor shopCategories: ShopContentsItem[] = []
  private openings = new LateAnswers()

  constructor(
    private contentStore: UniversalShopProductContentStore,
    private configStore: UniversalShopProductConfigStore,
    private cartStore: UniversalShopProductCartStore,
  ) {
    // What the backend refused was another configuration; the new one deserves a try.
    configStore.onChange(() => cartStore.resetProductConfigurationValidationFailures())
  }

  get sections(): ShopContentsItem[] {
    return this.shopContents?.root?.items ?? []
  }

  @computed get filterBarItems() {
    return this.shopCategories.map(({ categoryId, title }) => ({ id: categoryId ?? '', text: title }))
  }

  /** False when nothing came; the sections known so far stay. */
  loadLanding = async () => {
    try {
      this.shopContents = await this.loadShopContentsGql()
      return true
    } catch (error) {
      logError(error)
      return false
    }
  }

  loadShopContentsGql = async () => {
    const known = { shopContents: this.shopContents }
    const { shopContents } = await kavuQuery({ query: GetShopContentsDocument }, known)
    if (!shopContents) throw new Error('The shop named no contents')
    this.shopCategories = (shopContents.root?.items ?? [])
      .flatMap(section => section.items ?? [])
      .map(category => ({ ...category, items: null }))
    return shopContents
  }

  loadShopProductAndRefreshChildStores = async (upid: Upid) => {
    const isStillOpen = this.openings.watchLatest()
    await this.contentStore.loadShopProductGgl(upid)
    if (!isStillOpen()) return
    runInAction(() => {
      this.configStore.initProductConfigFromContentStore()
      this.configStore.resetProductVariantConfigurations()
      this.configStore.resetSelectedValues()
      this.cartStore.resetProductConfigurationValidationFailures()
    })
  }

  getPersistedValues = () => ({})
}
