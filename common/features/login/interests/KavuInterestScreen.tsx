import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { ContentContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export function KavuInterestScreen() {
  return (
    <BasicScrollViewScreen title={t('Profile - Interests - Title', 'Customize your interests')} noShadow>
      <ContentContainer marginTop="std">
        <Body.std>
          {t('Profile - Interests - Text', 'Here you will soon choose what you like best.')}
        </Body.std>
      </ContentContainer>
    </BasicScrollViewScreen>
  )
}
