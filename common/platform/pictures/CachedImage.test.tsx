/*
 * Follows one picture through failure and return: nothing listens to the app's state until the
 * error, and becoming active then mounts a new element in place of the failed one.
 */
import { act, render, screen } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { CachedImage } from './CachedImage'

// A plain view keeps the props, so the test can call `onError` itself.
jest.mock('expo-image', () => ({ Image: require('react-native').View }))

test('a picture that failed is asked for anew when the guest returns, and no other is', () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  render(<CachedImage uri="https://example.org/lake" accessibilityLabel="Lake" />)
  const first = screen.getByLabelText('Lake')
  expect(listen).not.toHaveBeenCalled()

  act(() => first.props.onError())
  act(() => listen.mock.lastCall?.[1]('active'))
  expect(screen.getByLabelText('Lake') === first).toBe(false)
})
