/*
 * Warns the guest about deleting the account, links to the feedback form and starts the deletion
 * once it is confirmed. The delete button only opens an alert; nothing is sent until its confirm
 * handler runs. That handler leaves the screen first and then starts the deletion through
 * userStore, while profileStore merely supplies the email for the question.
 */
import { logError } from 'common/base/logger'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { LinkButton } from 'common/components/buttons/LinkButton'
import {
  BackgroundContainer,
  CenteredContainer,
  ContentContainer,
  FooterContainer,
} from 'common/components/layout'
import { DelayedHeaderScreen } from 'common/components/StandardContentScreen/DelayedHeaderScreen'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { navigateToProfileScreen, popToTop } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'

export const TitleText = styled(Title.semi)({ textAlign: 'center' }, applyTheme({ marginVertical: 'std' }))

export function ProfileDangerAreaScreen() {
  const { userStore } = useLoginContext()
  const { profileStore } = useProfileContext()
  // Serves both as the header's title and as the heading in the content.
  const title = t('Profile - Danger area screen - title', 'Danger area')

  // The profile is read when the button is pressed, not while rendering. This component is no
  // observer, so a value taken during rendering could be out of date by then. Without a profile
  // the alert still opens, just with no message.
  function confirmDeletion() {
    const { profile } = profileStore
    areYouSureAlert({
      message: profile
        ? t(
            'Profile - Delete account - Confirmation details',
            "You are currently logged in as {{email}} - this account and all it's userdata will be permanently deleted",
            { email: profile.email },
          )
        : undefined,
      okLabel: t('Profile - Delete account', 'Delete account'),
      okIsDestructive: true,
      onConfirm: () => {
        // The tab's first screen shows the progress.
        popToTop()
        // Nobody awaits this promise, as the screen has already been left. Without the catch a
        // failure would end as an unhandled rejection.
        userStore.forgetAccount().catch(logError)
      },
    })
  }

  // The link and the delete button stand in the footer, beside DelayedHeaderScreen and not within
  // it, so they are not part of its content.
  return (
    <BackgroundContainer>
      <DelayedHeaderScreen title={title}>
        <ContentContainer>
          <TitleText>{title}</TitleText>
          <Body.semi textAlign="center">
            {t(
              'Profile - Danger area screen - subtitle',
              "You're in the Danger Zone. This is the place if you want to delete your account. This action is irreversible, so please be careful here.\n\nIf you're sure, we'd like to ask for feedback why you decided to delete your account.",
            )}
          </Body.semi>
        </ContentContainer>
      </DelayedHeaderScreen>
      <FooterContainer>
        <CenteredContainer marginBottom="std">
          <LinkButton
            text={t('Profile - Danger area screen - link button to feedback', 'Write us some feedback here')}
            color="accentColorDark"
            onPress={() => navigateToProfileScreen('ProfileFeedback')}
          />
        </CenteredContainer>
        <FullWidthButton
          backgroundColor="appBackgroundColor"
          borderColor="black"
          color="black"
          onPress={confirmDeletion}
        >
          {t('Profile - Delete account button - button text', 'Delete account')}
        </FullWidthButton>
      </FooterContainer>
    </BackgroundContainer>
  )
}
