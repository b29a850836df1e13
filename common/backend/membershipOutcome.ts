interface Outcome {
  __typename: string
}

type ErrorOf<Result extends Outcome> = Extract<Result, { __typename: `${string}Error` }>

type Texts<Result extends Outcome> = {
  [Name in ErrorOf<Result>['__typename']]?: (error: Extract<Result, { __typename: Name }>) => string
}

/**
 * Tells how a claim or a redemption ended: with its success, or with the text to show. The backend may refuse for
 * reasons that we do not know yet, and may give no outcome at all; both have the general text.
 */
export function membershipOutcome<Result extends Outcome>(
  outcome: Result | null | undefined,
  texts: Texts<Result>,
  generalText: string,
):
  | { success: Exclude<Result, ErrorOf<Result>>; failure?: undefined }
  | { success?: undefined; failure: string } {
  if (outcome && !outcome.__typename.endsWith('Error')) {
    return { success: outcome as Exclude<Result, ErrorOf<Result>> }
  }
  const text = outcome && (texts as Record<string, (error: Result) => string>)[outcome.__typename]
  return { failure: text ? text(outcome) : generalText }
}
