/*
 * Lets guests edit their profile and sends only the fields they really changed. What they type is
 * kept apart from the profile in the store, and each field shows the typed text if there is one
 * and the saved value otherwise. From the typed entries every render works out the changes, which
 * decide whether the save button is enabled. After a successful save the entries are dropped, and
 * the fields follow the store again. The app's configuration decides which fields appear.
 */
import { settings } from 'common/base/settings/settings'
import { AvatarPicker } from 'common/components/avatars/AvatarPicker'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { PhoneNumberTextField } from 'common/components/forms/PhoneNumberTextField'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, FooterContainer } from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ProfileChanges } from './UserProfile'

const names = ['firstName', 'lastName', 'phoneNumber', 'displayName'] as const
type FieldName = (typeof names)[number]

/** A field that the guest has touched. All others follow the profile, also when a newer one arrives. */
interface Entry {
  text: string
  /**
   * The saved value at the moment of the first touch. It stays the same while typing goes on, so a
   * profile that loads meanwhile does not alter what counts as a change.
   */
  before: string
}

export const EditProfileScreen = observer(function EditProfileScreen() {
  const { profileStore } = useProfileContext()
  const { profile, isSavingProfile } = profileStore
  const { fields } = profileStore.config
  // The method is handed over on its own, so it has to work without being called on the store.
  useOnFocusTrueOnce(profileStore.loadProfile)
  const [typed, setTyped] = useState<Partial<Record<FieldName, Entry>>>({})

  const field = (name: FieldName) => {
    const saved = profile?.[name] ?? ''
    return {
      value: typed[name]?.text ?? saved,
      onChangeText: (text: string) =>
        setTyped(({ [name]: entry, ...others }) => {
          // Typing the old value back removes the entry, and the field follows the profile again.
          // With 'Mia' saved, 'Mi' gives { text: 'Mi', before: 'Mia' }, and 'Mia' after that
          // leaves no entry.
          const before = entry?.before ?? saved
          return text === before ? others : { ...others, [name]: { text, before } }
        }),
      editable: !isSavingProfile,
      // Reads hasChanges and save, which are declared further down. That works because the handler
      // runs only after the render has finished. The keyboard's submit key bypasses the button, so
      // the same conditions are checked here.
      onSubmitEditing: () => hasChanges && !isSavingProfile && save(),
    }
  }
  // Another phone may have changed the rest of the profile meanwhile.
  const changes: ProfileChanges = {}
  for (const name of names) {
    const entry = typed[name]
    // The phone field offers a "+" to start with, which is no number yet.
    const text = name === 'phoneNumber' && entry?.text === '+' ? '' : entry?.text
    // A field that was emptied is sent as null, not as empty text. For the phone number, a lone
    // "+" counts as empty: it is no change if there was no number before, and deletes the number
    // if there was one.
    if (entry && text !== entry.before) changes[name] = text || null
  }
  const hasChanges = Object.keys(changes).length > 0
  const save = async () => {
    // After a failure the entries stay, so the guest can try again without typing everything anew.
    if (await profileStore.saveProfileDetails(changes)) setTyped({})
  }
  const phone = field('phoneNumber')

  return (
    <InputFieldScrollViewScreen
      title={t('Profile - Edit profile - Title', 'Edit profile')}
      Footer={
        <FooterContainer>
          <StandardButton
            text={t('Profile - Edit profile - Save', 'Save')}
            disabled={!hasChanges}
            loading={isSavingProfile}
            onPress={save}
          />
        </FooterContainer>
      }
    >
      {fields.avatar && (
        <AvatarPicker avatar={profileStore.avatar} onAvatarSelected={profileStore.saveProfileAvatar} />
      )}
      <ContentContainer marginTop="std">
        {fields.firstName && (
          <StandardTextField
            title={t('Profile - Edit profile - First name', 'First Name')}
            placeholder={t('Profile - Edit profile - First name placeholder', 'Enter your first name')}
            autoComplete="given-name"
            {...field('firstName')}
          />
        )}
        {fields.lastName && (
          <StandardTextField
            title={t('Profile - Edit profile - Last name', 'Last Name')}
            placeholder={t('Profile - Edit profile - Last name placeholder', 'Enter your last name')}
            autoComplete="family-name"
            {...field('lastName')}
          />
        )}
        {fields.phoneNumber && (
          <PhoneNumberTextField
            phoneNumber={phone.value}
            setPhoneNumber={phone.onChangeText}
            editable={phone.editable}
            onSubmitEditing={phone.onSubmitEditing}
          />
        )}
        {fields.displayName && settings.app.projectId === 'velunda' && (
          <StandardTextField
            title={t('Profile - Edit profile - Display name', 'Your public name')}
            placeholder={t(
              'Profile - Edit profile - Display name placeholder',
              'The name that will appear in ‘Play’',
            )}
            {...field('displayName')}
          />
        )}
      </ContentContainer>
    </InputFieldScrollViewScreen>
  )
})
