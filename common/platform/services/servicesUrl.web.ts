/** The server that delivers the page offers the services under the same address. */
export const servicesUrl: string = process.env.EXPO_PUBLIC_SERVICES_URL ?? window.location.origin
