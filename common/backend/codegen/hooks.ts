import { type GraphQLSchema, Kind, type OperationDefinitionNode } from 'graphql'
import { definitionsOf, exportedName, isPublic, type LoadedDocument } from './definitions'

/** Writes the hooks by which screens run the operations. */
export function plugin(_schema: GraphQLSchema, loaded: LoadedDocument[]) {
  return {
    prepend: [
      "import { type LazyQueryHookOptions, type MutationHookOptions, useLazyQuery } from '@apollo/client'",
      "import { useGuestMutation } from './guestClient'",
      "import * as operations from './operations.generated'",
      "import { type ScreenQueryOptions, useScreenQuery } from './useScreenQuery'",
    ],
    content: definitionsOf(loaded).operations.map(writeHooks).join('\n'),
  }
}

function writeHooks(operation: OperationDefinitionNode) {
  const name = exportedName(operation)
  const document = `operations.${name}Document`
  if (operation.operation === 'mutation') {
    const types = `operations.${name}Mutation, operations.${name}MutationVariables`
    return `export const use${name}Mutation = (options?: MutationHookOptions<${types}>) => useGuestMutation(${document}, options)`
  }
  const variables = `operations.${name}QueryVariables`
  const types = `operations.${name}Query, ${variables}`
  const options = needsVariables(operation)
    ? `options: ScreenQueryOptions<${types}> & ({ variables: ${variables} } | { skip: true })`
    : `options?: ScreenQueryOptions<${types}>`
  return [
    `export const use${name}Query = (${options}) => useScreenQuery(${document}, options${isPublic(operation) ? ', true' : ''})`,
    `export const use${name}LazyQuery = (options?: LazyQueryHookOptions<${types}>) => useLazyQuery(${document}, options)`,
  ].join('\n')
}

const needsVariables = ({ variableDefinitions = [] }: OperationDefinitionNode) =>
  variableDefinitions.some(({ type }) => type.kind === Kind.NON_NULL_TYPE)
