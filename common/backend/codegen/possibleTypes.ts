import { type GraphQLSchema, isAbstractType } from 'graphql'

/** Tells the cache which types a fragment on an interface or a union fits. */
export function plugin(schema: GraphQLSchema) {
  const possibleTypes = Object.fromEntries(
    Object.values(schema.getTypeMap())
      .filter(isAbstractType)
      .map(type => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]),
  )
  return `export const possibleTypes = ${JSON.stringify(possibleTypes, null, 2)}\n`
}
