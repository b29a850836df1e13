import { ContentContainer, Row } from 'common/components/layout'
import { LiveSummaryStatBlock } from './LiveSummaryStatBlock'
import { getSummaryStatPairs, type Summary } from './summaryStats'

export function SummaryStatRows({ summary, inResortNFC }: { summary: Summary; inResortNFC?: boolean }) {
  const gap = inResortNFC ? 'small' : 'tiny'
  return (
    <ContentContainer>
      {getSummaryStatPairs(summary).map(([first, second], row) => (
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
}
