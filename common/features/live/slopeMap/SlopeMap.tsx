/*
 * Shows one slope map inside a landing, with a spinner until its content is there and a notice
 * with a retry button if it fails to come. `useSlopeMap` loads the map and keeps the state of the
 * full screen view. The embedded map and the modal are given the same content, so both show the
 * same map, and a press on the first opens the second.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { CenteredContainer } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { LiveGenericErrorBlock } from '../landing/LiveGenericErrorBlock'
import { SlopeMapComponent } from './SlopeMapComponent'
import { SlopeMapFullScreenModal } from './SlopeMapFullScreenModal'
import { type SlopeMapOptions, useSlopeMap } from './useSlopeMap'

interface SlopeMapProps extends SlopeMapOptions {
  id: string
  height: number
}

/** A slope map among the blocks of a landing. Give it its id as key. */
export const SlopeMap = observer(function SlopeMap({ id, height, ...options }: SlopeMapProps) {
  // Whether the guest has been introduced to slope maps is kept in this shared store, not in the
  // single map.
  const { onboardingStore } = useGlobalContext()
  const { content, loading, retry, isLiveLoading, openFullScreen, fullScreen } = useSlopeMap(id, options)

  // Content comes first: once there is some it is drawn, even if `loading` is true. The live part
  // has its own flag, `isLiveLoading`, which goes to the map.
  if (content) {
    return (
      <>
        <SlopeMapComponent
          {...content}
          height={height}
          loading={isLiveLoading}
          onOpenInFullScreen={openFullScreen}
          slopeMapOnboarded={onboardingStore.slopeMapOnboarded}
          setSlopeMapOnboarded={() => onboardingStore.setSlopeMapOnboarded()}
        />
        <SlopeMapFullScreenModal {...content} {...fullScreen} />
      </>
    )
  }
  // The notice and the spinner take the map's height, so the blocks below do not jump when the
  // state changes.
  if (!loading) return <SlopeMapErrorComponent height={height} onRetryPress={retry} />
  return (
    <CenteredContainer height={height}>
      <Spinner />
    </CenteredContainer>
  )
})

const SlopeMapErrorComponent = (props: { height: number; onRetryPress: () => void }) => (
  <LiveGenericErrorBlock
    {...props}
    isCentered
    text={t(
      'Live landing layout - error - body text',
      'Something went wrong retrieving the live map, please try again. Make sure you have a internet connection.',
    )}
  />
)
