/** Where the services that the app talks to are reached; a phone needs the address of the machine they run on. */
export const servicesUrl: string = process.env.EXPO_PUBLIC_SERVICES_URL ?? 'http://localhost:8080'
