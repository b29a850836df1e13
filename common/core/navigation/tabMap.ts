/*
 * Describes the tabs by text and icon, and derives the route types of the whole app from their
 * names.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import type { ReactNode } from 'react'
import type { ScreensOf } from './RouteTable'

export interface TabMapEntry {
  /**
   * A language may be missing, so a reader has to expect undefined.
   */
  text: Partial<Record<LanguageCode, string>>
  icon: IconGlyphName
  renderIcon?: (isFocused: boolean) => ReactNode
  renderLabel?: (isFocused: boolean) => ReactNode
}

export type TabMap = Record<string, TabMapEntry>

/** An edition replaces whole entries. */
export const baseTabMap = {
  Explore: { text: { en: 'Explore', de: 'Entdecken' }, icon: 'compass-direction' },
  Shop: { text: { en: 'Shop', de: 'Shop' }, icon: 'cart' },
  Dev: { text: { en: 'Dev', de: 'Dev' }, icon: 'search' },
  Play: { text: { en: 'Play', de: 'Play' }, icon: 'trophy' },
  Profile: { text: { en: 'Profile', de: 'Profil' }, icon: 'user' },
  Live: { text: { en: 'Live', de: 'Live' }, icon: 'mountains' },
  Components: { text: { en: 'Components', de: 'Bausteine' }, icon: 'book-code' },
} satisfies TabMap

declare global {
  namespace ReactNavigation {
    // React Navigation takes its default parameter list from this global interface. The tab names
    // reach it as exact keys because baseTabMap is checked with satisfies; annotated as TabMap, it
    // would offer just any string.
    interface RootParamList extends ScreensOf<typeof baseTabMap>, ExploreTab, LiveTab, ProfileTab {}
  }
}
