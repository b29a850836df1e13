import type { ComponentProps, Ref } from 'react'
// biome-ignore lint/style/noRestrictedImports: this is where texts get their scaling switched off
import { Text as PlatformText, TextInput as PlatformTextInput } from 'react-native'

// The theme's text sizes follow the device's font scale already; scaled by the platform they would grow twice.

export function Text(props: ComponentProps<typeof PlatformText>) {
  return <PlatformText allowFontScaling={false} {...props} />
}

/** What the `ref` of a text input holds. */
export type TextInputHandle = PlatformTextInput

export function TextInput(props: ComponentProps<typeof PlatformTextInput> & { ref?: Ref<TextInputHandle> }) {
  return <PlatformTextInput allowFontScaling={false} {...props} />
}
