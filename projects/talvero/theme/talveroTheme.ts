/*
 * Lays the palette and a dark quick access button over defaultTheme; the nested spreads keep the
 * button's other defaults.
 */
import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { palette } from './palette'

export const talveroTheme: Theme = {
  ...defaultTheme,
  colors: palette,
  components: {
    ...defaultTheme.components,
    quickAccessButton: {
      ...defaultTheme.components.quickAccessButton,
      backgroundColor: 'gray6',
      color: 'white',
    },
  },
}
