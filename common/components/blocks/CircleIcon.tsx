/*
 * Draws a themed glyph centred in a filled circle, with an outline in the primary colour unless
 * the caller names another or turns it off.
 */
import { CenteredContainer } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeIconSize } from 'common/theme/Theme'

interface CircleIconProps {
  name: IconGlyphName
  size?: number
  /** Of the fill. */
  color?: ThemeColor
  iconColor?: ThemeColor
  /** The empty text leaves the outline out. */
  borderColor?: ThemeColor | ''
  iconSize?: ThemeIconSize
}

/**
 * Without an outline, colour and width are both undefined, so no border is set at all.
 */
const Circle = styled(CenteredContainer)<{ fill: ThemeColor; outline?: ThemeColor }>(({ fill, outline }) =>
  applyTheme({
    backgroundColor: fill,
    borderRadius: 'xLrg',
    borderColor: outline,
    borderWidth: outline && 'semi',
  }),
)

export function CircleIcon({
  name,
  size = 30,
  color = 'white',
  iconColor = 'primary',
  borderColor = 'primary',
  iconSize = 'std',
}: CircleIconProps) {
  // Leaving borderColor out brings in the default, so the empty text is the way to have no
  // outline: '' becomes undefined here, and Circle then sets no border width.
  return (
    <Circle width={size} height={size} fill={color} outline={borderColor || undefined}>
      <KavuIcon name={name} color={iconColor} iconSize={iconSize} />
    </Circle>
  )
}
