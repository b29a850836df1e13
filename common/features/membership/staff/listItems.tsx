/*
 * Provides two kinds of list rows that share the same bottom border, which the last row of a list
 * can hide. One is a touchable line of text with an optional second line and icon, the other a
 * plain frame with slots for any content.
 */
import { Block, BorderBottomContainer, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'

interface IconListItemProps {
  text: string
  subText?: string
  icon?: IconGlyphName
  onPress?: () => void
  last?: boolean
  paddingVertical?: number
}

/**
 * An empty subText counts as none: the double negation turns it into false, because React Native
 * does not accept a bare string outside a text element, not even an empty one.
 */
export function IconListItem({
  text,
  subText,
  icon,
  onPress,
  last,
  paddingVertical = 20,
}: IconListItemProps) {
  return (
    <BorderBottomContainer hideBorder={last}>
      <TouchableRow
        flex={1}
        alignItems="center"
        paddingHorizontal="small"
        style={{ paddingVertical }}
        onPress={onPress}
      >
        <Block flex={1}>
          <Body.lrg color="primary" fontWeight="small">
            {text}
          </Body.lrg>
          {!!subText && (
            <Block marginTop="tiny">
              <Body.std fontWeight="small">{subText}</Body.std>
            </Block>
          )}
        </Block>
        {icon && <KavuIcon name={icon} color="primary" />}
      </TouchableRow>
    </BorderBottomContainer>
  )
}

interface ListItemProps {
  children: ReactNode
  LeftComponent?: ReactNode
  RightComponent?: ReactNode
  BottomComponent?: ReactNode
  last?: boolean
}

/**
 * The children take the width that the left and right parts leave over. BottomComponent stands
 * below that row, inside the same padding, and so spans the full width.
 */
export function ListItem({ children, LeftComponent, RightComponent, BottomComponent, last }: ListItemProps) {
  return (
    <BorderBottomContainer hideBorder={last}>
      <Block flex={1} padding="small">
        <Row alignItems="center">
          {LeftComponent}
          <Block flex={1}>{children}</Block>
          {RightComponent}
        </Row>
        {BottomComponent}
      </Block>
    </BorderBottomContainer>
  )
}
