/*
 * Turns the name of a failed outcome into the object a resolver returns for it, with a message in
 * English and German. Failures thus travel as ordinary data: the client tells them from a success
 * by `__typename`, as the tests do.
 */
import type { Localized } from '../Localized'

/**
 * Each key is sent as `__typename`, so it must be spelled exactly like the GraphQL type.
 * `satisfies` checks that each entry is a valid localized text but keeps the keys as literal
 * names, so `problem` accepts only names listed here and a misspelt one fails to compile.
 */
const problems = {
  MembershipCodeAlreadyClaimedError: {
    en: 'This code has been used already',
    de: 'Dieser Code wurde schon benutzt',
  },
  MembershipCodeEndDateMissingError: { en: 'The last day is missing', de: 'Der letzte Tag fehlt' },
  MembershipCodeDurationExceedsLimitError: { en: 'The stay is too long', de: 'Der Aufenthalt ist zu lang' },
  MembershipCodeOfflineForbiddenError: {
    en: 'You may not activate cards for guests',
    de: 'Du darfst keine Karten für Gäste aktivieren',
  },
  MembershipCodeInvalidDateError: {
    en: 'The card can’t be activated for these days',
    de: 'Für diese Tage lässt sich die Karte nicht aktivieren',
  },
  MembershipCodeNotFoundError: {
    en: 'We don’t know this code. Is every character right?',
    de: 'Diesen Code kennen wir nicht. Stimmt jedes Zeichen?',
  },
  MembershipInvalidQrPayloadError: { en: 'The code is not genuine', de: 'Der Code ist nicht echt' },
  MembershipUnauthorizedOfferRedemptionError: {
    en: 'You may not redeem offers',
    de: 'Du darfst keine Angebote einlösen',
  },
  MembershipNotActivatedError: {
    en: 'The card is not activated yet',
    de: 'Die Karte ist noch nicht aktiviert',
  },
  MembershipInactiveError: { en: 'The card is not active today', de: 'Die Karte ist heute nicht aktiv' },
  MembershipOfferUnavailableError: {
    en: 'The offer is not available today',
    de: 'Das Angebot gibt es heute nicht',
  },
  MembershipOfferAlreadyClaimedError: {
    en: 'The offer has been redeemed already',
    de: 'Das Angebot wurde schon eingelöst',
  },
} satisfies Record<string, Localized>

/** An outcome that is not a success. */
export const problem = <Name extends keyof typeof problems>(name: Name) => ({
  __typename: name,
  message: problems[name],
})
