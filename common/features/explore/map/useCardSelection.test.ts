/*
 * Plays sequences of cards passing in front of a carousel against a fake clock and checks which of
 * them are selected. Timers are faked before the hook is rendered, so its timeouts fire only when
 * the test advances the time.
 */
import { renderHook } from '@testing-library/react-native'
import { useCardSelection } from './useCardSelection'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Each card with the milliseconds for which it stays in front.
test.each<[string, number | undefined, Record<number, number>, number[]]>([
  ['a swipe selects where it rests', undefined, { 1: 99, 2: 100, 3: 100 }, [2, 3]],
  [
    'a list that stalls on its way selects only its goal',
    80,
    { 9: 400, 50: 400, 80: 100, 81: 100 },
    [80, 81],
  ],
  ['a list that is stopped on its way selects where it stands', 80, { 9: 1000, 10: 100 }, [9, 10]],
  ['a press on the marker of the card in front delays nothing', 0, { 1: 100 }, [1]],
])('%s', (_, destination, stays, selected) => {
  const select = jest.fn()
  const { headFor, onCardInFront } = renderHook(() => useCardSelection(select)).result.current
  if (destination !== undefined) headFor(destination)
  // Integer keys are walked in ascending order, so the cards pass from the lowest index up. A stay
  // of 99 is cut off by the next card just before the timeout of 100; on the way to card 80, stays
  // of 400 are too short as well, since the limit there is 1000.
  for (const [index, time] of Object.entries(stays)) {
    onCardInFront(Number(index))
    jest.advanceTimersByTime(time)
  }
  // Flattening the argument lists leaves the selected indexes in the order of the calls.
  expect(select.mock.calls.flat()).toEqual(selected)
})
