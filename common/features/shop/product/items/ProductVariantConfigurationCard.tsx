/*
 * Shows one item of a product as a card that can be folded, and passes each edit up as a changed
 * copy of that item. The stores tell which parts the product needs, which guests can be picked,
 * and what the item costs. As an observer the card renders again when something that it read from
 * them changes. Picking a guest changes the item at once, whereas a typed guest is first saved and
 * then put into the item.
 */
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { StdUniversalShopContainer } from '../../cards/StdUniversalShopContainer'
import { GuestForm } from '../../guests/GuestForm'
import type { GuestFormData } from '../../guests/guestFormData'
import { unavailable } from '../../prices/AsyncValue'
import { useUniversalShopContext } from '../../shopStores'
import type { ProductVariantConfiguration } from '../ShopProduct'
import { AdditionalFields } from './AdditionalFields'
import { Addons } from './Addons'
import { attributeFailuresOf } from './itemFailures'
import { ProductVariantConfigurationCardFooter } from './ProductVariantConfigurationCardFooter'

interface ProductVariantConfigurationCardProps {
  productVariantConfiguration: ProductVariantConfiguration
  onChange: (changed: ProductVariantConfiguration) => void
  /**
   * Left out, the footer still shows its button, but a press does nothing here.
   */
  onDelete?: () => void
}

/** One item: who it is for, its extras and its price. A product that asks for none of these has no cards. */
export const ProductVariantConfigurationCard = observer(function ProductVariantConfigurationCard({
  productVariantConfiguration: item,
  onChange,
  onDelete,
}: ProductVariantConfigurationCardProps) {
  const { productConfigStore: config, productOfferStore, guestStore, cartStore } = useUniversalShopContext()
  // Belongs to this mounted card, so each card opens and closes by itself and starts closed.
  const [isCollapsed, setCollapsed] = useState(true)

  // The item may have changed by the time that its guest is saved.
  const latest = useRef(item)
  // Set on every render, so that a callback from an older render can still reach the newest item.
  latest.current = item
  // Lays the changes over the newest item, not the one of the render that made the callback. A key
  // that is given as `undefined` overwrites too, which is how a guest is taken out.
  const change = (changes: Partial<ProductVariantConfiguration>) =>
    onChange({ ...latest.current, ...changes })

  // Has to stay below the hooks: React needs the same hooks on every render, also when another
  // product supports none of these.
  if (
    !config.productSupportsGuestFields &&
    !config.productSupportsAddons &&
    !config.productSupportsAdditionalFields
  ) {
    return null
  }

  const saveGuest = async (form: GuestFormData) => {
    // `item` is the one from when the save began, `latest` the one of now. If `mira` was replaced
    // by `lio` in between, the ids differ and `lio` stays.
    const guest = await guestStore.saveGuestAsParty(form)
    // Somebody else may have been picked meanwhile.
    if (guest && latest.current.guest?.id === item.guest?.id) change({ guest })
    // Tells whether the guest was saved, also when the item has been given somebody else.
    return !!guest
  }

  // Contains the guest of this very item too, which is why the filter below lets that one through
  // by id.
  const takenIds = config.cartInput.map(({ attributes }) => attributes.personId)
  // With items for `mira` and `lio`, and `ada` also among the parties, the card of `mira` offers
  // `mira` and `ada`. The filter makes a new array, so the push below leaves the list of the store
  // alone.
  const candidates = guestStore.parties.filter(({ id }) => id === item.guest?.id || !takenIds.includes(id))
  // A guest who has just been saved is not in the list until that has been loaded again.
  if (item.guest && !candidates.some(({ id }) => id === item.guest?.id)) candidates.push(item.guest)

  // May be undefined. The item then has no failures to show and its price is unavailable.
  const line = config.cartInputForProductVariantConfigurationWithId(item.productVariantConfigurationId)
  // The price is asked for with all the configured lines beside this one, not for the line by
  // itself.
  const price = line
    ? productOfferStore.priceForSpecificProductConfiguration({
        productConfigOfInterest: { upid: line.upid, attributes: line.attributes, addons: line.addons },
        allProductConfigs: config.cartInputWithoutCartItemId,
      })
    : unavailable<never>()

  // The guest form is keyed by the id of the guest, so another guest gets a fresh form without the
  // texts typed for the one before. It stays mounted while the card is closed; the fields and
  // add-ons do not.
  return (
    <StdUniversalShopContainer>
      <ProductVariantConfigurationCardHeader
        title={item.title}
        isCollapsed={isCollapsed}
        onPress={() => setCollapsed(!isCollapsed)}
      />
      {config.productSupportsGuestFields && (
        <GuestForm
          key={`item-${item.guest?.id}`}
          guest={item.guest}
          parties={candidates}
          collapsed={isCollapsed}
          productConfigurationValidationFailures={
            line && attributeFailuresOf(line, cartStore.productConfigurationValidationFailures)
          }
          onChange={guest => change({ guest })}
          onSaveGuest={saveGuest}
          onUnsavedChange={isUnsaved => config.setGuestUnsaved(item.productVariantConfigurationId, isUnsaved)}
        />
      )}
      {!isCollapsed && (
        <>
          <AdditionalFields
            additionalFields={config.nonGuestFieldsPerItemAttributeDefinitions}
            additionalFieldsConfigurations={item['additional-fields']}
            onChange={(value, { attributeId }) =>
              change({ 'additional-fields': new Map(item['additional-fields']).set(attributeId, value) })
            }
          />
          <Addons
            availableAddons={config.availableAddons}
            addonConfigurations={item.addons}
            onChange={(isOn, { addonId }) => change({ addons: new Map(item.addons).set(addonId, isOn) })}
          />
        </>
      )}
      <ProductVariantConfigurationCardFooter title={item.title} price={price} onPress={onDelete} />
    </StdUniversalShopContainer>
  )
})

const Disc = styled(View)(
  { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  ({ theme }) =>
    applyTheme({
      backgroundColor: theme.components.universalShop.collapseButton.backgroundColor,
      borderRadius: 'xLrg',
    }),
)

/**
 * The whole row is the button, and the caret shows what a press will do: down opens, up closes.
 */
function ProductVariantConfigurationCardHeader({
  title,
  isCollapsed,
  onPress,
}: {
  title: string
  isCollapsed: boolean
  onPress: () => void
}) {
  const { textColor } = useThemeComponents().universalShop.collapseButton
  return (
    <TouchableRow
      aria-label={title}
      aria-expanded={!isCollapsed}
      alignItems="center"
      marginBottom="xSmall"
      hitSlop={12}
      onPress={onPress}
    >
      <Title.small numberOfLines={3} style={{ flex: 1 }}>
        {title}
      </Title.small>
      <Disc>
        <KavuIcon name={isCollapsed ? 'caret-down' : 'caret-up'} iconSize="small" color={textColor} />
      </Disc>
    </TouchableRow>
  )
}
