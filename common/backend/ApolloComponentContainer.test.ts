import { ApolloError, type QueryResult } from '@apollo/client'
import { ApolloComponentContainer } from './ApolloComponentContainer'

const error = new ApolloError({ errorMessage: 'offline' })

test.each<[string, Partial<QueryResult<string>>, boolean, string | undefined]>([
  ['the first load', { loading: true }, true, 'loading'],
  ['an answer', { data: 'new' }, true, 'new'],
  ['an answer that is being renewed', { data: 'new', loading: true }, true, 'new'],
  ['a failure after an answer', { data: 'new', previousData: 'old', error }, true, 'old (offline)'],
  ['a failure when old answers may not show', { data: 'new', previousData: 'old', error }, false, 'offline'],
  ['a first failure', { error }, true, 'offline'],
  ['an answer without data', {}, true, undefined],
])('%s', (_name, queryResult, renderErrorWithPreviousData, shown) => {
  const view = ApolloComponentContainer({
    queryResult: { loading: false, ...queryResult } as QueryResult<string>,
    renderContent: (data, _refetch, _loading, failure) => (failure ? `${data} (${failure.message})` : data),
    renderError: ({ message }) => message,
    renderLoadingPlaceholder: () => 'loading',
    renderErrorWithPreviousData,
  })
  expect(view).toBe(shown)
})
