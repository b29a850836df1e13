import type { Answer } from '../answers/formAnswers'
import type { FormParameter } from '../FormParameter'

/** What the field of every type of parameter is given. */
export interface FieldProps<Parameter extends FormParameter> {
  parameter: Parameter
  value: Answer<Parameter>
  onSave: (answer: Answer<Parameter>) => void
  /** Leaves out the line below the row. */
  last?: boolean
}
