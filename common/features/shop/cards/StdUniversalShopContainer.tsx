import { applyTheme, type StyleFunction } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { View } from 'react-native'

/** The look that all cards of the shop share. */
export const itemCardStyle: StyleFunction = ({ theme }) =>
  applyTheme(theme.components.universalShop.itemCard)({ theme })

export const StdUniversalShopContainer = styled(View)(itemCardStyle)
