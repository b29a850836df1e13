/*
 * Draws one cell of the board: a single tile, or two halves stacked with a line between them. The
 * block's size and type decide the look, and each look wraps its content in the same container.
 * That container binds the tile's animated opacity, the value that a drag fades, so tiles dim
 * without a new render. It also spreads the props that asButton gives for the tile, which makes
 * the tile a button beside its part in the drag.
 */
import { WebImage } from 'common/components/images/WebImage'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isSmallScreen } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import { Fragment, memo, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { AnimatedBlock, Tile } from './highlightBlocks'
import type { TileButton } from './useTilePicking'

const AVATAR_SIZE = 60

export const HorizontalSeparator = styled(View)({ height: 1 }, applyTheme({ backgroundColor: 'gray2' }))
export const VerticalSeparator = styled(View)({ width: 1 }, applyTheme({ backgroundColor: 'gray2' }))

const Label = styled(isSmallScreen ? Body.std : Body.semi)(
  { textAlign: 'center' },
  applyTheme({ paddingHorizontal: 'micro' }),
)
const NameOverImage = styled(Label)(applyTheme({ textShadow: 'std', fontWeight: 'lrg' }))
/** White names have to hold on snow and on a bright sky. */
const Shade = styled(View)(
  { position: 'absolute', inset: 0, opacity: 0.35 },
  applyTheme({ backgroundColor: 'primary' }),
)
const AvatarImage = styled(WebImage)(
  applyTheme({ borderRadius: 'xLrg', borderWidth: 'semi', borderColor: 'primary', marginBottom: 'micro' }),
)
const AvatarGlyph = styled(KavuIcon)(applyTheme({ marginBottom: 'tiny' }))

interface BlockProps {
  block: AnimatedBlock
  asButton: TileButton
}

interface TileProps extends Pick<BlockProps, 'asButton'> {
  tile: Tile
  name?: string
}

/** Fills the cell that it is put in. */
export const TransportBlock = memo(function TransportBlock({ block, asButton }: BlockProps) {
  // Size is asked before type: a pair of nearby stations has the type CUSTOM_LOCATION as well, and
  // would otherwise be drawn as a single "Other location" tile.
  if (block.size === 'HALF') return <HalfBlocks block={block} asButton={asButton} />
  const props = { tile: block, asButton }
  if (block.type === 'STANDARD') return <PictureTile {...props} name={block.name} />
  // Only the label changes here. The tile keeps the id and name of the nearest station, so a drag
  // from "My location" carries that station's name into the trip.
  if (block.type === 'AVATAR')
    return <AvatarBlock {...props} name={t('Transport Timetable - My location block label', 'My location')} />
  return (
    <LabelTile {...props} name={t('Transport Timetable - Other location block label', 'Other location')} />
  )
})

function HalfBlocks({ block, asButton }: BlockProps) {
  return (
    <View style={{ flex: 1 }}>
      {block.children?.map((tile, index) => {
        // Chosen for each half by itself, since one may have a picture and the other none. Halves
        // made from nearby stations carry no image and get the plain label.
        const Half = tile.image ? PictureTile : LabelTile
        return (
          <Fragment key={tile.id || tile.name}>
            {index > 0 && <HorizontalSeparator />}
            <Half tile={tile} name={tile.name} asButton={asButton} />
          </Fragment>
        )
      })}
    </View>
  )
}

/**
 * Later siblings paint over earlier ones, so the picture comes first, then the shade, then the
 * name. The shade goes with the white name of the light theme; the dark theme does without it.
 */
function PictureTile(props: TileProps) {
  const isDark = useIsDarkTheme()
  return (
    <TileContainer {...props}>
      <WebImage source={{ uri: props.tile.image }} style={StyleSheet.absoluteFill} />
      {!isDark && <Shade />}
      <NameOverImage color={isDark ? 'black' : 'white'} numberOfLines={3} maxFontSizeMultiplier={1.1}>
        {props.name}
      </NameOverImage>
    </TileContainer>
  )
}

function LabelTile(props: TileProps) {
  return (
    <TileContainer {...props}>
      <Label color="gray6" numberOfLines={isSmallScreen ? 2 : 3}>
        {props.name}
      </Label>
    </TileContainer>
  )
}

/**
 * The image of this tile is the guest's own picture, not one of the station; a guest without one
 * gets the glyph.
 */
function AvatarBlock(props: TileProps) {
  const { image } = props.tile
  return (
    <TileContainer {...props}>
      <View style={{ alignItems: 'center' }}>
        {image ? (
          <AvatarImage source={{ uri: image }} width={AVATAR_SIZE} height={AVATAR_SIZE} />
        ) : (
          <AvatarGlyph name="user" iconSize="lrg" color="gray4" />
        )}
      </View>
      <Label color="gray6">{props.name}</Label>
    </TileContainer>
  )
}

/**
 * The button gets the name that is shown, which for "My location" differs from tile.name. The
 * style follows the spread, so a style among the button's props would be replaced, not merged.
 */
function TileContainer({ tile, name = '', asButton, children }: TileProps & { children: ReactNode }) {
  return (
    <Animated.View {...asButton(tile, name)} style={[styles.tile, { opacity: tile.opacity }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // No touch reaches the picture: a browser would let the guest drag it away.
  tile: { flex: 1, justifyContent: 'center', overflow: 'hidden', pointerEvents: 'box-only' },
})
