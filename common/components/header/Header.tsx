import { applyTheme } from 'common/theme/applyTheme'
import { headerHeight, screenWidth, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import type { ComponentProps, ComponentType, ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { BackButton, type BackButtonProps } from './BackButton'
import { HeaderTitleText } from './HeaderTitleText'
import { RightButton, type RightButtonProps } from './RightButton'

/** Both side columns have it, so that the title stays in the middle whatever they hold. */
export const HEADER_COLUMN_WIDTH = screenWidth / 5.5

interface BarProps {
  backgroundColor?: ThemeColor
  noShadow?: boolean
  /** The title fades in on scroll; the bar then has no shadow. */
  delayed?: boolean
}

export interface HeaderProps extends BarProps, BackButtonProps, RightButtonProps {
  title?: string
  /** Animated style of the title and the right column. */
  opacity?: ComponentProps<typeof Animated.View>['style']
  RightComponent?: ComponentType
  /** Replaces the right column and does not fade. */
  IndependentRightComponent?: ComponentType
  /** Drawn under the row, inside the bar. */
  renderBottom?: () => ReactNode
}

const Bar = styled(View)<BarProps>({ zIndex: 10 }, ({ backgroundColor, delayed, noShadow }) =>
  applyTheme({ backgroundColor, shadow: delayed || noShadow ? undefined : 'tiny' }),
)
const BarRow = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  height: headerHeight + statusBarHeight,
  paddingTop: statusBarHeight,
})
const sideColumn: ViewStyle = { minWidth: HEADER_COLUMN_WIDTH, height: headerHeight }
const middle: ViewStyle = { flex: 1, alignItems: 'center', paddingHorizontal: 8 }

export function Header(props: HeaderProps) {
  const { title, textColor = 'primary', backgroundColor = 'white', noShadow, delayed, opacity } = props
  const { RightComponent, IndependentRightComponent, renderBottom } = props
  return (
    <Bar backgroundColor={backgroundColor} noShadow={noShadow} delayed={delayed}>
      <BarRow>
        <View style={sideColumn}>
          <BackButton {...props} />
        </View>
        <Animated.View style={[middle, opacity]}>
          <HeaderTitleText title={title} color={textColor} />
        </Animated.View>
        {IndependentRightComponent ? (
          <IndependentRightComponent />
        ) : (
          <Animated.View style={[sideColumn, opacity]}>
            {RightComponent ? <RightComponent /> : <RightButton {...props} />}
          </Animated.View>
        )}
      </BarRow>
      {renderBottom?.()}
    </Bar>
  )
}
