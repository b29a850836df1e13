import { Header, type HeaderProps } from 'common/components/header/Header'
import { BackgroundContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { isIOS } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { type ComponentType, isValidElement, type ReactElement, type ReactNode } from 'react'
import { Keyboard, KeyboardAvoidingView, ScrollView, View } from 'react-native'
import { useKeyboardVisibility } from './useKeyboardVisibility'

interface InputFieldScrollViewScreenProps extends HeaderProps {
  /** An element where it depends on the form: a component made anew while drawing loses the press on its button. */
  Footer?: ComponentType | ReactElement
  children?: ReactNode
}

/** The frame of a form: its fields scroll between the header and the footer. */
export function InputFieldScrollViewScreen({ Footer, children, ...header }: InputFieldScrollViewScreenProps) {
  return (
    <BackgroundContainer>
      <Header backgroundColor="white" {...header} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={{ flex: 1 }}>{children}</View>
      </ScrollView>
      {isComponent(Footer) ? <Footer /> : Footer}
      {isIOS && <KeyboardBar />}
    </BackgroundContainer>
  )
}

const isComponent = (footer?: ComponentType | ReactElement): footer is ComponentType =>
  footer !== undefined && !isValidElement(footer)

/** Number pads on iOS have no key that closes them. */
function KeyboardBar() {
  const isKeyboardVisible = useKeyboardVisibility()
  return (
    <KeyboardAvoidingView behavior="padding">
      {isKeyboardVisible && (
        <Bar>
          <DoneButton onPress={() => Keyboard.dismiss()}>
            <Body.semi color="actionTextColor">{t('Keyboard dismiss button label', 'Done')}</Body.semi>
          </DoneButton>
        </Bar>
      )}
    </KeyboardAvoidingView>
  )
}

const Bar = styled(View)(
  { alignItems: 'flex-end' },
  applyTheme({
    paddingHorizontal: 'small',
    backgroundColor: 'white',
    borderTopWidth: 'std',
    borderTopColor: 'gray2',
  }),
)
const DoneButton = styled(Touchable)({ height: 46, justifyContent: 'center' })
