/*
 * Draws an outlined button of fixed height with one line of text and something small before it: a
 * spinner while loading, else the custom icon, else the named one, else nothing. The colours,
 * shadow and press handler travel untouched in the rest props to `Box`, which fills in the default
 * colours. The text stays in place while loading, but the button takes no presses.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { buttonHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import type { ReactElement } from 'react'

interface Look {
  backgroundColor?: ThemeColor
  borderColor?: ThemeColor
  showShadow?: boolean
}

interface ActionButtonProps extends Look {
  text: string
  /**
   * Colours the text and the named icon; a custom icon brings its own colour.
   */
  textColor?: ThemeColor
  icon?: IconGlyphName
  /** Takes the place of the icon. */
  CustomIcon?: ReactElement
  onPress: () => void
  loading?: boolean
  disabled?: boolean
}

/** The colours of what the guest most likely came for. */
export const highlighted = {
  backgroundColor: 'accentColorDark',
  borderColor: 'accentColorDark',
  textColor: 'white',
} as const

/** One of the buttons in a row below the title of a detail screen. */
export function ActionButton({
  text,
  textColor = 'primary',
  icon,
  CustomIcon,
  loading,
  disabled,
  ...props
}: ActionButtonProps) {
  // `disabled` is taken out of `props`, so the spread after it cannot undo the block set by
  // `loading`. The spinner follows a white text, which would sit on a dark face, and is grey
  // otherwise.
  return (
    <Box inDrawer disabled={loading || disabled} {...props}>
      {loading ? (
        <Spinner color={textColor === 'white' ? 'white' : 'gray4'} />
      ) : (
        (CustomIcon ?? (icon && <KavuIcon name={icon} iconSize="xSmall" color={textColor} />))
      )}
      <Body.std color={textColor} fontWeight="semi" numberOfLines={1}>
        {text}
      </Body.std>
    </Box>
  )
}

/**
 * Defined below its user, which works because `ActionButton` reads it only when it renders. The
 * defaults apply to undefined colours, so a caller may pass one colour and leave the other out.
 */
const Box = styled(Touchable)<Look>(
  { height: buttonHeight, flexDirection: 'row', alignItems: 'center', gap: 8 },
  applyTheme({ borderWidth: 'semi', paddingHorizontal: 'small', marginRight: 'tiny' }),
  ({ theme }) => applyTheme({ borderRadius: theme.components.blockButton.borderRadius }),
  ({ backgroundColor = 'white', borderColor = 'primary', showShadow }) =>
    applyTheme({ backgroundColor, borderColor, shadow: showShadow ? 'std' : undefined }),
)
