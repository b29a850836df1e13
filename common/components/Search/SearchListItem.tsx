/*
 * Draws one row of a search list: an icon on a disc, a text cut to one line and, below it, the
 * distance if there is one. The disc takes its colours and shadow from the theme's searchListItem,
 * while the separator belongs to the text column and so starts to the right of the disc. The row
 * keeps no state; a press goes straight to onPress.
 */
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeShadow } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme, useThemeComponents } from 'common/theme/useTheme'
import { View } from 'react-native'
import { formatDistance } from './formatDistance'

interface SearchListItemProps {
  icon: IconGlyphName
  text: string
  onPress: () => void
  /** In kilometres. */
  distance?: number
  /** Draws no line below. */
  last?: boolean
}

/**
 * A distance of 0 counts as none: `!!` turns it into false, where a bare 0 would be drawn outside
 * a Text, which React Native does not allow.
 */
export function SearchListItem({ icon, text, onPress, distance, last }: SearchListItemProps) {
  const isDarkTheme = useIsDarkTheme()
  const { backgroundColor, shadow, iconColor } = useThemeComponents().searchListItem
  return (
    <TouchableRow alignItems="center" marginLeft="small" marginTop="tiny" onPress={onPress}>
      <IconDisc backgroundColor={backgroundColor} shadow={shadow}>
        <KavuIcon name={icon} iconSize="small" color={iconColor} style={{ left: 0.5 }} />
      </IconDisc>
      <TextColumn lineColor={last ? undefined : isDarkTheme ? 'gray6' : 'gray1'}>
        <Body.semi numberOfLines={1}>{text}</Body.semi>
        {!!distance && (
          <Body.std color="gray5" style={{ marginTop: 2 }}>
            {formatDistance(distance)}
          </Body.std>
        )}
      </TextColumn>
    </TouchableRow>
  )
}

const DISC_SIZE = 46

const IconDisc = styled(View)<{ backgroundColor: ThemeColor; shadow: ThemeShadow }>(
  { width: DISC_SIZE, height: DISC_SIZE, alignItems: 'center', justifyContent: 'center' },
  ({ backgroundColor, shadow }) =>
    applyTheme({ backgroundColor, shadow, borderRadius: 'xLrg', marginRight: 'small' }),
)

/**
 * The height is fixed, so rows with and without a distance are equally tall. Without a lineColor
 * the width is undefined too, and no border is drawn.
 */
const TextColumn = styled(View)<{ lineColor?: ThemeColor }>(
  { flex: 1, height: 56, justifyContent: 'center' },
  ({ lineColor }) => applyTheme({ borderBottomColor: lineColor, borderBottomWidth: lineColor && 'std' }),
)
