import type { ComponentProps, ComponentType } from 'react'
import { type StyleProp, StyleSheet } from 'react-native'
import type { Style } from './applyTheme'
import type { Theme } from './Theme'
import { useTheme } from './useTheme'

/** A raw style, or what gives one for the component's properties and the theme. */
export type StylePart<Props> = Style | ((props: Props & { theme: Theme }) => StylePart<Props>)

// biome-ignore lint/suspicious/noExplicitAny: any component that takes a style can be styled
type Stylable = ComponentType<any>

/**
 * A component with themed styles: `styled(View)<{ tall: boolean }>(applyTheme({ padding: 'std' }), …)`.
 * Later parts win over earlier ones, and the `style` of the place of use over all. A styled component can be
 * styled again.
 */
export function styled<Base extends Stylable>(Component: Base) {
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
      return <Base {...props} style={[...parts.map(part => resolve(part, withTheme)), style]} />
    }
  }
}

function resolve<Props>(part: StylePart<Props>, props: Props & { theme: Theme }): Style {
  return typeof part === 'function' ? resolve(part(props), props) : part
}
