import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

const icons: Partial<Record<string, IconGlyphName>> = {
  Webcams: 'cctv-camera',
  webcams: 'cctv-camera',
  Weather: 'sun',
  weather: 'sun',
}

export const searchTextToIcon = (searchText: string) => icons[searchText] ?? 'search'
