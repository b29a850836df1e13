/*
 * Checks the scroll curves by reading them at chosen offsets through valueAt, the function the
 * components use too. Screen and status bar heights are fixed by a mock, so the expected numbers
 * can be worked out by hand.
 */
import { type ScrollEffect, valueAt } from 'common/components/scrollEffects'
import { backgroundZoom, parallaxEffects } from './parallaxEffects'

// Jest lifts these mocks above the imports, so they are in place when the modules load.
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
// backgroundZoom is computed from screenHeight on loading: with 800, an offset of -400 is halfway
// from 1 to 4, hence 2.5.
jest.mock('common/theme/screenMetrics', () => ({
  ...jest.requireActual('common/theme/screenMetrics'),
  statusBarHeight: 47,
  screenHeight: 800,
}))

const at = (effect: ScrollEffect, ...offsets: number[]) => offsets.map(offset => valueAt(offset, effect))
/**
 * The header ends at 48 + 47 = 95, so the content meets it at 254 - 95 = 159, and the fade starts
 * one header height earlier, at 111.
 */
const sizes = { topHeight: 254, headerHeight: 48, noHeaderOffset: true }

test('the picture rises at half the speed, and stays while the content is pulled down', () => {
  const { foregroundFade, foregroundShift } = parallaxEffects(sizes)
  expect(at(foregroundFade, -400, 0, 127, 254, 900)).toEqual([1, 1, 0.5, 0, 0])
  expect(at(foregroundShift, -400, 0, 100, 254, 900)).toEqual([-400, 0, 50, 127, 127])
  expect(at(backgroundZoom, -900, -400, 0, 100)).toEqual([4, 2.5, 1, 1])
})

test('the header turns white where the content reaches it', () => {
  const { headerFade, discFade, titleFade } = parallaxEffects(sizes)
  expect(at(headerFade, 111, 135, 159)).toEqual([0, 0.5, 1])
  expect(at(discFade, 111, 135, 159)).toEqual([1, 0.5, 0])
  expect(at(titleFade, 159, 160)).toEqual([0, 1])
  expect(at(parallaxEffects({ ...sizes, titleOpacityOffset: 65 }).titleFade, 189, 190)).toEqual([0, 1])
  expect(at(parallaxEffects({ ...sizes, noHeaderOffset: false }).headerFade, 158, 206)).toEqual([0, 1])
})

test('a screen without a picture keeps a bare header', () => {
  // Object.values follows the order of the returned object, so the rows below are foreground fade,
  // foreground shift, title, header and discs.
  const effects = parallaxEffects({ ...sizes, topHeight: -1 })
  expect(Object.values(effects).map(effect => at(effect, -100, 500))).toEqual([
    [1, 1],
    [0, 0],
    [0, 0],
    [0, 0],
    [0, 0],
  ])
})
