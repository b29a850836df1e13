/*
 * Draws a pressable row with an icon, a title and, where given, a second line and a closing icon.
 * The button uses the texts, icons and their color itself and hands the rest, such as onPress and
 * disabled, to the frame, which turns the two look colors into theme styles.
 */
import { Block } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'

/**
 * Shared by the button's props and the frame, so a color given to the button reaches the frame's
 * style by name.
 */
interface Look {
  backgroundColor?: ThemeColor
  borderColor?: ThemeColor
}

interface CovidButtonProps extends Look {
  onPress: () => void
  titleText: string
  bodyText?: string
  leftIconName: IconGlyphName
  rightIconName?: IconGlyphName
  /** Of the icons and the texts. */
  color?: ThemeColor
  disabled?: boolean
}

/**
 * The border keeps its width even when transparent, so setting a border color does not shift the
 * content.
 */
const Frame = styled(TouchableRow)<Look>(({ backgroundColor = 'gray6', borderColor = 'transparent' }) =>
  applyTheme({ backgroundColor, borderColor, borderWidth: 'semi', borderRadius: 'semi' }),
)

/** Leads to the certificate service that is tied to a keycard. */
export function CovidButton({
  titleText,
  bodyText,
  leftIconName,
  rightIconName,
  color = 'white',
  ...frame
}: CovidButtonProps) {
  // Without a body text the row gets more vertical padding. The double negation keeps an empty
  // string from being rendered outside a text element, which React Native does not allow.
  return (
    <Frame
      {...frame}
      alignItems="center"
      paddingHorizontal="small"
      paddingVertical={bodyText ? 'micro' : 'small'}
    >
      <KavuIcon name={leftIconName} iconSize="small" color={color} />
      <Block flex={1} marginHorizontal="xSmall">
        <Body.std fontWeight="semi" color={color}>
          {titleText}
        </Body.std>
        {!!bodyText && <Body.tiny color={color}>{bodyText}</Body.tiny>}
      </Block>
      {rightIconName && <KavuIcon name={rightIconName} iconSize="small" color={color} />}
    </Frame>
  )
}
