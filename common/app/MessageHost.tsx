/*
 * Draws what the shared messages object holds: one toast at most, and the first of the waiting
 * dialogs. As an observer it follows each change there, so closing a message means changing that
 * object, not a state in here. A toast removes itself after its time, while a dialog stays until a
 * button or, where allowed, a dismissal takes it off the list.
 */
import { Row } from 'common/components/layout'
import { AnimatedModal } from 'common/components/modals/AnimatedModal'
import { Touchable } from 'common/components/touchables'
import { type AlertButton, type AlertDialog, messages, type Toast } from 'common/platform/messages/messages'
import { TopLayer } from 'common/platform/TopLayer'
import { applyTheme } from 'common/theme/applyTheme'
import { textGrowth } from 'common/theme/scales'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'

/** Draws toasts and dialogs where the platform has none of its own. */
export const MessageHost = observer(function MessageHost() {
  // The others wait in their order. When this one is removed, the next one moves up.
  const [dialog] = messages.dialogs
  return (
    <>
      {dialog && <DialogView dialog={dialog} />}
      {messages.toast && <ToastView toast={messages.toast} />}
    </>
  )
})

/**
 * In milliseconds.
 */
const toastTimes = { short: 2000, long: 3500 }

function ToastView({ toast }: { toast: Toast }) {
  // Each toast gets its full time. When another one takes its place, the cleanup stops the old
  // timer, which would otherwise take the new toast away too early.
  useEffect(() => {
    const timer = setTimeout(() => {
      messages.toast = undefined
    }, toastTimes[toast.duration])
    return () => clearTimeout(timer)
  }, [toast])

  return (
    <TopLayer>
      <Cover pointerEvents="none">
        <ToastCard>
          <Body.std color="white" textAlign="center" role="status">
            {toast.text}
          </Body.std>
        </ToastCard>
      </Cover>
    </TopLayer>
  )
}

/**
 * A cancel button has the colour of a default one and differs by its lighter weight.
 */
const buttonColors: Record<NonNullable<AlertButton['style']>, ThemeColor> = {
  default: 'actionTextColor',
  cancel: 'actionTextColor',
  destructive: 'red1',
}

function DialogView({ dialog }: { dialog: AlertDialog }) {
  // The OK button stands in only when no list is given. An empty list is kept and draws no
  // buttons.
  const { title, message, buttons = [{ text: 'OK' }], cancelable = true } = dialog
  const close = (button?: AlertButton) => {
    // The dialog goes before the button's action runs, so a dialog that the action opens joins a
    // list without this one. It is compared by identity: another dialog with the same words stays.
    messages.dialogs = messages.dialogs.filter(open => open !== dialog)
    button?.onPress?.()
  }
  // Closes without any button's action, not even that of the cancel button. If the dialog is not
  // cancelable, neither the backdrop nor the system's request to close does anything.
  const dismiss = cancelable ? () => close() : undefined
  // Two buttons stand side by side at normal text size. The same two are stacked as soon as the
  // text grows, say by 1.2, and three are stacked at any size.
  const isStacked = buttons.length > 2 || textGrowth > 1

  return (
    <AnimatedModal
      isVisible
      subject={dialog}
      animation="fade"
      justifyContent="center"
      backdropOpacity={0.4}
      onBackdropPress={dismiss}
      onRequestClose={dismiss}
      staysOnTop
    >
      <Card role="alertdialog" aria-label={title}>
        <Headline textAlign="center">{title}</Headline>
        {!!message && (
          <Message textAlign="center" color="gray5">
            {message}
          </Message>
        )}
        <Buttons style={{ flexDirection: isStacked ? 'column' : 'row' }}>
          {buttons.map((button, index) => (
            <DialogButton
              key={button.text}
              accessibilityRole="button"
              onPress={() => close(button)}
              style={isStacked || index === 0 ? undefined : { borderLeftWidth: 1 }}
            >
              <Body.std
                color={buttonColors[button.style ?? 'default']}
                fontWeight={button.style === 'cancel' ? 'std' : 'semi'}
                textAlign="center"
              >
                {button.text}
              </Body.std>
            </DialogButton>
          ))}
        </Buttons>
      </Card>
    </AnimatedModal>
  )
}

/**
 * Fills the layer only to centre the card. It is drawn without pointer events, so it catches no
 * touches.
 */
const Cover = styled(View)(
  { flex: 1, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ padding: 'std' }),
)
const ToastCard = styled(View)(
  { maxWidth: 420 },
  applyTheme({
    backgroundColor: 'gray6',
    borderRadius: 'lrg',
    paddingHorizontal: 'std',
    paddingVertical: 'small',
  }),
)
const Card = styled(View)(
  { width: 290, alignSelf: 'center' },
  applyTheme({ backgroundColor: 'white', borderRadius: 'lrg', paddingTop: 'std', shadow: 'std' }),
)
const Headline = styled(Title.small)(applyTheme({ marginHorizontal: 'small' }))
const Message = styled(Body.small)(applyTheme({ marginTop: 'tiny', marginHorizontal: 'small' }))
const Buttons = styled(Row)(applyTheme({ marginTop: 'std' }))
/**
 * Each button starts at the width of its text and gets an equal part of the rest. With 80 and 110
 * points in the card's 290, the 100 left make them 130 and 160.
 */
const DialogButton = styled(Touchable)(
  { flexGrow: 1, flexBasis: 'auto', minHeight: 48, justifyContent: 'center', borderTopWidth: 1 },
  applyTheme({ borderTopColor: 'gray1', borderLeftColor: 'gray1', padding: 'xSmall' }),
)
