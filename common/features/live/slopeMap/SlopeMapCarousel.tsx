/*
 * Puts slope maps and terrain maps side by side in one carousel, slope maps first. A slope map
 * arrives as a mere id, so its card loads the content itself and opens the map in a full screen
 * modal. A terrain map arrives complete, and its card follows a link instead. Both use the same
 * `Card`, which fixes the height and the share of the picture so that the row stays even.
 */
import type { ContentLiveTerrainMapCarouselItemFragment } from 'common/backend/operations.generated'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { ShadowCarouselCard } from 'common/components/carousels/ShadowCarouselCard'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { contentWidth } from 'common/theme/screenMetrics'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { resizeImageForCard } from './resizeImageForCard'
import { SlopeMapFullScreenModal } from './SlopeMapFullScreenModal'
import type { SlopeMapStates } from './slopeMapState'
import { useSlopeMap } from './useSlopeMap'

const SLOPE_MAP_CAROUSEL_ITEM_HEIGHT = 380
const SLOPE_MAP_CAROUSEL_ITEM_RATIO = 0.8

interface SlopeMapCarouselProps {
  /** The ids of the slope maps. */
  slopeMapCarousel: string[]
  terrainMapCarousel?: ContentLiveTerrainMapCarouselItemFragment[] | null
}

export function SlopeMapCarousel({ slopeMapCarousel, terrainMapCarousel }: SlopeMapCarouselProps) {
  const terrainMaps = terrainMapCarousel ?? []
  // A single card fills the content's width. With two or more, each is narrower, so that a part of
  // the next one shows: a content width of 374 gives cards of 340. Both kinds count together, so
  // one slope map and one terrain map are already two.
  const width = slopeMapCarousel.length + terrainMaps.length === 1 ? contentWidth : contentWidth / 1.1
  return (
    <ButtonCarousel rightSpacing="micro">
      {slopeMapCarousel.map((id, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: editors may list a map twice
        <SlopeMapCarouselItem key={`${id}-${position}`} slopeMapId={id} width={width} />
      ))}
      {terrainMaps.map(({ terrainImage, ...map }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: terrain maps have no id
        <SlopeTerrainMapCarouselItem key={position} {...map} image={terrainImage} width={width} />
      ))}
    </ButtonCarousel>
  )
}

/**
 * The two fixed props are left out of the type, so that no caller can pass a size that would then
 * be overridden without notice.
 */
const Card = (
  props: Omit<ComponentProps<typeof ShadowCarouselCard>, 'height' | 'imageToTextRatioPercentage'>,
) => (
  <ShadowCarouselCard
    {...props}
    height={SLOPE_MAP_CAROUSEL_ITEM_HEIGHT}
    imageToTextRatioPercentage={SLOPE_MAP_CAROUSEL_ITEM_RATIO}
  />
)

interface SlopeMapCarouselItemProps {
  slopeMapId: string
  width: number
  staticState?: SlopeMapStates
}

const SlopeMapCarouselItem = observer(function SlopeMapCarouselItem({
  slopeMapId,
  width,
  staticState,
}: SlopeMapCarouselItemProps) {
  const { bottomTitleMargin } = useThemeComponents().slopeMap.slopeMapCard
  const { content, loading, openFullScreen, fullScreen } = useSlopeMap(slopeMapId, { staticState })
  // While loading, an empty card holds the place. When loading has ended without content, this
  // yields `false`, which React draws as nothing, so a map that fails just drops out of the row.
  if (!content) return loading && <SlopeMapCarouselCardPlaceholder width={width} />
  // The modal is a sibling of the card, and each item has its own, fed by the same hook call whose
  // `openFullScreen` the card triggers.
  return (
    <>
      <Card
        title={content.config.title}
        subtitle={t('Slope Map Carousel - Carousel item subtext', 'Lift status & webcams')}
        image={resizeImageForCard(content.config.image) ?? ''}
        width={width}
        bottomTitleMargin={bottomTitleMargin}
        onPress={openFullScreen}
      />
      <SlopeMapFullScreenModal {...content} {...fullScreen} />
    </>
  )
})

/**
 * Has the width and height of the real card, so the row does not shift when the content arrives; a
 * press does nothing.
 */
const SlopeMapCarouselCardPlaceholder = ({ width }: { width: number }) => (
  <Card title="" image="" width={width} onPress={() => {}} />
)

/**
 * The fragment's `terrainImage` is replaced by `image`, the name under which the carousel passes
 * it on.
 */
interface TerrainMapProps extends Omit<ContentLiveTerrainMapCarouselItemFragment, 'terrainImage'> {
  image: string | null
  width: number
}

/**
 * Missing texts and pictures become empty strings for the card. Without a `deeplinkUrl` the card
 * is still shown, but a press leads nowhere.
 */
const SlopeTerrainMapCarouselItem = ({ title, description, image, width, deeplinkUrl }: TerrainMapProps) => (
  <Card
    title={title}
    subtitle={description ?? ''}
    image={image ?? ''}
    width={width}
    onPress={() => deeplinkUrl && navigateToUrl(deeplinkUrl)}
  />
)
