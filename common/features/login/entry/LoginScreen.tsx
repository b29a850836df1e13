import type { LoginRedirectTarget } from 'common/backend/AuthProvider'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { ContentContainer } from 'common/components/layout'
import { t } from 'i18next'
import { ProfileLogInContent } from './ProfileLogInContent'

interface LoginScreenProps {
  route: { params?: { redirectAfterLogin?: LoginRedirectTarget } }
}

export function LoginScreen({ route }: LoginScreenProps) {
  return (
    <BasicScrollViewScreen title={t('Profile - Login - Title', 'Log in')} noShadow>
      <ContentContainer marginTop="std">
        <ProfileLogInContent isScreen redirectAfterLogin={route.params?.redirectAfterLogin} />
      </ContentContainer>
    </BasicScrollViewScreen>
  )
}
