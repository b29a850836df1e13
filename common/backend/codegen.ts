import type { CodegenConfig } from '@graphql-codegen/cli'

const folder = 'common/backend'

const config: CodegenConfig = {
  schema: `${folder}/schema.graphql`,
  documents: `${folder}/operations/*.graphql`,
  generates: {
    [`${folder}/operations.generated.ts`]: {
      plugins: ['typescript-operations', `${folder}/codegen/documents.ts`],
      config: {
        namingConvention: 'change-case-all#upperCaseFirst',
        inlineFragmentTypes: 'combine',
        nonOptionalTypename: true,
        skipTypeNameForRoot: true,
        scalars: { ID: 'string', Date: 'string', DateTime: 'string', Json: 'unknown' },
      },
    },
    [`${folder}/operationHooks.generated.ts`]: { plugins: [`${folder}/codegen/hooks.ts`] },
    [`${folder}/possibleTypes.generated.ts`]: { plugins: [`${folder}/codegen/possibleTypes.ts`] },
  },
}

export default config
