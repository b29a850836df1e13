import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { WebImage } from 'common/components/images/WebImage'
import { trackWebcamPageView } from 'common/features/analytics/liveTracking'
import { getImageSize } from 'common/platform/pictures/imageSize'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { WebcamImageGalleryModal } from './WebcamImageGalleryModal'
import { getWebcamGalleryPageSizes, WEBCAM_GALLERY_IMAGE_HEIGHT as HEIGHT } from './webcamPages'

jest.mock('common/platform/pictures/imageSize', () => ({ getImageSize: jest.fn() }))
jest.mock('common/features/analytics/liveTracking', () => ({ trackWebcamPageView: jest.fn() }))

const image = (id: string) => ({ id, source: { uri: `https://webcams.example/${id}` } })

test.each([
  [4, 152],
  [40, screenWidth - 48],
])('a picture %s times as wide as high has a strip of %s', async (ratio, strip) => {
  jest.mocked(getImageSize).mockResolvedValue({ width: ratio * 1000, height: 1000 })

  const page = await getWebcamGalleryPageSizes(image('ridge'))

  expect(page.image).toEqual({ width: ratio * HEIGHT, height: HEIGHT })
  expect(page.indicatorImage).toEqual({ width: strip, height: 38 })
  expect(page.indicatorImageSlider.width / strip).toBeCloseTo(screenWidth / page.image.width)
})

test('a size that comes late stays with its webcam, and sizes once known are not asked for again', async () => {
  jest.useFakeTimers()
  jest.mocked(getImageSize).mockImplementation(async uri => {
    if (uri.endsWith('broken')) throw new Error('No picture')
    if (uri.endsWith('slow')) await new Promise(resolve => setTimeout(resolve, 5000))
    return { width: uri.endsWith('slow') ? 4000 : 2000, height: 1000 }
  })
  const step = async (label: string, wait = 0) => {
    fireEvent.press(screen.getByLabelText(label))
    await act(() => jest.advanceTimersByTimeAsync(wait))
  }
  const ids = ['quick', 'broken', 'slow']
  renderWithTheme(
    <WebcamImageGalleryModal
      isVisible
      onboarded
      title="Peaks"
      initialIdx={2}
      images={ids.map(image)}
      captions={ids.map(id => ({ title: `Piz\\n${id}`, altitude: '3000m' }))}
      onClose={() => {}}
    />,
  )

  await step('Next webcam', 6000)
  expect(screen.getByText('01 | 03')).toBeTruthy()
  expect(screen.getByText('Piz quick')).toBeTruthy()
  expect(screen.UNSAFE_getByType(WebImage).props.width).toBe(2 * HEIGHT)
  jest.mocked(getImageSize).mockClear()

  await step('Previous webcam')
  expect(screen.UNSAFE_getByType(WebImage).props.width).toBe(4 * HEIGHT)
  await step('Previous webcam')
  expect(screen.getByText('Something went wrong here...')).toBeTruthy()
  expect(getImageSize).not.toHaveBeenCalled()
  expect(jest.mocked(trackWebcamPageView).mock.calls.flat()).toEqual(['slow', 'quick', 'slow', 'broken'])
})
