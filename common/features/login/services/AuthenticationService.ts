/*
 * Defines what an account backend can do and how the app finds out which ways to sign in it
 * supports. Sign-in operations are optional on a service, and a capability is present when all the
 * operations listed for it exist. Callers first ask hasCapability, which also narrows the type so
 * that those operations can be called without further checks. assertCapability is the strict
 * variant for code that relies on the check having been made.
 */
import { logError } from 'common/base/logger'

export type SocialLoginProvider = 'google' | 'apple'

/**
 * The text is what the guest reads about the pattern in rule.
 */
export interface PasswordValidationRule {
  rule: RegExp
  text: string
}

/** Says whether the guest still waits for the sign-in: they may have closed it, or begun another one. */
export type IsWanted = () => boolean

interface Operations {
  startSocialLogin(provider: SocialLoginProvider): Promise<unknown>
  finishSocialLogin(): Promise<void>
  getSocialLoginProviders(): SocialLoginProvider[]
  startPasswordlessLogin(email: string): Promise<void>
  assertPasswordlessLoginCode(email: string, code: string): Promise<void>
  startPasswordlessSignUp(email: string): Promise<void>
  assertPasswordlessSignUpCode(email: string, code: string): Promise<void>
  getCodeLength(): number
  signInWithEmailAndPassword(email: string, password: string, isWanted: IsWanted): Promise<void>
  signUpWithEmailAndPassword(email: string, password: string, isWanted: IsWanted): Promise<void>
  forgotPassword(email: string): Promise<unknown>
  getPasswordValidationRules(): PasswordValidationRule[]
}

/** Knows the accounts. The ways to sign in that the app offers follow from the operations that it has. */
export interface AuthenticationService extends Partial<Operations> {
  name: 'kavu' | 'cognito'
  /** Empty or null while nobody is signed in. */
  getAccessToken(): Promise<string | null>
  /** Ends the session. Never rejects. */
  clearUserData(isAccountDeleted: boolean): Promise<void>
  /**
   * Belongs to no capability, so callers have to check for it themselves.
   */
  setLanguage?(user: string, language: string): Promise<void>
}

/**
 * The satisfies clause rejects misspelt operation names, while as const keeps the exact names that
 * ServiceWith needs. getCodeLength is listed twice because either passwordless flow needs it.
 */
export const authCapabilityToServiceMethodsMap = {
  socialSignIn: ['startSocialLogin', 'finishSocialLogin', 'getSocialLoginProviders'],
  passwordlessSignIn: ['startPasswordlessLogin', 'assertPasswordlessLoginCode', 'getCodeLength'],
  passwordlessSignUp: ['startPasswordlessSignUp', 'assertPasswordlessSignUpCode', 'getCodeLength'],
  passwordSignIn: ['signInWithEmailAndPassword', 'forgotPassword'],
  passwordSignUp: ['signUpWithEmailAndPassword', 'getPasswordValidationRules'],
} as const satisfies Record<string, (keyof Operations)[]>

export type AuthCapability = keyof typeof authCapabilityToServiceMethodsMap

/**
 * Makes the listed operations mandatory: ServiceWith<'passwordSignIn'> surely has
 * signInWithEmailAndPassword and forgotPassword, while the others stay optional.
 */
export type ServiceWith<Capability extends AuthCapability> = AuthenticationService &
  Pick<Operations, (typeof authCapabilityToServiceMethodsMap)[Capability][number]>

/**
 * One absent operation is enough for a no. KavuAuthenticationService has both password
 * capabilities, but without startSocialLogin it has no socialSignIn.
 */
export const hasCapability = <Capability extends AuthCapability>(
  service: AuthenticationService,
  capability: Capability,
): service is ServiceWith<Capability> =>
  authCapabilityToServiceMethodsMap[capability].every(operation => Boolean(service[operation]))

/**
 * Logs before it throws, so the mistake is recorded even if a caller swallows the error. It
 * returns a plain boolean and does not narrow the type of service.
 */
export function assertCapability(service: AuthenticationService, capability: AuthCapability) {
  if (hasCapability(service, capability)) return true
  const error = new Error(
    `Auth service capability "${capability}" is unavailable. This should never happen; you probably called a function of AuthStore without checking the available capabilities of the current AuthenticationService upfront.`,
  )
  logError(error)
  throw error
}
