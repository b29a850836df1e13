/*
 * Keeps the index at which the gallery was opened and builds the gallery element from it. The
 * caller renders the returned element and calls openAt with a position in the same webcams array.
 */
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useNullableState } from 'common/core/hooks/state'
import { observer } from 'mobx-react-lite'
import { type Webcam, webcamAltitude, webcamImageAt } from '../Webcam'
import { WebcamImageGalleryModal } from './WebcamImageGalleryModal'

/** The gallery of some webcams, which exists only while it is open, and what opens it at one of them. */
export function useWebcamGallery(title: string, webcams: Webcam[]) {
  const [initialIdx, openAt, close] = useNullableState<number>()
  // Compared with undefined because index 0, the first webcam, must open the gallery too. While
  // closed this is false, which React renders as nothing.
  const gallery = initialIdx !== undefined && (
    <OpenGallery title={title} webcams={webcams} initialIdx={initialIdx} onClose={close} />
  )
  return { gallery, openAt }
}

interface OpenGalleryProps {
  title: string
  webcams: Webcam[]
  initialIdx: number
  onClose: () => void
}

/**
 * Images and captions are mapped from the same array, so one index fits both. As an observer it
 * renders again with new image addresses when the observed reference time changes.
 */
const OpenGallery = observer(function OpenGallery({ webcams, ...props }: OpenGalleryProps) {
  const { onboardingStore, timeStore } = useGlobalContext()
  return (
    <WebcamImageGalleryModal
      {...props}
      isVisible
      images={webcams.map(({ id, image }) => ({
        id,
        source: { uri: webcamImageAt(image.medium, timeStore.referenceDateTime) },
      }))}
      captions={webcams.map(({ title, location }) => ({ title, altitude: webcamAltitude(location.alt) }))}
      onboarded={onboardingStore.webcamGalleryOnboarded}
      setOnboarded={() => onboardingStore.setWebcamGalleryOnboarded()}
    />
  )
})
