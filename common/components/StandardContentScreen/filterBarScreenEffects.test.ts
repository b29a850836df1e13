/*
 * Checks the scroll effects of the filter bar screen as plain numbers, without rendering it.
 */
import { valueAt } from 'common/components/scrollEffects'
import { filterBarScreenEffects } from './StandardContentScreenWithFilterBarWrapper'

// Jest lifts this call above the imports, so the mock is in place before they load.
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))

// At 24 the header title is (24 - 19) / 10 = 0.5 visible; -60 and 900 lie outside the ranges.
test.each([
  [-60, { headerTitleFade: 0, largeTitleFade: 1, panelFade: 0, shift: 0 }],
  [24, { headerTitleFade: 0.5, largeTitleFade: 0, panelFade: 0, shift: -24 }],
  [52, { headerTitleFade: 1, largeTitleFade: 0, panelFade: 0.4, shift: -52 }],
  [900, { headerTitleFade: 1, largeTitleFade: 0, panelFade: 1, shift: -52 }],
])('scrolled by %s, the title and the filter bar have moved up as far as they should', (offset, expected) => {
  const values = Object.entries(filterBarScreenEffects).map(([name, effect]) => [
    name,
    valueAt(offset, effect),
  ])
  expect(Object.fromEntries(values)).toEqual(expected)
})
