/*
 * A webcam is shown as a carousel card with its title, its altitude and a thumbnail for the
 * current reference time.
 */
import { ShadowCarouselCard } from 'common/components/carousels/ShadowCarouselCard'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { type Webcam, webcamAltitude, webcamImageAt } from 'common/features/live/webcams/Webcam'
import { contentWidth } from 'common/theme/screenMetrics'
import { observer } from 'mobx-react-lite'

export const TalveroFeaturedWebcamCarouselItem = observer(function TalveroFeaturedWebcamCarouselItem({
  webcam,
  onPress,
}: {
  webcam: Webcam
  onPress: () => void
}) {
  // The time is read while rendering inside the observer, so a new reference time gives the card a
  // new picture address.
  const { timeStore } = useGlobalContext()
  return (
    <ShadowCarouselCard
      title={webcam.title}
      subtitle={webcamAltitude(webcam.location.alt)}
      image={webcamImageAt(webcam.image.thumbnail, timeStore.referenceDateTime)}
      width={contentWidth / 1.4}
      height={290}
      imageToTextRatioPercentage={0.66}
      flexSubtitle
      onPress={onPress}
    />
  )
})
