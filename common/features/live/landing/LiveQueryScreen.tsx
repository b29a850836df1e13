import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { ApolloStandardContentScreenContainer } from 'common/components/StandardContentScreen/ApolloStandardContentScreenContainer'
import type { HeavyTitleRightButton } from 'common/components/StandardContentScreen/headerParts'
import { useSetter } from 'common/core/hooks/async'
import type { ReactElement } from 'react'
import { LiveScreen } from './LiveScreen'

export interface LiveQueryResult<Data> {
  data?: Data
  error?: Error
  loading: boolean
  refetch: () => Promise<unknown>
}

interface LiveQueryScreenProps<Data> {
  title: string
  errorText: string
  rightButton?: HeavyTitleRightButton
  queryResult: LiveQueryResult<Data>
  /** Null for an answer that lacks what the screen is about; the guest is told as of a failure. */
  renderContent: (data: Data) => ReactElement | null
}

/** The frame of the screens behind the landing that show the answer of one query. */
export function LiveQueryScreen<Data>({
  errorText,
  queryResult,
  renderContent,
  ...screen
}: LiveQueryScreenProps<Data>) {
  const [isRetrying, retry] = useSetter(queryResult.refetch)
  const error = isRetrying ? <FullScreenLoadingIndicator /> : <RetryNotice text={errorText} onRetry={retry} />
  // The client keeps quiet about a query that the backend refuses: it ends with neither data nor error.
  const { data, loading, error: failure = new Error('No answer') } = queryResult
  return (
    <LiveScreen>
      <ApolloStandardContentScreenContainer
        {...screen}
        queryResult={{ data, loading, error: failure }}
        renderContent={data => renderContent(data) ?? error}
        renderError={() => error}
      />
    </LiveScreen>
  )
}
