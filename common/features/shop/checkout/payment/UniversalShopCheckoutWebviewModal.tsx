import { WebViewModal } from 'common/components/modals/WebViewModal'
import { useEffectOnce, useInterval } from 'common/core/hooks/effects'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { useUniversalShopContext } from '../../shopStores'
import { usePaymentFlow } from './usePaymentFlow'

/** For a page that turns away web views it does not know. The checkout's pages take the platform's own. */
export const defaultUserAgent =
  'Mozilla/5.0 (Linux; Android 4.1.1; Galaxy Nexus Build/JRO03C) AppleWebKit/535.19 (KHTML, like Gecko) Chrome/18.0.1025.166 Mobile Safari/535.19'

const POLL_INTERVAL = 1000

interface UniversalShopCheckoutWebviewModalProps {
  isVisible: boolean
  hideModal: () => void
}

/** The payment partner's page. Only the backend knows what came of it, and is asked for as long as this is mounted. */
export const UniversalShopCheckoutWebviewModal = observer(function UniversalShopCheckoutWebviewModal({
  isVisible,
  hideModal,
}: UniversalShopCheckoutWebviewModalProps) {
  const { checkoutStore } = useUniversalShopContext()
  const payment = usePaymentFlow()

  const isAsking = useRef(false)
  const poll = async () => {
    if (isAsking.current) return
    isAsking.current = true
    await payment.settle()
    isAsking.current = false
  }
  useEffectOnce(() => {
    poll()
  })
  useInterval(poll, POLL_INTERVAL)

  const close = () => {
    hideModal()
    payment.settleAfterInterruption()
  }

  return (
    // The next guest of the phone must not find this one signed in to their way to pay.
    <WebViewModal isVisible={isVisible} url={checkoutStore.redirectUrl} incognito onClose={close} />
  )
})
