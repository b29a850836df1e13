import { ApolloComponentContainer } from 'common/backend/ApolloComponentContainer'
import { useMembershipProgramsQuery } from 'common/backend/operationHooks.generated'
import { navigate } from 'common/core/navigation/NavigationService'
import { ProfileMenuKavuListItem } from 'common/features/profile/landing/ProfileMenuKavuListItem'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

/** A row of the profile's menu for each guest-card programme. */
export function ProfileMembershipPrograms() {
  const query = useMembershipProgramsQuery({ isLasting: true })

  return (
    <ApolloComponentContainer
      queryResult={query}
      renderContent={({ membershipPrograms }) =>
        membershipPrograms?.map(({ id, icon, title, shortDescription }, index) => (
          <ProfileMenuKavuListItem
            key={id}
            icon={(icon ?? 'guest-card') as IconGlyphName}
            text={title}
            subText={shortDescription}
            last={index === membershipPrograms.length - 1}
            onPress={() => navigate('MembershipLanding', { id })}
          />
        ))
      }
    />
  )
}
