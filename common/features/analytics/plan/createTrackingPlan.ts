/*
 * Turns a table of events into one typed function per event, plus `initAvo`, which must run before
 * they have any effect. The event functions all lead to `send`, which picks the planned fields out
 * of the input, reports and logs them outside production, and then hands them to the destination.
 * The options and the destination live in the closure of one plan and are set by the first
 * `initAvo`. In noop mode the destination stays unset and only log lines are written.
 */
import { logInfo } from 'common/base/logger'
import { createPlanReporter } from './createPlanReporter'

export const AvoEnv = { Prod: 'prod', Dev: 'dev' } as const
export type AvoEnv = (typeof AvoEnv)[keyof typeof AvoEnv]

/**
 * The intersection drops number and symbol keys, so that a name can take the "?" suffix in a
 * template type.
 */
type Name<Values> = keyof Values & string

interface PlannedEvent<Values> {
  /** In the order in which they are sent. One with "?" may be left out and is then sent as null. */
  properties?: readonly (Name<Values> | `${Name<Values>}?`)[]
  /** What the services keep about the guest: the name they know it by, and the field with the value. */
  userProperties?: Readonly<Record<string, Name<Values>>>
  forgetsUser?: boolean
}

export type PlannedEvents<Values> = Record<string, PlannedEvent<Values>>

/**
 * Yields the literal names, such as `'note?' | 'place'`, which works only if the table was
 * declared `as const`.
 */
type PropertyOf<Event> = Event extends { properties: readonly (infer Property)[] } ? Property : never
type UserFieldOf<Event> = Event extends { userProperties: Record<string, infer Field> } ? Field : never

/**
 * Plain properties and user fields are required, those marked "?" optional. With `['note?',
 * 'place']` the input is `{ place, note? }`. `userId_` is demanded only where the event has user
 * properties.
 */
type Input<Values, Event> = {
  [Field in Name<Values> as Field extends PropertyOf<Event> | UserFieldOf<Event>
    ? Field
    : never]: Values[Field]
} & {
  [Field in Name<Values> as `${Field}?` extends PropertyOf<Event> ? Field : never]?: Values[Field] | null
} & (Event extends { userProperties: object } ? { userId_: string } : object)

/**
 * An event with neither properties nor user fields gets a function without an argument; the others
 * need one even if all their fields are optional.
 */
type EventFunctions<Values, Events> = {
  [Key in keyof Events]: [PropertyOf<Events[Key]> | UserFieldOf<Events[Key]>] extends [never]
    ? () => void
    : (event: Input<Values, Events[Key]>) => void
}

/** As the service that keeps the plan assigned them. */
interface PlanIds<EventKey extends PropertyKey> {
  workspace: string
  schema: string
  source: string
  events: Record<EventKey, { name: string; id: string; hash: string }>
  /**
   * Keyed by the name that is sent, without "?". For a user property this is the key in
   * `userProperties`, not the input field.
   */
  properties: Record<string, string>
}

export type PropertyMap = Record<string, unknown>

interface PropertyEntry {
  id: string
  name: string
  value: unknown
}

/** Hands the events on to the services. Each call gets records of its own, which it may change. */
interface PlanDestination {
  make?(env: AvoEnv, key: null): void
  logEvent(eventName: string, eventProperties: PropertyMap): void
  setUserProperties?(userId: string, userProperties: PropertyMap): void
  unidentify?(): void
  /** No event of today's plans calls these two. */
  identify?(userId: string): void
  logPage?(pageName: string, properties: PropertyMap): void
}

type WriteLine = (env: AvoEnv, line: string) => boolean

interface PlanOptions {
  env: AvoEnv
  /** Each answers whether it has taken the line. */
  avoLogger?: { logDebug: WriteLine; logWarn: WriteLine; logError: WriteLine }
  /** Nothing is sent, which production refuses. */
  noop?: boolean
  /** Both without effect: the plan validates nothing. */
  strict?: boolean
  reportFailureAs?: 'error' | 'warn' | 'log'
  debugger?: {
    schemaId: string
    /**
     * Consulted only in production, as other environments enter that branch of `send` anyway.
     */
    isEnabled(): boolean
    postEvent(
      eventId: string,
      time: number,
      eventName: string,
      messages: [],
      eventProperties: PropertyEntry[],
      userProperties: PropertyEntry[],
    ): void
  }
  inspector?: {
    _avoFunctionTrackSchemaFromEvent(
      eventName: string,
      eventProperties: PropertyMap,
      eventId: string,
      eventHash: string,
    ): void
  }
}

const STARS = '[avo] ****************************************************'
const NOOP_REFUSED = [
  STARS,
  '[avo] WARNING Avo cannot be initialized in noop mode in production:',
  '[avo] - Overwriting configuration with noop=false.',
  '[avo] - Please reach out if you want to be able to run Avo in production mode with noop=true',
  STARS,
]
const NOOP_ACCEPTED = [
  STARS,
  '[avo] Avo is now initialized in noop mode. This means:',
  '[avo] - No events will be sent',
  '[avo] - No network requests are made',
  STARS,
]

const convertPropertiesArrayToMap = (entries: PropertyEntry[]): PropertyMap =>
  Object.fromEntries(entries.map(({ name, value }) => [name, value]))

/** Makes one function for each event of the plan. They send nothing before `initAvo`. */
export function createTrackingPlan<Values, Events extends PlannedEvents<Values>>(
  events: Events,
  ids: PlanIds<keyof Events>,
) {
  const report = createPlanReporter(ids)
  let options: PlanOptions | undefined
  let destination: PlanDestination | undefined

  /** Only the first call counts. */
  function initAvo(given: PlanOptions, _destinationOptions: object, planDestination: PlanDestination) {
    if (options) return
    const { env, avoLogger } = given
    const isProduction = env === AvoEnv.Prod
    // Has to be set before the first `write`, which does nothing without options.
    options = given
    if (given.noop && isProduction) {
      options = { ...given, noop: false }
      write('logWarn', NOOP_REFUSED)
    } else if (given.noop) {
      // Leaves out the debugger and the inspector, so neither of them hears of events in noop
      // mode.
      options = { env, avoLogger, noop: true }
      write('logDebug', NOOP_ACCEPTED)
    }
    if (options.debugger) options.debugger.schemaId = ids.schema
    if (!options.inspector && !isProduction) {
      write('logWarn', ['[avo] Avo Inspector not provided in initAvo() call'])
    }
    // `destination` stays undefined from here on, and `make` is not called.
    if (options.noop) return
    destination = planDestination
    destination.make?.(env, null)
    if (!isProduction) report(env)
  }

  function write(level: 'logDebug' | 'logWarn', lines: string[]) {
    if (!options) return
    for (const line of lines) {
      // Without a logger, or when it answers false, the line goes to the app's own log.
      if (!options.avoLogger?.[level](options.env, line)) logInfo(line)
    }
  }

  const toEntry = (name: string, value: unknown): PropertyEntry => ({
    id: ids.properties[name] ?? '',
    name,
    value,
  })

  // `input` is missing for events whose function takes no argument, hence the default.
  function send(key: keyof Events, input: PropertyMap = {}) {
    if (!options) return
    const { env, noop, debugger: eventDebugger, inspector } = options
    const { name, id, hash } = ids.events[key]
    const { properties = [], userProperties = {}, forgetsUser } = events[key] as PlannedEvent<PropertyMap>

    const eventEntries = properties.map(property => {
      const field = property.replace('?', '')
      // An unchanged name means there was no "?". A missing `note?` becomes null, while a required
      // field is passed on as it came.
      return toEntry(field, field === property ? input[field] : (input[field] ?? null))
    })
    // With `{ my_places: 'places' }`, the value of `input.places` is sent under the name
    // `my_places`.
    const userEntries = Object.entries(userProperties).map(([wireName, field]) =>
      toEntry(wireName, input[field]),
    )
    const eventMap = convertPropertiesArrayToMap(eventEntries)
    const userMap = convertPropertiesArrayToMap(userEntries)

    // An enabled debugger opens this branch in production as well, including the report and the
    // log line.
    if (env !== AvoEnv.Prod || eventDebugger?.isEnabled()) {
      if (!noop) report(env, { id, hash })
      write('logDebug', [`[avo] Event sent: ${name} ${JSON.stringify(eventMap)} ${JSON.stringify(userMap)}`])
      eventDebugger?.postEvent(id, Date.now(), name, [], eventEntries, [...userEntries])
    }
    // Comes after the log line, so that a noop plan still shows which events it would have sent.
    if (noop) return
    inspector?._avoFunctionTrackSchemaFromEvent(name, eventMap, id, hash)
    // The order matters: the user properties are set first, then the event is logged, and only
    // then is the user forgotten. The copies let the destination change its records without
    // touching these maps.
    if (userEntries.length > 0) destination?.setUserProperties?.(input.userId_ as string, { ...userMap })
    destination?.logEvent(name, { ...eventMap })
    if (forgetsUser) destination?.unidentify?.()
  }

  const eventFunctions = Object.fromEntries(
    Object.keys(events).map(key => [key, (input?: PropertyMap) => send(key, input)]),
  ) as EventFunctions<Values, Events>

  // The event functions are spread last, so an event keyed `initAvo` or `AvoEnv` would replace
  // that member.
  return { AvoEnv, initAvo, ...eventFunctions }
}
