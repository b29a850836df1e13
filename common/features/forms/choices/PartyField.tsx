import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useModalProps } from 'common/core/hooks/state'
import { PartySelectModal } from 'common/features/profile/party/PartySelectModal'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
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
  const { partyMemberStore } = useProfileContext()
  const [open, { isVisible, hideModal }] = useModalProps()

  const save = () => {
    const members = partyMemberStore.selectedPartyMembers?.map(
      ({ id, firstName, lastName, dateOfBirth }) => ({
        id,
        firstName,
        lastName,
        dateOfBirth,
      }),
    )
    onSave(members?.length ? { members } : null)
  }
  useEffectOnce(save)

  return (
    <>
      <InputField
        name={parameter.name}
        required={parameter.required}
        value={partySummary(partyMemberStore.selectedPartyMembers ?? [], parameter)}
        placeholder={t('Shop Product - Checkout - Select guests', 'Select guests')}
        onPress={open}
        last={last}
      />
      <PartySelectModal
        isVisible={isVisible}
        hideModal={() => {
          save()
          hideModal()
        }}
      />
    </>
  )
})
