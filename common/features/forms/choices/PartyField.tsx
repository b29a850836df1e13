import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useModalProps } from 'common/core/hooks/state'
import { PartySelectModal } from 'common/features/profile/party/PartySelectModal'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import type { PartyParameter } from '../FormParameter'
import type { FieldProps } from '../rows/FieldProps'
import { InputField } from '../rows/InputField'
import { partySummary } from './partySummary'

/** Answers with the members that are switched on in the guest's group. */
export const PartyField = observer(function PartyField({
  parameter,
  onSave,
  last,
}: Omit<FieldProps<PartyParameter>, 'value'>) {
  const { selectedPartyMembers } = useProfileContext().partyMemberStore
  const [open, modal] = useModalProps()

  // The group may arrive, or change, while the form is open.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new closure alone is no new answer
  useEffect(() => {
    const members = selectedPartyMembers?.map(({ id, firstName, lastName, dateOfBirth }) => ({
      id,
      firstName,
      lastName,
      dateOfBirth,
    }))
    onSave(members ? { members } : null)
  }, [selectedPartyMembers])

  return (
    <>
      <InputField
        name={parameter.name}
        required={parameter.required}
        value={partySummary(selectedPartyMembers ?? [], parameter)}
        placeholder={t('Shop Product - Checkout - Select guests', 'Select guests')}
        onPress={open}
        last={last}
      />
      <PartySelectModal {...modal} />
    </>
  )
})
