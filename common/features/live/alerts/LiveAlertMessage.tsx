import { useLiveGetAlertMessageQuery } from 'common/backend/operationHooks.generated'
import { useLastPresent } from 'common/core/hooks/useLastPresent'
import { usePolledQuery } from 'common/core/hooks/usePolledQuery'
import { AlertMessageBar } from './AlertMessageBar'
import { alertsFor } from './alertsFor'

const POLL_INTERVAL = 60_000

/** What the editors want everybody to know, and with an id also what concerns that landing. */
export function LiveAlertMessage({ landingId }: { landingId?: string }) {
  const { data } = usePolledQuery(useLiveGetAlertMessageQuery, { fetchPolicy: 'network-only' }, POLL_INTERVAL)
  // A warning does not end because the phone has lost its signal.
  const answer = useLastPresent(data)
  return alertsFor(answer, landingId).map(({ id, title, description, _updatedAt }) => (
    <AlertMessageBar key={id} title={title} description={description} timestamp={_updatedAt} />
  ))
}
