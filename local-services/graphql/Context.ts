import type { LanguageCode } from 'common/core/settings/SettingsTree'
import { GraphQLError } from 'graphql'
import type { Payments } from '../pay/Payments'
import type { Uploads } from '../uploads/Uploads'
import type { Data } from './data'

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

export type Localized = Record<LanguageCode, string>

export const localized = (text: Localized, { language }: Pick<Context, 'language'>) => text[language]

export function signedInUserId(context: Context) {
  if (context.userId) return context.userId
  const message = localized({ en: 'Please sign in', de: 'Bitte melde dich an' }, context)
  throw new GraphQLError(message, { extensions: { code: 'UNAUTHENTICATED' } })
}
