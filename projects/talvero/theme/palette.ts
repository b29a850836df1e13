import type { ThemeColor } from 'common/theme/Theme'

/**
 * Snow white, near black, the blue of a deep lake for what leads somewhere, and one warm accent that carries
 * white words. Of the colours of states the first is for words, the second for signs, the third for
 * the ground of such words. The greys up to the third are for grounds, lines and what is switched off; words
 * begin with the fourth.
 */
export const palette: Record<ThemeColor, string> = {
  white: '#FFFFFF',
  black: '#070B0D',
  transparent: 'transparent',
  primary: '#14252D',
  secondary: '#9DB4BD',
  accentColorDark: '#D14C14',
  accentColorLight: '#FBE3D6',
  gray0: '#F6F8F9',
  gray1: '#E9EEF0',
  gray2: '#CFD9DD',
  gray3: '#A5B3BA',
  gray4: '#586872',
  gray5: '#37474F',
  gray6: '#1B2B33',
  red1: '#C62828',
  red2: '#D43A3A',
  red3: '#F9DFDF',
  green1: '#1E7B4A',
  green2: '#4CB07A',
  green3: '#DCF2E5',
  yellow1: '#F2C230',
  yellow3: '#FBF0C4',
  orange1: '#9F5600',
  orange2: '#F29B38',
  orange3: '#FCE4C8',
  actionTextColor: '#0B6E87',
  appBackgroundColor: '#FFFFFF',
  borderColor: '#EEF2F4',
  titleTextColor: '#101A20',
  bodyTextColor: '#37474F',
  placeholderTextColor: '#6A7A83',
  snowColor: '#4A9BC7',
  weatherColor: '#2563A8',
  tabBarTextColor: '#5F6F78',
  tabBarSelectedTextColor: '#0F4C5C',
  tabBarIconColor: '#5F6F78',
  tabBarSelectedIconColor: '#0F4C5C',
  tourVeryEasy: '#2E8555',
  tourEasy: '#2D7AB8',
  tourIntermediate: '#C62828',
  tourDifficult: '#101A20',
  tourAccessTrail: '#6A7A83',
}
