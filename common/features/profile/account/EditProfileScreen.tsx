import { settings } from 'common/base/settings/settings'
import { AvatarPicker, photoPermissionsOf } from 'common/components/avatars/AvatarPicker'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { PhoneNumberTextField } from 'common/components/forms/PhoneNumberTextField'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, FooterContainer } from 'common/components/layout'
import { useGlobalContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ProfileChanges } from './UserProfile'

const names = ['firstName', 'lastName', 'phoneNumber', 'displayName'] as const

export const EditProfileScreen = observer(function EditProfileScreen() {
  const { settingsStore } = useGlobalContext()
  const { profileStore } = useProfileContext()
  const { profile, isSavingProfile } = profileStore
  const { fields } = profileStore.config
  // What the guest has not touched follows the profile, also when a newer one arrives meanwhile.
  const [typed, setTyped] = useState<ProfileChanges>({})

  const field = (name: (typeof names)[number]) => ({
    value: typed[name] ?? profile?.[name] ?? '',
    onChangeText: (text: string) => setTyped(others => ({ ...others, [name]: text })),
    editable: !isSavingProfile,
  })
  // The phone field offers a "+" to start with, which is no number yet.
  const toSave = (name: (typeof names)[number]) => {
    const { value } = field(name)
    return (name === 'phoneNumber' && value === '+' ? '' : value) || null
  }
  const hasChanged = names.some(name => toSave(name) !== (profile?.[name] || null))
  const save = () =>
    profileStore.saveProfileDetails(Object.fromEntries(names.map(name => [name, toSave(name)])))
  const phone = field('phoneNumber')

  return (
    <InputFieldScrollViewScreen
      title={t('Profile - Edit profile - Title', 'Edit profile')}
      Footer={
        <FooterContainer>
          <StandardButton
            text={t('Profile - Edit profile - Save', 'Save')}
            disabled={!hasChanged}
            loading={isSavingProfile}
            onPress={save}
          />
        </FooterContainer>
      }
    >
      {fields.avatar && (
        <AvatarPicker
          {...photoPermissionsOf(settingsStore)}
          avatar={profileStore.avatar}
          onAvatarSelected={profileStore.saveProfileAvatar}
        />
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
