/*
 * Checks which quick presses a touchable lets through, on fake timers, so that nothing really
 * waits.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'common/theme/Text'
import { useState } from 'react'
import { Touchable } from './touchables'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a burst of presses counts once, and the next only after a quiet second', () => {
  const onPress = jest.fn()
  render(
    <Touchable onPress={onPress}>
      <Text>Open</Text>
    </Touchable>,
  )
  const pressAfter = (time: number) => {
    jest.advanceTimersByTime(time)
    fireEvent.press(screen.getByText('Open'))
  }

  // Each gap is shorter than a second and each dropped press starts the second anew, so even the
  // press 2400 ms after the first does not count.
  for (const time of [0, 800, 800, 800]) pressAfter(time)
  expect(onPress).toHaveBeenCalledTimes(1)
  pressAfter(1000)
  expect(onPress).toHaveBeenCalledTimes(2)

  // Only the wall clock jumps back; the guard must not wait for it to catch up.
  jest.setSystemTime(0)
  pressAfter(1000)
  expect(onPress).toHaveBeenCalledTimes(3)
})

function Stepper() {
  const [count, setCount] = useState(0)
  return (
    <Touchable onPress={() => setCount(count + 1)}>
      <Text>{`Count ${count}`}</Text>
    </Touchable>
  )
}
test('a stepper that shows its new count takes every press', () => {
  render(<Stepper />)

  // Every new count draws a new guard, so presses without a pause all count.
  for (const count of [0, 1, 2]) fireEvent.press(screen.getByText(`Count ${count}`))

  expect(screen.getByText('Count 3')).toBeTruthy()
})
