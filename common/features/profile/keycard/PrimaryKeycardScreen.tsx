/*
 * Shows the guest's primary keycard, with a button below that opens the modal to add, change or
 * remove it. Card and loading state come from the keycard store, the holder's name from the
 * profile store, and the observer redraws when either changes. With a card on screen, links to the
 * certificate service may follow it.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import {
  Block,
  CenteredContainer,
  ContentScroller,
  FooterContainer,
  ListEmptyMessageContainer,
} from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { useModalProps } from 'common/core/hooks/state'
import { navigateToProfileScreen, navigateToUrl } from 'common/core/navigation/NavigationService'
import { trackPrimaryKeycardScreenView } from 'common/features/analytics/profileTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { CovidButton } from './CovidButton'
import { DigitalKeycard } from './DigitalKeycard'
import { keycardActionText, PrimaryKeycardModal } from './PrimaryKeycardModal'
import type { CertificateService } from './PrimaryKeycardStoreBase'

export const PrimaryKeycardScreen = observer(function PrimaryKeycardScreen() {
  const { primaryKeycardStore: store, profileStore } = useProfileContext()
  const { keycard, axessCovidCertificateService: certificateService } = store
  // The first value opens the modal; the second holds the props that show and hide it, spread onto
  // the modal below.
  const [showModal, modal] = useModalProps()
  useOnFocusTrueOnce(trackPrimaryKeycardScreenView)
  // False when no system is supported. The empty text then says so, and the button stays only for
  // a guest who has a keycard, since the modal is also where it is removed.
  const canAdd = store.config.supportedKeycardTypes.length > 0

  // The keycard is asked for before the loading state, so a card already there stays on screen
  // during a refresh. The indicator shows only while there is none, and the empty text only once
  // loading is over. Without a profile the card is simply given no names.
  return (
    <BasicScreen title={t('Profile - Primary keycard - Title', 'Keycard')}>
      <ContentScroller>
        {keycard ? (
          <>
            <CenteredContainer paddingVertical="lrg">
              <DigitalKeycard
                keycardNumber={keycard.displayNumber}
                firstName={profileStore.profile?.firstName}
                lastName={profileStore.profile?.lastName}
                keycardImage={store.keyCardImage}
                lockedKeyCardImage={store.lockedKeyCardImage}
                keycardLogo={store.keyCardLogo}
              />
            </CenteredContainer>
            {certificateService?.enabled && <CertificateLinks {...certificateService} />}
          </>
        ) : store.isLoading ? (
          <FullScreenLoadingIndicator />
        ) : (
          <ListEmptyMessageContainer
            content={
              canAdd
                ? t('Profile - Primary keycard - No keycard', 'Add your keycard to have its number at hand.')
                : t(
                    'Profile - Primary keycard - No systems',
                    'Keycards cannot be added in the app at the moment.',
                  )
            }
          />
        )}
      </ContentScroller>
      {(store.hasKeycard || canAdd) && (
        <FooterContainer>
          <StandardButton text={keycardActionText(store.hasKeycard)} onPress={showModal} />
        </FooterContainer>
      )}
      <PrimaryKeycardModal {...modal} />
    </BasicScreen>
  )
})

/**
 * Does not look at "enabled" itself; the screen checks that before rendering it.
 */
function CertificateLinks({ url, contentPage }: CertificateService) {
  // The button opens the service's address. The link below needs a content page, whose value
  // becomes the id for the profile info screen; when it is empty, the link is left out.
  return (
    <Block marginBottom="std">
      <CovidButton
        titleText={t('Profile - Primary keycard - Certificate', 'Link your certificate to your keycard')}
        leftIconName="qr-code"
        rightIconName="caret-right"
        onPress={() => navigateToUrl(url)}
      />
      {!!contentPage && (
        <CenteredContainer marginTop="small">
          <LinkButton
            text={t('Profile - Primary keycard - Certificate info', 'How it works')}
            onPress={() => navigateToProfileScreen('ProfileInfo', { id: contentPage })}
          />
        </CenteredContainer>
      )}
    </Block>
  )
}
