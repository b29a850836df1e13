/*
 * Shows one option of a quantity attribute as a counter, with its price when it has no
 * description. The count comes from the committed quantities, and both buttons go to the config
 * store, which adds or removes an item and so changes the count. The price is asked for a
 * configuration made up for the purpose, apart from the items chosen.
 */
import { observer } from 'mobx-react-lite'
import { AsyncValueDisplay, NO_PRICE_YET } from '../../prices/AsyncValueDisplay'
import { FirstCurrencyUnitPriceDisplay } from '../../prices/PriceDisplay'
import type { ShopProductPrice } from '../../prices/ShopProductPrice'
import { useUniversalShopContext } from '../../shopStores'
import type { CommonAttributeOf } from '../ShopProduct'
import { ItemCounter } from './ItemCounter'

type QuantityAttribute = CommonAttributeOf<'MultipleOptionsQuantity2'>

interface OptionProps {
  attribute: QuantityAttribute
  option: QuantityAttribute['values'][number]
}

/**
 * Applies when neither the option nor its attribute sets a limit.
 */
const DEFAULT_MAX_QUANTITY = 3

export const CommonAttributeQuantityOptionRow = observer(function CommonAttributeQuantityOptionRow(
  props: OptionProps,
) {
  const { productConfigStore } = useUniversalShopContext()
  const { attribute, option } = props
  const { attributeId } = attribute
  const count = productConfigStore.quantityAttributeStateForCurrentProduct?.[attributeId]?.[option.id] ?? 0
  // The option's own limit goes before that of the attribute. A limit of 0 counts as unset: option
  // 0 and attribute 5 give 5, and 0 for both gives the default. An empty description likewise
  // makes way for the price.
  return (
    <ItemCounter
      title={option.title}
      subtitle={option.description || <OptionPrice {...props} />}
      value={count}
      maxValue={option.maxQuantityPerType || attribute.maxQuantityPerType || DEFAULT_MAX_QUANTITY}
      increment={() => productConfigStore.incrementQuantityAttribute(attributeId, option.id)}
      decrement={() => productConfigStore.decrementQuantityAttribute(attributeId, option.id)}
    />
  )
})

/** What one of this option costs alone, before any discount. */
const OptionPrice = observer(function OptionPrice({ attribute, option }: OptionProps) {
  const { productConfigStore, productOfferStore } = useUniversalShopContext()
  const upid = productConfigStore.currentUpid
  if (!upid) return null
  // The option comes last, so it wins over a committed value of the same id, while the chosen day
  // and the like still shape the price.
  const attributes = {
    ...productConfigStore.commonAttributeStateForCurrentProduct,
    [attribute.attributeId]: option.id,
  }
  // Passed both as the configuration to price and as the whole list, so the items already chosen
  // have no part in it.
  const alone = { upid, attributes, addons: {} }
  // While a new price is on its way the previous one stays in place, if there is one.
  return (
    <AsyncValueDisplay
      asyncValue={productOfferStore.priceForSpecificProductConfiguration({
        productConfigOfInterest: alone,
        allProductConfigs: [alone],
      })}
      unavailable={() => NO_PRICE_YET}
      pending={({ prevValue }) => (prevValue ? undiscounted(prevValue) : NO_PRICE_YET)}
    >
      {({ value }) => undiscounted(value)}
    </AsyncValueDisplay>
  )
})

/**
 * An original price of 100 beside a current one of 80 shows 100; without an original price the
 * current one is shown.
 */
const undiscounted = (prices: ShopProductPrice[]) => (
  <FirstCurrencyUnitPriceDisplay prices={prices}>
    {({ formattedOriginalPrice, formattedCurrentPrice }) => formattedOriginalPrice ?? formattedCurrentPrice}
  </FirstCurrencyUnitPriceDisplay>
)
