/*
 * Lists the providers for which the signed-in employee may redeem offers, under a text that names
 * whom to ask for more. One query delivers both the providers and the contact address. The screen
 * shows the list once there is data, a spinner while it loads, and otherwise a notice whose retry
 * runs the query again.
 */
import { useAdminMembershipOfferProvidersQuery } from 'common/backend/operationHooks.generated'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { ListWrapper } from 'common/components/forms/ListWrapper'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, LoadingContainer } from 'common/components/layout'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { trackAdminOfferPermissionsScreenViewed } from 'common/features/analytics/membershipTracking'
import { Text } from 'common/theme/Text'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { ListItem } from './listItems'

export function MembershipAdminMyPermissionListScreen() {
  // With this option loading becomes true again during a refetch, so a press on retry replaces the
  // notice with the spinner. Without it the notice would stand unchanged until the answer came.
  const { data, loading, refetch } = useAdminMembershipOfferProvidersQuery({
    notifyOnNetworkStatusChange: true,
  })
  // An empty list still counts as loaded: the intro appears with no entries below it, not the
  // retry notice.
  const providers = data?.adminMembershipOfferProviders
  useOnFocusTrueOnce(trackAdminOfferPermissionsScreenViewed)

  // The data is checked before loading, so a list already there stays visible during a later load.
  return (
    <InputFieldScrollViewScreen title={t('Membership - Admin Area - My permissions', 'My permissions')}>
      {providers ? (
        <>
          <MembershipTopText email={data?.membershipPermissionRequestAddress} />
          <ListWrapper>
            {providers.map(({ title }) => (
              <ListItem key={title}>
                <Body.lrg color="primary" fontWeight="small">
                  {title}
                </Body.lrg>
              </ListItem>
            ))}
          </ListWrapper>
        </>
      ) : loading ? (
        <LoadingContainer>
          <FullScreenLoadingIndicator />
        </LoadingContainer>
      ) : (
        <RetryNotice
          text={t(
            'Membership - Admin Area - Permissions not loaded',
            'Your permissions could not be loaded.',
          )}
          onRetry={refetch}
        />
      )}
    </InputFieldScrollViewScreen>
  )
}

/**
 * With an address the sentence ends in a link that opens a mail to it. Without one, whether null,
 * undefined or empty, it ends in a plain word for the administrator.
 */
function MembershipTopText({ email }: { email?: string | null }) {
  return (
    <ContentContainer marginTop="std" marginBottom="small">
      <Body.semi>
        <Text>
          {t(
            'Profile - Permission List - Intro message',
            'As an employee of the Lorvent region you are authorized to redeem offers for the following providers. For further authorizations please contact',
          )}{' '}
        </Text>
        {email ? (
          <Body.semi
            role="link"
            color="green1"
            style={{ textDecorationLine: 'underline' }}
            onPress={() => navigateToUrl(`mailto:${email}`)}
          >
            {email}
          </Body.semi>
        ) : (
          t('Profile - Membership Admin Permission List - Fallback email text', 'administrator')
        )}
      </Body.semi>
    </ContentContainer>
  )
}
