/*
 * Lays out the common attributes of a product in a single column, across their groups, and picks
 * the row for each by its type name. Conditions are checked against the committed choices on every
 * render, so saving one choice can make other attributes or options appear or vanish. The rows
 * read and write the config store themselves; nothing is passed back up.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { InfoBlock } from 'common/components/blocks/InfoBlock'
import { Block } from 'common/components/layout'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useUniversalShopContext } from '../../shopStores'
import { openShopPage } from '../../webShop/openShopPage'
import type { CommonAttribute, CommonAttributeOf } from '../ShopProduct'
import {
  CommonAttributeDateRow,
  CommonAttributeDateTimeRow,
  CommonAttributeDynamicCalendarRow,
  CommonAttributeSelectRow,
} from './attributeRows'
import { CommonAttributeQuantityOptionRow } from './CommonAttributeQuantityOptionRow'

/** The choices that hold for all items of the product. */
export function ShopCommonAttributesLayouts({
  commonAttributes,
}: {
  commonAttributes: { attributes: CommonAttribute[] }[]
}) {
  // Rendering is put off by the wrapper, which is told to show no loader meanwhile.
  return (
    <DelayedRenderWrapper hideLoader dontFlex>
      <Block style={{ gap: 16 }}>
        {commonAttributes
          .flatMap(group => group.attributes)
          .map((attribute, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the variants of an attribute share its id
            <CommonAttributeLayout key={position} attribute={attribute} />
          ))}
      </Block>
    </DelayedRenderWrapper>
  )
}

/**
 * An observer of its own, so a changed choice draws the affected attributes again without the
 * whole list.
 */
const CommonAttributeLayout = observer(function CommonAttributeLayout({
  attribute,
}: {
  attribute: CommonAttribute
}) {
  const { productConfigStore: store } = useUniversalShopContext()
  // Some kinds of attribute have no such property, hence the check with in; those are shown
  // unconditionally.
  if ('requiredVariants' in attribute && !store.areRequiredVariantsSatisfied(attribute.requiredVariants))
    return null

  switch (attribute.__typename) {
    case 'ShopProductAttributeSelect2':
      return <CommonAttributeSelectRow attribute={attribute} />
    case 'ShopProductAttributeDate2':
      return <CommonAttributeDateRow attribute={attribute} />
    case 'ShopProductAttributeDateTime2':
      return <CommonAttributeDateTimeRow attribute={attribute} />
    case 'ShopProductAttributeDynamicCalendar2':
      return <CommonAttributeDynamicCalendarRow attribute={attribute} />
    case 'ShopProductAttributeInfoBlockWithLink':
      return <CommonAttributeInfoBlock attribute={attribute} />
    case 'ShopProductAttributeMultipleOptionsQuantity2': {
      // Options have conditions of their own, checked after that of the attribute.
      const options = attribute.values.filter(option =>
        store.areRequiredVariantsSatisfied(option.requiredVariants),
      )
      // The quantities are undefined until the config store has made its first commit for the
      // product, and counters wait for that. Without an option left, null also saves the gap that
      // an empty block would take up.
      if (!store.quantityAttributeStateForCurrentProduct || options.length === 0) return null
      return (
        <Block style={{ gap: 8 }}>
          {options.map(option => (
            <CommonAttributeQuantityOptionRow key={option.id} attribute={attribute} option={option} />
          ))}
        </Block>
      )
    }
    // Kinds without a row end here, among them the hidden time, whose value is chosen in the date
    // and time row.
    default:
      return null
  }
})

/**
 * Just informs: it has no value and writes nothing to the store.
 */
function CommonAttributeInfoBlock({ attribute }: { attribute: CommonAttributeOf<'InfoBlockWithLink'> }) {
  const { header, text, link, linkText } = attribute
  // An empty link text falls back as well as a missing one. The label is used only when there is a
  // link.
  const label = linkText || t('Product details - Info block - default link text', 'More details')
  // Missing texts come as null and are turned into undefined for the block. Without a link there
  // is no action.
  return (
    // The block brings margins of its own.
    <Block style={{ marginVertical: -12 }}>
      <InfoBlock
        type="success"
        title={header ?? undefined}
        text={text ?? undefined}
        action={link ? { label, onPress: () => openShopPage(link) } : undefined}
      />
    </Block>
  )
}
