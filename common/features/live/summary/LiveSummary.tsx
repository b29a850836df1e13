/*
 * Shows the summary of a place: headline with link, time of the last update and the rows of stats.
 * If the update is not from today, a sentence says that today's state is unknown, while
 * SummaryStatRows reduces the stats by the same rule.
 */
import { isToday } from 'common/base/dateTime/dateLabels'
import { LinkHeadline } from 'common/components/carousels/LinkHeadline'
import { Block, ContentContainer } from 'common/components/layout'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { LastUpdated } from '../landing/LastUpdated'
import { SummaryStatRows } from './SummaryStatRows'
import type { Summary } from './summaryStats'

/** The state of the destination or of one resort at a glance. */
export const LiveSummary = ({ summary }: { summary: Summary }) => <LiveSummaryComponent summary={summary} />

/**
 * An observer, so that what it reads from observable state, the day included if it is one, keeps
 * the note up to date.
 */
const LiveSummaryComponent = observer(function LiveSummaryComponent({ summary }: { summary: Summary }) {
  // Without a linkUrl the headline gets no onPress; a linkText of null is passed on as undefined.
  const { title, linkText, linkUrl, _updatedAt } = summary
  return (
    <>
      <ContentContainer marginBottom="small">
        <LinkHeadline
          headline={title}
          linkText={linkText ?? undefined}
          showCaret
          onPress={linkUrl ? () => navigateToUrl(linkUrl) : undefined}
        />
        <LastUpdated at={_updatedAt} />
        {!isToday(_updatedAt) && (
          <Block marginTop="tiny">
            <Body.std>
              {t('Live - Summary - Nothing of today', 'What is open today is not known yet.')}
            </Body.std>
          </Block>
        )}
      </ContentContainer>
      <SummaryStatRows summary={summary} />
    </>
  )
})
