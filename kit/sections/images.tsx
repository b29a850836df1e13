/*
 * Shows the image components side by side, each with the inputs that change its look: with and
 * without a source, with a shadow or on a coloured card, and with several, one or no pictures. Two
 * small helpers turn a picture name into a service address and into a gallery entry, so the
 * samples name pictures rather than spell out addresses.
 */
import { CardImage } from 'common/components/images/CardImage'
import {
  FullScreenImageCarouselWithGallery,
  type GalleryPicture,
} from 'common/components/images/FullScreenImageCarouselWithGallery'
import { GoldenRatioImage } from 'common/components/images/GoldenRatioImage'
import { WebImage } from 'common/components/images/WebImage'
import { Block, Row } from 'common/components/layout'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { Sample } from '../Sample'

export const title = 'Images'

/**
 * Puts the name into the path before a fixed query, so 'arvetta' becomes
 * '/images/arvetta?category=hiking' after the services address. A name that already has a query
 * would end up with two question marks.
 */
const picture = (name: string) => `${servicesUrl}/images/${name}?category=hiking`

/**
 * Uses one address for both sizes. The details are spread last, so a medium or image given there
 * replaces the default.
 */
const galleryPicture = (name: string, details: Partial<GalleryPicture>): GalleryPicture => ({
  medium: picture(name),
  image: picture(name),
  ...details,
})

/**
 * The entries carry title and author, author alone, and neither, which covers the caption cases of
 * the gallery. The first one also serves as the single-picture sample through slice(0, 1).
 */
const pictures = [
  galleryPicture('lai-sura', { title: 'Lai Sura on a morning in June', author: 'Flurina Caduff' }),
  galleryPicture('sorlun-hut', { author: 'Flurina Caduff' }),
  galleryPicture('piz-ulvo', {}),
]

export function Section() {
  return (
    <>
      <Sample caption="WebImage: loaded, without an address">
        <Row flexWrap="wrap" style={{ gap: 8 }}>
          <WebImage source={{ uri: picture('lai-sura') }} width={120} height={80} />
          <WebImage width={120} height={80} />
          <WebImage width={60} height={80} backgroundColor="accentColorLight" />
        </Row>
      </Sample>
      <Sample caption="CardImage: with a shadow, on top of a coloured card">
        <CardImage image={picture('arvetta')} width={contentWidth} height={180} shadow />
        <Block style={{ marginTop: 16, backgroundColor: '#E9EEF0', borderRadius: 10 }}>
          <CardImage
            image={picture('arvetta')}
            width={contentWidth}
            height={120}
            hasBackground
            bottomSpacing={false}
          />
          <Body.std style={{ padding: 12 }}>{title}</Body.std>
        </Block>
      </Sample>
      <Sample caption="GoldenRatioImage">
        <GoldenRatioImage width={80} source={{ uri: picture('logo') }} />
      </Sample>
      <Sample caption="FullScreenImageCarouselWithGallery: three pictures, one, none" wide>
        <Block style={{ gap: 8 }}>
          <FullScreenImageCarouselWithGallery images={pictures} imageHeight={200} />
          <FullScreenImageCarouselWithGallery images={pictures.slice(0, 1)} imageHeight={200} />
          <FullScreenImageCarouselWithGallery images={[]} imageHeight={80} />
        </Block>
      </Sample>
    </>
  )
}
