import { WebImage } from 'common/components/images/WebImage'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { observer } from 'mobx-react-lite'
import { useWebcamGallery } from '../../webcams/gallery/useWebcamGallery'
import { breakTitle, webcamImageAt } from '../../webcams/Webcam'
import { getWebcamCoordinates } from '../getWebcamCoordinates'
import type { SlopeMapWebcam } from '../useSlopeMap'

interface SlopeMapWebcamThumbnailsProps {
  webcams: SlopeMapWebcam[]
  slopeMapConfigId: string
  width?: number
  height?: number
}

/** A webcam that has no place on the map is still in the gallery. */
export const SlopeMapWebcamThumbnails = observer(function SlopeMapWebcamThumbnails({
  webcams,
  slopeMapConfigId,
  width = 90,
  height = 60,
}: SlopeMapWebcamThumbnailsProps) {
  const { timeStore } = useGlobalContext()
  const { gallery, openAt } = useWebcamGallery('Webcams', webcams)
  return (
    <>
      {webcams.map((webcam, index) => {
        const { x, y } = getWebcamCoordinates(webcam, slopeMapConfigId)
        if (x <= 0 || y <= 0) return null
        const uri = webcamImageAt(webcam.image.thumbnail, timeStore.referenceDateTime)
        return (
          <Frame
            key={webcam.id}
            aria-label={breakTitle(webcam.title, ' ')}
            activeOpacity={0.8}
            style={{ left: x, top: y }}
            onPress={() => openAt(index)}
          >
            <Thumbnail source={{ uri }} width={width} height={height} />
          </Frame>
        )
      })}
      {gallery}
    </>
  )
})

const Frame = styled(Touchable)(
  { position: 'absolute' },
  applyTheme({ borderRadius: 'std', shadow: 'std', backgroundColor: 'gray1' }),
)
const Thumbnail = styled(WebImage)(applyTheme({ borderRadius: 'std' }))
