/*
 * Puts the result of a query below a large title. Title and button are there in every state, and
 * renderQuery picks what stands beneath them. It looks at the data first, then at loading, then at
 * the error, so a failed request that runs again shows the spinner in place of the error.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { CenteredContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { HeavyTitleRightButton } from './headerParts'
import { StandardContentScreenHeavyTitle } from './StandardContentScreenHeavyTitle'

interface QueryContent<Data> {
  queryResult: { data?: Data | null; error?: Error; loading: boolean }
  /**
   * Runs at once on each render with data; what it returns is then handed to DelayedRenderWrapper.
   */
  renderContent: (data: Data) => ReactNode
  /**
   * Without it, a general message is shown that leaves out the error's own text.
   */
  renderError?: (error: Error) => ReactNode
}

interface ApolloStandardContentScreenContainerProps<Data> extends QueryContent<Data> {
  title: string
  onBackPress?: () => void
  rightButton?: HeavyTitleRightButton
}

export function ApolloStandardContentScreenContainer<Data>({
  title,
  onBackPress,
  rightButton,
  ...query
}: ApolloStandardContentScreenContainerProps<Data>) {
  return (
    <StandardContentScreenHeavyTitle
      title={title}
      onBackPress={onBackPress}
      rightButtons={rightButton && [rightButton]}
    >
      {renderQuery(query)}
    </StandardContentScreenHeavyTitle>
  )
}

/** What the guest already has stays, whatever became of the last request. */
function renderQuery<Data>({ queryResult, renderContent, renderError }: QueryContent<Data>) {
  // Data counts by truthiness: an empty list reaches renderContent, which must cope with it, while
  // null, 0 and '' count as no data.
  const { data, error, loading } = queryResult
  if (data) return <DelayedRenderWrapper>{renderContent(data)}</DelayedRenderWrapper>
  if (loading) return <FullScreenLoadingIndicator />
  if (!error) return null
  if (renderError) return renderError(error)
  return (
    <CenteredContainer>
      <Body.std>
        {t(
          'Standard content screen - standard error message - error text',
          'Something went wrong with your request, please try again later.',
        )}
      </Body.std>
    </CenteredContainer>
  )
}
