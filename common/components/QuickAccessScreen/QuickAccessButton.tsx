/*
 * Draws one button of a two-column grid, with its look taken from the theme's quickAccessButton
 * settings and light or dark defaults where those are unset. Whether there is a text decides
 * between a real shortcut and a gray placeholder of the same size, which is hidden from screen
 * readers and keyboard focus.
 */
import type { SpacingProps } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isSmallScreen, screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'

/**
 * The spacing props are passed on to the outer row, so a caller can set the gaps of the grid.
 */
interface QuickAccessButtonProps extends SpacingProps {
  onPress: () => void
  icon?: IconGlyphName
  text?: string
}

/** One shortcut of a landing's grid; without a text it stands for one that is still to come. */
export function QuickAccessButton({ onPress, icon, text, ...margins }: QuickAccessButtonProps) {
  const { space, darkTheme, components } = useTheme()
  const look = components.quickAccessButton
  const color = look.color ?? (darkTheme ? 'black' : 'white')
  // A placeholder ignores the theme's own background color. An empty text counts as none.
  const backgroundColor = text
    ? (look.backgroundColor ?? (darkTheme ? 'white' : 'gray6'))
    : darkTheme
      ? 'gray2'
      : 'gray1'

  // Two buttons share the screen's width less the spacing: with a screen of 390 and spacings of 16
  // and 8, each is (390 - 24) / 2 = 183 wide. The margins a caller sets have to fit into those 24.
  // The label may grow with the system's font size by 1.3 at most, and not at all on small
  // screens, as the height is fixed.
  return (
    <Face
      aria-hidden={!text}
      focusable={!!text}
      {...margins}
      onPress={onPress}
      alignItems="center"
      width={(screenWidth - space.semi - space.tiny) / 2}
      height={look.height}
      look={{
        backgroundColor,
        borderRadius: look.borderRadius,
        paddingHorizontal: look.paddingHorizontal,
        borderWidth: darkTheme ? 'semi' : undefined,
        borderColor: darkTheme ? 'black' : undefined,
      }}
    >
      {look.showIcons && icon && <Icon name={icon} iconSize="small" color={color} />}
      <Label
        color={color}
        numberOfLines={2}
        maxFontSizeMultiplier={isSmallScreen ? 1 : 1.3}
        textAlign={look.textAlign ?? 'left'}
        style={{ textTransform: look.textTransform }}
      >
        {text}
      </Label>
    </Face>
  )
}

/**
 * Takes the theme values as one look prop, because they depend on the theme and on the text at
 * each render.
 */
const Face = styled(TouchableRow)<{ look: Parameters<typeof applyTheme>[0] }>(({ look }) => applyTheme(look))
const Icon = styled(KavuIcon)(applyTheme({ marginRight: 'xSmall' }))
// Long words break instead of running over the edge.
const Label = styled(Body.std)({ flex: 1, minWidth: 0 })
