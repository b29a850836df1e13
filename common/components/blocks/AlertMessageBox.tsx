/*
 * Shows an info glyph beside a message in a rounded box. The ground is looked up in the theme and
 * turned into an RGBA colour when an opacity is given.
 */
import { Block, type BoxProps, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'

interface AlertMessageBoxProps extends BoxProps {
  text?: string | null
  /** Of the glyph and the text. */
  color?: ThemeColor
  backgroundColor?: ThemeColor
  backgroundOpacity?: number
}

const Box = styled(Block)(applyTheme({ borderRadius: 'semi' }))
/**
 * Takes the width that the glyph leaves, so a long message wraps inside the box.
 */
const Message = styled(Body.std)({ flex: 1 }, applyTheme({ marginLeft: 'xSmall' }))

export function AlertMessageBox({
  text,
  color,
  backgroundColor = 'gray1',
  backgroundOpacity,
  ...props
}: AlertMessageBoxProps) {
  // Must stay above the early return: React needs the same hooks on every render, also when the
  // text comes or goes.
  const ground = useThemeColors()[backgroundColor]
  // A null, missing or empty text draws no box, so callers can pass a message that may not exist.
  if (!text) return null
  return (
    <Box
      {...props}
      style={{ backgroundColor: backgroundOpacity ? hexToRgba(ground, backgroundOpacity) : ground }}
    >
      <Row margin="xSmall" alignItems="center">
        <KavuIcon name="info" color={color} />
        <Message color={color}>{text}</Message>
      </Row>
    </Box>
  )
}
