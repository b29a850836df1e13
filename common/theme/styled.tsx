import type { ComponentProps, ComponentType } from 'react'
import { Pressable, ScrollView, type StyleProp, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { ApplyThemeMap, type Style } from './applyTheme'
import { Text, TextInput } from './Text'
import type { Theme } from './Theme'
import { useTheme } from './useTheme'

/** A raw style, or what gives one for the component's properties and the theme. */
type StylePart<Props> = Style | ((props: Props & { theme: Theme }) => StylePart<Props>)

// biome-ignore lint/suspicious/noExplicitAny: any component that takes a style can be styled
type Stylable = ComponentType<any>

export const flexNames = [
  'flex',
  'alignItems',
  'alignSelf',
  'justifyContent',
  'flexWrap',
  'width',
  'height',
] as const

const styleNames = new Set([...Object.keys(ApplyThemeMap), ...flexNames])
const platformViews = new Set<unknown>([
  View,
  ScrollView,
  Pressable,
  Text,
  TextInput,
  Animated.View,
  Animated.ScrollView,
])

/** Native layout reads a property with the name of a style as that style, and cannot take a token for it. */
export function withoutStyleProps<Props extends object>(props: Props) {
  const others = {} as Props
  for (const name in props) {
    if (!styleNames.has(name)) others[name] = props[name]
  }
  return others
}

/**
 * A component with themed styles: `styled(View)<{ tall: boolean }>(applyTheme({ padding: 'std' }), …)`.
 * Later parts win over earlier ones, and the `style` of the place of use over all. A styled component can be
 * styled again.
 */
export function styled<Base extends Stylable>(Component: Base) {
  const isPlatformView = platformViews.has(Component)
  return <Own extends object = object>(...styleParts: StylePart<ComponentProps<Base> & Own>[]) => {
    const parts = styleParts.map(part =>
      typeof part === 'function' ? part : StyleSheet.create({ part }).part,
    )
    type Props = Omit<ComponentProps<Base>, keyof Own | 'style'> &
      Own & { style?: StyleProp<Style> | ComponentProps<Base>['style'] }
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each component, when its module loads
    return function Styled({ style, ...props }: Props) {
      const theme = useTheme()
      const withTheme = { ...props, theme } as unknown as ComponentProps<Base> & Own & { theme: Theme }
      const Base = Component as Stylable
      const handedOn = isPlatformView ? withoutStyleProps(props) : props
      return <Base {...handedOn} style={[...parts.map(part => resolve(part, withTheme)), style]} />
    }
  }
}

function resolve<Props>(part: StylePart<Props>, props: Props & { theme: Theme }): Style {
  return typeof part === 'function' ? resolve(part(props), props) : part
}
