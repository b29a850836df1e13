import type { ApolloError, OperationVariables, QueryResult } from '@apollo/client'
import type { ReactNode } from 'react'

type Refetch<Data, Variables extends OperationVariables> = QueryResult<Data, Variables>['refetch']

interface Props<Data, Variables extends OperationVariables> {
  queryResult: Pick<QueryResult<Data, Variables>, 'data' | 'loading' | 'error' | 'refetch'>
  renderContent: (data: Data, refetch: Refetch<Data, Variables>, loading: boolean) => ReactNode
  renderError?: (error: ApolloError, refetch: Refetch<Data, Variables>) => ReactNode
  renderLoadingPlaceholder?: () => ReactNode
}

/** Decides which of a screen's views fits the state of its query. */
export function ApolloComponentContainer<Data, Variables extends OperationVariables>({
  queryResult: { data, loading, error, refetch },
  renderContent,
  renderError,
  renderLoadingPlaceholder,
}: Props<Data, Variables>) {
  if (data) return renderContent(data, refetch, loading)
  if (loading) return renderLoadingPlaceholder?.()
  return error && renderError?.(error, refetch)
}
