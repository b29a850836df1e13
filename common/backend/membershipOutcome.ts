interface Outcome {
  __typename: string
  message?: string
}

type ErrorOf<Result extends Outcome> = Extract<Result, { __typename: `${string}Error` }>
type Success<Result extends Outcome> = Exclude<Result, ErrorOf<Result>>
type ErrorTexts<Result extends Outcome> = {
  [Name in ErrorOf<Result>['__typename']]?: (refusal: Extract<Result, { __typename: Name }>) => string
}

/**
 * Tells how a claim or a redemption ended: with its success, or with the text to show. The backend may refuse for
 * reasons that we do not know yet, in its own words. Without any, and without an outcome, the general text has to do.
 */
export function membershipOutcome<Result extends Outcome>(
  outcome: Result | null | undefined,
  errorTexts: ErrorTexts<Result>,
  generalText: string,
): { success: Success<Result>; failure?: undefined } | { success?: undefined; failure: string } {
  if (!outcome) return { failure: generalText }
  if (!outcome.__typename.endsWith('Error')) return { success: outcome as Success<Result> }
  const textOf = errorTexts as Record<string, ((refusal: Result) => string) | undefined>
  return { failure: textOf[outcome.__typename]?.(outcome) ?? (outcome.message || generalText) }
}
