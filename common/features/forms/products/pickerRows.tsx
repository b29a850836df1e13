/*
 * Draws the rows of a product picker: one for a product, with its name, description, price and
 * first picture, and one for choosing nothing. Both hand selected and onSelect on to the same
 * pressable row, which reports itself as a radio button and marks the choice. They keep no state,
 * so the caller has to pass the new selected after onSelect.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Block, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'
import type { ProductOption, ProductPicker } from '../FormParameter'

interface RowProps {
  selected: boolean
  onSelect: () => void
}

/**
 * Worked out once, when the module loads: on a screen 400 wide the picture is 72 by 72.
 */
const IMAGE_SIZE = screenWidth * 0.18

const Currency = styled(Body.small)(applyTheme({ marginLeft: 'micro' }))
const Picture = styled(WebImage)(applyTheme({ borderRadius: 'small', marginLeft: 'xSmall' }))

export function ProductChoicePickerOption({ option, ...row }: RowProps & { option: ProductOption }) {
  const { name, description, price, images } = option
  // The double negation turns an empty description into false, since React Native does not accept
  // a bare string outside a text component. Without a first image the text gets the whole width.
  return (
    <PickerTouchableRow {...row}>
      <Block flex={1}>
        <Body.lrg fontWeight="small" color={row.selected ? 'actionTextColor' : 'bodyTextColor'}>
          {name}
        </Body.lrg>
        {!!description && <Body.small color="gray4">{description}</Body.small>}
        {price && (
          <Row marginTop="micro" alignItems="baseline">
            <Body.std>{price.amount}</Body.std>
            <Currency>{price.currencyCode}</Currency>
          </Row>
        )}
      </Block>
      {images?.[0] && <Picture source={{ uri: images[0].url }} width={IMAGE_SIZE} height={IMAGE_SIZE} />}
    </PickerTouchableRow>
  )
}

export function ProductChoicePickerNullOption({ picker, ...row }: RowProps & { picker: ProductPicker }) {
  return (
    <PickerTouchableRow {...row}>
      <Block flex={1}>
        <Body.lrg fontWeight="small">{picker.noSelectionLabel}</Body.lrg>
      </Block>
    </PickerTouchableRow>
  )
}

/**
 * The border has the same width in both states and only changes its colour, so the content does
 * not move sideways when a row is selected.
 */
const MarkedRow = styled(TouchableRow)<{ isMarked: boolean }>(
  { alignItems: 'center' },
  applyTheme({ borderLeftWidth: 'xLrg', paddingVertical: 'xSmall', paddingLeft: 'xSmall' }),
  ({ isMarked }) => applyTheme({ borderLeftColor: isMarked ? 'actionTextColor' : 'transparent' }),
)

function PickerTouchableRow({ selected, onSelect, children }: RowProps & { children: ReactNode }) {
  return (
    <MarkedRow accessibilityRole="radio" aria-checked={selected} isMarked={selected} onPress={onSelect}>
      {children}
    </MarkedRow>
  )
}
