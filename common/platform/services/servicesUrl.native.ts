import { type TurboModule, TurboModuleRegistry } from 'react-native'

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null }
}

const bundleUrl = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? ''
const host = /^https?:\/\/([^:/]+)/.exec(bundleUrl)?.[1] ?? 'localhost'

/** A development build finds the local services on the machine that its bundle came from. */
export const servicesUrl: string =
  process.env.EXPO_PUBLIC_SERVICES_URL ?? `http://${host}:${process.env.EXPO_PUBLIC_SERVICES_PORT ?? 8080}`
