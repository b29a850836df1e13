/*
 * Draws a row for one group member, with an icon, name, date of birth and keycard number, and on
 * request a remove button or a switch. Pressing the row hands the member to the caller, while the
 * switch and the button act on partyMemberStore directly. The row does not observe the store:
 * whether it is selected comes in as a prop, so the parent has to render it again after a toggle.
 */
import { convertTimeToCustomFormat } from 'common/base/dateTime/dateLabels'
import { fullName } from 'common/base/texts'
import { CircleIcon } from 'common/components/blocks/CircleIcon'
import { IconButton } from 'common/components/buttons/IconButton'
import { PlatformSwitch } from 'common/components/forms/PlatformSwitch'
import { Block, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import type { PartyMember } from './PartyMember'
import { getPartyMemberTypeFromParty } from './partyMemberTypes'

export const MEMBER_CIRCLE_SIZE = 45

interface PartyMemberListItemProps {
  partyMember: PartyMember
  canRemove?: boolean
  canToggle?: boolean
  /**
   * Required even without a switch, though it shows only when canToggle is set.
   */
  selected: boolean
  onPress: (partyMember: PartyMember) => void
}

/** The controls stand beside what is pressed: inside it, screen readers would not reach them. */
export function PartyMemberListItem({
  partyMember,
  canRemove,
  canToggle,
  selected,
  onPress,
}: PartyMemberListItemProps) {
  // The config is built anew at each read, so it is taken once here and used for both arguments
  // below. togglePartyMember can be pulled off the store because it is an arrow function and keeps
  // its this.
  const { config, togglePartyMember } = useProfileContext().partyMemberStore
  const { icon } = getPartyMemberTypeFromParty(partyMember, config.memberTypes, config.defaultMemberType)
  // Both may be null: without a date its line is dropped, while a missing keycard keeps the line
  // and says so.
  const { id, dateOfBirth, keycard } = partyMember

  return (
    <Row alignItems="center" paddingRight="small">
      <TouchableRow flex={1} alignItems="center" padding="small" onPress={() => onPress(partyMember)}>
        <CircleIcon name={icon} size={MEMBER_CIRCLE_SIZE} />
        <Block flex={1} marginLeft="small">
          <Body.std fontWeight="semi" numberOfLines={1}>
            {fullName(partyMember)}
          </Body.std>
          {!!dateOfBirth && (
            <Body.std color="gray4" numberOfLines={1}>
              {convertTimeToCustomFormat(dateOfBirth, 'L')}
            </Body.std>
          )}
          <Body.small color="gray4" numberOfLines={1}>
            {keycard?.displayNumber ?? t('Party Member - List item - No keycard label', 'No keycard')}
          </Body.small>
        </Block>
      </TouchableRow>
      {canRemove && <PartyMemberRemoveButton partyMember={partyMember} />}
      {canToggle && (
        <PlatformSwitch
          aria-label={fullName(partyMember)}
          value={selected}
          onValueChange={() => togglePartyMember(id)}
        />
      )}
    </Row>
  )
}

/**
 * The busy state belongs to the button, so removing one member does not block the buttons of the
 * others. The store drives it through setRemoving: true once the guest confirms, false again if
 * the removal fails. While it is true the button is disabled, which stops a second request for the
 * same member.
 */
function PartyMemberRemoveButton({ partyMember }: { partyMember: PartyMember }) {
  const { partyMemberStore } = useProfileContext()
  const [isRemoving, setRemoving] = useState(false)
  return (
    <IconButton
      icon="cancel-circle"
      color="red2"
      label={t('Party Member - List item - Remove label', 'Remove {{name}}', { name: fullName(partyMember) })}
      loading={isRemoving}
      disabled={isRemoving}
      onPress={() => partyMemberStore.onPressRemovePartyMember(partyMember, setRemoving)}
    />
  )
}
