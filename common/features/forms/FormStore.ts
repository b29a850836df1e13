import { type AutofillSource, getFormProfileStoreRef } from 'common/core/contexts/formProfileStoreRef'
import { action, computed, observableRef, observableShallow } from 'mobx'
import { type Answer, getInitialValue } from './answers/formAnswers'
import {
  createFormInputs,
  type FormInput,
  type FormInputs,
  getInputKeyForParameter,
  mapInputForParameter,
  mapValueForParameter,
  type SimpleInput,
} from './answers/formInputs'
import { isValidValue } from './answers/validity'
import type { FormParameter, SingleChoiceValue } from './FormParameter'

/** The guest's answers to one open form. */
export class FormStore {
  @observableRef accessor parameters: FormParameter[] | undefined
  /** Null is an answer that the guest has emptied: it hides the initial one. */
  @observableShallow accessor values = new Map<string, Answer>()
  @observableRef accessor profileStoreRef: AutofillSource | null = null

  constructor(parameters?: FormParameter[], initialInputs?: FormInputs | null) {
    this.parameters = parameters
    for (const input of Object.values<FormInput[] | null>(initialInputs ?? {}).flat()) {
      const parameter = input && this.findParameter(input.id)
      if (parameter) this.values.set(input.id, mapInputForParameter(parameter, input))
    }
  }

  /** Autofill writes into the parameters, so hand over copies of what the backend sent. The answers stay. */
  @action setParameters(parameters: FormParameter[]) {
    for (const parameter of parameters) this.setAutofillValue(parameter)
    // A new list also when the records are the same: their initial answers may have changed.
    this.parameters = [...parameters]
  }

  @action setAutofillValue(parameter: FormParameter | null) {
    if (parameter?.__typename !== 'ShortTextParameter' && parameter?.__typename !== 'EmailAddressParameter')
      return
    if (!parameter.autofill || !this.profileStoreRef) return
    const profile = this.profileStoreRef.profile as Record<string, unknown> | null | undefined
    const text = profile?.[parameter.autofill]
    parameter.initialStringValue = typeof text === 'string' ? text : null
  }

  getValue<Parameter extends FormParameter>(parameter: Parameter) {
    const ownParameter = this.findParameter(parameter.id) ?? parameter
    const answer = this.values.has(parameter.id)
      ? this.values.get(parameter.id)
      : getInitialValue(ownParameter)
    return (answer ?? null) as Answer<Parameter>
  }

  @action setValue(id: string, answer: Answer) {
    this.values.set(id, answer)
  }

  /** Every field shows its initial answer again. */
  @action clearValues() {
    this.values = new Map()
  }

  /** Whether the form is complete. An empty text is no answer. */
  @computed get valuesOk() {
    return !!this.parameters?.every(parameter => {
      const answer = this.getValue(parameter)
      const isAnswered = answer !== null && answer !== ''
      return isAnswered
        ? isValidValue(answer, parameter)
        : !parameter.required || isValidValue(null, parameter)
    })
  }

  @computed get formInputs(): FormInputs {
    const groups = createFormInputs()
    for (const parameter of this.parameters ?? []) {
      const key = getInputKeyForParameter(parameter)
      const answer = mapValueForParameter(parameter, this.getValue(parameter))
      if (!key || answer === null) continue
      const value = key === 'singleChoiceInputs' ? { id: (answer as SingleChoiceValue).id } : answer
      groups[key].push({ id: parameter.id, nameId: parameter.nameId, value })
    }
    return Object.fromEntries(Object.entries(groups).filter(([, inputs]) => inputs.length > 0))
  }

  /** The texts and single choices as one flat list. */
  @computed get simpleInputs(): SimpleInput[] {
    const { shortTextInputs = [], longTextInputs = [], phoneNumberInputs = [] } = this.formInputs
    const texts = [...shortTextInputs, ...longTextInputs, ...phoneNumberInputs]
    const choices = (this.formInputs.singleChoiceInputs ?? []).map(input => {
      const parameter = this.findParameter(input.id)
      const chosen = parameter && (this.getValue(parameter) as SingleChoiceValue)
      return { ...input, value: chosen?.label ?? null, valueId: input.value.id ?? null }
    })
    return [...texts.map(input => ({ ...input, valueId: null })), ...choices]
  }

  @computed get formattedInputValues() {
    return this.simpleInputs.map(({ nameId, value }) => `${nameId}: ${value}`).join('\n')
  }

  private findParameter(id: string) {
    return this.parameters?.find(parameter => parameter.id === id)
  }
}

/** An empty form that fills names and addresses in from the guest's profile once it gets its parameters. */
export function createFormStoreWithProfileRef() {
  const store = new FormStore([])
  store.profileStoreRef = getFormProfileStoreRef()
  return store
}
