import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import { View } from 'react-native'
import type { SlopeMapConfig } from '../useSlopeMap'
import { type Offsets, placeOf } from './mapParts'

interface SlopeMapLabelsProps extends Pick<SlopeMapConfig, 'labels'> {
  offsets: Offsets
  fullscreen?: boolean
}

export function SlopeMapLabels({ labels, offsets, fullscreen }: SlopeMapLabelsProps) {
  const { colors, components, darkTheme } = useTheme()
  const look = components.slopeMap.slopeMapLabels
  const Words = fullscreen ? Body.tiny : Body.std
  return labels
    .filter(({ hidden }) => !hidden)
    .map(({ id, title, x, y, hasBorder }) => {
      const ground = colors[hasBorder ? look.backgroundColor : 'transparent']
      const backgroundColor = darkTheme ? ground : hexToRgba(ground, look.borderOpacity)
      return (
        <Label key={id} style={{ ...placeOf(x, y, offsets), backgroundColor }}>
          <Words
            maxFontSizeMultiplier={1.1}
            color={hasBorder ? look.textColorBorder : look.textColorNoBorder}
            fontWeight={darkTheme ? 'std' : 'semi'}
          >
            {title}
          </Words>
        </Label>
      )
    })
}

const Label = styled(View)({ position: 'absolute', pointerEvents: 'none' }, ({ theme }) => {
  const { borderRadius, paddingHorizontal, paddingVertical } = theme.components.slopeMap.slopeMapLabels
  return applyTheme({ borderRadius, paddingHorizontal, paddingVertical })
})
