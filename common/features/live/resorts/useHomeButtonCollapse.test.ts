/*
 * Checks when the home button folds and what it records in the store. Fake timers stand in for the
 * waiting, and a real store is used, so the count written by one hook is the one that the next
 * hook reads.
 */
import { act, renderHook } from '@testing-library/react-native'
import { QuickAccessHeaderStore } from 'common/core/global/QuickAccessHeaderStore'
import { useHomeButtonCollapse } from './useHomeButtonCollapse'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Wrapped in `act`, so that state set by a timer is applied before the next expectation.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

function storeWithHomeResort(counter: number) {
  const store = new QuickAccessHeaderStore()
  store.setHomeResort('north')
  store.setHomeAnimationCounter(counter)
  return store
}

test('the third showing collapses after three seconds, and the fourth starts collapsed', () => {
  const store = storeWithHomeResort(2)
  const third = renderHook(() => useHomeButtonCollapse(store))
  // One millisecond short of the delay of 3000.
  wait(2999)
  expect(third.result.current.isCollapsed).toBe(false)
  wait(1)
  expect(third.result.current).toEqual({ isCollapsed: true, triggerAnimation: true })

  // Begins with the count of 3 that the third showing left, so no timer starts and the count
  // stays.
  const fourth = renderHook(() => useHomeButtonCollapse(store))
  wait(10_000)
  expect(fourth.result.current).toEqual({ isCollapsed: true, triggerAnimation: false })
  expect(store.livePageHomeAnimationCounter).toBe(3)
})

test('a home resort that is given up in time does not count', () => {
  const store = storeWithHomeResort(0)
  const { rerender } = renderHook(() => useHomeButtonCollapse(store))
  wait(2000)

  store.setHomeResort(null)
  // The hook does not observe the store itself; rendering again lets its effect see the missing
  // resort and clear the timer.
  rerender({})
  wait(10_000)

  expect(store.livePageHomeAnimationCounter).toBe(0)
})
