import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { ExploreInfoScreen } from 'common/features/explore/detail/ExploreInfoScreen'
import { membershipAdminScreens, membershipScreens } from 'common/features/membership/membershipNavigation'
import { EditProfileScreen } from './account/EditProfileScreen'
import { AccountCreditProfileScreen } from './credit/AccountCreditProfileScreen'
import { DeveloperToolsScreen } from './developer/DeveloperToolsScreen'
import { FeedbackScreen } from './feedback/FeedbackScreen'
import { DigitalIdentityScreen } from './identity/DigitalIdentityScreen'
import { InterestsScreen } from './interests/InterestsScreen'
import { PrimaryKeycardScreen } from './keycard/PrimaryKeycardScreen'
import { ProfileLanding } from './landing/ProfileLanding'
import { LanguageScreen } from './language/LanguageScreen'
import { ProfileTransactionDetails } from './orders/details/ProfileTransactionDetails'
import { ProfileTransactionsList } from './orders/ProfileTransactionsList'
import { ShopOrderDetailScreen } from './orders/ticketShop/ShopOrderDetailScreen'
import { ShopOrdersListScreen } from './orders/ticketShop/ShopOrdersListScreen'
import { PartyMembersScreen } from './party/PartyMembersScreen'
import { PaymentMethodsScreen } from './payment/PaymentMethodsScreen'
import { PrivacyPolicyScreen } from './privacy/PrivacyPolicyScreen'
import { ProfileDangerAreaScreen } from './privacy/ProfileDangerAreaScreen'
import { TokensScreen } from './tokens/TokensScreen'

const LANDING = 'ProfileLanding'

export const profileScreens: RouteTable = {
  ProfileEdit: { screen: EditProfileScreen, path: 'edit-profile' },
  ProfileDeveloperTools: { screen: DeveloperToolsScreen, path: 'developer' },
  ProfileInterests: { screen: InterestsScreen, path: 'interests' },
  ProfilePrimaryKeycard: { screen: PrimaryKeycardScreen, path: 'keycard' },
  ProfileLanguage: { screen: LanguageScreen, path: 'language' },
  ProfileParty: { screen: PartyMembersScreen, path: 'party-members' },
  ProfilePrivacyPolicy: { screen: PrivacyPolicyScreen, path: 'privacy-policy' },
  ProfileFeedback: { screen: FeedbackScreen, path: 'feedback' },
  ProfileTokens: { screen: TokensScreen, path: 'tokens' },
  ProfileDigitalIdentity: { screen: DigitalIdentityScreen, path: 'digital-identity' },
  ProfileInfo: { screen: ExploreInfoScreen, path: 'info/:id' },
  ProfileDangerArea: { screen: ProfileDangerAreaScreen, path: 'danger-area' },
  ProfilePayment: { screen: PaymentMethodsScreen, path: 'payment-methods' },
  AccountCredit: { screen: AccountCreditProfileScreen, path: 'account-credit' },
  ProfileTransactionsList: { screen: ProfileTransactionsList, path: 'shop-transactions' },
  ProfileTransactionDetails: { screen: ProfileTransactionDetails, path: 'shop-transaction/:id' },
  ShopTransactions: { screen: ShopOrdersListScreen, path: 'transactions/ticket-shop' },
  ShopOrderDetail: { screen: ShopOrderDetailScreen, path: 'transactions/ticket-shop/:id' },
  ProfileTransactions: { screen: ShopOrdersListScreen, path: 'transactions' },
  ProfileTransactionDetail: { screen: ShopOrderDetailScreen, path: 'transactions/:id' },
}

/** All that the tab has while nobody is signed in. */
export const profileAuthProtectedScreens: RouteTable = { [LANDING]: { screen: ProfileLanding, path: '' } }

/** An edition's extra screens replace those of the same name. */
const kavuProfileScreens = (extraScreens: RouteTable, initialRoute: string): RouteTable => ({
  [LANDING]: { screen: ProfileLanding, path: initialRoute === LANDING ? '' : 'landing' },
  ...profileScreens,
  ...membershipScreens,
  ...membershipAdminScreens,
  ...extraScreens,
})

export const kavuProfileStackNavigator = (
  extraScreens: RouteTable = {},
  initialRoute = LANDING,
  authProtectedScreens = profileAuthProtectedScreens,
) =>
  createKavuStackNavigator({
    commonScreens: kavuProfileScreens(extraScreens, initialRoute),
    authProtectedScreens,
    initialRoute,
  })

export const extendedProfilePathConfigMap = (
  extraScreens: RouteTable = {},
  initialRoute = LANDING,
): { Profile: TabPathConfig } => ({
  Profile: {
    path: 'profile',
    initialRouteName: initialRoute,
    screens: kavuProfileScreens(extraScreens, initialRoute),
  },
})
