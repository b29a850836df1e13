/*
 * Keeps what has been chosen for each product in maps keyed by product id, and derives the cart
 * lines of the open product from them. Apart from clearing, a change to those maps runs through
 * commit, which passes the wanted values and items to settle and then writes values, counts and
 * items in one action. Picks in selectedValues come before that stage and do not reach the cart
 * input. A product has to be taken over from the content store first, because commit does nothing
 * without one.
 */
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { randomUUID } from 'expo-crypto'
import { computed, observable, observableRef, reaction, runInAction } from 'mobx'
import type { GuestFormData } from '../guests/guestFormData'
import type { UniversalShopProductGuestStore } from '../guests/UniversalShopProductGuestStore'
import {
  areRequiredValuesCommitted,
  attributesOfKind,
  type Configuration,
  countItems,
  countsToward,
  settle,
} from './configurationRules'
import { type Choices, holds, type RequiredVariants } from './requiredVariants'
import {
  type AttributeValue,
  type AttributeValues,
  type CommonAttribute,
  type PerItemAddon,
  type PerItemField,
  type ProductConfiguration,
  type ProductConfigurationInput,
  type ProductVariantConfiguration,
  plainUpid,
  type Quantities,
  type ShopProduct,
} from './ShopProduct'
import type { UniversalShopProductContentStore } from './UniversalShopProductContentStore'

/** Names both the group of fields that describe the guest and the guest's entry in a line of the cart input. */
const PERSON_ID = 'personId'

export const createProductVariantConfigurationId = () => randomUUID()

/**
 * Shallow, so observers react when an entry is replaced and not when something inside it is
 * altered. Hence the new records and arrays at each change.
 */
const byProductId = <State>() => observable.map<string, State>(undefined, { deep: false })

/**
 * Both ids fall back to an empty string, which is falsy, so the cart input adds no quantity entry
 * for such an item.
 */
const newItem = (title: string, attributeId = '', optionId = ''): ProductVariantConfiguration => ({
  productVariantConfigurationId: createProductVariantConfigurationId(),
  title,
  attributeId,
  quantityCharacteristicId: optionId,
  'additional-fields': new Map(),
  addons: new Map(),
})

/** What the guest has chosen for the product that is open, and the cart input that comes of it. */
export class UniversalShopProductConfigStore {
  /**
   * Keyed by productId alone: variants that differ in catalog or subset share these choices.
   */
  readonly commonAttributeStateForProductId = byProductId<AttributeValues>()
  /**
   * Derived from the items at each commit, so the counts are not to be set on their own.
   */
  readonly quantityAttributeStateForProductId = byProductId<Quantities>()
  /**
   * The order matters: the cart input has its lines at the same positions.
   */
  readonly perItemAttributeStateForProductId = byProductId<ProductVariantConfiguration[]>()
  /** Picked, but not saved yet. */
  @observableRef accessor selectedValues: AttributeValues | undefined = undefined
  /**
   * Taken over when the product is opened. A product loaded afterwards does not show here until
   * initProductConfigFromContentStore runs again.
   */
  @observableRef private accessor product: ShopProduct | undefined = undefined
  /**
   * Observable, so that readiness for the cart is worked out again when an item enters or leaves
   * the set.
   */
  private readonly itemsWithUnsavedGuest = observable.set<string>()

  /**
   * Neither reaction runs at construction, but first when the parties or the day change. The empty
   * commit brings no choice of its own; it puts the present ones through settle again.
   */
  constructor(
    private contentStore: UniversalShopProductContentStore,
    guestStore: UniversalShopProductGuestStore,
  ) {
    reaction(
      () => guestStore.parties,
      parties => this.refreshGuests(parties),
    )
    // A chosen day may have passed.
    reaction(getTodaysDate, () => this.commit({}))
  }

  // The shape of the product

  @computed get currentUpid() {
    return this.product && plainUpid(this.product.upid)
  }

  /**
   * The date and time row saves its time under this id. Undefined when the product has no such
   * attribute.
   */
  get timeAttributeId() {
    return attributesOfKind(this.attributes, 'HiddenTime2')[0]?.attributeId
  }

  @computed get guestFieldsPerItemAttributeDefinitions() {
    return this.fieldsOfGroups(groupId => groupId === PERSON_ID)
  }

  /**
   * A group without an id lands here too, since null differs from the person id.
   */
  @computed get nonGuestFieldsPerItemAttributeDefinitions() {
    return this.fieldsOfGroups(groupId => groupId !== PERSON_ID)
  }

  /**
   * Follows the committed choices, so an add-on can come and go. One that goes stays in the item's
   * map but drops out of the cart input, which reads the map through this list.
   */
  @computed get availableAddons(): PerItemAddon[] {
    return (this.product?.perItemAddons ?? []).filter(
      addon => addon.addonId && this.areRequiredVariantsSatisfied(addon.requiredVariants),
    )
  }

  /**
   * Looks at the groups and not at their fields, so a guest group without usable fields still
   * counts.
   */
  get productSupportsGuestFields() {
    return this.product?.perItemAttributes?.groups.some(({ groupId }) => groupId === PERSON_ID) ?? false
  }

  /**
   * Counts frontend-only fields as well, although the cart input leaves them out.
   */
  get productSupportsAdditionalFields() {
    return this.nonGuestFieldsPerItemAttributeDefinitions.length > 0
  }

  /**
   * Ignores the conditions: it can be true while availableAddons is empty.
   */
  get productSupportsAddons() {
    return (this.product?.perItemAddons?.length ?? 0) > 0
  }

  get productIsKeycardProduct() {
    return this.guestFieldsPerItemAttributeDefinitions.some(
      ({ __typename, attributeId }) =>
        __typename === 'ShopProductPerItemAttributeKeycard2' || attributeId === 'keycard',
    )
  }

  /**
   * Judged by what is committed; a pending pick does not change the outcome.
   */
  areRequiredVariantsSatisfied(condition?: RequiredVariants | null) {
    return holds(condition, this.choices)
  }

  /**
   * The form's entries are reduced to their bare values and spread last, so they win over a common
   * value of the same id. A form of { age: { value: '12' } } is judged as age '12' beside the
   * committed choices.
   */
  arePerItemRequiredVariantsSatisfied(condition: RequiredVariants | null | undefined, form: GuestFormData) {
    const entries = Object.fromEntries(Object.entries(form).map(([id, { value }]) => [id, value]))
    return holds(condition, { ...this.choices, values: { ...this.choices.values, ...entries } })
  }

  // What has been chosen

  get commonAttributeStateForCurrentProduct() {
    return this.product && this.commonAttributeStateForProductId.get(this.product.upid.productId)
  }

  get quantityAttributeStateForCurrentProduct() {
    return this.product && this.quantityAttributeStateForProductId.get(this.product.upid.productId)
  }

  @computed get productVariantConfigurations() {
    return (this.product && this.perItemAttributeStateForProductId.get(this.product.upid.productId)) ?? []
  }

  /**
   * With a guest group, a single item without a guest, or with unsaved typing, holds back the
   * whole product. Of two items that both have guests, one id in itemsWithUnsavedGuest is enough
   * for false.
   */
  @computed get isProductConfigurationReadyForCart() {
    const { items } = this.configuration
    return (
      items.length > 0 &&
      areRequiredValuesCommitted(this.attributes, this.configuration) &&
      (!this.productSupportsGuestFields ||
        items.every(
          item => item.guest && !this.itemsWithUnsavedGuest.has(item.productVariantConfigurationId),
        ))
    )
  }

  /** Prices are kept under the text of these lines, so their keys follow the product and never the order of entry. */
  @computed get cartInputWithoutCartItemId(): ProductConfiguration[] {
    // Later spreads win over earlier ones of the same id: common values, then the item's option,
    // its guest, and its additional fields.
    const upid = this.currentUpid
    if (!upid) return []
    const fields = this.nonGuestFieldsPerItemAttributeDefinitions.filter(field => !field.frontendOnly)
    // One line per item, without a count: three items of the same option give three lines.
    return this.productVariantConfigurations.map(item => ({
      upid,
      attributes: {
        ...this.configuration.values,
        ...(item.attributeId && { [item.attributeId]: item.quantityCharacteristicId }),
        ...(item.guest && { [PERSON_ID]: item.guest.id }),
        ...entriesOf(
          item['additional-fields'],
          fields.map(({ attributeId }) => attributeId),
        ),
      },
      addons: entriesOf(
        item.addons,
        this.availableAddons.map(({ addonId }) => addonId),
      ),
    }))
  }

  /** What is configured here is new to the cart and replaces none of its lines. */
  get cartInput(): ProductConfigurationInput[] {
    return this.cartInputWithoutCartItemId
  }

  /**
   * Lines and items share their positions, so the item's index finds its line. An unknown id gives
   * index -1, and with it undefined.
   */
  cartInputForProductVariantConfigurationWithId(id: string): ProductConfigurationInput | undefined {
    return this.cartInput[
      this.productVariantConfigurations.findIndex(item => item.productVariantConfigurationId === id)
    ]
  }

  /** Tells of every committed change, once it is complete. */
  onChange(listener: () => void) {
    // The expression builds a new array at each run, so a write to one of the maps is enough to
    // call the listener. The three writes of a commit share an action and lead to one call.
    reaction(
      () => [
        ...this.commonAttributeStateForProductId.values(),
        ...this.quantityAttributeStateForProductId.values(),
        ...this.perItemAttributeStateForProductId.values(),
      ],
      listener,
    )
  }

  // What the guest does

  /** Makes a pick pending, or drops the pending one. */
  select(attributeId: string, value?: AttributeValue) {
    // Compared by identity, so a new array with the same days counts as a change. Dropping a pick
    // that is not pending also ends here.
    if (this.selectedValues?.[attributeId] === value) return
    const { [attributeId]: _earlier, ...others } = this.selectedValues ?? {}
    // The field is observed by reference, so a new record is needed for observers to notice.
    this.selectedValues = value === undefined ? others : { ...others, [attributeId]: value }
  }

  /**
   * commit replaces the values as a whole, so the other committed ones are carried along.
   */
  setCommonAttributeValue(attributeId: string, value: AttributeValue) {
    this.commit({ values: { ...this.configuration.values, [attributeId]: value } })
  }

  /** Counts on from the items, which a row that has not been drawn again yet may not know of. */
  incrementQuantityAttribute(attributeId: string, optionId: string) {
    // Several attributes can share an id, so the option is looked for in each of them. Its title
    // becomes the title of the new item.
    const option = attributesOfKind(this.attributes, 'MultipleOptionsQuantity2')
      .filter(attribute => attribute.attributeId === attributeId)
      .flatMap(({ values }) => values)
      .find(({ id }) => id === optionId)
    if (!option) return
    this.commit({ items: [...this.configuration.items, newItem(option.title, attributeId, optionId)] })
  }

  /** Without an id the last item goes, and rather one that has no guest yet. */
  decrementQuantityAttribute(attributeId: string, optionId: string, productVariantConfigurationId?: string) {
    const { items } = this.configuration
    // filter has already made a new array, so reverse leaves the stored order alone. With items A
    // (guest), B (no guest) and C (guest) the candidates are C, B, A, and B goes; if B had a guest
    // too, C would go.
    const candidates = items.filter(item => countsToward(item, attributeId, optionId)).reverse()
    const removed = productVariantConfigurationId
      ? candidates.find(item => item.productVariantConfigurationId === productVariantConfigurationId)
      : (candidates.find(item => !item.guest) ?? candidates[0])
    // An id that does not count toward this option finds nothing, and then nothing is committed.
    if (removed) this.commit({ items: items.filter(item => item !== removed) })
  }

  /**
   * The item is matched by id and keeps its place in the order. The record passed in replaces the
   * old one entirely, so it has to carry the unchanged parts too.
   */
  updateProductVariantConfiguration(changed: ProductVariantConfiguration) {
    this.commit({
      items: this.configuration.items.map(item =>
        item.productVariantConfigurationId === changed.productVariantConfigurationId ? changed : item,
      ),
    })
  }

  /** What has been typed about its guest is not bought before it is saved. */
  setGuestUnsaved(productVariantConfigurationId: string, isUnsaved: boolean) {
    // Bypasses commit: the readiness changes, but listeners of onChange are not called.
    if (isUnsaved) this.itemsWithUnsavedGuest.add(productVariantConfigurationId)
    else this.itemsWithUnsavedGuest.delete(productVariantConfigurationId)
  }

  // Opening and leaving

  initProductConfigFromContentStore() {
    // One action, so observers do not see the new product before its choices are settled. For a
    // product without quantity attributes, this commit also creates its single item on the first
    // opening.
    runInAction(() => {
      this.product = this.contentStore.product ?? undefined
      this.commit({})
    })
  }

  /**
   * The common values stay. A product without quantity attributes gets a fresh item from commit at
   * once, without guest, fields or add-ons.
   */
  resetProductVariantConfigurations() {
    this.commit({ items: [] })
  }

  resetSelectedValues() {
    this.selectedValues = undefined
  }

  /**
   * Covers the choices of every product and not just the open one. With the product gone too,
   * commits are ignored until one is opened again.
   */
  clearUserData() {
    runInAction(() => {
      this.commonAttributeStateForProductId.clear()
      this.quantityAttributeStateForProductId.clear()
      this.perItemAttributeStateForProductId.clear()
      this.resetSelectedValues()
      this.product = undefined
    })
  }

  @computed private get attributes(): CommonAttribute[] {
    return this.product?.commonAttributes?.flatMap(group => group.attributes) ?? []
  }

  private get configuration(): Configuration {
    return {
      values: this.commonAttributeStateForCurrentProduct ?? {},
      items: this.productVariantConfigurations,
    }
  }

  private get choices(): Choices {
    return {
      values: this.configuration.values,
      quantities: this.quantityAttributeStateForCurrentProduct ?? {},
    }
  }

  /**
   * Group members and fields without an id are left out, so callers can use attributeId as a key.
   */
  private fieldsOfGroups(isWanted: (groupId: string | null) => boolean) {
    return (this.product?.perItemAttributes?.groups ?? [])
      .filter(({ groupId }) => isWanted(groupId))
      .flatMap(({ attributes }) => attributes)
      .filter(
        (attribute): attribute is PerItemField =>
          attribute.__typename !== 'ShopProductAttributeGroupMember2' && !!attribute.attributeId,
      )
  }

  /**
   * Swaps in the new record of each guest. A guest that is missing from the parties stays on the
   * item as last known, and without guests on the items no commit is made.
   */
  private refreshGuests(parties: UniversalShopProductGuestStore['parties']) {
    const { items } = this.configuration
    if (!items.some(item => item.guest)) return
    this.commit({
      items: items.map(item => ({
        ...item,
        guest: parties.find(({ id }) => id === item.guest?.id) ?? item.guest,
      })),
    })
  }

  /**
   * Values and items are each replaced as a whole, not merged, so callers pass them complete; the
   * part they leave out stays as it is.
   */
  private commit(changes: Partial<Configuration>) {
    const { product, attributes } = this
    if (!product) return
    const wanted = { ...this.configuration, ...changes }
    const hasQuantities = attributesOfKind(attributes, 'MultipleOptionsQuantity2').length > 0
    // Without quantity attributes there is no counter to add items with, so the product itself
    // stands as one item.
    if (!hasQuantities && wanted.items.length === 0) wanted.items = [newItem(product.content.title)]
    const { values, items } = settle(attributes, wanted)

    const { productId } = product.upid
    runInAction(() => {
      // A value that settle dropped must not linger as a pick either: if day and time were wanted
      // and only the day came back, the pending time goes too.
      for (const id of Object.keys(wanted.values)) if (!(id in values)) this.select(id, undefined)
      this.commonAttributeStateForProductId.set(productId, values)
      // Counted from the settled items and not the wanted ones, so counts and items agree.
      this.quantityAttributeStateForProductId.set(productId, countItems(attributes, items))
      this.perItemAttributeStateForProductId.set(productId, items)
    })
  }
}

/** The entries that the map has for these ids, in their order. */
const entriesOf = <Value>(map: ReadonlyMap<string, Value>, ids: string[]) =>
  Object.fromEntries(ids.flatMap(id => (map.has(id) ? [[id, map.get(id) as Value]] : [])))
