import { fetchInTime } from 'common/base/fetchInTime'
import { settings } from 'common/base/settings/settings'

interface ReportedEvent {
  id: string
  hash: string
}

/** Tells the service that keeps the plan what the app really sends. Without an event: that the plan has started. */
export function createPlanReporter(plan: { workspace: string; schema: string; source: string }) {
  /** The share of reports that the service wants; each answer says it anew. */
  let samplingRate: number | undefined = 1

  return async (env: string, event?: ReportedEvent) => {
    if (Math.random() >= (samplingRate ?? 0)) return
    const report = {
      ac: plan.workspace,
      br: 'master',
      en: env,
      ...(event ? { ev: event.id, ha: event.hash } : { ty: 'init' }),
      sc: plan.schema,
      se: new Date().toISOString(),
      so: plan.source,
      va: true,
      me: [],
      or: event ? 'event' : 'init',
    }
    try {
      const answer = await fetchInTime(`${settings.addresses.trackingPlan}/i`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(report),
      })
      samplingRate = (await answer.json()).sa
    } catch {
      // The next event makes another report.
    }
  }
}
