import { Spinner } from 'common/components/blocks/Spinner'
import { Header } from 'common/components/header/Header'
import { WebImage } from 'common/components/images/WebImage'
import { BackgroundContainer, Block, CenteredCoverContainer } from 'common/components/layout'
import { AnimatedModal } from 'common/components/modals/AnimatedModal'
import { PanoramaScroller } from 'common/components/panorama/PanoramaScroller'
import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { useBoolean } from 'common/core/hooks/state'
import { trackWebcamPageView } from 'common/features/analytics/liveTracking'
import { isIOS } from 'common/theme/screenMetrics'
import { useThemeColors } from 'common/theme/useTheme'
import { useState } from 'react'
import { StatusBar } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { WebcamAge } from '../WebcamAge'
import {
  useGalleryColors,
  WebcamGalleryErrorComponent,
  WebcamGalleryFooter,
  WebcamGalleryImageIndicatorSlider,
  WebcamGalleryOnboardingOverylay,
} from './galleryParts'
import {
  getWebcamGalleryPageSizes,
  InitialWebcamPageState,
  moveToNextImage,
  moveToPreviousImage,
  prepAllImages,
  WEBCAM_GALLERY_IMAGE_HEIGHT,
  type WebcamGalleryCaption,
  type WebcamGalleryImage,
  type WebcamPageState,
} from './webcamPages'

interface GalleryProps {
  title: string
  initialIdx: number
  images: WebcamGalleryImage[]
  captions: WebcamGalleryCaption[]
  onClose: () => void
  onboarded: boolean
  /** Without it there is no hint to swipe. */
  setOnboarded?: () => void
}

export const WebcamImageGalleryModal = ({ isVisible, ...gallery }: GalleryProps & { isVisible: boolean }) => (
  <AnimatedModal
    isVisible={isVisible}
    onRequestClose={gallery.onClose}
    animation="fade"
    justifyContent="flex-start"
    backdropOpacity={1}
  >
    <Gallery {...gallery} />
  </AnimatedModal>
)

function Gallery({ title, initialIdx, images, captions, onClose, onboarded, setOnboarded }: GalleryProps) {
  const { ground, header, words } = useGalleryColors()
  const [index, setIndex] = useState(initialIdx)
  const [pages, setPages] = useState<Map<string, WebcamPageState | undefined>>()
  // By id, as a poll may change the list of webcams while the gallery is open.
  useAsyncEffectOnce(async () => {
    const prepared = await prepAllImages(images)
    setPages(new Map(images.map(({ id }, position) => [id, prepared[position]])))
  })
  const image = images[index]
  const endHint = onboarded ? undefined : setOnboarded

  return (
    <BackgroundContainer backgroundColor={ground}>
      {isIOS && <StatusBar barStyle="light-content" />}
      <Header
        title={title}
        showCloseButton
        onBackPress={onClose}
        backgroundColor={header}
        textColor={words}
      />
      <Block flex={1}>
        {image && <Page key={image.id} image={image} prepared={pages?.get(image.id)} endHint={endHint} />}
      </Block>
      <WebcamGalleryFooter
        length={images.length}
        index={index}
        captions={captions}
        onPreviousPress={() => setIndex(moveToPreviousImage(index, images.length))}
        onNextPress={() => setIndex(moveToNextImage(index, images.length))}
      />
    </BackgroundContainer>
  )
}

interface PageProps {
  image: WebcamGalleryImage
  prepared?: WebcamPageState
  /** Given while the guest has yet to learn of swiping. */
  endHint?: () => void
}

/** Made anew for each webcam: it begins at the left, and a size that comes late cannot reach another one. */
function Page({ image, prepared, endHint }: PageProps) {
  const ground = useThemeColors()[useGalleryColors().ground]
  const [page, setPage] = useState(prepared ?? InitialWebcamPageState)
  const [isLoaded, setLoaded] = useBoolean(false)
  const [age, setAge] = useState<string>()
  const scrollX = useSharedValue(0)
  useAsyncEffectOnce(async () => {
    trackWebcamPageView(image.id)
    if (!prepared) setPage(await getWebcamGalleryPageSizes(image))
  })

  return (
    <>
      <Block height={WEBCAM_GALLERY_IMAGE_HEIGHT}>
        {page.error ? (
          <WebcamGalleryErrorComponent />
        ) : (
          <PanoramaScroller testID="webcam-panorama" bounces={false} offset={scrollX} onDragStart={endHint}>
            {!!page.uri && (
              <WebImage source={image.source} {...page.image} onLoadEnd={setLoaded} onAge={setAge} />
            )}
          </PanoramaScroller>
        )}
        {age && <WebcamAge time={age} />}
        {isLoaded && endHint && <WebcamGalleryOnboardingOverylay />}
        {!isLoaded && !page.error && (
          <CenteredCoverContainer style={{ backgroundColor: ground }}>
            <Spinner color="white" />
          </CenteredCoverContainer>
        )}
      </Block>
      {isLoaded && (
        <WebcamGalleryImageIndicatorSlider image={image.source.uri} page={page} scrollX={scrollX} />
      )}
    </>
  )
}
