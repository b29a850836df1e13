import { WebViewModal } from 'common/components/modals/WebViewModal'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useUniversalShopContext } from '../../shopStores'

/** For a page that turns away web views it does not know. The checkout's pages take the platform's own. */
export const defaultUserAgent =
  'Mozilla/5.0 (Linux; Android 4.1.1; Galaxy Nexus Build/JRO03C) AppleWebKit/535.19 (KHTML, like Gecko) Chrome/18.0.1025.166 Mobile Safari/535.19'

const tellOfMissingApp = () =>
  showToastLongCenter(
    t(
      'Universal Shop Checkout - payment app missing',
      'The app for this payment is not on your phone. Please choose another way to pay.',
    ),
  )

interface UniversalShopCheckoutWebviewModalProps {
  isVisible: boolean
  hideModal: () => void
}

/** The payment partner's page. Only the backend knows what came of it, and `PaymentWatch` asks for that. */
export const UniversalShopCheckoutWebviewModal = observer(function UniversalShopCheckoutWebviewModal({
  isVisible,
  hideModal,
}: UniversalShopCheckoutWebviewModalProps) {
  const { checkoutStore } = useUniversalShopContext()
  return (
    // The next guest of the phone must not find this one signed in to their way to pay.
    <WebViewModal
      isVisible={isVisible}
      url={checkoutStore.redirectUrl}
      incognito
      // An iPhone follows the link of a message as soon as it comes.
      staysOnTop
      onClose={hideModal}
      onMissingApp={tellOfMissingApp}
    />
  )
})
