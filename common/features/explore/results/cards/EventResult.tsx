/*
 * Fills the shared card for an event: a fixed category, up to two lines below the tags and a round
 * badge with the day. The lines arrive as finished texts, and an empty one is left out. The badge
 * alone parses its date, so it is drawn only when there is one.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { View } from 'react-native'
import { BaseSearchResult, type SearchResultProps } from './BaseSearchResult'
import { StatTags } from './tags'

interface EventResultProps extends Omit<SearchResultProps, 'category'> {
  /** "YYYY-MM-DD"; empty when nobody knows it. */
  date: string
  /** "9 Jan – 12 Jan", for what takes several days. */
  dates?: string
  /** "18:00 - 20:00" */
  time: string
}

export const EventResult = ({ date, dates, time, ...card }: EventResultProps) => (
  <BaseSearchResult
    {...card}
    category={t('Content - event category name', 'Event')}
    renderMarkers={date ? () => <DateBadge date={date} /> : undefined}
  >
    {!!dates && <StatTags tags={[{ text: dates, icon: 'calendar-date' }]} />}
    {!!time && <StatTags tags={[{ text: time, icon: 'time' }]} />}
  </BaseSearchResult>
)

/** A leaf of a calendar, round as a coin. */
function DateBadge({ date }: { date: string }) {
  const { dayTextColor, dateTextOffset } = useThemeComponents().searchResults.eventResults
  // "2027-08-02" gives "Mo" and "2": 'dd' is the short weekday in the current locale, 'D' the day
  // without a leading zero.
  const day = momentTz(date)
  return (
    <Disc>
      <TopOfDisc>
        <ColoredDisc />
      </TopOfDisc>
      <Body.small color={dayTextColor} fontWeight="semi" maxFontSizeMultiplier={1} style={{ top: 2 }}>
        {day.format('dd')}
      </Body.small>
      <Body.std color="black" fontWeight="lrg" maxFontSizeMultiplier={1} style={{ top: dateTextOffset }}>
        {day.format('D')}
      </Body.std>
    </Disc>
  )
}

const disc = { width: 40, height: 40 }
const round = applyTheme({ borderRadius: 'xLrg' })

const Disc = styled(View)(
  disc,
  { alignItems: 'center' },
  round,
  applyTheme({ backgroundColor: 'white', shadow: 'tiny' }),
)
/**
 * A window 18 high over a full circle of 40, so that just the cap of the circle shows. The cutting
 * happens here because on Disc it could take the shadow away.
 */
const TopOfDisc = styled(View)({ position: 'absolute', top: 0, height: 18, overflow: 'hidden' })
const ColoredDisc = styled(View)(disc, round, applyTheme({ backgroundColor: 'accentColorDark' }))
