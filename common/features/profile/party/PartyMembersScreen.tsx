/*
 * Shows the group as a page where members can be removed but not switched on or off, with the
 * loader in the header.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { t } from 'i18next'
import { PartyLoader } from './PartyLoader'
import { PartyMembersList } from './PartyMembersList'

export function PartyMembersScreen() {
  return (
    <BasicScreen title={t('Profile - Party members - Title', 'Group members')} RightComponent={PartyLoader}>
      <PartyMembersList canRemove />
    </BasicScreen>
  )
}
