import type { ComponentProps } from 'react'
// biome-ignore lint/style/noRestrictedImports: this is where texts get their scaling switched off
import { Text as PlatformText, TextInput as PlatformTextInput } from 'react-native'

// The theme's text sizes follow the device's font scale already; scaled by the platform they would grow twice.

export function Text(props: ComponentProps<typeof PlatformText>) {
  return <PlatformText allowFontScaling={false} {...props} />
}

export function TextInput(props: ComponentProps<typeof PlatformTextInput>) {
  return <PlatformTextInput allowFontScaling={false} {...props} />
}
