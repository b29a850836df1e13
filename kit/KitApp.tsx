/// <reference types="expo/types/metro-require" />

import { initMomentLocalization } from 'common/base/dateTime/momentTz'
import { Touchable } from 'common/components/touchables'
import { useHideSplashScreen } from 'common/core/hooks/effects'
import { baseTranslations } from 'common/core/translations/baseTranslations'
import { iconFontFamily } from 'common/theme/KavuIcon'
import { Title } from 'common/theme/typography'
import { ThemeProvider } from 'common/theme/useTheme'
import { useFonts } from 'expo-font'
import i18next from 'i18next'
import { talveroTheme } from 'projects/talvero/theme/talveroTheme'
import { type ComponentType, useState } from 'react'
import { ScrollView } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'

/** What a file in `sections/` exports. */
interface KitSection {
  /**
   * The list of sections shows this text, while the address and the lookup go by the file name, so
   * a title can change without breaking a link.
   */
  title: string
  Section: ComponentType
  /** Whole screens scroll by themselves. */
  fillsScreen?: boolean
}

/**
 * Metro resolves this pattern while bundling, so it must stay a literal. A new `.tsx` file
 * directly in the folder becomes a section without being registered here; `false` leaves out
 * subfolders.
 */
const sectionFiles = require.context('./sections', false, /\.tsx$/)
/**
 * `./buttons.tsx` becomes `buttons`; the `g` flag lets one replace strip both ends. Calling
 * `sectionFiles(file)` runs each section's module right here, before the language is set below, so
 * a section has to read the language when it renders and not at module level.
 */
const sections = new Map<string, KitSection>(
  sectionFiles.keys().map(file => [file.replace(/^\.\/|\.tsx$/g, ''), sectionFiles(file)]),
)

// `?section=buttons&language=de` opens one section in German.
const query = new URLSearchParams(globalThis.location?.search)

/**
 * Without an address to read, the query is empty and the language English, as it is for every
 * value other than `de`.
 */
const language = query.get('language') === 'de' ? 'de' : 'en'
initMomentLocalization(language)
// English has no resources, so a key itself serves as the English text. Keys may hold dots and
// colons because both separators are off. `initImmediate: false` makes the setup finish before the
// first render.
i18next.init({
  resources: { de: { translation: baseTranslations.de ?? {} } },
  lng: language,
  compatibilityJSON: 'v3',
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  initImmediate: false,
})

/** Shows developers every component in all its states. */
export function KitApp() {
  const [hasFonts] = useFonts({ [iconFontFamily]: require('../common/theme/icons/icons.ttf') })
  const [name, setName] = useState(query.get('section'))
  useHideSplashScreen()
  if (!hasFonts) return null
  // A missing or unknown name finds nothing, and the list of contents appears instead.
  const section = sections.get(name ?? '')
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <ThemeProvider theme={talveroTheme}>
          {section?.fillsScreen ? (
            <section.Section />
          ) : (
            <ScrollView contentContainerStyle={{ paddingVertical: 24, gap: 16 }}>
              {section ? <section.Section /> : <Contents onPress={setName} />}
            </ScrollView>
          )}
        </ThemeProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}

const Contents = ({ onPress }: { onPress: (name: string) => void }) =>
  [...sections].map(([name, { title }]) => (
    <Touchable key={name} onPress={() => onPress(name)} style={{ marginHorizontal: 16 }}>
      <Title.small color="actionTextColor">{title}</Title.small>
    </Touchable>
  ))
