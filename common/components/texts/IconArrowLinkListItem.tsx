/*
 * Draws a list row with an icon, a text and optional content below it, closed by a border. The
 * same content goes into a pressable row with a caret or into a plain one, depending on whether
 * there is an onPress.
 */
import { applySpacing, BorderBottomContainer, Column, Row, type SpacingProps } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'

interface IconArrowLinkListItemProps extends SpacingProps {
  icon: IconGlyphName
  iconColor?: ThemeColor
  text: string
  subText?: string
  /** Drawn below the texts. */
  subComponent?: ReactNode
  /** Makes the row pressable and adds the caret. */
  onPress?: () => void
  arrowColor?: ThemeColor
  /**
   * Leaves out the border, which would have no row to part from below it.
   */
  last?: boolean
}

/**
 * Applies the spacing props, which are all that remains after the named ones are taken out, to the
 * outer container.
 */
const Container = styled(BorderBottomContainer)<SpacingProps>(applySpacing)
const Icon = styled(KavuIcon)(applyTheme({ marginRight: 'std' }))

export function IconArrowLinkListItem({
  icon,
  iconColor = 'primary',
  text,
  subText,
  subComponent,
  onPress,
  arrowColor = 'accentColorDark',
  last,
  ...spacing
}: IconArrowLinkListItemProps) {
  // Shared by both kinds of row, so that they are laid out alike. Without the const assertion
  // 'center' would widen to string.
  const row = { flex: 1, alignItems: 'center', paddingVertical: 'small' } as const
  const content = (
    <>
      <Icon name={icon} color={iconColor} />
      <Column flex={1}>
        <Body.semi>{text}</Body.semi>
        {!!subText && <SubText>{subText}</SubText>}
        {subComponent}
      </Column>
    </>
  )
  return (
    <Container hideBorder={last} {...spacing}>
      {onPress ? (
        <TouchableRow {...row} inDrawer onPress={onPress}>
          {content}
          <KavuIcon name="caret-right" color={arrowColor} />
        </TouchableRow>
      ) : (
        <Row {...row}>{content}</Row>
      )}
    </Container>
  )
}

const SubText = styled(Body.std)(applyTheme({ marginTop: 'micro' }))
