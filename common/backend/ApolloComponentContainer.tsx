import type { ApolloError, OperationVariables, QueryResult } from '@apollo/client'
import type { ReactNode } from 'react'

type Refetch<Data, Variables extends OperationVariables> = QueryResult<Data, Variables>['refetch']

interface Props<Data, Variables extends OperationVariables> {
  queryResult: Pick<QueryResult<Data, Variables>, 'data' | 'loading' | 'error' | 'refetch' | 'previousData'>
  renderContent: (
    data: Data,
    refetch: Refetch<Data, Variables>,
    loading: boolean,
    error?: ApolloError,
  ) => ReactNode
  renderError?: (error: ApolloError, refetch: Refetch<Data, Variables>) => ReactNode
  renderLoadingPlaceholder?: () => ReactNode
  /** Keeps showing the last answer when a newer one fails to come. */
  renderErrorWithPreviousData?: boolean
}

/** Decides which of a screen's views fits the state of its query. */
export function ApolloComponentContainer<Data, Variables extends OperationVariables>({
  queryResult: { data, loading, error, refetch, previousData },
  renderContent,
  renderError,
  renderLoadingPlaceholder,
  renderErrorWithPreviousData,
}: Props<Data, Variables>) {
  if (!data && loading) return renderLoadingPlaceholder?.()
  if (data && !error) return renderContent(data, refetch, loading)
  if (error && previousData && renderErrorWithPreviousData) {
    return renderContent(previousData, refetch, false, error)
  }
  return error && renderError?.(error, refetch)
}
