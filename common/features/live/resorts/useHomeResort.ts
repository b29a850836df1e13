import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import { t } from 'i18next'
import { useCallback } from 'react'

/** Giving the home resort up takes one press; choosing one asks first, since it replaces the earlier one. For observers. */
export function useHomeResort(landingId: string) {
  const { quickAccessHeaderStore } = useGlobalContext()
  const isActive = quickAccessHeaderStore.getHomeResort() === landingId

  const homeResortAction = () => {
    if (isActive) return quickAccessHeaderStore.setHomeResort(null)
    alertConfirmation(
      t('Live Landing - Alert - change home resort title', 'Change home resort?'),
      t(
        'Live Landing - Alert - change home resort description',
        'By selecting this toggle your home resort will change.',
      ),
      {
        text: t('Live Landing - Alert - change home resort confirm', 'Change'),
        onPress: () => quickAccessHeaderStore.setHomeResort(landingId),
      },
      { text: t('Live Landing - Alert - change home resort cancel', 'Cancel') },
      true,
    )
  }

  /** For a resort that exists no more: the landing leads to nothing then. */
  const forget = useCallback(() => {
    if (quickAccessHeaderStore.getHomeResort() === landingId) quickAccessHeaderStore.setHomeResort(null)
  }, [quickAccessHeaderStore, landingId])

  return { isActive, homeResortAction, forget }
}

type Choice = { text: string; onPress?: () => void }

const alertConfirmation = (
  title: string,
  message: string,
  first: Choice,
  second: Choice,
  cancelable: boolean,
) => showAlertDialog({ title, message, cancelable, buttons: [first, { ...second, style: 'destructive' }] })
