import type {
  CommonAttribute2Fragment,
  GetShopProduct2ResponseProductFragment,
  ShopPartyFragment,
  ShopProductPerItemAddonToggleFragment,
  ShopUpidInput,
} from 'common/backend/operations.generated'

export type ShopProduct = GetShopProduct2ResponseProductFragment

/** Names a product everywhere in the shop. */
export type Upid = ShopUpidInput

/** Without the type name that answers carry: the backend refuses it in a question. */
export const plainUpid = ({ catalogId, productId, subsetId }: Upid): Upid => ({
  catalogId,
  productId,
  subsetId,
})

export const isSameUpid = (one: Upid, other: Upid) =>
  one.catalogId === other.catalogId && one.productId === other.productId && one.subsetId === other.subsetId

/** A choice that holds for all items, such as the day. */
export type CommonAttribute = CommonAttribute2Fragment

export type CommonAttributeOf<Kind extends string> = Extract<
  CommonAttribute,
  { __typename: `ShopProductAttribute${Kind}` }
>

type PerItemAttribute = NonNullable<ShopProduct['perItemAttributes']>['groups'][number]['attributes'][number]

/** What guests fill in for an item. */
export type PerItemField = Exclude<PerItemAttribute, { __typename: 'ShopProductAttributeGroupMember2' }>

export type PerItemAddon = ShopProductPerItemAddonToggleFragment

/** An id, a day, a time, the first and the last day, or a number of days. */
export type AttributeValue = string | string[] | number
export type AttributeValues = Record<string, AttributeValue>

/** How many of each option, by quantity attribute. */
export type Quantities = Record<string, Record<string, number>>

/** One item of the product that is being configured. A change is a new record. */
export interface ProductVariantConfiguration {
  productVariantConfigurationId: string
  title: string
  guest?: ShopPartyFragment
  /** The quantity attribute and its option that the item counts toward; empty for a product without any. */
  attributeId: string
  quantityCharacteristicId: string
  'additional-fields': ReadonlyMap<string, string>
  addons: ReadonlyMap<string, boolean>
}

/** One item as the backend prices it. */
export interface ProductConfiguration {
  upid: Upid
  attributes: AttributeValues
  addons: Record<string, boolean>
}

export interface ProductConfigurationInput extends ProductConfiguration {
  /** The line of the cart that this one replaces. */
  cartItemId?: string
}
