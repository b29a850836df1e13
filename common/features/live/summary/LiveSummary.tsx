import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { LinkHeadline } from 'common/components/carousels/LinkHeadline'
import { ContentContainer } from 'common/components/layout'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { SummaryStatRows } from './SummaryStatRows'
import type { Summary } from './summaryStats'

/** The state of the destination or of one resort at a glance. */
export const LiveSummary = ({ summary }: { summary: Summary }) => <LiveSummaryComponent summary={summary} />

function LiveSummaryComponent({ summary }: { summary: Summary }) {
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
        <Body.small color="gray4" style={{ marginTop: 2 }}>
          {t('Explore - Live - Last updated timestamp', 'Last updated {{time}}', {
            time: getTimeStringFromDate(_updatedAt),
          })}
        </Body.small>
      </ContentContainer>
      <SummaryStatRows summary={summary} />
    </>
  )
}
