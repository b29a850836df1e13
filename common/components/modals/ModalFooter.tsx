import { Spinner } from 'common/components/blocks/Spinner'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { applyTheme } from 'common/theme/applyTheme'
import { footerHeight, hasIPhoneNotch } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { View } from 'react-native'

interface ModalFooterProps {
  buttonText: string
  onPress?: () => void
  disabled?: boolean
  loading?: boolean
}

const Bar = styled(View)(
  { height: footerHeight + 4 },
  applyTheme({
    paddingTop: hasIPhoneNotch ? 'xSmall' : 'tiny',
    paddingHorizontal: 'small',
    backgroundColor: 'white',
    borderTopWidth: 'std',
    borderTopColor: 'gray2',
  }),
)

const ButtonSpinner = styled(Spinner)({ position: 'absolute', right: 12, top: 10, width: 28, height: 28 })

export function ModalFooter({ buttonText, onPress, disabled, loading }: ModalFooterProps) {
  return (
    <Bar>
      <View>
        <StandardButton
          text={buttonText}
          textColor="white"
          backgroundColor="gray6"
          borderColor="gray6"
          onPress={onPress}
          disabled={disabled || loading}
        />
        {loading && <ButtonSpinner color="white" />}
      </View>
    </Bar>
  )
}
