/*
 * Draws the icon markers that a result card can lay on its picture. The exported components each
 * fix one icon and hand the rest to FeatureMarker, which picks the sizes for list or carousel and
 * puts the icon in a Disc.
 */
import { CenteredContainer } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'

interface MarkerProps {
  renderForCarousel?: boolean
}

export const SearchResultGuestCardOfferFeatureMarker = (props: MarkerProps) => (
  <FeatureMarker icon="guest-card" {...props} />
)

export const SearchResultTableReservationFeatureMarker = (props: MarkerProps) => (
  <FeatureMarker icon="table-reserve" {...props} />
)

export const SearchResultMobileOrderingFeatureMarker = (props: MarkerProps) => (
  <FeatureMarker icon="mobile-order" {...props} />
)

/** Lies on the picture of a card and tells what the place offers. */
function FeatureMarker({ icon, renderForCarousel }: MarkerProps & { icon: IconGlyphName }) {
  // Serves as both width and height, so the disc stays as wide as it is high: 40 in the list, 30
  // in the carousel.
  const side = renderForCarousel ? 30 : 40
  return (
    <Disc width={side} height={side}>
      <KavuIcon name={icon} iconSize={renderForCarousel ? 'xSmall' : 'std'} color="primary" />
    </Disc>
  )
}

/**
 * Standing below its use is fine, because FeatureMarker reads it only while rendering, after the
 * module has loaded.
 */
const Disc = styled(CenteredContainer)(
  applyTheme({ backgroundColor: 'white', borderRadius: 'xLrg', shadow: 'tiny', marginRight: 'tiny' }),
)
