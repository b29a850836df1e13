/*
 * Builds the choices and short texts by which guests are picked and named. getGuestOptions puts
 * the entry for a new guest ahead of the saved ones and describes each of those with nameWithTitle
 * and getSubtext. The lists are functions rather than constants, so that t runs on each call and
 * can answer in the language of that moment.
 */
import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { t } from 'i18next'
import { keycardEntryOf, type ShopParty } from './guestFormData'

interface GuestOption {
  id: string
  title: string
  subtext?: string
  infoText?: string
}

/**
 * Stands among the party ids in getGuestOptions, so no saved guest may have it as an id.
 */
export const NEW_GUEST_ID = 'new'

export const defaultGuestOptions = (): GuestOption[] => [
  { id: NEW_GUEST_ID, title: t('Product Variant Card - Guest select - new guest label', 'New guest') },
]

export const titleOptions = (): GuestOption[] => [
  { id: 'mr', title: t('Product Variant Card - Title labels - title mr', 'Mr.') },
  { id: 'mrs', title: t('Product Variant Card - Title labels - title mrs', 'Mrs.') },
]

export const keyCardOptions = (): GuestOption[] => [
  {
    id: 'no',
    title: t(
      'Product Variant Card - Keycard radio info - info section title no keycard',
      "I don't have a keycard",
    ),
    subtext: t(
      'Product Variant Card - Keycard radio info - info section subtext surcharge',
      '+ CHF 10.00 new card surcharge',
    ),
    infoText: t(
      'Product Variant Card - Keycard radio info - info section text',
      'New keycard will be issued. Pick-up at any gates, location info, etc.',
    ),
  },
  {
    id: 'yes',
    title: t(
      'Product Variant Card - Keycard radio info - info section title have keycard',
      'I have a keycard',
    ),
    subtext: t('Product Variant Card - Keycard radio info - info section subtext free', 'free'),
  },
]

/** With a blank at its end, so that the name can follow whether there is a title or not. */
export function translateTitle(title?: string | null) {
  if (title === 'mr') return `${t('Product Variant Card - Title labels - title mr', 'Mr.')} `
  if (title === 'mrs') return `${t('Product Variant Card - Title labels - title mrs', 'Mrs')} `
  return ''
}

type Named = Partial<Pick<ShopParty, 'title' | 'firstName' | 'lastName'>>

/**
 * Title 'mr' with the names 'A' and 'B' gives 'Mr. A B'. A missing name becomes empty text, but
 * the blank between the names stays.
 */
export const nameWithTitle = ({ title, firstName, lastName }: Named) =>
  `${translateTitle(title)}${firstName ?? ''} ${lastName ?? ''}`

/**
 * Drops whichever part is missing. With neither, the joined text is empty and becomes undefined,
 * so the option has no subtext at all.
 */
export const getSubtext = (dateOfBirth?: string, keycard?: string | null) =>
  [dateOfBirth, keycard && `Keycard ${keycard}`].filter(Boolean).join('\n') || undefined

/**
 * As long as parties is undefined there is no option, not even the new guest; an empty list gives
 * the new guest alone.
 */
export const getGuestOptions = (parties?: ShopParty[]): GuestOption[] =>
  parties
    ? [
        ...defaultGuestOptions(),
        ...parties.map(party => ({
          id: party.id,
          title: nameWithTitle(party),
          subtext: getSubtext(formatDateWithTimezone(party.dateOfBirth), keycardEntryOf(party)?.value),
        })),
      ]
    : []
