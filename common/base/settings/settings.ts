import type { Settings, SettingsOverride } from './SettingsTree'

type BuildType = Settings['app']['buildType']

/** The one configuration of this run. Complete before any other module is loaded, never changed afterwards. */
export const settings = {} as Readonly<Settings> & { readonly _buildType: BuildType }

const runningBuildType: BuildType = process.env.EXPO_PUBLIC_BUILD_TYPE === 'release' ? 'release' : 'beta'

export function initSettings(
  base: Settings,
  betaOverride: SettingsOverride,
  releaseOverride: SettingsOverride,
  buildType = runningBuildType,
) {
  const override = buildType === 'release' ? releaseOverride : betaOverride
  Object.assign(settings, layOver(base, override), { _buildType: buildType })
}

/** Keys that the override does not name keep their base value, also inside branches that it changes. */
function layOver<T>(base: T, override: unknown): T {
  if (!isBranch(base) || !isBranch(override)) return override as T
  const merged: Record<string, unknown> = { ...base }
  for (const [key, value] of Object.entries(override)) {
    if (value !== undefined) merged[key] = layOver(merged[key], value)
  }
  return merged as T
}

function isBranch(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
