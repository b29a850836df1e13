/*
 * Offers the language switcher as a screen and reports the visit once. Where LanguageModal hides
 * itself on a pick, this screen returns to the first screen of the stack, where ProfileContent
 * shows its overlay while savingLanguage is true.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { useEffectOnce } from 'common/core/hooks/effects'
import { popToTop } from 'common/core/navigation/NavigationService'
import { trackLanguageChangeLanding } from 'common/features/analytics/profileTracking'
import { t } from 'i18next'
import { AppVersionAndBuildNumber } from './AppVersionAndBuildNumber'
import { LanguageSwitcher } from './LanguageSwitcher'

export function LanguageScreen() {
  useEffectOnce(() => {
    trackLanguageChangeLanding()
  })
  return (
    <BasicScreen title={t('Profile - Language - Title', 'Language')} backgroundColor="appBackgroundColor">
      {/* The tab's first screen says that the app restarts. */}
      <LanguageSwitcher onPick={popToTop} />
      <AppVersionAndBuildNumber />
    </BasicScreen>
  )
}
