/*
 * Draws a bordered card with up to three rows: a title with glyph and switch, a text, and a button
 * at the right. Colours and corners come from the theme entry for the card's type. The card holds
 * no state; the switch and the button report to the caller, who passes the new values back in.
 */
import { Switch } from 'common/components/buttons/Switch'
import { StandardButton } from 'common/components/buttons/themed/StandardButton'
import { Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { InfoBlockType, ThemeComponents } from 'common/theme/themeComponents'
import { Body, BoldTextWeight } from 'common/theme/typography'
import { useThemeComponents, useThemeSpaceSize } from 'common/theme/useTheme'
import { View } from 'react-native'

interface InfoBlockProps {
  /**
   * Key of the theme's infoBlock entries, 'primary' by default.
   */
  type?: InfoBlockType
  title?: string
  text?: string
  icon?: IconGlyphName
  /**
   * Spread onto the Switch as it is, so these names must match its props. The caller owns the
   * value and has to update it in onChange.
   */
  toggle?: { value: boolean; onChange: (value: boolean) => void }
  action?: { label: string; onPress: () => void }
}

/**
 * The border is 1 wide for every type; only its colour, the ground and the radius vary.
 */
const Card = styled(View)<{ look: ThemeComponents['infoBlock'][InfoBlockType] }>(
  { borderWidth: 1 },
  applyTheme({ marginVertical: 'xSmall' }),
  ({ look: { backgroundColor, borderColor, borderRadius } }) =>
    applyTheme({ backgroundColor, borderColor, borderRadius }),
)

const Glyph = styled(KavuIcon)(applyTheme({ marginRight: 'tiny' }))

export function InfoBlock({ type = 'primary', title, text, icon, toggle, action }: InfoBlockProps) {
  const look = useThemeComponents().infoBlock[type]
  // Read as a value because the inner View is a plain one, styled without the theme helper.
  const padding = useThemeSpaceSize('small')
  // A title or a toggle opens the first row; an icon alone does not, so it shows only beside one
  // of them. The text below takes a top margin only if this row is there.
  const hasTitleRow = Boolean(title || toggle)
  // In the title row the title takes the width left over, so a long one wraps and the switch keeps
  // its place at the right. The switch is labelled with the title, or with the text when there is
  // no title.
  return (
    <Card look={look}>
      <View style={{ padding }}>
        {hasTitleRow && (
          <Row alignItems="center" justifyContent="space-between">
            <Row flex={1} alignItems="center" marginRight="tiny">
              {icon && <Glyph name={icon} color={look.title.iconColor} />}
              <Body.small color={look.title.textColor} style={{ flex: 1, minWidth: 0 }}>
                <BoldTextWeight>{title}</BoldTextWeight>
              </Body.small>
            </Row>
            {toggle && <Switch aria-label={title ?? text ?? ''} {...toggle} />}
          </Row>
        )}
        {!!text && (
          <Row marginTop={hasTitleRow ? 'xSmall' : 'none'}>
            <Body.tiny color={look.textColor}>{text}</Body.tiny>
          </Row>
        )}
        {action && (
          <Row justifyContent="flex-end" marginTop="xSmall">
            <StandardButton text={action.label} onPress={action.onPress} />
          </Row>
        )}
      </View>
    </Card>
  )
}
