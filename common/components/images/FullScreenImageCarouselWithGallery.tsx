/*
 * Shows a strip of pictures and, over it, a gallery that opens at the one tapped. The strip and
 * the gallery use the same list in the same order, so an index from one is valid in the other. The
 * state here holds that index and whether the gallery is open.
 */
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import { ImageCarousel } from './ImageCarousel'
import { ImageGalleryModal } from './ImageGalleryModal'
import { WebImage } from './WebImage'

export interface GalleryPicture {
  /** Shown in the strip. */
  medium: string
  /** Shown in the gallery. */
  image: string
  title?: string | null
  author?: string | null
  /** Called in place of opening the gallery. */
  onPress?: () => void
}

interface FullScreenImageCarouselWithGalleryProps {
  images: GalleryPicture[]
  imageHeight: number
}

const EmptyBox = styled(View)({ width: screenWidth }, applyTheme({ backgroundColor: 'gray1' }))
/**
 * The gap belongs to the slot on its left, so the last one has none and the strip ends flush.
 */
const Slot = styled(Touchable)<{ isLast: boolean }>(({ isLast }) =>
  applyTheme({ paddingRight: isLast ? 'none' : 'micro' }),
)

/** The pictures at the head of a detail screen; a tap opens them over the whole screen. */
export function FullScreenImageCarouselWithGallery({
  images,
  imageHeight,
}: FullScreenImageCarouselWithGalleryProps) {
  // Index and visibility change in one step, so the gallery never appears with the index of an
  // earlier tap.
  const [gallery, setGallery] = useState({ initialIdx: 0, isVisible: false })
  // A grey box of the same height keeps the content below in its place. The return has to stay
  // behind useState, as hooks must run in every render.
  if (!images.length) return <EmptyBox style={{ height: imageHeight }} />

  // Three quarters of the screen leave part of the next picture in view; a single one fills the
  // width.
  const width = images.length === 1 ? screenWidth : 0.75 * screenWidth
  const pictures = images.map(({ medium, onPress }, index) => (
    <Slot
      // biome-ignore lint/suspicious/noArrayIndexKey: a place may have one picture twice
      key={index}
      isLast={index === images.length - 1}
      aria-label={t('Image carousel - Picture - label', 'Picture {{position}} of {{total}}', {
        position: index + 1,
        total: images.length,
      })}
      activeOpacity={0.85}
      onPress={onPress ?? (() => setGallery({ initialIdx: index, isVisible: true }))}
    >
      <WebImage source={{ uri: medium }} width={width} height={imageHeight} />
    </Slot>
  ))

  // The gallery is mounted only while open, so each opening starts afresh at initialIdx. Filtering
  // the caption parts avoids a stray dash: a title without an author stands alone, and with
  // neither the caption is empty.
  return (
    <>
      {images.length === 1 ? pictures : <ImageCarousel hideSpacing>{pictures}</ImageCarousel>}
      {gallery.isVisible && (
        <ImageGalleryModal
          {...gallery}
          images={images.map(({ image }) => ({ url: image }))}
          captions={images.map(({ title, author }) => [title, author].filter(Boolean).join(' - '))}
          onClose={() => setGallery({ ...gallery, isVisible: false })}
        />
      )}
    </>
  )
}
