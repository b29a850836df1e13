/*
 * Shows the button for adding a token and the sheet in which a promo code is typed. The text lives
 * in the token store rather than in the sheet, so it outlasts closing, and a refused code can be
 * corrected. Submitting closes the sheet and hands the trimmed code to redeemPromoCode; the sheet
 * itself shows neither progress nor errors.
 */
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { FooterContainer, ModalContentContainer } from 'common/components/layout'
import { KeyboardTrackingModal } from 'common/components/modals/KeyboardTrackingModal'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { View } from 'react-native'

interface AddTokenFooterProps {
  redeemPromoCode: (code: string) => Promise<unknown>
  inModal?: boolean
  /** Called when the sheet for the code closes. */
  hideModal?: () => void
}

export function AddTokenFooter({ redeemPromoCode, inModal, hideModal }: AddTokenFooterProps) {
  const [showSheet, sheet] = useModalProps()
  return (
    <FooterContainer inModal={inModal}>
      <StandardButton text={t('Profile - Tokens - Add token', 'Add token')} onPress={showSheet} />
      <AddTokenInput
        isVisible={sheet.isVisible}
        hideModal={() => {
          // The sheet's own state goes first, then the parent hears of it; both a submit and a
          // dismissal pass here.
          sheet.hideModal()
          hideModal?.()
        }}
        redeemPromoCode={redeemPromoCode}
      />
    </FooterContainer>
  )
}

interface AddTokenInputProps extends Pick<AddTokenFooterProps, 'redeemPromoCode'> {
  /**
   * Checked on blur too, so that the field of a sheet already hidden does not close it again.
   */
  isVisible: boolean
  hideModal: () => void
}

const AddTokenInput = observer(function AddTokenInput({
  isVisible,
  hideModal,
  redeemPromoCode,
}: AddTokenInputProps) {
  const { promoCodeInput, setPromoCodeInput } = useProfileContext().tokenStore
  // In a browser the field loses the focus as the button goes down; a sheet that closed then would miss the click.
  const isPressingSubmit = useRef(false)

  async function submit() {
    // Blank input closes the sheet too, but after the trim nothing is left and no request starts.
    hideModal()
    const code = promoCodeInput.trim()
    if (code) await redeemPromoCode(code)
  }

  return (
    <KeyboardTrackingModal isVisible={isVisible} hideModal={hideModal}>
      <ModalContentContainer>
        <StandardTextField
          title={t('Profile - Tokens - Token code', 'Token code')}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="ascii-capable"
          maxLength={20}
          value={promoCodeInput}
          onChangeText={setPromoCodeInput}
          onSubmitEditing={submit}
          onFocus={() => {
            // A press that ended without a submit would otherwise leave the flag set, and later
            // blurs would no longer close the sheet.
            isPressingSubmit.current = false
          }}
          onBlur={() => isVisible && !isPressingSubmit.current && hideModal()}
        />
        <View
          onPointerDown={() => {
            // Pointer down comes before the blur, so onBlur already finds the flag set.
            isPressingSubmit.current = true
          }}
        >
          <StandardButton text={t('Profile - Tokens - Submit button text', 'Submit')} onPress={submit} />
        </View>
      </ModalContentContainer>
    </KeyboardTrackingModal>
  )
})
