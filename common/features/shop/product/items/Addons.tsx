/*
 * Offers the add-ons of one item as checkboxes with their price. Which ones are on is kept by the
 * caller, in a map by add-on id, and a press only reports the opposite of the present state.
 */
import { Block } from 'common/components/layout'
import { t } from 'i18next'
import { CheckboxItem } from '../../cards/CheckboxItem'
import { SheetTitle } from '../../cards/ChoiceSheet'
import { formatAddonPrice, pickFirstCurrencyUnitPrice } from '../../prices/ShopProductPrice'
import type { PerItemAddon } from '../ShopProduct'

interface AddonsProps {
  availableAddons: PerItemAddon[]
  /**
   * An add-on that was never touched has no entry here and counts as off.
   */
  addonConfigurations: ReadonlyMap<string, boolean>
  onChange: (isOn: boolean, addon: PerItemAddon) => void
}

export function Addons({ availableAddons, addonConfigurations, onChange }: AddonsProps) {
  // The app has no form for add-ons that are switches.
  const addons = availableAddons.filter(({ type }) => type !== 'SWITCH')
  // Checked after the filter, so that a product with nothing but switches gets no heading either.
  if (addons.length === 0) return null
  return (
    <Block marginBottom="tiny">
      <SheetTitle>{t('Product Variant Card - Addons - Title', 'Addons')}</SheetTitle>
      {addons.map(addon => (
        <ToggleAddon
          key={addon.addonId}
          addon={addon}
          addonConfiguration={addonConfigurations.get(addon.addonId)}
          onChange={isOn => onChange(isOn, addon)}
        />
      ))}
    </Block>
  )
}

interface ToggleAddonProps {
  addon: PerItemAddon
  addonConfiguration?: boolean
  onChange: (isOn: boolean) => void
}

function ToggleAddon({ addon, addonConfiguration: isOn = false, onChange }: ToggleAddonProps) {
  // An add-on may come without prices. Then nothing is formatted and the checkbox shows no price
  // text.
  const price = pickFirstCurrencyUnitPrice(addon.price ?? [])
  return (
    <CheckboxItem
      id={addon.addonId}
      label={addon.title}
      subtext={addon.description}
      text={price && formatAddonPrice(price)}
      checked={isOn}
      onPress={() => onChange(!isOn)}
    />
  )
}
