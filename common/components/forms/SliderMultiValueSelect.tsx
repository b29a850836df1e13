/*
 * Puts a line of labels above a two-thumb slider and derives the width of both from the screen. It
 * keeps no values: the thumbs' places come in as props, and changes go from the slider straight to
 * the owner.
 */
import { Block, Row } from 'common/components/layout'
import { screenWidth } from 'common/theme/screenMetrics'
import { Body, StrongText } from 'common/theme/typography'
import { useThemeSpaceSize } from 'common/theme/useTheme'
import { TwoThumbSlider } from './TwoThumbSlider'

interface SliderMultiValueSelectProps {
  minVal: number
  maxVal: number
  /** Where the thumbs stand; at the ends of the range when absent or 0. */
  initialMin?: number
  initialMax?: number
  onValuesChange: (lower: number, upper: number) => void
  minMarkerOverlapDistance?: number
  leftLabel: string
  rightLabel: string
  centerLabel?: string
}

export function SliderMultiValueSelect({
  minVal,
  maxVal,
  initialMin,
  initialMax,
  onValuesChange,
  minMarkerOverlapDistance = 50,
  leftLabel,
  rightLabel,
  centerLabel,
}: SliderMultiValueSelectProps) {
  const space = useThemeSpaceSize('std')
  // The track is one more space shorter than this, so being centred it leaves half a space at
  // either end, where the thumbs stick out by half their size.
  const width = screenWidth - 2 * space
  // A new range changes the slider's key and so mounts a fresh one. The slider moves its thumbs
  // only when lower or upper changes, and would otherwise keep places worked out for the old
  // range.
  return (
    <Block width={width} alignItems="center">
      <Row width="100%" marginBottom="small">
        <Body.std>{leftLabel}</Body.std>
        <Block flex={1}>
          {!!centerLabel && (
            <Body.std textAlign="center">
              <StrongText>{centerLabel}</StrongText>
            </Body.std>
          )}
        </Block>
        <Body.std>{rightLabel}</Body.std>
      </Row>
      <TwoThumbSlider
        key={`${minVal}-${maxVal}`}
        minVal={minVal}
        maxVal={maxVal}
        lower={initialMin || minVal}
        upper={initialMax || maxVal}
        length={width - space}
        minDistance={minMarkerOverlapDistance}
        onValuesChange={onValuesChange}
      />
    </Block>
  )
}
