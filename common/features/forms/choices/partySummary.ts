import { getPartyMemberType } from 'common/features/profile/party/partyMemberTypes'
import { t } from 'i18next'
import type { Party } from '../answers/formAnswers'
import type { PartyParameter } from '../FormParameter'

/** More of them do not fit into the row. */
const MAX_NAMED_TYPES = 2

/** "2 × Adult, 1 × Child"; null when there is nobody to name. */
export function partySummary(members: Party['members'], { memberTypes, defaultMemberType }: PartyParameter) {
  const typeIds = members.map(member => getPartyMemberType(member, memberTypes, defaultMemberType).id)
  const counts = memberTypes
    .map(({ id, shortName }) => ({ shortName, count: typeIds.filter(typeId => typeId === id).length }))
    .filter(({ count }) => count > 0)
  if (counts.length > MAX_NAMED_TYPES) {
    return t('Shop Product - Checkout - N guests', '{{count}} guests', { count: members.length })
  }
  return counts.map(({ count, shortName }) => `${count} × ${shortName}`).join(', ') || null
}
