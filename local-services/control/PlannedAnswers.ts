import { setTimeout as wait } from 'node:timers/promises'
import type { ServiceCall } from '../Service'

/** How the next calls of an operation end. What is left out happens as always. */
interface PlannedAnswer {
  /** After so many calls the operation answers as always; without it the plan holds until it is cleared. */
  times?: number
  /** Milliseconds before the answer leaves. */
  delay?: number
  status?: number
  errors?: { message: string; extensions?: Record<string, unknown> }[]
  data?: unknown
  /** Closes the connection in place of an answer. */
  drop?: boolean
}

export class ConnectionDropped extends Error {}

export class PlannedAnswers {
  private plans = new Map<string, PlannedAnswer>()

  /** The name is that of an operation or of a whole service. */
  set(name: string, plan: PlannedAnswer) {
    this.plans.set(name, plan)
  }

  clear() {
    this.plans.clear()
  }

  async answer(
    service: string,
    { operation }: ServiceCall,
    answerAsAlways: () => Response | Promise<Response>,
  ) {
    const plan = this.take(operation) ?? this.take(service)
    if (!plan) return answerAsAlways()
    // An answer that is held back must not keep a stopped server alive.
    if (plan.delay) await wait(plan.delay, undefined, { ref: false })
    if (plan.drop) throw new ConnectionDropped()
    const { status, errors, data } = plan
    if (status === undefined && errors === undefined && data === undefined) return answerAsAlways()
    const body = service === 'graphql' ? { errors, data: data ?? null } : (data ?? { errors })
    return Response.json(body, { status: status ?? 200 })
  }

  private take(name: string) {
    const plan = this.plans.get(name)
    if (plan?.times === undefined) return plan
    if (plan.times <= 1) this.plans.delete(name)
    else this.plans.set(name, { ...plan, times: plan.times - 1 })
    return plan.times > 0 ? plan : undefined
  }
}
