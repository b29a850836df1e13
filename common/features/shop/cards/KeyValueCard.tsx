/*
 * Draws a pressable card with a label at the left and a value or placeholder at the right. Whether
 * Value is filled decides what stands at the right and, for a required field, whether the star
 * shows. The card keeps no state, so a new choice appears once the caller passes it in.
 */
import { Block, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import type { ReactElement } from 'react'
import { RequiredMark } from './RequiredMark'
import { itemCardStyle } from './StdUniversalShopContainer'

interface KeyValueCardProps {
  label: string
  subtext?: string
  /**
   * A string gets the card's own text style and valueTextColor; an element is drawn as it is, and
   * its colour is up to the caller.
   */
  Value?: string | ReactElement | null
  placeholder?: string
  labelTextColor?: ThemeColor
  valueTextColor?: ThemeColor
  leftIcon?: IconGlyphName
  rightIcon?: IconGlyphName
  onPress?: () => void
  /** When false, a star shows until there is a value. */
  optional?: boolean
}

const Card = styled(TouchableRow)({ alignItems: 'center', gap: 12 }, itemCardStyle)
/**
 * The limit makes a long value wrap, so that it does not push the label off the card.
 */
const ValueText = styled(Body.small)({ maxWidth: '62%', textAlign: 'right' })

export function KeyValueCard(props: KeyValueCardProps) {
  const { label, subtext, Value, placeholder, leftIcon, rightIcon, optional } = props
  const { labelTextColor = 'black', valueTextColor = 'gray4' } = props
  // The star asks for a strict false, so a card that leaves optional out shows none. The left part
  // fills the free width while the label block in it only shrinks, which keeps the right icon next
  // to the label and not at the edge of the card.
  return (
    <Card onPress={props.onPress}>
      <Row flex={1} alignItems="center" style={{ gap: 12 }}>
        {leftIcon && <KavuIcon name={leftIcon} iconSize="xSmall" />}
        <Block style={{ flexShrink: 1, gap: 4 }}>
          <Body.std color={labelTextColor} numberOfLines={3}>
            {label}
            {optional === false && !Value && <RequiredMark />}
          </Body.std>
          {!!subtext && <Body.tiny color="gray4">{subtext}</Body.tiny>}
        </Block>
        {rightIcon && <KavuIcon name={rightIcon} iconSize="xSmall" />}
      </Row>
      {!!Value && (typeof Value === 'string' ? <ValueText color={valueTextColor}>{Value}</ValueText> : Value)}
      {!Value && !!placeholder && <ValueText color="placeholderTextColor">{placeholder}</ValueText>}
    </Card>
  )
}
