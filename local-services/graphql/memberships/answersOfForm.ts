/*
 * Brings the answers of a form, which arrive as one list for each kind of input, into a single
 * list in the order of the form's fields. Each answer is tagged with a type name for its kind and
 * given the title of the field with the same id. The kinds are gathered one after another and
 * sorted at the end, so the order of the lists in the code matters only for ties.
 */
import type { Localized } from '../Localized'
import type { Definition } from './definitions'

/**
 * The type name decides which value fields are present. The title is undefined if the definition
 * has no field with that id.
 */
export type UserInput = { id: string; title: Localized | undefined } & (
  | { __typename: 'StringUserInput'; value: string | Localized | undefined }
  | { __typename: 'IntegerUserInput' | 'FloatUserInput'; value: number }
  | { __typename: 'BooleanUserInput'; value: boolean }
  | { __typename: 'DateRangeUserInput'; startDate: string; endDate: string }
  | { __typename: 'LocationUserInput'; latitude: number; longitude: number }
)

interface Answer<Value> {
  /**
   * The id of the field, not of the answer; it links the answer to the definition.
   */
  id: string
  value: Value
}
/**
 * Null and undefined both count as no answers.
 */
type Answers<Value> = Answer<Value>[] | null | undefined

/** A form's answers as the app sends them, by kind. Pictures are looked at once and not kept. */
export interface FormInput {
  dateRangeInputs: Answers<{ startDate: string; endDate: string }>
  /**
   * Decimals arrive as text and become numbers below.
   */
  decimalInputs?: Answers<string>
  emailAddressInputs?: Answers<string>
  integerInputs?: Answers<number>
  locationInputs?: Answers<{ latitude: number; longitude: number }>
  longTextInputs?: Answers<string>
  phoneNumberInputs?: Answers<string>
  shortTextInputs?: Answers<string>
  /**
   * Carries only the id of the choice; its label is looked up in the definition.
   */
  singleChoiceInputs?: Answers<{ id: string }>
  booleanInputs?: Answers<boolean>
}

/** In the form's order, each with the title of its field. */
export function answersOfForm(form: FormInput, { inputFields }: Definition): UserInput[] {
  const field = (id: string) => inputFields.find(parameter => parameter.id === id)
  const common = ({ id }: Answer<unknown>) => ({ id, title: field(id)?.name })
  // Four kinds of input that all end up as StringUserInput.
  const texts = [form.shortTextInputs, form.longTextInputs, form.emailAddressInputs, form.phoneNumberInputs]
  const chosen = ({ id, value }: Answer<{ id: string }>) => {
    const parameter = field(id)
    if (parameter?.__typename !== 'SingleChoiceParameter') return undefined
    // The label in both languages is stored, so the answer stays readable without the definition.
    // It is undefined if the field is of another kind or has no such choice.
    return parameter.values.find(choice => choice.id === value.id)?.label
  }

  const answers: UserInput[] = [
    ...texts.flatMap(list =>
      each(list, answer => ({
        __typename: 'StringUserInput' as const,
        ...common(answer),
        value: answer.value,
      })),
    ),
    ...each(form.singleChoiceInputs, answer => ({
      __typename: 'StringUserInput' as const,
      ...common(answer),
      value: chosen(answer),
    })),
    ...each(form.integerInputs, answer => ({
      __typename: 'IntegerUserInput' as const,
      ...common(answer),
      value: answer.value,
    })),
    ...each(form.decimalInputs, answer => ({
      __typename: 'FloatUserInput' as const,
      ...common(answer),
      value: Number(answer.value),
    })),
    ...each(form.booleanInputs, answer => ({
      __typename: 'BooleanUserInput' as const,
      ...common(answer),
      value: answer.value,
    })),
    ...each(form.dateRangeInputs, answer => ({
      __typename: 'DateRangeUserInput' as const,
      ...common(answer),
      ...answer.value,
    })),
    ...each(form.locationInputs, answer => ({
      __typename: 'LocationUserInput' as const,
      ...common(answer),
      ...answer.value,
    })),
  ]
  // Fields the definition does not have get -1 and therefore come first.
  const position = ({ id }: UserInput) => inputFields.findIndex(parameter => parameter.id === id)
  return answers.sort((a, b) => position(a) - position(b))
}

const each = <Value, Result>(answers: Answers<Value>, map: (answer: Answer<Value>) => Result) =>
  (answers ?? []).map(map)
