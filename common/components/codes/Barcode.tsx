import { Block } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { PixelRatio } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import { itfBars } from './itfBars'

interface BarcodeProps {
  value: string
  height: number
  maxWidth: number
}

const WIDEST_UNIT = 2

/** An ITF code with its number below. What the bars cannot hold stands there as text alone. */
export function Barcode({ value, height, maxWidth }: BarcodeProps) {
  const code = itfBars(value)
  // Whole pixels: blurred bars do not scan.
  const density = PixelRatio.get()
  const unit = code ? Math.floor(Math.min(WIDEST_UNIT, maxWidth / code.width) * density) / density : 0
  return (
    <Block alignItems="center" style={{ gap: 8 }}>
      {code && unit > 0 && (
        <Svg width={code.width * unit} height={height}>
          <Rect width="100%" height="100%" fill="white" />
          <Path
            fill="black"
            d={code.bars
              .map(({ x, width }) => `M${x * unit} 0h${width * unit}v${height}H${x * unit}z`)
              .join('')}
          />
        </Svg>
      )}
      <Body.lrg color="black" textAlign="center" selectable>
        {value}
      </Body.lrg>
    </Block>
  )
}
