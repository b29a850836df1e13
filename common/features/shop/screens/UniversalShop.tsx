import { BackgroundContainer, ContentScroller } from 'common/components/layout'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'

export function UniversalShop() {
  return (
    <BackgroundContainer>
      <ContentScroller contentContainerStyle={{ paddingTop: statusBarHeight + 50 }}>
        <Title.lrg>{t('Shop - Landing - Title', 'Shop')}</Title.lrg>
        <Body.std style={{ marginTop: 16 }}>
          {t('Shop - Landing - Text', 'Passes and tickets of the region are sold here soon.')}
        </Body.std>
      </ContentScroller>
    </BackgroundContainer>
  )
}
