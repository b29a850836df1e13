/*
 * Holds the draft of a product choice as MobX state, with one store for each picker, in which the
 * selected option and the answers to the picker's questions are kept apart. Completeness and the
 * selections to save are computed from these stores, so they follow each change of an option or an
 * answer.
 */
import { action, computed, observable, observableShallow } from 'mobx'
import type { ProductChoiceSelection } from '../answers/formAnswers'
import type { ProductChoiceParameter, ProductOption, ProductPicker } from '../FormParameter'
import { FormStore } from '../FormStore'

export class ProductPickerStore {
  /** Null for the row that selects nothing. */
  @observable accessor selectedOptionId: string | null = null
  /** Belongs to the picker: its answers stay when the option changes. */
  readonly formStore: FormStore

  constructor(
    readonly picker: ProductPicker,
    selection?: ProductChoiceSelection | null,
  ) {
    // The saved answers are taken over here, before it is known whether the saved option still
    // exists.
    this.formStore = new FormStore(picker.parameters ?? [], selection?.inputs)
  }

  get isNullOptionSelected() {
    return this.selectedOptionId === null
  }

  isOptionSelected(option: ProductOption) {
    return this.selectedOptionId === option.id
  }

  @action selectOption(option: ProductOption) {
    this.selectedOptionId = option.id
  }

  @action deselectOption() {
    this.selectedOptionId = null
  }

  /**
   * The answers are part of the result only while an option is selected; deselecting hides them
   * without erasing them.
   */
  @computed get selection(): ProductChoiceSelection | null {
    if (this.selectedOptionId === null) return null
    return { pickerId: this.picker.id, optionId: this.selectedOptionId, inputs: this.formStore.formInputs }
  }
}

/** What the guest has picked but not saved yet. */
export class ProductChoiceStore {
  @observableShallow accessor pickerStores = new Map<string, ProductPickerStore>()

  /**
   * The stores are added in the order of the pickers, and a Map keeps that order, so the
   * selections come out in it too. If several selections name the same picker, the first one
   * counts.
   */
  constructor({ pickers }: ProductChoiceParameter, selections?: ProductChoiceSelection[] | null) {
    for (const picker of pickers) {
      const selection = selections?.find(({ pickerId }) => pickerId === picker.id)
      const pickerStore = new ProductPickerStore(picker, selection)
      this.pickerStores.set(picker.id, pickerStore)
      // An option that is no longer offered is not found, and its picker stays on null.
      const option = picker.options.find(({ id }) => id === selection?.optionId)
      if (option) pickerStore.selectOption(option)
    }
  }

  getPickerStore(picker: ProductPicker) {
    // A picker without a store gets an empty one, which is kept so that later calls return the
    // same object.
    const pickerStore = this.pickerStores.get(picker.id) ?? new ProductPickerStore(picker)
    if (!this.pickerStores.has(picker.id)) this.pickerStores.set(picker.id, pickerStore)
    return pickerStore
  }

  /** An answer that a chosen option needs may have been emptied since. */
  @computed get isComplete() {
    // A picker on none is not asked for its answers, so a choice with each picker on none is
    // complete.
    return [...this.pickerStores.values()].every(
      ({ isNullOptionSelected, formStore }) => isNullOptionSelected || formStore.valuesOk,
    )
  }

  @computed get selections() {
    // Null becomes an empty list, which flatMap drops: of two pickers with one on none, a single
    // selection remains.
    return [...this.pickerStores.values()].flatMap(({ selection }) => selection ?? [])
  }
}
