import { IconButton } from 'common/components/buttons/IconButton'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { PhoneNumberTextField } from 'common/components/forms/PhoneNumberTextField'
import { StandardTextField, type StandardTextFieldProps } from 'common/components/forms/StandardTextField'
import { Block, ModalContentContainer } from 'common/components/layout'
import { KeyboardTrackingModal } from 'common/components/modals/KeyboardTrackingModal'
import type { TextInputHandle } from 'common/theme/Text'
import { t } from 'i18next'
import { useRef, useState } from 'react'
import { Platform } from 'react-native'

export interface EditorProps {
  /** The stored answer; the typed text gives way whenever it changes. */
  value: string | null
  isVisible: boolean
  hideModal: () => void
  onSave: (text: string | null) => void
}

interface TextEditorProps extends EditorProps, Omit<StandardTextFieldProps, 'value'> {
  okLabel: string
  /** Offered until there is an answer. */
  suggestion?: string | null
  /** Replaces the typed text when it arrives. */
  autofilled?: string | null
  isPhoneNumber?: boolean
}

/** Keeps what was typed while it is closed, and saves nothing before OK. */
export function TextEditor({
  value,
  isVisible,
  hideModal,
  onSave,
  okLabel,
  suggestion,
  autofilled,
  isPhoneNumber,
  ...options
}: TextEditorProps) {
  const [text, setText] = useState(value ?? suggestion ?? '')
  const [known, setKnown] = useState({ value, autofilled })
  if (known.value !== value || known.autofilled !== autofilled) {
    setKnown({ value, autofilled })
    if (known.value !== value) setText(value ?? '')
    else if (autofilled) setText(autofilled)
  }

  const input = useRef<TextInputHandle>(null)
  const focus = () => input.current?.focus()
  const emptyText = isPhoneNumber ? '+' : ''

  const submit = () => {
    hideModal()
    const trimmed = text.trim()
    onSave(trimmed && trimmed !== emptyText ? trimmed : null)
  }
  const clear = () => {
    setText(emptyText)
    focus()
  }

  const field = {
    ...options,
    ref: input,
    // Android brings no keyboard for an input that takes the focus before its modal is there, and a browser no longer
    // knows where the focus was to return to.
    autoFocus: Platform.OS === 'ios',
    ...(!options.multiline && {
      onSubmitEditing: submit,
      children: <TextInputClearButton onPress={clear} />,
    }),
  }
  return (
    <KeyboardTrackingModal isVisible={isVisible} hideModal={hideModal} onModalShow={focus}>
      <ModalContentContainer>
        {isPhoneNumber ? (
          <PhoneNumberTextField {...field} phoneNumber={text} setPhoneNumber={setText} />
        ) : (
          <StandardTextField {...field} value={text} onChangeText={setText} />
        )}
        <StandardButton
          text={okLabel}
          textColor="white"
          backgroundColor="gray6"
          borderColor="gray6"
          onPress={submit}
        />
      </ModalContentContainer>
    </KeyboardTrackingModal>
  )
}

function TextInputClearButton({ onPress }: { onPress: () => void }) {
  return (
    <Block marginLeft="tiny">
      <IconButton
        icon="cancel-circle"
        iconSize="small"
        color="gray4"
        label={t('Forms - Input - Clear button label', 'Clear text')}
        onPress={onPress}
      />
    </Block>
  )
}
