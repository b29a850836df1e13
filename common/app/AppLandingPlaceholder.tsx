/*
 * Draws the landing's title in the guest's language and the quick access button in its loading
 * state. KavuApp returns it for as long as either group of stores is not hydrated, so a press on
 * search does nothing here.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { settings } from 'common/base/settings/settings'
import { QuickAccessFloatingButtonWrapper } from 'common/components/QuickAccessScreen/QuickAccessFloatingButtonWrapper'
import { QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP } from 'common/components/QuickAccessScreen/quickAccessSizes'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { baseTabMap } from 'common/core/navigation/tabMap'
import { applyTheme } from 'common/theme/applyTheme'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import { View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'

/**
 * Keyed by project id. A project without an entry takes the text of the Explore tab, and without
 * that tab the title stays empty.
 */
const titles: Record<string, Record<LanguageCode, string>> = {
  lorvent: { en: 'Lorvent', de: 'Lorvent' },
  talvero: { en: 'For you', de: 'Für Dich' },
}

/**
 * The status bar's height is added to the padding, so the title starts below the bar and not under
 * it.
 */
const Screen = styled(View)(
  { flex: 1, paddingTop: statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP },
  applyTheme({ backgroundColor: 'gray2' }),
)
const LandingTitle = styled(Title.lrg)(applyTheme({ marginLeft: 'small' }))

/** The first landing without its content, so that the start does not jump. */
export function AppLandingPlaceholder() {
  const { languageStore } = useProfileContext()
  const scrollY = useSharedValue(0)
  return (
    <Screen>
      <LandingTitle>
        {(titles[settings.app.projectId] ?? baseTabMap.Explore?.text)?.[languageStore.language]}
      </LandingTitle>
      <QuickAccessFloatingButtonWrapper scrollY={scrollY} onSearchPress={() => {}} loading />
    </Screen>
  )
}
