import { type DocumentNode, type FragmentDefinitionNode, Kind, type OperationDefinitionNode } from 'graphql'

export interface LoadedDocument {
  document?: DocumentNode
}

export function definitionsOf(loaded: LoadedDocument[]) {
  const definitions = loaded.flatMap(({ document }) => document?.definitions ?? [])
  return {
    fragments: definitions.filter(
      (node): node is FragmentDefinitionNode => node.kind === Kind.FRAGMENT_DEFINITION,
    ),
    operations: definitions.filter(
      (node): node is OperationDefinitionNode => node.kind === Kind.OPERATION_DEFINITION,
    ),
  }
}

/** The backend knows one operation by a name in lower case. */
export function exportedName({ name }: OperationDefinitionNode) {
  if (!name) throw new Error('Every operation needs a name')
  return name.value.charAt(0).toUpperCase() + name.value.slice(1)
}

export const PUBLIC = 'public'

export const isPublic = ({ directives = [] }: OperationDefinitionNode) =>
  directives.some(({ name }) => name.value === PUBLIC)
