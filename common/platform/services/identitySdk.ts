import { Amplify } from 'aws-amplify'
import * as Auth from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'
import { Hub } from 'aws-amplify/utils'
import { withTimeout } from 'common/base/delay'
import { REQUEST_TIME_LIMIT } from 'common/base/fetchInTime'
import { logError } from 'common/base/logger'
import { protectedStorage } from 'common/platform/storage/protectedStorage'
import type { Identity, IdentityConfig } from './identity'

/** The SDK's keys hold user names, and the keychain takes few characters in a key. */
const storageKey = (key: string) => key.replace(/[^a-z0-9.-]/gi, sign => `_${sign.charCodeAt(0)}_`)

const tokenStorage = {
  getItem: (key: string) => protectedStorage.getItem(storageKey(key)),
  setItem: (key: string, value: string) => protectedStorage.setItem(storageKey(key), value),
  removeItem: (key: string) => protectedStorage.removeItem(storageKey(key)),
  // The SDK removes its tokens one by one.
  clear: async () => {},
}

/** The SDK would wait for ever, and with it every request that needs its token. */
const inTime = <Answer>(call: Promise<Answer>) => withTimeout(call, REQUEST_TIME_LIMIT)

const idToken = async () => (await inTime(Auth.fetchAuthSession())).tokens?.idToken

async function providerTypes() {
  const identities = (await idToken())?.payload.identities as { providerType: string }[] | undefined
  return (identities ?? []).map(identity => identity.providerType)
}

/** The SDK has no browser for its logout page. A private session left nothing there, and its tokens are gone. */
function unlessLogoutPage(error: Error) {
  if (error.name !== 'OAuthSignOutException') throw error
}

export function configureIdentity({ userPoolId, userPoolWebClientId, oauth }: IdentityConfig): Identity {
  const { urlOpener, redirectSignIn, redirectSignOut, ...hostedPages } = oauth
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId,
        userPoolClientId: userPoolWebClientId,
        loginWith: {
          oauth: { ...hostedPages, redirectSignIn: [redirectSignIn], redirectSignOut: [redirectSignOut] },
        },
      },
    },
  })
  cognitoUserPoolsTokenProvider.setKeyValueStorage(tokenStorage)

  return {
    getIdToken: async () => (await idToken())?.toString(),
    signUp: async (username, password, userAttributes) => {
      await inTime(Auth.signUp({ username, password, options: { userAttributes: userAttributes ?? {} } }))
    },
    startCustomSignIn: async username => {
      // The SDK's name for the pool's flow "CUSTOM_AUTH" without a password.
      await inTime(Auth.signIn({ username, options: { authFlowType: 'CUSTOM_WITHOUT_SRP' } }))
      return {
        answerChallenge: async challengeResponse => {
          await inTime(Auth.confirmSignIn({ challengeResponse }))
        },
      }
    },
    startHostedSignIn: provider =>
      Auth.signInWithRedirect({
        provider,
        options: {
          preferPrivateSession: true,
          authSessionOpener: async pageUrl => {
            const url = await urlOpener(pageUrl, redirectSignIn)
            return url ? { type: 'success', url } : undefined
          },
        },
      }),
    onHostedSignIn: listener => {
      Hub.listen('auth', ({ payload }) => {
        if (payload.event === 'signInWithRedirect') providerTypes().then(listener, logError)
      })
    },
    setLocale: async locale => {
      await inTime(Auth.updateUserAttributes({ userAttributes: { locale } }))
    },
    signOut: () => inTime(Auth.signOut()).catch(unlessLogoutPage),
    deleteUser: () => inTime(Auth.deleteUser()).catch(unlessLogoutPage),
  }
}
