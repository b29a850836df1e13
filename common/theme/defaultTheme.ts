import * as scales from './scales'
import type { Theme } from './Theme'
import { defaultComponentsStyles } from './themeComponents'

/** Everything but the palette, which each edition brings along. */
export const defaultTheme: Omit<Theme, 'colors'> = {
  space: scales.defaultSpace,
  radii: scales.defaultRadii,
  borderWidths: scales.defaultBorderWidths,
  iconSizes: scales.iconSizes,
  textStyles: scales.textStyles,
  rnShadows: scales.defaultShadowSizes,
  fontWeights: scales.defaultFontWeights,
  textShadows: scales.defaultTextShadows,
  opacities: scales.defaultOpacities,
  touchableSizes: scales.defaultTouchableSizes,
  components: defaultComponentsStyles,
  darkTheme: false,
}
