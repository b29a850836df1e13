import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { type RefreshControlProps, View } from 'react-native'
import { Spinner } from './blocks/Spinner'

const Sign = styled(View)(
  { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  applyTheme({ marginTop: 'std' }),
)

/** Nobody can pull in a browser, but what loads shows its spinner there, too. */
export const PullToRefresh = ({ refreshing, style, children }: RefreshControlProps) => (
  <View style={style}>
    {children}
    {refreshing && (
      <Sign>
        <Spinner />
      </Sign>
    )}
  </View>
)
