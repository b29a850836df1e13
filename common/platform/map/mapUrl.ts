import { settings } from 'common/base/settings/settings'

/** The address of a style for a map that does not get it through the map service's own scheme. */
export const styleOverHttp = (styleUrl: string) =>
  styleUrl.replace('mapbox://styles/', `${settings.addresses.maps}/styles/v1/`)
