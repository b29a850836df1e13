/*
 * Checks how descriptions made of tokens become styles, which of two competing properties wins,
 * and how `getSize` treats the device's font scale. The first two run against the default theme
 * with a palette of one colour; the last switches the settings for each row.
 */
import { initSettings, settings } from 'common/base/settings/settings'
import { PixelRatio } from 'react-native'
import { applyTheme, type ThemedStyle } from './applyTheme'
import { defaultTheme } from './defaultTheme'
import { getSize } from './scales'
import type { Theme } from './Theme'

const theme = { ...defaultTheme, colors: { gray3: '#6A7A83' } } as Theme

test.each<[description: object, style: object]>([
  [
    { marginTop: 'std', color: 'gray3' },
    { marginTop: 24, color: '#6A7A83' },
  ],
  // What is no token leaves earlier style parts in force.
  [{ marginTop: 'none', borderRadius: 35, color: '#ffffff', height: 20 }, {}],
  [{ iconSize: 'small' }, { fontSize: 22 }],
  [
    { shadow: 'none' },
    { shadowColor: 'transparent', shadowOpacity: 0, shadowRadius: 0, shadowOffset: { width: 0, height: 0 } },
  ],
])('%j becomes %j', (description, style) => {
  expect(applyTheme(description as ThemedStyle)({ theme })).toEqual(style)
})

test('of two properties for one field the later wins', () => {
  const weightOf = (description: ThemedStyle) => applyTheme(description)({ theme }).fontWeight

  // `titleStd` carries its own weight, `bold`, so the order in which the two are written decides.
  expect(weightOf({ textStyle: 'titleStd', fontWeight: 'semi' })).toBe('600')
  expect(weightOf({ fontWeight: 'semi', textStyle: 'titleStd' })).toBe('bold')
})

// 11 × 0.8 is 8.8 and is raised to the minimum of 11; 15 × 1.3 is 19.5. An icon keeps its 15, and
// with scaling off even 9 stays below the minimum.
test.each([
  [true, 0.8, 11, 'text', 11],
  [true, 1.3, 15, 'title', 19.5],
  [true, 1.3, 15, 'icon', 15],
  [false, 1.3, 9, 'text', 9],
])('with font scaling %s, at scale %s, size %s of a %s is %s', (fontScaling, scale, size, kind, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale)
  const { _buildType, ...tree } = settings
  initSettings(tree, { features: { accessibility: { fontScaling } } }, {}, 'beta')

  expect(getSize(size, kind)).toBe(expected)
  // The settings are shared by the whole module, so the override is taken back before the next
  // row.
  initSettings(tree, {}, {}, 'beta')
})
