/*
 * Draws the card of an attribute and opens the picker that the caller supplies as a function.
 * Opening clears the pending picks first, so the picker starts from the committed value. The card
 * shows just what the caller passes as the value; saving is left to the picker.
 */
import { capitalizeFirstLetter } from 'common/base/texts'
import { useModalProps } from 'common/core/hooks/state'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { KeyValueCard } from '../../cards/KeyValueCard'
import { useUniversalShopContext } from '../../shopStores'
import type { AttributeValues } from '../ShopProduct'

interface SelectItemProps {
  attribute: { title: string | null; optional: boolean }
  /** The committed value, in words. */
  value?: string
  placeholder?: string
  icon?: IconGlyphName
  /** Draws the picker. */
  children: (modal: { isVisible: boolean; hideModal: () => void }, label: string) => ReactNode
}

/**
 * Works word by word, split at single spaces: 'arrival day' becomes 'Arrival Day'.
 */
export const capitalizeLabel = (label: string) => label.split(' ').map(capitalizeFirstLetter).join(' ')

/**
 * Narrows a value to text for pickers that handle a single id, day or time. A range of days, a
 * number or a missing value gives null.
 */
export function ensureIsStringOrNull(attributeId: string | undefined, values?: AttributeValues) {
  const value = values?.[attributeId ?? '']
  return typeof value === 'string' ? value : null
}

/** The row of an attribute, which opens its picker. */
export function SelectItem({
  attribute: { title, optional },
  value,
  placeholder,
  icon,
  children,
}: SelectItemProps) {
  const { productConfigStore } = useUniversalShopContext()
  const [show, modal] = useModalProps()
  // Clearing comes before showing, so an abandoned pick does not appear in the picker. It clears
  // the picks of all attributes, not just this one.
  const open = () => {
    // What was picked and not saved the last time is given up.
    productConfigStore.resetSelectedValues()
    show()
  }
  const label = capitalizeLabel(title ?? '') || t('Product details - select - default title', 'Default title')
  // The picker is rendered whether open or not, and follows isVisible. It gets the same label as
  // the card, for use as its title.
  return (
    <>
      <KeyValueCard
        label={label}
        leftIcon={icon}
        optional={optional}
        Value={value}
        valueTextColor="black"
        placeholder={
          placeholder ??
          t('Product details - select - default text', 'Select {{attribute}}', { attribute: title ?? '' })
        }
        onPress={open}
      />
      {children(modal, label)}
    </>
  )
}
