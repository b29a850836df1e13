/*
 * Gives the maps their square white buttons, a plain one and a floating one that acts as a switch.
 * The floating button only chooses icon, colour and place from its props and hands the rest to the
 * plain one, which draws the tile. Neither holds any state: the caller owns the selection and
 * changes it on a press.
 */
import { Touchable, type TouchableProps } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { Image, type ImageSourcePropType, type ViewStyle } from 'react-native'

interface MapButtonProps
  extends Pick<TouchableProps, 'onPress' | 'disabled' | 'style' | 'role' | 'aria-checked'> {
  /** What a screen reader says. */
  label: string
  icon?: IconGlyphName
  iconColor?: ThemeColor
  text?: string
  image?: ImageSourcePropType
  backgroundColor?: ThemeColor
}

/**
 * What is not named here, such as style, role and press handler, goes on to the tile. The text is
 * turned into a boolean first, because React Native throws on an empty string drawn outside a text
 * element.
 */
export function MapButton({ label, icon, iconColor = 'primary', text, image, ...tile }: MapButtonProps) {
  return (
    <Tile aria-label={label} activeOpacity={0.9} {...tile}>
      {image && <Image source={image} style={{ width: 34, height: 34 }} />}
      {icon && <KavuIcon name={icon} iconSize="small" color={iconColor} />}
      {!!text && (
        <Body.tiny color="black" fontWeight="semi" style={{ marginTop: 1 }}>
          {text}
        </Body.tiny>
      )}
    </Tile>
  )
}

/**
 * A place given through the style is added to this size, so each button keeps its 45 by 45 points.
 */
const Tile = styled(Touchable)<{ backgroundColor?: ThemeColor }>(
  { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  ({ backgroundColor = 'white' }) => applyTheme({ backgroundColor, borderRadius: 'xLrg', shadow: 'xSmall' }),
)

/**
 * Each side is optional; give one vertical and one horizontal side to pin the button to a corner.
 */
export type MapButtonPlace = Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left' | 'transform'>

interface FloatingTogglableMapButtonProps
  extends MapButtonPlace,
    Pick<MapButtonProps, 'label' | 'onPress' | 'disabled' | 'iconColor' | 'backgroundColor'> {
  icon: IconGlyphName
  /**
   * A press does not change it; the caller has to pass the new value.
   */
  selected: boolean
  /**
   * Without it the same icon serves both states.
   */
  selectedIcon?: IconGlyphName
  /**
   * Without it a selected icon falls back to the default colour, primary, and not to iconColor.
   */
  selectedColor?: ThemeColor
}

export function FloatingTogglableMapButton({
  icon,
  iconColor,
  selected,
  selectedIcon = icon,
  selectedColor,
  top,
  right,
  bottom,
  left,
  transform,
  ...button
}: FloatingTogglableMapButtonProps) {
  // The caller's props come first, so role, state and icon set here win over them. A missing
  // transform is left out of the style entirely.
  return (
    <MapButton
      {...button}
      role="switch"
      aria-checked={selected}
      icon={selected ? selectedIcon : icon}
      iconColor={selected ? selectedColor : iconColor}
      style={[{ position: 'absolute', top, right, bottom, left }, transform ? { transform } : null]}
    />
  )
}
