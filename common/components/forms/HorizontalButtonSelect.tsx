/*
 * Draws a row of equally wide buttons of which one is chosen. The owner holds the choice as an
 * index into `items`: a press reports the index of its button, and the fill moves only once the
 * owner passes that index back as `selectedIdx`.
 */
import { Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { buttonHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeRadius } from 'common/theme/Theme'
import { Body, SemiboldTextWeight } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'

interface SelectButton {
  text: string
  /**
   * The icon stands before the text unless `afterText` is set. Its colour is used as given, also
   * on the dark fill of the chosen button.
   */
  icon?: { name: IconGlyphName; color?: ThemeColor; afterText?: boolean }
}

interface HorizontalButtonSelectProps {
  items: SelectButton[]
  /**
   * An index outside `items`, such as -1, leaves all buttons unchosen.
   */
  selectedIdx: number
  /**
   * Called on each press, also for the button that is already chosen.
   */
  onSelect: (index: number) => void
}

const Frame = styled(Row)<{ borderRadius: ThemeRadius }>(({ borderRadius }) =>
  applyTheme({ borderWidth: 'semi', borderColor: 'gray3', borderRadius }),
)

/**
 * `flex: 1` shares the width evenly, however long the texts are.
 */
const Button = styled(Touchable)<{ selected: boolean; borderRadius: ThemeRadius }>(
  {
    flex: 1,
    height: buttonHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
  },
  ({ selected, borderRadius }) =>
    applyTheme({ backgroundColor: selected ? 'accentColorDark' : 'white', borderRadius }),
)

export function HorizontalButtonSelect({ items, selectedIdx, onSelect }: HorizontalButtonSelectProps) {
  // One radius serves the frame and its buttons, so that the fill of a chosen button at either end
  // follows the frame's round corners.
  const { borderRadius } = useThemeComponents().horizontalButtonSelect
  return (
    <Frame borderRadius={borderRadius}>
      {items.map(({ text, icon }, index) => {
        const selected = index === selectedIdx
        const glyph = icon && <KavuIcon name={icon.name} color={icon.color} iconSize="tiny" />
        // The text is the key, so two items of one group must not have the same text.
        return (
          <Button
            key={text}
            accessibilityRole="radio"
            aria-checked={selected}
            selected={selected}
            borderRadius={borderRadius}
            onPress={() => onSelect(index)}
          >
            {!icon?.afterText && glyph}
            <Body.std
              textAlign="center"
              color={selected ? 'white' : 'primary'}
              // A single word gets smaller before it breaks.
              numberOfLines={text.includes(' ') ? 2 : 1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={{ flexShrink: 1 }}
            >
              {selected ? <SemiboldTextWeight>{text}</SemiboldTextWeight> : text}
            </Body.std>
            {icon?.afterText && glyph}
          </Button>
        )
      })}
    </Frame>
  )
}
