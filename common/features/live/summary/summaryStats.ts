import type { ContentLiveSummaryDataFragment } from 'common/backend/operations.generated'
import { isToday } from 'common/base/dateTime/dateLabels'

export type Summary = ContentLiveSummaryDataFragment
export type SummaryStat = Summary['stats'][number]
export type StatOf<Kind extends string> = Extract<
  SummaryStat,
  { __typename: `ContentLiveSummaryStat${Kind}` }
>

/** What was open yesterday, and how the weather was, says nothing of today; snow lies longer. For observers. */
export const statsOfToday = ({ stats, _updatedAt }: Pick<Summary, 'stats' | '_updatedAt'>) => ({
  stats: isToday(_updatedAt)
    ? stats
    : stats.filter(({ __typename }) => __typename === 'ContentLiveSummaryStatSnowDepth'),
})

/** The rows of a summary: first what is only read, then what leads on. */
export function getSummaryStatPairs({ stats }: Pick<Summary, 'stats'>) {
  const sorted = [...stats.filter(stat => !stat.deepLinkUrl), ...stats.filter(stat => stat.deepLinkUrl)]
  const pairs: SummaryStat[][] = []
  for (const stat of sorted) {
    const row = Math.floor(sorted.findIndex(({ id }) => id === stat.id) / 2)
    pairs[row] = [...(pairs[row] ?? []), stat]
  }
  return pairs.filter(Boolean)
}

export const getSummaryWeatherStat = ({ stats }: Pick<Summary, 'stats'>) =>
  stats.find(stat => stat.__typename === 'ContentLiveSummaryStatWeather')

const startsCollapsed: Record<string, boolean> = {
  'always-expanded': false,
  'start-expanded': false,
  'start-collapsed': true,
}

export const getInitialContainerCollapsedState = (mode: string): boolean | undefined => startsCollapsed[mode]
