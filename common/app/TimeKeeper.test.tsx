import { render } from '@testing-library/react-native'
import { TimeKeeper } from './TimeKeeper'

test('the time comes soon after the start and then at every whole minute', () => {
  jest.useFakeTimers({ now: new Date('2026-07-15T10:00:20.000Z') })
  const times: string[] = []
  const { unmount } = render(<TimeKeeper setDateTime={time => times.push(time.slice(14, 23))} />)

  jest.advanceTimersByTime(120_000)
  unmount()
  jest.advanceTimersByTime(120_000)

  expect(times).toEqual(['00:20.500', '01:00.500', '02:00.500'])
  jest.useRealTimers()
})
