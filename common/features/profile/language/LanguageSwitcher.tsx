/*
 * Lists the supported languages as buttons and carries out a pick. The surrounding screen or modal
 * is told first, then languageStore starts the change, and a signed-in guest's choice is also sent
 * to authStore.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { ContentContainer } from 'common/components/layout'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'

export const LanguageSwitcher = observer(function LanguageSwitcher({ onPick }: { onPick: () => void }) {
  const { languageStore, profileStore } = useProfileContext()
  const { authStore, userStore } = useLoginContext()

  // onPick comes first so that the guest has left the list before the change takes hold. The
  // current language never gets here, since its button is disabled. The account is addressed by
  // email, hence the check for one besides the login.
  function pick(code: LanguageCode) {
    onPick()
    languageStore.changeLanguage(code)
    // Not after the change: that ends with the restart.
    if (userStore.isLoggedIn && profileStore.email)
      authStore.setLanguage(profileStore.email, languageStore.language)
  }

  return (
    <ContentContainer flex={1} justifyContent="center">
      {languageStore.config.supportedLanguages.map(({ code, name }) => (
        <StandardButton
          key={code}
          text={name}
          icon={code === languageStore.language ? 'check' : undefined}
          marginBottom="small"
          disabled={code === languageStore.language}
          onPress={() => pick(code)}
        />
      ))}
    </ContentContainer>
  )
})
