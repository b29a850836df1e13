import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { ContentContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export function TransportTimetable() {
  return (
    <BasicScrollViewScreen title={t('Transport Timetable - Screen title', 'Timetable')} noShadow>
      <ContentContainer marginTop="std">
        <Body.std>
          {t(
            'Transport Timetable - Landing - Text',
            'Departures and connections of the region are shown here soon.',
          )}
        </Body.std>
      </ContentContainer>
    </BasicScrollViewScreen>
  )
}
