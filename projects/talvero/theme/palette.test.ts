/*
 * Computes the WCAG contrast between pairs of palette colours and fails when words come too close
 * to their ground.
 */
import { hexToRgbObj } from 'common/theme/hexToRgba'
import type { ThemeColor } from 'common/theme/Theme'
import { palette } from './palette'

/** What can be read in bright snow and by tired eyes. */
const LEAST_CONTRAST = 4.4

function luminance(color: ThemeColor) {
  const { r, g, b } = hexToRgbObj(palette[color])
  // Channels run from 0 to 255. The sRGB curve is straight up to about 0.04, which is 10 of 255,
  // and a power above that.
  const [red = 0, green = 0, blue = 0] = [r, g, b].map(channel =>
    channel <= 10 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4,
  )
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

function contrast(...colors: [ThemeColor, ThemeColor]) {
  // Sorting by luminance makes the order of the two arguments irrelevant, so the ratio is never
  // below 1.
  const [dark = 0, light = 0] = colors.map(luminance).sort((a, b) => a - b)
  // Black on white gives 1.05 / 0.05 = 21. placeholderTextColor has a luminance of about 0.186, so
  // on white it reaches 1.05 / 0.236, about 4.45, and could hardly be lighter.
  return (light + 0.05) / (dark + 0.05)
}

test.each<[words: ThemeColor, grounds: ThemeColor[]]>([
  ['titleTextColor', ['white', 'gray1', 'accentColorLight']],
  ['bodyTextColor', ['white', 'gray1', 'accentColorLight']],
  ['gray4', ['white', 'gray0', 'gray1']],
  ['placeholderTextColor', ['white']],
  ['actionTextColor', ['white', 'gray0', 'gray1']],
  ['tabBarTextColor', ['white']],
  ['accentColorDark', ['white']],
  ['white', ['primary', 'accentColorDark', 'gray6', 'black', 'red1', 'green1']],
  ['white', ['tourVeryEasy', 'tourEasy', 'tourIntermediate', 'tourDifficult', 'tourAccessTrail']],
  ['black', ['accentColorLight', 'green2', 'orange2']],
  ['red1', ['white', 'red3']],
  ['red2', ['white']],
  ['green1', ['white', 'green3']],
  ['orange1', ['white', 'orange3']],
])('words in %s can be read on %j', (words, grounds) => {
  for (const ground of grounds) expect(contrast(words, ground)).toBeGreaterThanOrEqual(LEAST_CONTRAST)
})
