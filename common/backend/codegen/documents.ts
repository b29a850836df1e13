import { type ASTNode, type DefinitionNode, type GraphQLSchema, Kind, visit } from 'graphql'
import { definitionsOf, exportedName, type LoadedDocument, PUBLIC } from './definitions'

/**
 * Writes every operation and fragment as a document. Definitions are written once and shared, since the
 * larger fragments are part of many operations and the app loads all documents at its start.
 */
export function plugin(_schema: GraphQLSchema, loaded: LoadedDocument[]) {
  const { fragments, operations } = definitionsOf(loaded)
  const fragmentByName = new Map(fragments.map(fragment => [fragment.name.value, fragment]))

  const spreadFragments = (node: ASTNode, found = new Set<string>()) => {
    visit(node, {
      FragmentSpread({ name }) {
        const fragment = fragmentByName.get(name.value)
        if (!fragment || found.has(name.value)) return
        found.add(name.value)
        spreadFragments(fragment, found)
      },
    })
    return [...found].map(name => `${name}Definition`)
  }

  return {
    prepend: ["import type { TypedDocumentNode } from '@apollo/client'"],
    content: [
      'const document = <Data, Variables>(...definitions: unknown[]) =>',
      `  ({ kind: '${Kind.DOCUMENT}', definitions }) as unknown as TypedDocumentNode<Data, Variables>`,
      ...fragments.map(fragment => `const ${fragment.name.value}Definition = ${compact(fragment)}`),
      ...fragments.map(fragment => {
        const { value: name } = fragment.name
        const definitions = [`${name}Definition`, ...spreadFragments(fragment)]
        return `export const ${name}FragmentDoc = document<${name}Fragment, unknown>(${definitions.join(', ')})`
      }),
      ...operations.map(operation => {
        const name = exportedName(operation)
        const result = `${name}${operation.operation === 'query' ? 'Query' : 'Mutation'}`
        const definitions = [compact(operation), ...spreadFragments(operation)]
        return `export const ${name}Document = document<${result}, ${result}Variables>(${definitions.join(', ')})`
      }),
    ].join('\n'),
  }
}

/** Leaves out what the backend does not know, and what the client does not read: positions, and empty lists. */
function compact(definition: DefinitionNode) {
  const sent = visit(definition, { Directive: ({ name }) => (name.value === PUBLIC ? null : undefined) })
  return JSON.stringify(sent, (key, value) =>
    key === 'loc' || (Array.isArray(value) && value.length === 0) ? undefined : value,
  )
}
