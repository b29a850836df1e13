/*
 * Fills a scrolling screen with a spinner or an error block, depending on what its owner reports.
 */
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { Block } from 'common/components/layout'
import { GenericErrorBlock } from './GenericErrorBlock'
import { Spinner } from './Spinner'

interface EmptyScreenProps {
  loading?: boolean
  errorMessage?: string
  refetch?: () => void
  retryText?: string
}

/** Stands in for a detail screen whose item is missing, still loading or could not be loaded. */
export function EmptyScreen({ loading, errorMessage, refetch, retryText }: EmptyScreenProps) {
  // Loading wins, so an old error message is hidden during a refetch. With neither loading nor a
  // message the screen stays blank under its header. The retry button appears only if refetch is
  // given.
  return (
    <BasicScrollViewScreen>
      {loading ? (
        <Block marginTop="semi" alignItems="center">
          <Spinner />
        </Block>
      ) : (
        !!errorMessage && (
          <GenericErrorBlock
            text={errorMessage}
            backgroundColor="transparent"
            onRetryPress={refetch}
            retryText={retryText}
          />
        )
      )}
    </BasicScrollViewScreen>
  )
}
