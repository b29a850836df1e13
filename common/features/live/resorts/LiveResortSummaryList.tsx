/*
 * Lists the resorts of a landing block as cards under a common headline. The order is the one in
 * which they arrive, and each card gets its whole summary as props. An empty list still shows the
 * headline.
 */
import type { ContentLiveResortSummaryDataFragment } from 'common/backend/operations.generated'
import { LinkHeadline } from 'common/components/carousels/LinkHeadline'
import { Block, ContentContainer } from 'common/components/layout'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { LiveResortSummaryNFC } from './LiveResortSummaryNFC'

export function LiveResortSummaryList({
  resortSummaries,
}: {
  resortSummaries: ContentLiveResortSummaryDataFragment[]
}) {
  // Space between the cards, set by the theme; the first card uses a small margin to the headline
  // instead.
  const { widgetMarginBottom } = useThemeComponents().liveResortSummary
  return (
    <>
      <ContentContainer>
        <LinkHeadline
          headline={t('Live - Resort summary widget - title', 'The areas at a glance')}
          subHeadline={t('Live - Resort summary widget - subheadline', 'Weather - Webcams - Lifts')}
        />
      </ContentContainer>
      {resortSummaries.map((resort, position) => (
        <Block
          // biome-ignore lint/suspicious/noArrayIndexKey: editors may list a resort twice
          key={`${resort.livePageReference} ${position}`}
          marginTop={position === 0 ? 'small' : widgetMarginBottom}
        >
          <LiveResortSummaryNFC {...resort} />
        </Block>
      ))}
    </>
  )
}
