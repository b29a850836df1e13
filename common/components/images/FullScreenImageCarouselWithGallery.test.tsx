/*
 * Presses pictures in the strip and checks what follows: the gallery with the right caption, or
 * the picture's own action alone.
 */
import 'react-native-gesture-handler/jestSetup'
import { fireEvent, screen } from '@testing-library/react-native'
import { CachedImage } from 'common/platform/pictures/CachedImage'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { FullScreenImageCarouselWithGallery, type GalleryPicture } from './FullScreenImageCarouselWithGallery'

const picture = (details: Partial<GalleryPicture> = {}): GalleryPicture => ({
  medium: 'https://talvero.example/medium.jpg',
  image: 'https://talvero.example/large.jpg',
  ...details,
})

/**
 * Before the press only the strip is drawn, so the index among the rendered images is the
 * picture's place in the list. The press travels up from the image to the touchable around it.
 */
function openPicture(images: GalleryPicture[], index: number) {
  renderWithTheme(<FullScreenImageCarouselWithGallery images={images} imageHeight={200} />)
  const pressed = screen.UNSAFE_getAllByType(CachedImage)[index]
  if (pressed) fireEvent.press(pressed)
}

// A single picture shows no count. Of three, the one at index 1 reads 2/3, followed by its author
// if it has one.
test.each([
  ['Lai Sura - Flurina Caduff', [picture({ title: 'Lai Sura', author: 'Flurina Caduff' })], 0],
  ['2/3 - Flurina Caduff', [picture(), picture({ author: 'Flurina Caduff' }), picture()], 1],
  ['1/3', [picture(), picture(), picture()], 0],
])('the gallery opens with "%s" below the picture', (caption, images, index) => {
  openPicture(images, index)

  expect(screen.getByText(caption)).toBeTruthy()
})

test('a picture with an action of its own never opens the gallery', () => {
  const onPress = jest.fn()
  openPicture([picture({ title: 'Webcam', onPress })], 0)

  expect(onPress).toHaveBeenCalledTimes(1)
  // The title appears only as a gallery caption, so its absence shows that the gallery stayed
  // shut.
  expect(screen.queryByText('Webcam')).toBeNull()
})
