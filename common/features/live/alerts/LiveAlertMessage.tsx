import { useLiveGetAlertMessageQuery } from 'common/backend/operationHooks.generated'
import { AlertMessageBar } from './AlertMessageBar'
import { alertsFor } from './alertsFor'

const POLL_INTERVAL = 60_000

/** What the editors want everybody to know, and with an id also what concerns that landing. */
export function LiveAlertMessage({ landingId }: { landingId?: string }) {
  const { data } = useLiveGetAlertMessageQuery({ fetchPolicy: 'network-only', pollInterval: POLL_INTERVAL })
  return alertsFor(data, landingId).map(({ id, title, description, _updatedAt }) => (
    <AlertMessageBar key={id} title={title} description={description} timestamp={_updatedAt} />
  ))
}
