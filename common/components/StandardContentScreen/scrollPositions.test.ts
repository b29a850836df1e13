/*
 * Checks at which scroll offsets the titles, shadows and bars of three screens change. The filter
 * bar and the delayed header are tested through their effect tables, the heavy title through the
 * function that computes its fade range. No component is rendered.
 */
import { type ScrollEffect, valueAt } from 'common/components/scrollEffects'
import { delayedHeaderEffects } from './DelayedHeaderScreen'
import { defaultTitleOpacityInputRange } from './StandardContentScreenHeavyTitle'
import { filterBarScreenEffects } from './StandardContentScreenWithFilterBarWrapper'

// The mock stands in for the native part of the worklets, which does not exist under Jest.
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))

/**
 * Keeps the effects' names in the result, so a failing case shows which effect is off.
 */
const allAt = (offset: number, effects: Record<string, ScrollEffect>) =>
  Object.fromEntries(Object.entries(effects).map(([name, effect]) => [name, valueAt(offset, effect)]))

test.each([
  [-60, { headerTitleFade: 0, largeTitleFade: 1, panelFade: 0, shift: 0 }],
  [24, { headerTitleFade: 0.5, largeTitleFade: 0, panelFade: 0, shift: -24 }],
  [52, { headerTitleFade: 1, largeTitleFade: 0, panelFade: 0.4, shift: -52 }],
  [900, { headerTitleFade: 1, largeTitleFade: 0, panelFade: 1, shift: -52 }],
])('scrolled by %s, the title and the filter bar have moved up as far as they should', (offset, expected) => {
  expect(allAt(offset, filterBarScreenEffects)).toEqual(expected)
})

// The shadow climbs evenly, 12.5 / 25 = 0.5 and 24.5 / 25 = 0.98, while the title is still half
// visible.
test.each([
  [-60, { titleFade: 0, shadowFade: 0 }],
  [12.5, { titleFade: 0, shadowFade: 0.5 }],
  [24.5, { titleFade: 0.5, shadowFade: 0.98 }],
  [900, { titleFade: 1, shadowFade: 1 }],
])('scrolled by %s, a delayed header shows its shadow first and its title last', (offset, expected) => {
  expect(allAt(offset, delayedHeaderEffects)).toEqual(expected)
})

test('a heavy title takes longer to leave when it stands lower, beside buttons', () => {
  // "as const" keeps the icon a literal, which the glyph type asks for.
  const button = { icon: 'cart', label: 'Cart', onPress: () => {} } as const
  expect(defaultTitleOpacityInputRange()).toEqual([10, 20])
  // An empty list has to count the same as no list.
  expect(defaultTitleOpacityInputRange([])).toEqual([10, 20])
  // Buttons move the end of the fade from 20 to 32, not its start.
  expect(defaultTitleOpacityInputRange([button, button])).toEqual([10, 32])
})
