/*
 * Chooses the input for a parameter by its type name and ties it to the form store. Values are
 * read from the store during rendering, so the observer redraws the field when an answer changes,
 * whoever changed it. Answers go back through onSave, which writes them under the parameter's id.
 */
import { observer } from 'mobx-react-lite'
import type { FunctionComponent } from 'react'
import type { Answer } from './answers/formAnswers'
import { BooleanField } from './choices/BooleanField'
import { ImageField } from './choices/ImageField'
import { IntegerField } from './choices/IntegerField'
import { PartyField } from './choices/PartyField'
import { SingleChoiceField } from './choices/SingleChoiceField'
import { DateAndNumberOfDaysPickerField } from './dates/DateAndNumberOfDaysPickerField'
import { DateRangeField } from './dates/DateRangeField'
import type { FormParameter } from './FormParameter'
import type { FormStore } from './FormStore'
import { LocationField } from './location/LocationField'
import { ProductChoiceField } from './products/ProductChoiceField'
import {
  DecimalField,
  EmailAddressField,
  LongTextField,
  PhoneNumberField,
  ShortTextField,
} from './text/textFields'

interface InputParameterFieldProps {
  parameter: FormParameter
  formStore: FormStore
  /** Only a switch leaves out its line for it. */
  last?: boolean
  /** After each new answer; not when dates are cleared. */
  onChange?: () => void
}

/** The field for a parameter's type, wired to the form's store. */
export const InputParameterField: FunctionComponent<InputParameterFieldProps> = observer(
  function ParameterField({ parameter, formStore, last, onChange }) {
    // The store is written first, so onChange already finds the new answer there.
    const onSave = (answer: Answer) => {
      formStore.setValue(parameter.id, answer)
      onChange?.()
    }
    // Generic, so that each case below gets a value typed for its own kind of parameter.
    const wired = <Parameter extends FormParameter>(parameter: Parameter) => ({
      parameter,
      value: formStore.getValue(parameter),
      onSave,
    })

    switch (parameter.__typename) {
      case 'ShortTextParameter':
        return <ShortTextField {...wired(parameter)} />
      case 'LongTextParameter':
        return <LongTextField {...wired(parameter)} />
      case 'EmailAddressParameter':
        return <EmailAddressField {...wired(parameter)} />
      case 'PhoneNumberParameter':
        return <PhoneNumberField {...wired(parameter)} />
      case 'DecimalParameter':
        return <DecimalField {...wired(parameter)} />
      case 'IntegerParameter':
        return <IntegerField {...wired(parameter)} />
      case 'LocationParameter':
        return <LocationField {...wired(parameter)} />
      case 'ProductChoiceParameter':
        // Passed as a prop, because importing this component in ProductChoiceField would make the
        // two modules import each other.
        return <ProductChoiceField {...wired(parameter)} Field={InputParameterField} />
      case 'PartyParameter':
        // Gets no value, so an answer set elsewhere does not reach this field through its props.
        return <PartyField parameter={parameter} onSave={onSave} />
      case 'ImageParameter':
        return <ImageField parameter={parameter} onSave={base64Payload => onSave({ base64Payload })} />
      case 'DateRangeParameter': {
        // Any other display title gets the plain range field. Both take the same props.
        const asksForNumber = parameter.displayTitle === 'DateAndNumberOfDaysPicker'
        const DateField = asksForNumber ? DateAndNumberOfDaysPickerField : DateRangeField
        return (
          <DateField {...wired(parameter)} onClearDatesPress={() => formStore.setValue(parameter.id, null)} />
        )
      }
      case 'SingleChoiceParameter': {
        // Exactly one value makes a switch. An empty list, or two values and more, goes to the
        // ordinary choice field.
        const [onlyValue, anotherValue] = parameter.values
        if (!onlyValue || anotherValue) return <SingleChoiceField {...wired(parameter)} />
        return (
          <BooleanField
            parameter={{ ...parameter, __typename: 'BooleanParameter' }}
            value={formStore.getValue(parameter) !== null}
            onToggle={isOn => onSave(isOn ? onlyValue : null)}
            last={last}
          />
        )
      }
      default:
        // Booleans and times have no field.
        return null
    }
  },
)
