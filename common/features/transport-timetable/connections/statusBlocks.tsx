/*
 * Gives the messages that stand in place of connections or stations, or above them. The loading,
 * error and empty blocks are the same status block with fixed texts, and differ in the spinner and
 * in whether a tap does something. The doubt notice is the exception: it accompanies rows that are
 * still shown.
 */
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, ContentContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

/**
 * Each part shows only if it is given, so one component serves for a bare spinner as well as for a
 * headline with advice.
 */
interface StatusProps {
  loading?: boolean
  headline?: string
  message?: string
  /** Under rows that are there already. */
  isFooter?: boolean
}

const Headline = styled(Body.std)(
  { textAlign: 'center' },
  applyTheme({ fontWeight: 'lrg', color: 'gray6', marginBottom: 'tiny' }),
)

/** Stands where connections or stations would be. */
export function StatusBlock({ loading, headline, message, isFooter }: StatusProps) {
  // As a footer the block follows rows and takes the smaller margin; alone it gets the larger one.
  return (
    <ContentContainer marginVertical={isFooter ? 'std' : 'lrg'}>
      {loading && (
        <Block marginBottom="xSmall">
          <Spinner />
        </Block>
      )}
      {headline && <Headline>{headline}</Headline>}
      {message && (
        <Body.std color="gray4" textAlign="center">
          {message}
        </Body.std>
      )}
    </ContentContainer>
  )
}

export const LoadingBlock = () => (
  <StatusBlock loading headline={t('Retreiving connections loading message', 'Retrieving Connections...')} />
)

/**
 * The whole block is the button and grows with the room its parent leaves, so a tap beside the
 * text also tries again.
 */
export const ErrorBlock = ({ onPress }: { onPress: () => void }) => (
  <Touchable activeOpacity={0.8} style={{ flex: 1 }} onPress={onPress}>
    <StatusBlock
      headline={t('Retreiving connections error message', 'Unable to retrieve connections.')}
      message={t('Retreiving connections try again text', 'Tap to try again.')}
    />
  </Touchable>
)

export const EmptyBlock = () => (
  <StatusBlock
    headline={t('No connections available headline', 'No connections available')}
    message={t(
      'No connections available message',
      "We couldn't find any connections. Please adjust your route and/or time and try again.",
    )}
  />
)

/**
 * The flag picks the text, and being outdated wins: rows that may be out of date are the graver
 * doubt than a few missing late ones.
 */
interface DoubtNoticeProps {
  /** Otherwise it is only the late ones that nobody could tell. */
  isOutdated: boolean
  /**
   * The result is typed as unknown, so an async function fits too.
   */
  onRetry: () => unknown
}

/** Stands above the connections, however far they are scrolled. */
export const DoubtNotice = ({ isOutdated, onRetry }: DoubtNoticeProps) => (
  <Block marginBottom="xSmall">
    <RetryNotice
      text={
        isOutdated
          ? t(
              'Transport Timetable - Outdated connections message',
              'Unable to retrieve connections. The last known ones may be out of date.',
            )
          : t('Transport Timetable - Late departures missing message', 'Late departures may be missing.')
      }
      onRetry={onRetry}
    />
  </Block>
)
