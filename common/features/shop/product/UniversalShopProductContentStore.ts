/*
 * Fetches products and sections and keeps the last answers for the screens. Opening a product
 * makes its id current before the request, so the getters can already serve a stored copy, which
 * the answer then replaces. Those getters go through the current id into the products map, and
 * change with either. Sections are kept apart in a plain map, which MobX does not track.
 */
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  GetShopProduct2Document,
  GetShopSectionsDocument,
  type GetShopSectionsResponseFragment,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef, runInAction } from 'mobx'
import { isSameUpid, plainUpid, type ShopProduct, type Upid } from './ShopProduct'

/** What the shop shows of its products before anything is configured. */
export class UniversalShopProductContentStore implements PersistableStore {
  persistenceKey = 'UniversalShopProductContentStore'
  @observableRef accessor content: ShopProduct['content'] | null = null
  /** Where the categories of the open section begin, from the top. */
  @observableRef accessor categoryItemsCords: number[] = []
  /**
   * Goes along with both queries, and is part of the key under which a section is kept.
   */
  @observable accessor hiddenListingsEnabled = false
  @observable accessor productLoading = false
  /** The shop was reached and does not have it. */
  @observable accessor isProductGone = false
  @observable accessor currentProductId: string | null = null
  /**
   * Keyed by productId, so there is room for one variant of a product at a time.
   */
  readonly products = observable.map<string, ShopProduct>(undefined, { deep: false })
  private productLoads = new LateAnswers()
  /**
   * A null entry means that the shop answered without such a section, which differs from having no
   * entry.
   */
  private sections = new Map<string, GetShopSectionsResponseFragment | null>()

  get productId() {
    return this.currentProductId
  }

  /**
   * Null while no product is current, undefined while the current one has not been stored.
   */
  get product() {
    return this.currentProductId === null ? null : this.products.get(this.currentProductId)
  }

  get upid() {
    return this.product?.upid ?? null
  }

  get productCommonAttributes() {
    return this.product?.commonAttributes
  }

  get productPerItemAttributes() {
    return this.product?.perItemAttributes
  }

  get perItemAddons() {
    return this.product?.perItemAddons
  }

  get productTitle() {
    return this.product?.content.title ?? ''
  }

  get productDescription() {
    return this.product?.content.description ?? ''
  }

  get basePrices() {
    return this.product?.basePrices
  }

  get productImages() {
    return this.product?.content.images
  }

  get productHeaderImage() {
    return this.productImages?.[0]?.url ?? null
  }

  get isProductLoading() {
    return this.productLoading
  }

  setCurrentProductId(productId: string) {
    this.currentProductId = productId
  }

  /**
   * content follows the product stored last, and so keeps the previous product's content until the
   * next one arrives.
   */
  setProduct(product: ShopProduct) {
    this.products.set(product.upid.productId, product)
    this.content = product.content
  }

  /** Makes the product the current one at once. Null when it did not come. */
  async loadShopProductGgl(upid: Upid) {
    // Taken before the request, so that the answer can be told apart from that of a later load.
    const isStillOpen = this.productLoads.watchLatest()
    // The id is set first because the upid getter reads through it: the comparison is with the
    // stored copy of the product being opened, not of the one being left.
    runInAction(() => {
      this.productLoading = true
      this.isProductGone = false
      this.setCurrentProductId(upid.productId)
      // Variants share the product's id, but not its prices.
      if (this.upid && !isSameUpid(this.upid, upid)) this.products.delete(upid.productId)
    })
    const data = await kavuQuery({
      query: GetShopProduct2Document,
      variables: { input: { upid: plainUpid(upid), showHiddenProducts: this.hiddenListingsEnabled } },
    }).catch(logError)
    const product = data?.shopProduct2?.product

    // An answer that came too late writes nothing, not even the loading flag, which then belongs
    // to the newer load.
    runInAction(() => {
      if (!isStillOpen()) return
      if (product) this.setProduct(product)
      // Without data the request failed, which says nothing about the product, so it does not
      // count as gone.
      this.isProductGone = !!data && !product
      this.productLoading = false
    })
    // Returned even when the answer was too late to be stored.
    return product ?? null
  }

  /**
   * Also serves as the key once turned into text, so the order of its properties has to stay the
   * same for all callers.
   */
  private sectionInput(sectionId: string, categoryId: string) {
    return { sectionId, categoryId, showHiddenProducts: this.hiddenListingsEnabled }
  }

  /** As it came last in this run of the app; undefined before that. */
  getKnownSection(sectionId: string, categoryId: string) {
    return this.sections.get(JSON.stringify(this.sectionInput(sectionId, categoryId)))
  }

  /** Null when the shop has no such section, undefined when it could not be loaded. */
  async loadShopDataGql(sectionId: string, categoryId: string) {
    // Built once before the request, so the answer is filed under the setting it was asked with,
    // even if that changes meanwhile.
    const input = this.sectionInput(sectionId, categoryId)
    const data = await kavuQuery({ query: GetShopSectionsDocument, variables: { input } }).catch(logError)
    // Without data the section from an earlier load stays available.
    if (data) this.sections.set(JSON.stringify(input), data.shopSection)
    return data?.shopSection
  }

  setCategoryItemsCords(positions: number | number[]) {
    // Sorted as numbers, since the default order compares text and puts 1000 before 200. Adding
    // 200 to [0, 400] gives [0, 200, 400].
    const all = [...new Set(this.categoryItemsCords.concat(positions))].sort((a, b) => a - b)
    // The set drops repeats, so an equal length means nothing new, and observers are left alone.
    if (all.length > this.categoryItemsCords.length) this.categoryItemsCords = all
  }

  clearCategoryItemsCords() {
    this.categoryItemsCords = []
  }

  getPersistedValues() {
    return { hiddenListingsEnabled: this.hiddenListingsEnabled }
  }
}
