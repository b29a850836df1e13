/*
 * Draws the small gray line with the time of the last update. As an observer it redraws when MobX
 * state read during formatting changes.
 */
import { getTimeWithDay } from 'common/base/dateTime/dateLabels'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

export const LastUpdated = observer(function LastUpdated({ at }: { at: string }) {
  return (
    <Body.small color="gray4" style={{ marginTop: 2 }}>
      {t('Explore - Live - Last updated timestamp', 'Last updated {{time}}', { time: getTimeWithDay(at) })}
    </Body.small>
  )
})
