/*
 * Shows the app's own question about push notifications and passes a yes on to the settings store.
 * The store's flag opens the popup, but a local state closes it, so that the modal can play its
 * way out first. Only when it is out of view does the store's flag go back, which makes the popup
 * ready for the next request.
 */
import { settings } from 'common/base/settings/settings'
import { BorderTopContainer, Row } from 'common/components/layout'
import { AnimatedModal } from 'common/components/modals/AnimatedModal'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useBoolean } from 'common/core/hooks/state'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Image, View } from 'react-native'

const CARD_HEIGHT = 210
const BUTTON_HEIGHT = 50
/**
 * Milliseconds between the request for the permission and the start of the popup's way out.
 */
const HIDE_DELAY = 250

/**
 * The store's methods are handed on without their object, so they must work without being called
 * on the store.
 */
export const GlobalPushNotificationRequestModal = observer(function GlobalPushNotificationRequestModal() {
  const { settingsStore } = useGlobalContext()
  return (
    <PushNotificationPermissionRequestPopup
      show={settingsStore.pushPermissionModalVisible}
      onOutOfView={settingsStore.hidePushPermissionModal}
      requestPushPermission={settingsStore.requestPushPermission}
    />
  )
})

interface PopupProps {
  show: boolean
  /**
   * Runs after the modal has hidden, whichever button was pressed, and not at the press itself.
   */
  onOutOfView: () => void
  requestPushPermission: () => void
}

/** Asks before the system does: its question can only be asked once. */
export function PushNotificationPermissionRequestPopup({
  show,
  onOutOfView,
  requestPushPermission,
}: PopupProps) {
  const [isVisible, open, close] = useBoolean(false)
  // This only opens. When show turns false the popup stays until a button closes it, and it opens
  // again only after show has gone from false to true once more.
  useEffect(() => {
    if (show) open()
  }, [show, open])
  // The answer to the request is not awaited: the popup closes 250 ms later, whatever the guest
  // tells the system.
  const enable = () => {
    requestPushPermission()
    setTimeout(close, HIDE_DELAY)
  }

  return (
    <AnimatedModal
      isVisible={isVisible}
      animation="rise"
      justifyContent="center"
      backdropOpacity={0.3}
      onModalHide={onOutOfView}
    >
      <Card>
        <ForegroundPushNotificationTop />
        <Texts>
          <Body.std fontWeight="semi" color="gray6">
            {t('Push permission request - headline text', 'Enable push notifications')}
          </Body.std>
          <Explanation>
            {t(
              'Push permission request - body text',
              'Get notified about your achievements, transactions and mountain alerts. Enable push notifications now.',
            )}
          </Explanation>
        </Texts>
        <Buttons>
          <Button onPress={close} style={{ flex: 1 }}>
            <ButtonText>{t('Push permission request - deny button text', 'No thanks')}</ButtonText>
          </Button>
          <Button onPress={enable} style={{ flex: 1.75, borderLeftWidth: 1 }}>
            <ButtonText>
              {t('Push permission request - enable button text', 'Enable notifications')}
            </ButtonText>
          </Button>
        </Buttons>
      </Card>
    </AnimatedModal>
  )
}

export function ForegroundPushNotificationTop() {
  return (
    <Top>
      <AppIcon source={require('./images/iphone-appicon.png')} />
      <Body.small color="gray5">{settings.app.displayName}</Body.small>
    </Top>
  )
}

/**
 * A least height, not a fixed one: a longer translation or larger text makes the card grow.
 */
const Card = styled(View)(
  { minHeight: CARD_HEIGHT },
  applyTheme({ marginHorizontal: 'small', backgroundColor: 'white', borderRadius: 'semi', shadow: 'std' }),
)
/**
 * Takes the height that the card has left, so the buttons stay at its lower edge when the text is
 * short.
 */
const Texts = styled(View)({ flexGrow: 1 }, applyTheme({ padding: 'small' }))
const Explanation = styled(Body.std)(applyTheme({ marginTop: 'micro' }))
/**
 * The buttons share the row 1 to 1.75: of 275 points, about 100 go to the refusal and 175 to the
 * consent.
 */
const Buttons = styled(BorderTopContainer)({ flexDirection: 'row' }, applyTheme({ borderTopColor: 'gray2' }))
/**
 * Only the colour of the dividing line is set here. Its width comes with the second button, so the
 * first has no line at its left.
 */
const Button = styled(Touchable)(
  { minHeight: BUTTON_HEIGHT, justifyContent: 'center' },
  applyTheme({ borderLeftColor: 'gray2' }),
)
const ButtonText = styled(Body.std)(
  { textAlign: 'center' },
  applyTheme({ fontWeight: 'semi', color: 'actionTextColor' }),
)
/**
 * Has the card's radius at its upper corners, since its own background would otherwise stand out
 * square over the rounded card.
 */
const Top = styled(Row)(
  { alignItems: 'center' },
  applyTheme({
    backgroundColor: 'gray1',
    paddingHorizontal: 'xSmall',
    paddingVertical: 'tiny',
    borderTopLeftRadius: 'semi',
    borderTopRightRadius: 'semi',
  }),
)
const AppIcon = styled(Image)(
  { width: 20, height: 20 },
  applyTheme({ borderRadius: 'std', marginRight: 'tiny' }),
)
