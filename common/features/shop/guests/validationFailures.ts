import type { ShopValidationFailureFragment } from 'common/backend/operations.generated'
import { t } from 'i18next'

export type ValidationFailure = ShopValidationFailureFragment

export interface ValueWithValidationFailures {
  value?: string
  validationFailures: ValidationFailure[]
}

type Form = Record<string, ValueWithValidationFailures>

export const withNoValidationFailures = (value?: string | null): ValueWithValidationFailures => ({
  value: value ?? undefined,
  validationFailures: [],
})

/** The same values, each with exactly the failures that are named for it. */
export const withValidationFailures = <Fields extends Form>(
  form: Fields,
  failuresOf: (fieldId: string) => ValidationFailure[],
) =>
  Object.fromEntries(
    Object.entries(form).map(([id, { value }]) => [id, { value, validationFailures: failuresOf(id) }]),
  ) as Fields

export const failureThatSays = (message: string): ValidationFailure => ({
  __typename: 'ShopValidationFailure',
  message,
  context: null,
  additionalInfo: null,
})

/** The backend names a text of the app, or says it itself. */
export const failureText = ({ message, context }: ValidationFailure) => t(message, { replace: context ?? {} })

export const hasNoValidationFailures = (form: Form) =>
  Object.values(form).every(({ validationFailures }) => validationFailures.length === 0)
