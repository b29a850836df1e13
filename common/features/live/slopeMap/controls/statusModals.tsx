/*
 * Provides the modals that explain a lift, a trail or the warning icon, all set in one common
 * card. The graphic hands in the selected lift or trail along with its live status, either of
 * which may be missing, and the modals only format them. They keep no state, so an open modal
 * follows new statuses as they arrive.
 */
import { capitalizeFirstLetter } from 'common/base/texts'
import { Block, CenteredContainer } from 'common/components/layout'
import { CenteredContainerModal } from 'common/components/modals/CenteredContainerModal'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { liveColorFromStatus } from 'common/theme/liveColorFromStatus'
import { screenWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { statusWord } from '../layers/mapParts'
import { liveLiftIconForType, liveTrailIconFromType } from '../liftAndTrailLooks'
import type { LiftStatus, TrailStatus } from '../SlopeMapStatuses'
import type { Lift, Trail } from '../useSlopeMap'

interface ModalProps {
  isVisible: boolean
  onClose: () => void
}

interface StatusModalProps extends ModalProps {
  /** The state may have changed since. */
  isOutdated: boolean
}

/**
 * `modal` carries `isVisible` and `onClose` on to the container, where a request to close runs the
 * same `onClose`. The note about outdated states comes last, below whatever the caller puts in.
 */
const Card = ({
  children,
  isOutdated,
  ...modal
}: ModalProps & { isOutdated?: boolean; children: ReactNode }) => (
  <CenteredContainerModal {...modal} onRequestClose={modal.onClose}>
    <CenteredContainer width={0.85 * screenWidth} paddingBottom="semi" paddingHorizontal="small">
      {children}
      {isOutdated && (
        <Block marginTop="small">
          <Body.std color="gray5" textAlign="center">
            {syncWarning()}
          </Body.std>
        </Block>
      )}
    </CenteredContainer>
  </CenteredContainerModal>
)

/**
 * A function and not a constant, so that the text is looked up when it is drawn, in the language
 * set by then. The warning button uses it as its label too.
 */
export const syncWarning = () => t('Slope map - Sync warning - label', 'The map may be out of date')

/**
 * Without a status word the second line stays empty, and the title still shows.
 */
const Heading = ({ icon, title, status }: { icon: IconGlyphName; title: string; status?: string | null }) => (
  <CenteredContainer marginBottom="xSmall">
    <Block marginVertical="small">
      <KavuIcon name={icon} iconSize="lrg" color={liveColorFromStatus(status)} />
    </Block>
    <Body.lrg textAlign="center">{title}</Body.lrg>
    <Body.semi textAlign="center">{capitalizeFirstLetter(statusWord(status) ?? '')}</Body.semi>
  </CenteredContainer>
)

const lastRideLabel = (lastRideTime: string) =>
  t('Slope map - Status modal - last ride label', {
    defaultValue: 'Last ride: {{lastRideTime}}',
    lastRideTime,
  })

/**
 * `lift` is missing until a first one has been selected; the card then has no heading and no line,
 * and is not visible.
 */
export function SlopeMapLiftStatusModal({
  lift,
  status,
  ...modal
}: StatusModalProps & { lift?: Lift; status?: LiftStatus }) {
  // A last ride is of use only while the lift runs, so it is held back for any other status.
  const isRunning = status?.status === 'OPEN'
  // A message wins over the last ride. An open lift without a message and with '16:30' gives 'Last
  // ride: 16:30'; a closed one gives no line. `||` also passes over an empty message, and `!!line`
  // below keeps an empty string from being rendered outside a text component.
  const line = status?.message || (isRunning && status.lastRide && lastRideLabel(status.lastRide))
  return (
    <Card {...modal}>
      {lift && <Heading icon={liveLiftIconForType(lift.type)} title={lift.title} status={status?.status} />}
      {lift && !!line && <Body.semi textAlign="center">{line}</Body.semi>}
    </Card>
  )
}

/**
 * Trails have no last ride here, so a message is the only line that can follow the heading.
 */
export const SlopeMapTrailStatusModal = ({
  trail,
  status,
  ...modal
}: StatusModalProps & { trail?: Trail; status?: TrailStatus }) => (
  <Card {...modal}>
    {trail && (
      <Heading icon={liveTrailIconFromType(trail.type)} title={trail.title} status={status?.status} />
    )}
    {!!status?.message && <Body.semi textAlign="center">{status.message}</Body.semi>}
  </Card>
)

/** Explains the warning icon. */
export const SlopeMapStatusModal = (modal: ModalProps) => (
  <Card {...modal}>
    <Block marginBottom="small">
      <KavuIcon name="warning" iconSize="lrg" color="yellow1" />
    </Block>
    <Body.std textAlign="center">
      {t(
        'Slope map - Sync warning - explanation',
        'This icon appears in the slope map whenever we could not sync the latest version. \n\nPlease make sure you have a internet connection.',
      )}
    </Body.std>
  </Card>
)
