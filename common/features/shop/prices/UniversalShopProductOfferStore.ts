/*
 * Keeps a cache of price offers and adds them up for the current configuration. A read returns
 * what the cache holds and, if a request is due, starts it a little later by a timer. The request
 * marks its entry as pending, a second timer may turn that into delayed, and end writes the price
 * or the failure. Entries, controllers, timers and failure counts are all filed under the same
 * cache key. A change of the guests aborts what is under way and empties the cache.
 */
import { kavuQuery } from 'common/backend/kavuQuery'
import { GetShopProductOffer3Document } from 'common/backend/operations.generated'
import { computed, observable, reaction, runInAction } from 'mobx'
import type { UniversalShopProductGuestStore } from '../guests/UniversalShopProductGuestStore'
import type { ProductConfiguration } from '../product/ShopProduct'
import type { UniversalShopProductConfigStore } from '../product/UniversalShopProductConfigStore'
import { type AsyncValue, delayed, pending, present, unavailable } from './AsyncValue'
import type { ShopProductPrice } from './ShopProductPrice'
import { sumPrices } from './sumPrices'

/** What one item costs may depend on what is bought with it. */
interface OfferInput {
  productConfigOfInterest: ProductConfiguration
  allProductConfigs: ProductConfiguration[]
}

export type AsyncPrices = AsyncValue<ShopProductPrice[]>

type Timer = ReturnType<typeof setTimeout>

const FIRST_PAUSE = 5000
const LONGEST_PAUSE = 60_000

/** Asks the backend for prices in the background, so that no screen ever waits for one. */
export class UniversalShopProductOfferStore {
  readonly pricesCache = observable.map<string, AsyncPrices>(undefined, { deep: false })
  private abortControllers = new Map<string, AbortController>()
  private delayedHandles = new Map<string, Timer>()
  private failuresInARow = new Map<string, number>()
  /** Observable, so that whatever still shows a failed price reads it again when its pause is over. */
  private pauses = observable.map<string, Timer>(undefined, { deep: false })
  private keysToFetch = new Set<string>()
  private previousAggregatedPriceForCurrentConfiguration: AsyncPrices = unavailable()
  private previousProductId: string | undefined = undefined

  constructor(
    private configStore: UniversalShopProductConfigStore,
    guestStore: UniversalShopProductGuestStore,
    private notifyPriceQueriesAsDelayedAfterMs = 500,
    private priceOfferCacheExpiresAfterMs = 300_000,
  ) {
    configStore.onChange(() => this.updatePriceForCurrentConfiguration())
    // A guest's age or keycard may change the price under the same id.
    reaction(
      () => guestStore.parties,
      () => this.clearPricesCache(),
    )
  }

  /**
   * Keys are compared as text, so the same properties in another order make another key. An item
   * priced alone and the same item beside another have separate entries.
   */
  static createCacheKey({ productConfigOfInterest, allProductConfigs }: OfferInput) {
    return `${JSON.stringify(productConfigOfInterest)}=${JSON.stringify(allProductConfigs)}`
  }

  /**
   * The items decide together: one delayed entry makes the whole delayed, otherwise one pending
   * makes it pending, otherwise one unavailable makes it unavailable. A sum appears only once no
   * item lacks its price. An item without an entry counts as pending.
   */
  @computed get aggregatedPricesForCurrentProductConfiguration(): AsyncPrices {
    const productId = this.configStore.currentUpid?.productId
    // The last sum must not show through as prevValue for another product, so it is dropped when
    // the product id changes.
    if (productId !== this.previousProductId) {
      this.previousProductId = productId
      this.previousAggregatedPriceForCurrentConfiguration = unavailable()
    }
    const previous = this.previousAggregatedPriceForCurrentConfiguration
    const entries = this.currentOfferInputs.map(input => this.read(input) ?? pending<ShopProductPrice[]>())
    const kinds = entries.map(entry => entry._type)
    if (kinds.includes('delayed')) return delayed(previous)
    if (kinds.includes('pending')) return pending(previous)
    if (kinds.includes('unavailable')) return unavailable(previous)

    const sum = present(sumPrices(entries.map(entry => (entry._type === 'present' ? entry.value : []))))
    // Remembered so that the next result without a sum can carry this one as prevValue.
    this.previousAggregatedPriceForCurrentConfiguration = sum
    return sum
  }

  /** May be called while drawing. */
  priceForSpecificProductConfiguration(input: OfferInput): AsyncPrices {
    return this.read(input) ?? unavailable()
  }

  async updatePriceForCurrentConfiguration() {
    await Promise.all(this.currentOfferInputs.map(input => this.fetchCachedPricesForShopOfferInput0(input)))
  }

  /**
   * Does nothing while a request for the key is under way or its price has not expired. A pause
   * after a failure does not hold it back, as only read waits for that: a direct call tries again
   * at once.
   */
  async fetchCachedPricesForShopOfferInput0(input: OfferInput) {
    const key = UniversalShopProductOfferStore.createCacheKey(input)
    const entry = this.pricesCache.get(key)
    if (entry?._type === 'pending' || entry?._type === 'delayed') return
    if (entry?._type === 'present' && Date.now() < entry.expiresAt) return

    const controller = this.begin(key)
    let outcome: AsyncPrices
    try {
      const { shopProductOffer3 } = await kavuQuery({
        query: GetShopProductOffer3Document,
        variables: { input },
        context: { fetchOptions: { signal: controller.signal } },
      })
      // An empty answer counts as a failure, so it leads to a pause as well.
      if (!shopProductOffer3) throw new Error('The shop named no price')
      outcome = present(shopProductOffer3.prices, Date.now() + this.priceOfferCacheExpiresAfterMs)
    } catch (error) {
      outcome = unavailable(this.pricesCache.get(key), error)
    }
    // An aborted request has lost its key to a newer one or to a cleared cache. Ending it here
    // would bring back an outdated price, and finish would abort the newer request.
    if (!controller.signal.aborted) this.end(key, outcome)
  }

  clearPricesCache() {
    // What is still on its way was worked out for the guests as they were.
    for (const key of this.abortControllers.keys()) this.finish(key)
    this.pricesCache.clear()
  }

  private get currentOfferInputs(): OfferInput[] {
    const allProductConfigs = this.configStore.cartInputWithoutCartItemId
    return allProductConfigs.map(productConfigOfInterest => ({ productConfigOfInterest, allProductConfigs }))
  }

  /** Changes nothing that is observed: a request that is due starts once the drawing is over. */
  private read(input: OfferInput) {
    const key = UniversalShopProductOfferStore.createCacheKey(input)
    const entry = this.pricesCache.get(key)
    const isDue = !entry || (entry._type === 'unavailable' && !this.pauses.has(key))
    if (isDue && !this.keysToFetch.has(key)) {
      this.keysToFetch.add(key)
      setTimeout(() => {
        this.keysToFetch.delete(key)
        // A direct call may have begun the request in the meantime; the entry is then another
        // object and nothing is left to do.
        if (this.pricesCache.get(key) === entry) this.fetchCachedPricesForShopOfferInput0(input)
      })
    }
    return entry
  }

  private begin(key: string) {
    this.finish(key)
    const controller = new AbortController()
    this.abortControllers.set(key, controller)
    this.delayedHandles.set(
      key,
      setTimeout(
        () => this.pricesCache.set(key, delayed(this.pricesCache.get(key))),
        this.notifyPriceQueriesAsDelayedAfterMs,
      ),
    )
    // One action, so that nobody who observes both maps sees the failed entry without its pause
    // and takes it for due.
    runInAction(() => {
      clearTimeout(this.pauses.get(key))
      this.pauses.delete(key)
      this.pricesCache.set(key, pending(this.pricesCache.get(key)))
    })
    return controller
  }

  private end(key: string, outcome: AsyncPrices) {
    // Has to come before the outcome is written: a timer still running would later replace the
    // outcome with delayed.
    this.finish(key)
    runInAction(() => {
      if (outcome._type === 'present') this.failuresInARow.delete(key)
      else this.pause(key)
      this.pricesCache.set(key, outcome)
    })
  }

  /** Nothing that the request still brings is written. */
  private finish(key: string) {
    this.abortControllers.get(key)?.abort()
    this.abortControllers.delete(key)
    clearTimeout(this.delayedHandles.get(key))
    this.delayedHandles.delete(key)
  }

  private pause(key: string) {
    const earlierFailures = this.failuresInARow.get(key) ?? 0
    this.failuresInARow.set(key, earlierFailures + 1)
    // Doubles with each failure in a row: 5, 10, 20 and 40 seconds, then 60, since 80 would pass
    // the limit. A success starts the row anew.
    const time = Math.min(FIRST_PAUSE * 2 ** earlierFailures, LONGEST_PAUSE)
    this.pauses.set(
      key,
      setTimeout(() => this.pauses.delete(key), time),
    )
  }
}
