import { styled } from 'common/theme/styled'
import { ScrollView } from 'react-native'

/** Fills the space that is left under a header. */
export const FullScreenScrollView = styled(ScrollView)({ flex: 1 })
