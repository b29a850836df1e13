/*
 * Draws a vertical bar of map buttons and holds no state: each item brings its own selection,
 * spinner flag and press handler. The bar picks its spacing from the room it is given, then draws
 * an item as a picture if it has an image and as an icon otherwise. Both kinds share one size, on
 * which the height estimate relies, and one description for screen readers.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { CenteredCoverContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isAndroid, isTablet } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeIconSize } from 'common/theme/Theme'
import { useTheme, useThemeComponents } from 'common/theme/useTheme'
import { BlurView } from 'expo-blur'
import { Image, type ImageSourcePropType, ScrollView, View } from 'react-native'
import { SlopeMapDot } from '../layers/mapParts'

/**
 * Enters both the look of the buttons and `wideHeight`, so the two stay in step when it changes.
 */
const MAP_FILTER_BUTTON_SIZE = isTablet ? 50 : 44
const square = { width: MAP_FILTER_BUTTON_SIZE, height: MAP_FILTER_BUTTON_SIZE }

interface FilterButtonProps {
  label: string
  /** It leads somewhere instead of switching a layer. */
  isLink?: boolean
  selected: boolean
  onPress: () => void
}

interface MapFilterButtonProps extends FilterButtonProps {
  /** Editors name the glyph and its size. */
  icon?: string
  iconSize?: string | null
  /**
   * The press is taken but not yet carried out; an icon button then dims its icon under a spinner.
   */
  toggling?: boolean
}

/**
 * With an `image` the item becomes a picture button, which uses neither the icon nor `toggling`.
 */
type ToggleBarItem = MapFilterButtonProps & { id: string; image?: ImageSourcePropType }

const tightSpacing = { margin: 8, padding: 6, gap: 4 }

/** On a low map its buttons move closer together; where that is not enough, it scrolls. */
export function SlopeMapToggleBar({ items, room = Infinity }: { items: ToggleBarItem[]; room?: number }) {
  const { components, darkTheme, space } = useTheme()
  const corners = components.slopeMap.slopeMapButtonsContainer
  const wide = { margin: space.small, padding: space.xSmall, gap: space.tiny }
  // Gaps lie only between buttons, hence one is taken off. Five buttons of 44 with gap 8, padding
  // 8 and margin 12 need 5 * 52 - 8 + 2 * 20 = 292. The tight spacing needs 5 * 48 - 4 + 2 * 14 =
  // 264, so with a room of 280 the bar turns tight, and with 250 it scrolls as well.
  const wideHeight =
    items.length * (MAP_FILTER_BUTTON_SIZE + wide.gap) - wide.gap + 2 * (wide.margin + wide.padding)
  // The margin goes to the bar itself, padding and gap to the scrolled content. Without a given
  // room, Infinity keeps the wide spacing.
  const { margin, ...spacing } = wideHeight <= room ? wide : tightSpacing
  return (
    <Bar
      style={[
        corners,
        { margin, backgroundColor: darkTheme ? 'rgba(0, 0, 0, 0.6)' : 'rgba(255, 255, 255, 0.4)' },
      ]}
    >
      {!isAndroid && <Blur tint={darkTheme ? 'dark' : 'light'} intensity={20} style={corners} />}
      <ScrollView
        bounces={false}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={corners}
        contentContainerStyle={spacing}
      >
        {items.map(({ id, image, ...item }) =>
          image ? (
            <MapFilterButtonImage key={id} source={image} {...item} />
          ) : (
            <MapFilterButton key={id} {...item} />
          ),
        )}
      </ScrollView>
    </Bar>
  )
}

/**
 * React Native views do not shrink by default; without `flexShrink` a long bar would grow past its
 * container instead of scrolling.
 */
const Bar = styled(View)({ flexShrink: 1 }, applyTheme({ shadow: isAndroid ? 'none' : 'std' }))
const Blur = styled(BlurView)({ position: 'absolute', inset: 0, overflow: 'hidden' })

/**
 * A link has no on or off, so it is not announced as a switch. `as const` keeps the role a
 * literal, as its type demands.
 */
const describe = ({ label, isLink, selected }: FilterButtonProps) =>
  isLink
    ? { 'aria-label': label }
    : ({ 'aria-label': label, accessibilityRole: 'switch', 'aria-checked': selected } as const)

function MapFilterButton({ icon, iconSize, toggling, ...button }: MapFilterButtonProps) {
  const { selectedColor, unselectedColor } = useThemeComponents().slopeMap.slopeMapButtons
  const color = button.selected ? selectedColor : unselectedColor
  return (
    <Face {...describe(button)} isSelected={button.selected} onPress={button.onPress}>
      <KavuIcon
        name={icon as IconGlyphName}
        iconSize={(iconSize ?? 'small') as ThemeIconSize}
        color={color}
        style={{ opacity: toggling ? 0.4 : 1 }}
      />
      {toggling && (
        <CenteredCoverContainer>
          <Spinner color={color} />
        </CenteredCoverContainer>
      )}
    </Face>
  )
}

const Face = styled(Touchable)<{ isSelected: boolean }>(
  { ...square, alignItems: 'center', justifyContent: 'center' },
  ({ isSelected }) =>
    applyTheme({ borderRadius: 'lrg', backgroundColor: isSelected ? 'accentColorDark' : 'white' }),
)

/**
 * The colour of a picture cannot show the selection, so a check mark does, set 4 outside the top
 * right corner.
 */
const MapFilterButtonImage = ({ source, ...button }: FilterButtonProps & { source: ImageSourcePropType }) => (
  <Touchable {...describe(button)} onPress={button.onPress}>
    <Picture source={source} />
    {button.selected && (
      <SlopeMapDot color="accentColorDark" style={{ top: -4, right: -4 }}>
        <KavuIcon name="check" color="white" style={{ fontSize: 10 }} />
      </SlopeMapDot>
    )}
  </Touchable>
)

const Picture = styled(Image)(square, applyTheme({ borderRadius: 'semi' }))
