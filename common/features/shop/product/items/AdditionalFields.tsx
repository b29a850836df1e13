/*
 * Lists an input for each extra field of one item under a shared heading. It holds no state: the
 * texts come in as a map by attribute id, a field without an entry shows an empty text, and every
 * edit goes up together with its field.
 */
import { t } from 'i18next'
import { SheetTitle } from '../../cards/ChoiceSheet'
import { AdditionalField } from '../../guests/AdditionalField'
import type { PerItemField } from '../ShopProduct'

interface AdditionalFieldsProps {
  additionalFields: PerItemField[]
  additionalFieldsConfigurations: ReadonlyMap<string, string>
  onChange: (value: string, field: PerItemField) => void
}

export function AdditionalFields({
  additionalFields,
  additionalFieldsConfigurations,
  onChange,
}: AdditionalFieldsProps) {
  // Without fields the heading would stand alone.
  if (additionalFields.length === 0) return null
  return (
    <>
      <SheetTitle>{t('Product Variant Card - Additional Fields - Title', 'Additional Fields')}</SheetTitle>
      {additionalFields.map(field => (
        <AdditionalField
          key={field.attributeId}
          additionalField={field}
          data={additionalFieldsConfigurations.get(field.attributeId) ?? ''}
          setData={value => onChange(value, field)}
        />
      ))}
    </>
  )
}
