/*
 * Draws the profile menu as membership programs, titled groups of rows and a log-out button. The
 * edition's section names and the profile stores go through profileMenu, which has already dropped
 * rows and sections that do not apply, so the code here has no conditions of its own. A press on a
 * row navigates to its route.
 */
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { Block, ContentContainer } from 'common/components/layout'
import { useGlobalContext, useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { navigateToProfileScreen } from 'common/core/navigation/NavigationService'
import { ProfileMembershipPrograms } from 'common/features/membership/programs/ProfileMembershipPrograms'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { ProfileMenuKavuListItem } from './ProfileMenuKavuListItem'
import { profileMenu } from './profileMenu'

export const ProfileMenuKavu = observer(function ProfileMenuKavu() {
  const { exploreConfig } = useGlobalContext()
  const { userStore } = useLoginContext()
  // Calling this during the render lets the observer track the store fields that the isOffered
  // checks read, so a row can come or go when its flag changes. The result must keep titles
  // unique, and routes unique within a section, since they serve as React keys.
  const sections = profileMenu(exploreConfig.profileMenuSections, useProfileContext())

  return (
    <ContentContainer marginBottom="semi">
      <ProfileMembershipPrograms />
      {sections.map(({ title, rows }) => (
        <Block key={title} marginTop="std">
          <Title.std role="heading">{title}</Title.std>
          <Block marginTop="micro">
            {rows.map(({ route, icon, text }, index) => (
              <ProfileMenuKavuListItem
                key={route}
                icon={icon}
                text={text()}
                last={index === rows.length - 1}
                onPress={() => navigateToProfileScreen(route)}
              />
            ))}
          </Block>
        </Block>
      ))}
      <StandardButton
        marginTop="std"
        text={t('Profile - Log out', 'Log out')}
        onPress={() => userStore.onPressLogOut()}
      />
    </ContentContainer>
  )
})
