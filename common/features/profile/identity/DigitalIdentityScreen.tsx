import { settings } from 'common/base/settings/settings'
import { QrCode } from 'common/components/codes/QrCode'
import { InfoContentScreen } from 'common/components/StandardContentScreen/InfoContentScreen'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { trackDigitalIdentityScreenView } from 'common/features/analytics/profileTracking'
import { applyTheme } from 'common/theme/applyTheme'
import { contentWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

export const DigitalIdentityScreen = observer(function DigitalIdentityScreen() {
  const { description, infoButtonContent, digitalIdentityString, loadContent } =
    useProfileContext().digitalIdentityStore
  useEffectOnce(trackDigitalIdentityScreenView)
  useLoadOnVisit(loadContent)

  return (
    <InfoContentScreen
      title={t('Digital identity - Title', 'Your digital identity')}
      category={settings.app.displayName}
      lowercaseCategory
      description={description || undefined}
      startExpanded
      info={infoButtonContent}
    >
      {/* The profile goes at sign-out, and an empty text makes no code. */}
      {digitalIdentityString !== '' && (
        <CodeGround
          accessible
          role="img"
          aria-label={t('Digital identity - QR code label', 'QR code with your details')}
        >
          <QrCode value={digitalIdentityString} size={contentWidth - 64} />
        </CodeGround>
      )}
    </InfoContentScreen>
  )
})

const CodeGround = styled(View)(
  { alignItems: 'center', marginTop: -20 },
  applyTheme({ backgroundColor: 'white', paddingVertical: 'semi' }),
)
