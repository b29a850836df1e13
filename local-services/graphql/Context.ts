import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { GraphQLError, type GraphQLErrorExtensions } from 'graphql'
import type { Payments } from '../pay/Payments'
import type { Uploads } from '../uploads/Uploads'
import type { Data } from './data'
import { text } from './Localized'

export interface Context {
  data: Data
  payments: Payments
  uploads: Uploads
  language: LanguageCode
  /** The address under which the guest's device reaches this server. */
  origin: string
  accessToken: string
  /** Nobody for guests who are signed out, and when the token has been revoked. */
  userId?: string
}

export interface Resolvers {
  [type: string]: {
    // Written as a method so that a resolver may name the types of its source and arguments.
    [field: string]: { resolve(source: unknown, args: unknown, context: Context): unknown }['resolve']
  }
}

/** Says in the guest's language why something cannot be done. */
export const refusal = ({ language }: Context, en: string, de: string, extensions?: GraphQLErrorExtensions) =>
  new GraphQLError(text(en, de)[language], { extensions })

export function signedInUserId(context: Context) {
  if (context.userId) return context.userId
  throw refusal(context, 'Please sign in', 'Bitte melde dich an', { code: 'UNAUTHENTICATED' })
}
