import {
  createClient,
  type JsonMap,
  Plugin,
  PluginType,
  type SegmentEvent,
} from '@segment/analytics-react-native'
import { logError } from 'common/base/logger'
import { getRandomValues } from 'expo-crypto'
import { getAdvertisingId } from 'expo-tracking-transparency'
import { Platform } from 'react-native'
import { hasServiceKey } from './hasServiceKey'

/** The service that shows how the product is used. It knows the device, never the guest. */
export interface ProductAnalytics {
  track(event: string, properties: Record<string, unknown>): void
}

interface Options {
  writeKey: string
  withAdvertisingId: boolean
}

export function createProductAnalytics({ writeKey, withAdvertisingId }: Options): ProductAnalytics {
  if (!hasServiceKey('Product analytics', writeKey)) return { track() {} }
  // The package makes its ids from random numbers that only browsers have.
  globalThis.crypto ??= { getRandomValues } as Crypto
  const client = createClient({
    writeKey,
    trackAppLifecycleEvents: false,
    collectDeviceId: true,
    debug: false,
  })
  // Android would look the id up anew at each event, and the app stands still meanwhile.
  if (withAdvertisingId && Platform.OS === 'ios') {
    const plugin = Object.assign(new Plugin(), { type: PluginType.enrichment, execute: addAdvertisingId })
    client.add({ plugin })
  }
  return {
    track: (event, properties) => {
      client.track(event, properties as JsonMap).catch(logError)
    },
  }
}

/** The system gives the id only while the guest allows it. */
function addAdvertisingId(event: SegmentEvent) {
  const advertisingId = getAdvertisingId()
  if (!advertisingId) return event
  const device = { ...event.context?.device, advertisingId, adTrackingEnabled: true }
  return { ...event, context: { ...event.context, device } } as SegmentEvent
}
