import { defaultFieldResolver, type GraphQLSchema, getNamedType, isLeafType, isObjectType } from 'graphql'
import { atOrigin } from '../atOrigin'
import type { Context } from './Context'

/**
 * The data holds texts in all languages, as `{ en, de }`, and pictures and pages of this server without its address.
 * Fields of plain values hand out the guest's language and whole addresses.
 */
export function fillInForGuest(schema: GraphQLSchema) {
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith('__')) continue
    for (const field of Object.values(type.getFields())) {
      if (!isLeafType(getNamedType(field.type))) continue
      const resolve = field.resolve ?? defaultFieldResolver
      field.resolve = (source, args, context, info) => {
        const value = resolve(source, args, context, info)
        return value instanceof Promise
          ? value.then(value => filledIn(value, context))
          : filledIn(value, context)
      }
    }
  }
  return schema
}

function filledIn(value: unknown, context: Context): unknown {
  if (Array.isArray(value)) return value.map(item => filledIn(item, context))
  if (isLocalized(value)) return filledIn(value[context.language], context)
  return atOrigin(value, context.origin)
}

const isLocalized = (value: unknown): value is { en: unknown; de: unknown } =>
  typeof value === 'object' && value !== null && 'en' in value && 'de' in value
