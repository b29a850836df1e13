import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useBoolean } from 'common/core/hooks/state'
import type { ThemeSpace } from 'common/theme/Theme'
import { ExploreSosModal } from './ExploreSosModal'
import { QuickAccessCollapsedSOSButton, QuickAccessExpandedSOSButton } from './sosButtons'

/** The parts of the SOS call for a landing to put in their places. They draw nothing in an edition without it. */
export function useSos(floatingMargin: ThemeSpace) {
  const { sosSettingsStore } = useGlobalContext()
  const { enabled, disableCallModal } = sosSettingsStore
  const [isVisible, show, hide] = useBoolean(false)
  const onPress = disableCallModal ? () => sosSettingsStore.submitAlert() : show
  return {
    headerButton: enabled && <QuickAccessCollapsedSOSButton onPress={onPress} />,
    floatingButton: enabled && (
      <QuickAccessExpandedSOSButton onPress={onPress} marginRight={floatingMargin} />
    ),
    modal: <ExploreSosModal isVisible={isVisible} onClose={hide} />,
  }
}
