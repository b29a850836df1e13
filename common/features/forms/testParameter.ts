import type { FormParameter } from './FormParameter'

type Kind = FormParameter['__typename'] extends `${infer Name}Parameter` ? Name : never

/** For tests: a required parameter that has the name of its kind as id and name. */
export const testParameter = <Name extends Kind>(kind: Name, fields?: object) =>
  ({ __typename: `${kind}Parameter`, id: kind, name: kind, required: true, ...fields }) as Extract<
    FormParameter,
    { __typename: `${Name}Parameter` }
  >
