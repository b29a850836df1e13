/*
 * Shows a plain page with a title and a text which says that passes and tickets will be sold here
 * soon. It reads no store; the space at the top keeps the content clear of the status bar.
 */
import { BackgroundContainer, ContentScroller } from 'common/components/layout'
import { QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP } from 'common/components/QuickAccessScreen/quickAccessSizes'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'

export function UniversalShop() {
  return (
    <BackgroundContainer>
      <ContentScroller
        contentContainerStyle={{ paddingTop: statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP }}
      >
        <Title.lrg>{t('Shop - Landing - Title', 'Shop')}</Title.lrg>
        <Body.std style={{ marginTop: 16 }}>
          {t('Shop - Landing - Text', 'Passes and tickets of the region are sold here soon.')}
        </Body.std>
      </ContentScroller>
    </BackgroundContainer>
  )
}
