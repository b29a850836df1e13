import { ApolloComponentContainer } from 'common/backend/ApolloComponentContainer'
import { useMembershipProgramsQuery } from 'common/backend/operationHooks.generated'
import { useOnReturn } from 'common/core/hooks/focus'
import { navigate } from 'common/core/navigation/NavigationService'
import { ProfileMenuKavuListItem } from 'common/features/profile/landing/ProfileMenuKavuListItem'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

/** A row of the profile's menu for each guest-card programme. */
export function ProfileMembershipPrograms() {
  const query = useMembershipProgramsQuery({ notifyOnNetworkStatusChange: true })
  // The menu stays for the whole run, and without the rows no way leads to the cards.
  useOnReturn(() => !query.loading && !query.data?.membershipPrograms && query.refetch())

  return (
    <ApolloComponentContainer
      queryResult={query}
      renderErrorWithPreviousData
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
