import { ApolloClient, from, HttpLink } from '@apollo/client'
import { setContext } from '@apollo/client/link/context'
import { onError } from '@apollo/client/link/error'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { appVersion, platformName } from 'common/platform/device'
import { AuthProvider } from './AuthProvider'
import { apolloCache } from './apolloCache'
import { DeviceIdProvider } from './DeviceIdProvider'
import { fetchWithLogging } from './fetchWithLogging'
import { LanguageProvider } from './LanguageProvider'
import { type LastAnswersContext, lastAnswersLink } from './lastAnswersLink'
import { UserProvider } from './UserProvider'

interface Extensions {
  code?: unknown
  /** Some errors carry their code one level down. */
  extensions?: { code?: unknown }
}

const isUnauthenticated = (outer?: Extensions | null) =>
  outer?.code === 'UNAUTHENTICATED' || outer?.extensions?.code === 'UNAUTHENTICATED'

const authorizationWith = (accessToken?: string | null) => (accessToken ? `Bearer ${accessToken}` : '')

/** A late refusal of the guest before says nothing about the one who has signed in since. */
async function endSessionOf(authorization?: string) {
  if (authorization === authorizationWith(await AuthProvider.getAccessToken()))
    await UserProvider.logOut(true)
}

export const forceLogoutOnUnauthorizedErrorLink = onError(
  ({ operation, graphQLErrors = [], networkError }) => {
    // The sign-out itself is answered so when the token is no longer valid.
    if (operation.operationName === 'AuthKavuSignOut') return

    const isUnauthorized =
      graphQLErrors.some(error => isUnauthenticated(error.extensions)) ||
      (networkError && 'statusCode' in networkError && networkError.statusCode === 401) ||
      networkError?.message === 'UNAUTHORIZED'
    if (isUnauthorized) endSessionOf(operation.getContext().headers?.authorization).catch(logError)
  },
)

export const setContextLink = setContext(async (_request, { headers, accessToken: ownToken }) => {
  // A sign-out brings the token that the app has already forgotten.
  const accessToken = ownToken ?? (await AuthProvider.getAccessToken())
  return {
    headers: {
      ...headers,
      'x-kavu-tenant': settings.api.tenantId,
      'x-kavu-source': platformName,
      'x-kavu-app-version': appVersion,
      'x-kavu-device-id': DeviceIdProvider.deviceId,
      authorization: authorizationWith(accessToken),
      'accept-language': LanguageProvider.language,
    },
  }
})

export const kavuBackendLink = new HttpLink({ uri: () => settings.api.url, fetch: fetchWithLogging })

export const createKavuBackendApolloClient = (cache = apolloCache, defaultContext?: LastAnswersContext) =>
  new ApolloClient({
    cache,
    defaultContext,
    link: from([lastAnswersLink, forceLogoutOnUnauthorizedErrorLink, setContextLink, kavuBackendLink]),
    queryDeduplication: false,
    defaultOptions: {
      // Screens show what they get; only a request that brought no answer reaches them as an error.
      watchQuery: { fetchPolicy: 'no-cache', errorPolicy: 'ignore' },
      query: { fetchPolicy: 'no-cache', errorPolicy: 'all' },
    },
  })

export const kavuBackendApollo = createKavuBackendApolloClient()
