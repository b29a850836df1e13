/** For what reads the settings outside of the app: the making of the native projects. */
export const servicesUrl: string = process.env.EXPO_PUBLIC_SERVICES_URL ?? 'http://localhost:8080'
