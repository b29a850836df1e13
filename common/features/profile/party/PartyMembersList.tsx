/*
 * Lists the group members held by the profile store, with pull to refresh and a last row for
 * adding someone. Pressing a row puts its member into `edited` and opens the one modal that the
 * rows share. What the modal saves goes back to the store as an update or a new member, and the
 * list shows the result from there.
 */
import { logError } from 'common/base/logger'
import { DashedCircle } from 'common/components/avatars/DashedCircle'
import { Block, BorderTopContainer, ItemSeparator } from 'common/components/layout'
import { PullToRefresh } from 'common/components/PullToRefresh'
import { TouchableRow } from 'common/components/touchables'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useModalProps } from 'common/core/hooks/state'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useState } from 'react'
import { FlatList } from 'react-native'
import type { PartyMember, PartyMemberInput } from './PartyMember'
import { PartyMemberEditModal } from './PartyMemberEditModal'
import { MEMBER_CIRCLE_SIZE, PartyMemberListItem } from './PartyMemberListItem'

/**
 * `canToggle` and `canRemove` reach the rows untouched through `controls`. A new prop that is not
 * meant for the rows has to be taken out by name, as `ListHeader` is.
 */
interface PartyMembersListProps {
  ListHeader?: ComponentType
  canToggle?: boolean
  canRemove?: boolean
}

export const PartyMembersList = observer(function PartyMembersList({
  ListHeader,
  ...controls
}: PartyMembersListProps) {
  const { partyMemberStore } = useProfileContext()
  // Read during this render so that the observer tracks it; FlatList calls `renderItem` later,
  // outside that tracking. It is also the `extraData`, because a changed selection can leave
  // `data` the same and FlatList would then keep the old rows.
  const selectedIds = partyMemberStore.selectedPartyMemberIds
  const [showModal, modal] = useModalProps()
  // Null means that the modal is for a new member, and `save` chooses between creating and
  // updating by it.
  const [edited, setEdited] = useState<PartyMember | null>(null)

  function edit(member: PartyMember | null) {
    setEdited(member)
    showModal()
  }

  // The modal closes only when the store answers true. After a refused change it stays open, so
  // the guest can try again.
  async function save(input: PartyMemberInput) {
    const isSaved = await (edited
      ? partyMemberStore.updatePartyMember(edited, input)
      : partyMemberStore.createPartyMember(input))
    if (isSaved) modal.hideModal()
  }

  return (
    <>
      <FlatList
        data={partyMemberStore.partyMembers}
        extraData={selectedIds}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <PartyMemberListItem
            {...controls}
            partyMember={item}
            selected={selectedIds.includes(item.id)}
            onPress={edit}
          />
        )}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={ListHeader}
        ListFooterComponent={<PartyMemberAddNewButton onPress={() => edit(null)} />}
        refreshControl={
          <PullToRefresh
            refreshing={partyMemberStore.isRefreshing}
            onRefresh={() => partyMemberStore.refreshPartyMembers().catch(logError)}
          />
        }
      />
      <PartyMemberEditModal {...modal} partyMember={edited} onHide={() => setEdited(null)} onSave={save} />
    </>
  )
})

/**
 * Takes its circle size from the member rows, so both stay in line when that size changes.
 */
function PartyMemberAddNewButton({ onPress }: { onPress: () => void }) {
  return (
    <BorderTopContainer>
      <TouchableRow alignItems="center" padding="small" onPress={onPress}>
        <DashedCircle size={MEMBER_CIRCLE_SIZE}>
          <KavuIcon name="user-add" style={{ fontSize: 20 }} />
        </DashedCircle>
        <Block flex={1} marginLeft="small">
          <Body.std fontWeight="semi">
            {t('Party Member - Add new member - Button text', 'Add someone new')}
          </Body.std>
        </Block>
      </TouchableRow>
    </BorderTopContainer>
  )
}
