import { act, screen } from '@testing-library/react-native'
import { WebImage } from 'common/components/images/WebImage'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { webcamImageAt } from './Webcam'

jest.mock('expo-image', () => ({ Image: require('react-native').View }))

test('a picture of a webcam that could not be renewed says how old it is, until the next one comes', () => {
  jest.useFakeTimers({ now: new Date('2027-01-05T11:00:00Z') })
  const webcamAt = (time: string) => (
    <WebImage
      source={{ uri: webcamImageAt('https://webcams.example/ridge', `2027-01-05T${time}:00.000Z`) }}
      accessibilityLabel="Ridge"
    />
  )
  const { rerender } = renderWithTheme(webcamAt('11:00'))
  const end = (event: 'onLoad' | 'onError') => act(() => screen.getByLabelText('Ridge').props[event]())
  const age = () => screen.queryByText(/^Last updated/)?.props.children

  end('onError')
  expect(age()).toBeUndefined()
  rerender(webcamAt('11:05'))
  end('onLoad')
  rerender(webcamAt('11:10'))
  expect(age()).toBeUndefined()
  end('onError')
  expect(age()).toBe('Last updated 12:05')
  rerender(webcamAt('11:15'))
  end('onLoad')
  expect(age()).toBeUndefined()
  // The guest comes back in the evening, and the network is slow.
  rerender(webcamAt('18:30'))
  expect(age()).toBeUndefined()
  act(() => jest.advanceTimersByTime(3000))
  expect(age()).toBe('Last updated 12:15')
})
