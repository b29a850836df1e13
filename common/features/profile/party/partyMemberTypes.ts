/*
 * Defines the standard age classes and finds the one that fits a date of birth. The classes are
 * built by functions, so their names are translated at each call and not once at import.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { t } from 'i18next'
import type { MomentInput } from 'moment-timezone'

/** An age class. One that lacks either bound can only be the default. */
export interface PartyMemberType {
  id: string
  fullName: string
  shortName: string
  minimumAge: number | null
  maximumAge: number | null
  icon: IconGlyphName
}

export const standardChildType = (): PartyMemberType => ({
  id: 'standard-child',
  fullName: t('Party Member - Member type name (full) - Child', 'Child'),
  shortName: t('Party Member - Member type name (short) - Child', 'Child'),
  minimumAge: 6,
  maximumAge: 12,
  icon: 'person',
})

export const standardTeenType = (): PartyMemberType => ({
  id: 'standard-teen',
  fullName: t('Party Member - Member type name (full) - Teen', 'Teen'),
  shortName: t('Party Member - Member type name (short) - Teen', 'Teen'),
  minimumAge: 13,
  maximumAge: 17,
  icon: 'person',
})

export const standardAdultType = (): PartyMemberType => ({
  id: 'standard-adult',
  fullName: t('Party Member - Member type name (full) - Adult', 'Adult'),
  shortName: t('Party Member - Member type name (short) - Adult', 'Adult'),
  minimumAge: 18,
  maximumAge: null,
  icon: 'person',
})

/**
 * The adult class has no upper bound, so the search below passes over it; adults get it because it
 * is also the default that the standard configuration names.
 */
export const standardPersonTypes = () => [standardChildType(), standardTeenType(), standardAdultType()]

export function getPartyMemberType(
  { dateOfBirth }: { dateOfBirth?: string | null },
  memberTypes: PartyMemberType[],
  defaultMemberType: PartyMemberType,
  referenceDate?: MomentInput,
) {
  if (!dateOfBirth) return defaultMemberType
  // Counts completed years. Born on 2013-03-16, a member is 12 on 2026-03-15 and 13 a day later.
  // Without a reference date the age is that of today.
  const age = momentTz(referenceDate).diff(momentTz(dateOfBirth), 'years')
  // Both bounds are inclusive, so a member of 12 is a child and one of 13 a teen.
  const fits = ({ minimumAge, maximumAge }: PartyMemberType) =>
    minimumAge && maximumAge && minimumAge <= age && age <= maximumAge
  return memberTypes.find(fits) ?? defaultMemberType
}

export const getPartyMemberTypeFromParty = getPartyMemberType
