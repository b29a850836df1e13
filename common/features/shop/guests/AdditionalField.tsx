import { StandardTextField } from 'common/components/forms/StandardTextField'
import { Block } from 'common/components/layout'
import type { ReactNode } from 'react'
import { RadioGroup } from '../cards/RadioGroup'
import type { PerItemField } from '../product/ShopProduct'
import { mapAutoCapitalize, mapKeyboardType } from './inputSettings'
import { FieldTitle, StandardSelectField } from './StandardSelectField'

interface AdditionalFieldProps {
  additionalField: PerItemField
  data: string
  setData: (value: string) => void
  /** Under the title. */
  subtitle?: ReactNode
  editable?: boolean
}

/** A question that the product asks about an item or its guest: a text or one of some options. */
export function AdditionalField({
  additionalField: field,
  data,
  setData,
  subtitle,
  editable = true,
}: AdditionalFieldProps) {
  const { attributeId } = field
  const title = field.title ?? ''
  const required = !field.optional
  const choose = (_attributeId: string, id: string) => setData(id)

  switch (field.__typename) {
    case 'ShopProductAttributeSelect2':
      return (
        <StandardSelectField
          attributeId={attributeId}
          title={title}
          subtitle={subtitle}
          required={required}
          disabled={!editable}
          modalTitle={field.placeholder || title}
          placeholder={field.placeholder || title}
          options={field.values}
          value={data}
          onSave={choose}
        />
      )
    case 'ShopProductAttributeTextInput2':
      return (
        <StandardTextField
          title={title}
          subtitle={subtitle}
          required={required}
          placeholder={field.placeholder || title}
          keyboardType={mapKeyboardType(field.keyboardType)}
          autoCapitalize={mapAutoCapitalize(field.autoCapitalize)}
          returnKeyType="next"
          value={data}
          editable={editable}
          onChangeText={setData}
        />
      )
    case 'ShopProductAttributeRadioButton2':
      return (
        <Block marginBottom="small" style={{ gap: 4 }}>
          <FieldTitle title={title} required={required} />
          {subtitle}
          <RadioGroup
            disabled={!editable}
            attributeId={attributeId}
            values={field.values}
            selected={data}
            hasMarginLeft={false}
            onSelect={choose}
          />
        </Block>
      )
    default:
      return null
  }
}
