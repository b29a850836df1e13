/*
 * Shows a full-screen form for adding a group member or editing an existing one. The modal passes
 * its props down to PartyMemberForm, which keeps the fields in local state and hands them to
 * onSave as one input when the guest saves. Nothing here closes the modal after a save: that is up
 * to the owner, who controls isVisible and supplies onSave.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { useSetter } from 'common/core/hooks/async'
import { useBoolean } from 'common/core/hooks/state'
import { isAndroid } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { useState } from 'react'
import { PartyMemberKeycardPicker } from '../keycard/picker/PartyMemberKeycardPicker'
import { DateOfBirthTextField } from './DateOfBirthTextField'
import { formatDateForEditing, formatDateForSaving, isValidDateOfBirth } from './dateOfBirth'
import type { PartyMember, PartyMemberInput } from './PartyMember'

interface FormProps {
  /** Null for a new one. */
  partyMember: PartyMember | null
  /**
   * Asks the owner to close; it serves the close button and the modal's own close request alike.
   */
  hideModal: () => void
  onSave: (input: PartyMemberInput) => Promise<unknown>
}

interface PartyMemberEditModalProps extends FormProps {
  isVisible: boolean
  /**
   * Handed to onModalHide, apart from hideModal: one asks for the closing, the other hears of it.
   */
  onHide: () => void
}

/** The form exists only while the modal is open, so each opening starts from the member as saved. */
export function PartyMemberEditModal({ isVisible, onHide, ...form }: PartyMemberEditModalProps) {
  // The member's id is the form's key. State takes its initial values only at mount, so without
  // the key a change of member would leave the former one's entries in the fields.
  return (
    <FullScreenModal
      isVisible={isVisible}
      onRequestClose={form.hideModal}
      onModalHide={onHide}
      avoidsKeyboard={isAndroid}
    >
      <DelayedRenderWrapper>
        <PartyMemberForm key={form.partyMember?.id} {...form} />
      </DelayedRenderWrapper>
    </FullScreenModal>
  )
}

function PartyMemberForm({ partyMember, hideModal, onSave }: FormProps) {
  const [firstName, setFirstName] = useState(partyMember?.firstName ?? '')
  const [lastName, setLastName] = useState(partyMember?.lastName ?? '')
  // Kept as the text being edited, not as the saved "YYYY-MM-DD"; formatDateForSaving turns it
  // back on save.
  const [date, setDate] = useState(formatDateForEditing(partyMember?.dateOfBirth ?? null))
  const [keycard, setKeycard] = useState(partyMember?.keycard ?? null)
  // Open at once for a new member, so that the choice of a keycard comes first. The state lives
  // here and not in the picker because the save button depends on it.
  const [isPickerOpen, openPicker, closePicker] = useBoolean(!partyMember)
  // An empty last name is saved as null, the way the member type expects a missing one.
  const [isSaving, save] = useSetter(() =>
    onSave({ firstName, lastName: lastName || null, dateOfBirth: formatDateForSaving(date), keycard }),
  )
  // A first name is required and the date may stay empty, but a half-typed one such as "12.0"
  // blocks saving. So does an open picker, since its choice has not reached keycard yet.
  const isValid = firstName !== '' && (date === '' || isValidDateOfBirth(date)) && !isPickerOpen

  return (
    <InputFieldScrollViewScreen
      title={
        partyMember
          ? t('Party Member - Edit modal - Edit member modal title', 'Edit group member')
          : t('Party Member - Edit modal - Add member modal title', 'Add group member')
      }
      showCloseButton
      onBackPress={hideModal}
      Footer={
        <ModalFooter
          buttonText={t('Party Member - Edit modal - Save button text', 'Save group member')}
          disabled={!isValid}
          loading={isSaving}
          onPress={save}
        />
      }
    >
      <ContentContainer marginTop="std">
        <StandardTextField
          title={t('Party Member - Edit modal - First name label', 'First name')}
          placeholder={t('Party Member - Edit modal - First name placeholder', 'Enter first name')}
          autoCorrect={false}
          value={firstName}
          onChangeText={setFirstName}
        />
        <StandardTextField
          title={t('Party Member - Edit modal - Last name label', 'Last name')}
          placeholder={t('Party Member - Edit modal - Last name placeholder', 'Enter last name')}
          autoCorrect={false}
          value={lastName}
          onChangeText={setLastName}
        />
        <DateOfBirthTextField value={date} onChangeText={setDate} />
        <PartyMemberKeycardPicker
          keycard={keycard}
          isPickerOpen={isPickerOpen}
          openPicker={openPicker}
          closePicker={closePicker}
          onSaveKeycard={setKeycard}
        />
      </ContentContainer>
    </InputFieldScrollViewScreen>
  )
}
