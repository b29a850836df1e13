import { Text } from 'common/theme/Text'
import { useThemeColors } from 'common/theme/useTheme'

/** Stands inside the text of a label. */
export const RequiredMark = () => <Text style={{ color: useThemeColors().red1 }}>*</Text>
