import { servicesUrl } from '../servicesUrl'

/** Where styles and pictures of maps come from. */
export const mapUrl: string = process.env.EXPO_PUBLIC_MAP_URL ?? `${servicesUrl}/map`

/** The address of a style for a map that does not get it through the map service's own scheme. */
export const styleOverHttp = (styleUrl: string) =>
  styleUrl.replace('mapbox://styles/', `${mapUrl}/styles/v1/`)
