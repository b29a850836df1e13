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

const AVATAR_SIZE = 60

export const HorizontalSeparator = styled(View)({ height: 1 }, applyTheme({ backgroundColor: 'gray2' }))
export const VerticalSeparator = styled(View)({ width: 1 }, applyTheme({ backgroundColor: 'gray2' }))

const Label = styled(isSmallScreen ? Body.std : Body.semi)(
  { textAlign: 'center' },
  applyTheme({ paddingHorizontal: 'tiny' }),
)
const NameOverImage = styled(Label)(applyTheme({ textShadow: 'std', fontWeight: 'lrg' }))
/** White names have to hold on snow and on a bright sky. */
const Shade = styled(View)(
  { position: 'absolute', inset: 0, opacity: 0.25 },
  applyTheme({ backgroundColor: 'primary' }),
)
const AvatarImage = styled(WebImage)(
  applyTheme({ borderRadius: 'xLrg', borderWidth: 'semi', borderColor: 'primary', marginBottom: 'micro' }),
)
const AvatarGlyph = styled(KavuIcon)(applyTheme({ marginBottom: 'tiny' }))

/** Fills the cell that it is put in. */
export const TransportBlock = memo(function TransportBlock({ block }: { block: AnimatedBlock }) {
  if (block.type === 'AVATAR') return <AvatarBlock {...block} />
  if (block.size === 'HALF') return <HalfBlocks tiles={block.children ?? []} />
  if (block.type === 'STANDARD') return <PictureTile {...block} />
  return (
    <LabelTile {...block} name={t('Transport Timetable - Other location block label', 'Other location')} />
  )
})

function HalfBlocks({ tiles }: { tiles: Tile[] }) {
  return (
    <View style={{ flex: 1 }}>
      {tiles.map((tile, index) => (
        <Fragment key={tile.id || tile.name}>
          {index > 0 && <HorizontalSeparator />}
          {tile.image ? <PictureTile {...tile} /> : <LabelTile {...tile} />}
        </Fragment>
      ))}
    </View>
  )
}

function PictureTile({ name, image, opacity }: Tile) {
  const isDark = useIsDarkTheme()
  return (
    <TileContainer opacity={opacity}>
      <WebImage source={{ uri: image }} style={StyleSheet.absoluteFill} />
      {!isDark && <Shade />}
      <NameOverImage color={isDark ? 'black' : 'white'} numberOfLines={3}>
        {name}
      </NameOverImage>
    </TileContainer>
  )
}

function LabelTile({ name, opacity }: Tile) {
  return (
    <TileContainer opacity={opacity}>
      <Label color="gray6" numberOfLines={3}>
        {name}
      </Label>
    </TileContainer>
  )
}

function AvatarBlock({ image, opacity }: Tile) {
  return (
    <TileContainer opacity={opacity}>
      <View style={{ alignItems: 'center' }}>
        {image ? (
          <AvatarImage source={{ uri: image }} width={AVATAR_SIZE} height={AVATAR_SIZE} />
        ) : (
          <AvatarGlyph name="user" iconSize="lrg" color="gray4" />
        )}
      </View>
      <Label color="gray6">{t('Transport Timetable - My location block label', 'My location')}</Label>
    </TileContainer>
  )
}

function TileContainer({ opacity, children }: Pick<Tile, 'opacity'> & { children: ReactNode }) {
  return <Animated.View style={[styles.tile, { opacity }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  // Touches are the board's: a browser would let the guest drag a picture away.
  tile: { flex: 1, justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
})
