/*
 * Shows pictures in a fading modal over an opaque backdrop, with a caption and a close button on
 * top. The index is state here: ZoomableImages gets it as `current` and reports a new one through
 * `onIndexChange`, which redraws counter and caption. A swipe down, the cross and the modal's own
 * close request all end in `onClose`, after which the caller has to turn `isVisible` off.
 */
import { AnimatedModal } from 'common/components/modals/AnimatedModal'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { useState } from 'react'
import { StatusBar, View } from 'react-native'
import { ModalCloseButton } from './ModalCloseButton'
import { ZoomableImages } from './ZoomableImages'

interface ImageGalleryModalProps {
  isVisible: boolean
  initialIdx?: number
  images: { url: string }[]
  /** One for each picture; may be empty. */
  captions: string[]
  onClose: () => void
}

/**
 * The box lies over the pictures, so it lets touches through; otherwise a swipe that begins on the
 * caption would not reach them.
 */
const CaptionBox = styled(View)(
  { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'none' },
  applyTheme({ marginHorizontal: 'small', paddingBottom: 'semi' }),
)

const Caption = styled(Body.std)(applyTheme({ textShadow: 'std' }))

/** Pictures over the whole screen, to zoom into and swipe through. */
export function ImageGalleryModal({
  isVisible,
  initialIdx = 0,
  images,
  captions,
  onClose,
}: ImageGalleryModalProps) {
  // `initialIdx` counts only at the first mount; a later change of the property does not move the
  // index.
  const [index, setIndex] = useState(initialIdx)
  const isDark = useIsDarkTheme()
  // With a single picture this is false and is filtered out below, as is an empty caption: the
  // second of three without a caption reads "2/3".
  const counter = images.length > 1 && `${index + 1}/${images.length}`
  return (
    <AnimatedModal
      isVisible={isVisible}
      onRequestClose={onClose}
      animation="fade"
      justifyContent="center"
      backdropOpacity={1}
    >
      <StatusBar barStyle="light-content" />
      <ZoomableImages
        urls={images.map(({ url }) => url)}
        current={index}
        onIndexChange={setIndex}
        onSwipeDown={onClose}
      />
      <CaptionBox>
        <Caption color={isDark ? 'black' : 'white'} numberOfLines={4}>
          {[counter, captions[index]].filter(Boolean).join(' - ')}
        </Caption>
      </CaptionBox>
      <ModalCloseButton onPress={onClose} />
    </AnimatedModal>
  )
}
