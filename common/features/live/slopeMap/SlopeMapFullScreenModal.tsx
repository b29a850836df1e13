/*
 * Shows the slope map at full screen height in a modal, with a close button over it. The map
 * counts as onboarded here, so no swipe hint comes up.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ModalCloseButton } from 'common/components/images/ModalCloseButton'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { screenHeight } from 'common/theme/screenMetrics'
import { SlopeMapComponent } from './SlopeMapComponent'
import type { SlopeMapContent } from './useSlopeMap'

interface SlopeMapFullScreenModalProps extends SlopeMapContent {
  isVisible: boolean
  /**
   * Also runs when a link in the toggle bar is followed, before the app navigates, so that the
   * modal does not stay over the new screen.
   */
  hideModal: () => void
  onModalHide?: () => void
}

export const SlopeMapFullScreenModal = ({
  isVisible,
  hideModal,
  onModalHide,
  ...content
}: SlopeMapFullScreenModalProps) => (
  <FullScreenModal isVisible={isVisible} onRequestClose={hideModal} onModalHide={onModalHide}>
    <DelayedRenderWrapper backgroundColor="gray2">
      <SlopeMapComponent
        {...content}
        height={screenHeight}
        fullScreen
        slopeMapOnboarded
        onFollowLink={hideModal}
      />
    </DelayedRenderWrapper>
    <ModalCloseButton shadow onPress={hideModal} />
  </FullScreenModal>
)
