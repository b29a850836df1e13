/*
 * Lays out the stats of a summary in rows of two, after statsOfToday has dropped what an old
 * summary can no longer tell. A stat alone in its row takes the full width and no right margin.
 */
import { ContentContainer, Row } from 'common/components/layout'
import { observer } from 'mobx-react-lite'
import { LiveSummaryStatBlock } from './LiveSummaryStatBlock'
import { getSummaryStatPairs, type Summary, statsOfToday } from './summaryStats'

export const SummaryStatRows = observer(function SummaryStatRows({
  summary,
  inResortNFC,
}: {
  summary: Summary
  inResortNFC?: boolean
}) {
  // Applies between rows only: the first has no margin above it, so three rows have two gaps.
  const gap = inResortNFC ? 'small' : 'tiny'
  return (
    <ContentContainer>
      {getSummaryStatPairs(statsOfToday(summary)).map(([first, second], row) => (
        <Row key={first?.id} marginTop={row > 0 ? gap : 'none'}>
          {first && (
            <LiveSummaryStatBlock
              stat={first}
              inResortNFC={inResortNFC}
              marginRight={second ? 'tiny' : 'none'}
            />
          )}
          {second && <LiveSummaryStatBlock stat={second} inResortNFC={inResortNFC} />}
        </Row>
      ))}
    </ContentContainer>
  )
})
