/*
 * Draws one pressable menu row with an optional icon, a text, an optional smaller line and a
 * caret, followed by a separator unless it is the last of its group. It keeps no state; the parent
 * decides about position and press.
 */
import { Block, FullWidthSeparator } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'

interface ProfileMenuKavuListItemProps {
  /**
   * An empty string counts as no icon. The double negation in the markup turns it into false,
   * because React Native does not accept a bare string outside a text element.
   */
  icon?: IconGlyphName | ''
  text: string
  /**
   * Null, undefined and an empty string alike leave out the second line together with its margin.
   */
  subText?: string | null
  onPress: () => void
  /** The final row of its group has no line below it. */
  last?: boolean
}

export function ProfileMenuKavuListItem({
  icon,
  text,
  subText,
  onPress,
  last,
}: ProfileMenuKavuListItemProps) {
  return (
    <>
      <TouchableRow alignItems="center" paddingVertical="small" onPress={onPress}>
        {!!icon && (
          <Block marginRight="small">
            <KavuIcon name={icon} iconSize="small" color="primary" />
          </Block>
        )}
        <Block flex={1} marginRight="tiny">
          <Body.std color="primary">{text}</Body.std>
          {!!subText && (
            <Block marginTop="micro">
              <Body.small fontWeight="small">{subText}</Body.small>
            </Block>
          )}
        </Block>
        <KavuIcon name="caret-right" iconSize="small" color="primary" />
      </TouchableRow>
      {!last && <FullWidthSeparator />}
    </>
  )
}
