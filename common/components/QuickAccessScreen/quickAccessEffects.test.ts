/*
 * Pins the scroll effects to exact offsets, so that a changed size which breaks the order of the
 * fades shows up here. Each effect is sampled before, within and after its range, which also
 * proves that values hold still outside it.
 */
import { type ScrollEffect, valueAt } from 'common/components/scrollEffects'
import {
  compactHeaderFade,
  floatingBackFade,
  floatingRowFade,
  floatingRowShift,
  iconBarEffects,
} from './quickAccessEffects'

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
// A fixed status bar makes the row travel 47 + 50 = 97.
jest.mock('common/theme/screenMetrics', () => ({
  ...jest.requireActual('common/theme/screenMetrics'),
  statusBarHeight: 47,
}))

const at = (effect: ScrollEffect, ...offsets: number[]) => offsets.map(offset => valueAt(offset, effect))

test('the floating buttons leave with the content before the compact header comes', () => {
  expect(at(floatingRowShift, -80, 0, 40, 97, 500)).toEqual([0, 0, -40, -97, -97])
  expect(at(floatingBackFade, 14, 20, 26)).toEqual([1, 0.5, 0])
  expect(at(floatingRowFade, -80, 50, 56, 62)).toEqual([1, 1, 0.5, 0])
  expect(at(compactHeaderFade, -80, 62, 68, 74, 500)).toEqual([0, 0, 0.5, 1, 1])
})

// No shortcuts count as zero rows with minus one gap, hence 167 - 8 - 99 = 60.
test.each([
  [0, 60],
  [1, 120],
  [4, 180],
  [5, 240],
])('the icons of %s shortcuts slide out from an offset of %s on', (buttonCount, start) => {
  const { fade, shift } = iconBarEffects(buttonCount, 52)
  expect(at(fade, start, start + 21, start + 42)).toEqual([0, 0.5, 1])
  expect(at(shift, -80, start, start + 21, start + 42, 900)).toEqual([0, 0, 21, 42, 42])
})
