/*
 * Answers the account operations from the accounts and sessions in the context's data. Signing in
 * or up stores a random token that leads to the account's id. Later operations start from the
 * context's user id, look up the stored account and change that object in place. Signing out drops
 * one token, while deleting an account drops all of its tokens.
 */
import { randomUUID } from 'node:crypto'
import { type Context, type Resolvers, refusal, signedInUserId } from '../Context'
import { isPassword } from './passwords'
import { type Account, newAccount } from './seedAccounts'

interface Credentials {
  email: string
  password: string
}
/**
 * A field left out keeps its stored value, while an explicit null overwrites it.
 */
interface ProfileInput {
  firstName?: string | null
  lastName?: string | null
  phoneNumber?: string | null
  displayName?: string | null
}

export const accountResolvers: Resolvers = {
  Query: {
    // Both the account types and `emailVerified` follow from whether an account exists; no
    // verification is stored.
    authUserStatus: (_source, { email }: Credentials, context) => {
      const signedUp = accountOf(email, context) !== undefined
      return { signedUp, accountTypes: signedUp ? ['password'] : [], emailVerified: signedUp }
    },
    authUserVerified: (_source, { email }: Credentials, context) => accountOf(email, context) !== undefined,
    profile: (_source, _args, context) => signedInAccount(context),
  },
  Mutation: {
    authKavuPasswordSignIn: (_source, { email, password }: Credentials, context) => {
      const account = accountOf(email, context)
      if (account && isPassword(password, account.password)) return startSession(account, context)
      // The same words for an unknown address and a wrong password. No code is set, so the app can
      // tell this from a lost session, which carries UNAUTHENTICATED.
      throw refusal(context, 'Wrong e-mail address or password', 'E-Mail-Adresse oder Passwort falsch')
    },
    authKavuPasswordSignUp: (_source, { email, password }: Credentials, context) => {
      if (!/^[^\s@]+@[^\s@]+$/.test(email.trim())) {
        throw refusal(context, 'This is not an e-mail address', 'Das ist keine E-Mail-Adresse')
      }
      if (accountOf(email, context)) {
        throw refusal(
          context,
          'An account with this e-mail address exists already',
          'Zu dieser E-Mail-Adresse gibt es schon ein Konto',
        )
      }
      // Seven characters are refused and eight accepted; spaces count, as the password is not
      // trimmed.
      if (password.length < 8) {
        throw refusal(context, 'The password is too short', 'Das Passwort ist zu kurz')
      }
      // The address is stored trimmed but in the case it was typed in, which is why accountOf
      // lowers both sides.
      const account = newAccount(email.trim(), password, context.language)
      context.data.accounts.accounts.push(account)
      return startSession(account, context)
    },
    authKavuSignOut: (_source, _args, context) => {
      // Throws for guests who are signed out, before anything is deleted.
      signedInUserId(context)
      return context.data.accounts.sessions.delete(context.accessToken)
    },
    authResetPassword: () => true,
    userUpdateProfile: (_source, { input }: { input: ProfileInput }, context) =>
      Object.assign(signedInAccount(context), input),
    userUpdateAvatar: (_source, { data }: { data: string }, context) =>
      Object.assign(signedInAccount(context), { avatarUrl: context.uploads.add(data) }),
    userSetProfilePublic: (_source, _args, context) =>
      Object.assign(signedInAccount(context), { public: true }),
    // The app tells the language signed out, too; there is nobody to keep it for then.
    userUpdateLanguage: (_source, { languageCode }: Pick<Account, 'languageCode'>, context) =>
      context.userId ? Object.assign(signedInAccount(context), { languageCode }) : null,
    acceptPrivacyPolicy: (_source, _args, context) => {
      signedInAccount(context).privacyPolicyConsentStatus = 'ACCEPTED'
      return true
    },
    // Rejecting removes the whole account; the status is not set to REJECTED.
    rejectPrivacyPolicy: (_source, _args, context) => deleteAccount(context),
    privacyForgetAccount2: (_source, _args, context) => deleteAccount(context),
    sendUserFeedbackEmail: (_source, _args, context) => signedInUserId(context) !== undefined,
  },
}

function accountOf(email: string, { data }: Context) {
  const address = email.trim().toLowerCase()
  return data.accounts.accounts.find(account => account.email.toLowerCase() === address)
}

/**
 * Gives the stored object itself, not a copy, so what callers assign to it is kept. A session
 * without an account breaks the rule that deleteAccount keeps, hence the plain error.
 */
export function signedInAccount(context: Context) {
  const userId = signedInUserId(context)
  const account = context.data.accounts.accounts.find(({ id }) => id === userId)
  if (!account) throw new Error(`The account ${userId} has a session and does not exist`)
  return account
}

function startSession({ id }: Account, { data }: Context) {
  const accessToken = randomUUID()
  data.accounts.sessions.set(accessToken, id)
  return { accessToken }
}

function deleteAccount(context: Context) {
  const userId = signedInUserId(context)
  const { accounts, sessions } = context.data.accounts
  // signedInAccount throws if the account is missing, so indexOf cannot give -1 here, with which
  // splice would remove the last account instead.
  accounts.splice(accounts.indexOf(signedInAccount(context)), 1)
  // Sessions on other devices end as well; otherwise their tokens would lead to an account that is
  // gone. A Map allows deleting while it is being walked.
  for (const [token, id] of sessions) if (id === userId) sessions.delete(token)
  return true
}
