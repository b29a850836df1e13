/*
 * Asks for a choice of products, with one picker for each part of the choice. The row opens a
 * modal whose ProductChoiceStore collects the picks as a draft, and the pickers write into that
 * store. The parent gets the selections when the save button is pressed, so its value stays as it
 * was until then.
 */
import { ContentScroller } from 'common/components/layout'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { isValidProductChoice } from '../answers/validity'
import type { ProductChoiceParameter } from '../FormParameter'
import { FieldModal, type ModalProps } from '../rows/FieldModal'
import type { FieldProps } from '../rows/FieldProps'
import { InputField } from '../rows/InputField'
import { SeparatedList } from '../rows/SeparatedList'
import { type NestedFormProps, ProductChoicePicker } from './ProductChoicePicker'
import { ProductChoiceStore } from './ProductChoiceStore'

type ProductChoiceProps = FieldProps<ProductChoiceParameter> & NestedFormProps

export function ProductChoiceField({ last, ...choice }: ProductChoiceProps) {
  const { parameter, value } = choice
  const [open, modal] = useModalProps()
  // The key ties the modal to its parameter: with another id it is mounted anew and does not carry
  // over the state of the former question.
  return (
    <>
      <InputField
        name={parameter.name}
        required={parameter.required}
        value={isValidProductChoice(value) && t('Forms - Input - Product choice - Selected', 'Selected')}
        placeholder={t('Forms - Input - Product choice - Make selection', 'Make selection')}
        onPress={open}
        last={last}
      />
      <ProductChoiceModal key={parameter.id} {...choice} {...modal} />
    </>
  )
}

const ProductChoiceModal = observer(function ProductChoiceModal({
  parameter,
  value,
  onSave,
  Field,
  ...modal
}: ProductChoiceProps & ModalProps) {
  // The draft starts from the saved selections and is replaced as soon as parameter or value is a
  // different object, which drops unsaved picks. Closing the modal does not unmount this
  // component, so a draft survives being closed and opened again.
  const store = useMemo(() => new ProductChoiceStore(parameter, value?.selections), [parameter, value])
  return (
    <FieldModal
      {...modal}
      title={parameter.name}
      buttonText={t('Forms - Input - Product choice - Save selection', 'Save selection')}
      disabled={!store.isComplete}
      onPress={() => {
        // The button is disabled while the store is incomplete, so what is saved here has valid
        // answers for each chosen option.
        onSave({ selections: store.selections })
        modal.hideModal()
      }}
    >
      <ContentScroller keyboardShouldPersistTaps="handled">
        <SeparatedList marginBottom="std">
          {parameter.pickers.map(picker => (
            <ProductChoicePicker
              key={picker.id}
              picker={picker}
              pickerStore={store.getPickerStore(picker)}
              Field={Field}
            />
          ))}
        </SeparatedList>
      </ContentScroller>
    </FieldModal>
  )
})
