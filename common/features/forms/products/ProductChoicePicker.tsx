/*
 * Draws one picker of a product choice: a row for choosing nothing and a row for each option. An
 * option without further questions is selected at once, whereas one with questions first opens a
 * modal and is selected on confirming. The selection and the answers live in the picker's store,
 * which the caller passes in; local state remembers just the option that was tapped and whether
 * the modal is open.
 */
import { Block, ContentScroller } from 'common/components/layout'
import { useModalProps } from 'common/core/hooks/state'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useState } from 'react'
import type { FormParameter, ProductOption, ProductPicker } from '../FormParameter'
import type { FormStore } from '../FormStore'
import { FieldModal, type ModalProps } from '../rows/FieldModal'
import { InputFieldGroup } from '../rows/InputFieldGroup'
import { SeparatedList } from '../rows/SeparatedList'
import type { ProductPickerStore } from './ProductChoiceStore'
import { ProductChoicePickerNullOption, ProductChoicePickerOption } from './pickerRows'

export interface NestedFormProps {
  /** Draws a picker's own questions. It is handed in because it draws product choices in turn. */
  Field: ComponentType<{ parameter: FormParameter; formStore: FormStore }>
}

interface ProductChoicePickerProps extends NestedFormProps {
  picker: ProductPicker
  pickerStore: ProductPickerStore
}

export const ProductChoicePicker = observer(function ProductChoicePicker({
  picker,
  pickerStore,
  Field,
}: ProductChoicePickerProps) {
  // The option whose questions were opened last. It is not the selected one until the guest
  // confirms, and it stays set after the modal closes.
  const [askedOption, setAskedOption] = useState<ProductOption>()
  const [showQuestions, questions] = useModalProps()

  // The questions belong to the picker, so they are asked for whichever option is tapped, also for
  // one that is already selected; this is how its answers can be changed. An empty list of
  // parameters still opens the modal, since only a missing one is falsy.
  const choose = (option: ProductOption) => {
    if (!picker.parameters) return pickerStore.selectOption(option)
    setAskedOption(option)
    showQuestions()
  }

  // The modal is first mounted when an option has been tapped, because it needs that option for
  // its title and for the selection on confirming.
  return (
    <Block paddingTop="std">
      <FormHeading text={picker.title} />
      <InputFieldGroup>
        <SeparatedList mode="between">
          <ProductChoicePickerNullOption
            picker={picker}
            selected={pickerStore.isNullOptionSelected}
            onSelect={() => pickerStore.deselectOption()}
          />
          {picker.options.map(option => (
            <ProductChoicePickerOption
              key={option.id}
              option={option}
              selected={pickerStore.isOptionSelected(option)}
              onSelect={() => choose(option)}
            />
          ))}
        </SeparatedList>
      </InputFieldGroup>
      {picker.parameters && askedOption && (
        <ProductPickerInputsModal
          {...questions}
          pickerStore={pickerStore}
          parameters={picker.parameters}
          option={askedOption}
          onSave={() => pickerStore.selectOption(askedOption)}
          Field={Field}
        />
      )}
    </Block>
  )
})

function FormHeading({ text }: { text: string }) {
  return (
    <Block marginBottom="small">
      <Title.std>{text}</Title.std>
    </Block>
  )
}

/**
 * The option serves for the title only; onSave takes no argument, as the caller already knows
 * which option was asked about.
 */
interface ProductPickerInputsModalProps extends ModalProps, NestedFormProps {
  pickerStore: ProductPickerStore
  parameters: FormParameter[]
  option: ProductOption
  onSave: () => void
}

/**
 * The fields get the picker's own formStore and not a copy. Answers given here are therefore in
 * the store before Confirm is pressed, and closing the modal without it leaves them there with the
 * selection unchanged.
 */
const ProductPickerInputsModal = observer(function ProductPickerInputsModal({
  pickerStore: { formStore },
  parameters,
  option,
  onSave,
  Field,
  ...modal
}: ProductPickerInputsModalProps) {
  // Confirm depends on valuesOk, which is read during the render, so the observer around this
  // component updates the button as the answers change.
  return (
    <FieldModal
      {...modal}
      title={option.name}
      buttonText={t('Forms - Input - Product choice - Confirm picker parameters', 'Confirm')}
      disabled={!formStore.valuesOk}
      onPress={() => {
        modal.hideModal()
        onSave()
      }}
    >
      <ContentScroller hasHorizontalPadding={false} keyboardShouldPersistTaps="handled">
        <InputFieldGroup>
          {parameters.map(parameter => (
            <Field key={parameter.id} parameter={parameter} formStore={formStore} />
          ))}
        </InputFieldGroup>
      </ContentScroller>
    </FieldModal>
  )
})
