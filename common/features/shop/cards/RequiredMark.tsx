import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Text } from 'common/theme/Text'

const RedText = styled(Text)(applyTheme({ color: 'red1' }))

/** Stands inside the text of a label. */
export const RequiredMark = () => <RedText>*</RedText>
