/*
 * A bar with one button for the foot of a modal. While `loading` is true the button is disabled as
 * well, so a second press can't start the same work again.
 */
import { EdgeSpinner } from 'common/components/buttons/EdgeSpinner'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { applyTheme } from 'common/theme/applyTheme'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { View } from 'react-native'

interface ModalFooterProps {
  buttonText: string
  onPress?: () => void
  disabled?: boolean
  loading?: boolean
}

/**
 * Leaves at least 16 below the button, more where the bottom offset asks for it: an offset of 0
 * gives 16, one of 34 gives 38.
 */
const Bar = styled(View)(
  { paddingBottom: Math.max(16, iPhoneXBottomOffset + 4) },
  applyTheme({
    paddingTop: 'xSmall',
    paddingHorizontal: 'small',
    backgroundColor: 'white',
    borderTopWidth: 'std',
    borderTopColor: 'gray2',
  }),
)

export function ModalFooter({ buttonText, onPress, disabled, loading }: ModalFooterProps) {
  return (
    <Bar>
      <View style={{ justifyContent: 'center' }}>
        <StandardButton
          text={buttonText}
          textColor="white"
          backgroundColor="gray6"
          borderColor="gray6"
          onPress={onPress}
          disabled={disabled || loading}
        />
        {loading && <EdgeSpinner right="xSmall" color="white" />}
      </View>
    </Bar>
  )
}
