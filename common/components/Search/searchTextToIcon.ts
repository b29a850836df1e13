/*
 * Picks the icon for a searched text by exact match, so 'WEATHER' gets the general 'search'.
 */
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

const icons = new Map<string, IconGlyphName>([
  ['Webcams', 'cctv-camera'],
  ['webcams', 'cctv-camera'],
  ['Weather', 'sun'],
  ['weather', 'sun'],
])

export const searchTextToIcon = (searchText: string) => icons.get(searchText) ?? 'search'
