/**
 * Turns the type in a permission link into a request to the store; only "location" leads to one.
 */
export interface PermissionDeepLinkParams {
  type?: string
}

export interface PermissionDeepLinkStore {
  requestLocationPermission(): Promise<void>
}

export function routeAppPermissionDeeplink(
  settingsStore: PermissionDeepLinkStore,
  { type }: PermissionDeepLinkParams,
) {
  if (type === 'location') settingsStore.requestLocationPermission()
}
