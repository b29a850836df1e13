/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from '@apollo/client'
export type AdminMembershipClaimOfferInput = {
  eligibleMembershipId: string;
  offerId: string;
};

export type AdminMembershipClaimOfferPreviewInput = {
  offlineInput?: AdminMembershipOfflineCodeInput | null | undefined;
  /** The JSON of the guest's QR code as scanned: userId, offerId, signature. */
  onlineInput?: unknown;
};

export type AdminMembershipOfflineCodeInput = {
  activationCode: string;
};

export type BooleanFormInput = {
  id: string;
  value: boolean;
};

export type DateRangeFormInput = {
  id: string;
  value: DateRangeInput;
};

export type DateRangeInput = {
  endDate: string;
  startDate: string;
};

export type FavoriteContentType =
  | 'POI';

export type ImageFormInput = {
  id: string;
  value: ImageInput;
};

export type ImageInput = {
  /** A data address of a PNG picture. */
  base64Payload: string;
};

export type IntegerFormInput = {
  id: string;
  value: number;
};

export type LiveLiftType =
  | 'LIFT_CABLE_CAR'
  | 'LIFT_CARPET'
  | 'LIFT_CHAIR_2'
  | 'LIFT_CHAIR_3'
  | 'LIFT_CHAIR_4'
  | 'LIFT_CHAIR_6'
  | 'LIFT_GONDOLA'
  | 'LIFT_PONY'
  | 'LIFT_TOW';

export type LiveStatus =
  | 'CLOSED'
  | 'OPEN'
  | 'PENDING';

export type LiveTrailDifficulty =
  | 'DIFFICULT'
  | 'EASY'
  | 'MEDIUM'
  | 'VARIANTE';

export type LiveTrailType =
  | 'BIKE_TRAIL'
  | 'CROSS_COUNTRY'
  | 'HIKE_TRAIL'
  | 'SLEDDING_TRAIL'
  | 'SLOPE'
  | 'SNOWSHOE_TRAIL';

export type LocationFormInput = {
  id: string;
  value: LocationInput;
};

export type LocationInput = {
  latitude: number;
  longitude: number;
};

export type MembershipApplicationStatus =
  | 'APPROVED'
  | 'REJECTED'
  | 'SUBMITTED'
  | 'UNDER_REVIEW';

export type MembershipClaimCodeInput = {
  code: string;
  dateRange: MembershipDateRangeInput;
  inputData: MembershipFormInput;
  membershipDefinitionId: string;
};

export type MembershipClaimFrequency =
  | 'DAILY'
  | 'ONE_TIME'
  | 'UNLIMITED'
  | 'WEEKLY';

export type MembershipClaimedOfferStatus =
  | 'ACTIVE'
  | 'EXPIRED';

/** Days, or two empty texts when the form asks for none. */
export type MembershipDateRangeInput = {
  endDate: string;
  startDate: string;
};

/** The answers of a form by kind. The id of an answer is that of its parameter. */
export type MembershipFormInput = {
  booleanInputs?: Array<BooleanFormInput> | null | undefined;
  dateRangeInputs: Array<DateRangeFormInput>;
  decimalInputs?: Array<TextFormInput> | null | undefined;
  emailAddressInputs?: Array<TextFormInput> | null | undefined;
  imageInputs?: Array<ImageFormInput> | null | undefined;
  integerInputs?: Array<IntegerFormInput> | null | undefined;
  locationInputs?: Array<LocationFormInput> | null | undefined;
  longTextInputs?: Array<TextFormInput> | null | undefined;
  phoneNumberInputs?: Array<TextFormInput> | null | undefined;
  shortTextInputs?: Array<TextFormInput> | null | undefined;
  singleChoiceInputs?: Array<SingleChoiceFormInput> | null | undefined;
};

export type MembershipOfferRedemptionQrPayloadInput = {
  offerId: string;
  /** Empty when nobody is signed in. */
  userId: string;
};

export type MembershipOfferRedemptionStatus =
  | 'ERROR'
  | 'PENDING'
  | 'SUCCESSFUL';

export type MembershipStatus =
  | 'ACTIVE'
  | 'ENDED'
  | 'UPCOMING';

/** How a guest comes by the card. */
export type MembershipSubmissionType =
  | 'APPLICATION'
  | 'CODE'
  | 'EVENT_BASED';

export type MembershipSubmitApplicationInput = {
  applicationData: MembershipFormInput;
  membershipDefinitionId: string;
};

export type OnboardingPoiInput = {
  /** Ids of interests. */
  poiDeclarationValues: Array<string>;
};

export type PrivacyForgetAccountInput = {
  /** The law that the request rests on. */
  regulatoryCompliance: RegulatoryCompliance;
};

export type PrivacyPolicyConsentStatus =
  | 'ACCEPTED'
  | 'PENDING'
  | 'REJECTED';

export type RegulatoryCompliance =
  | 'GDPR';

export type ShopAccountCreditTransactionType =
  | 'GIFTCARD'
  | 'OTHER'
  | 'PAYMENT'
  | 'REFUND';

export type ShopAdditionalInfoSeverity =
  | 'ERROR'
  | 'INFO'
  | 'SUCCESS'
  | 'WARNING';

export type ShopAddressInput = {
  addressLines: Array<string>;
  city: string;
  company: string;
  countryCode: string;
  firstName: string;
  isDefault: boolean;
  lastName: string;
  phone: string;
  postalCode: string;
  region?: string | null | undefined;
  title?: string | null | undefined;
};

export type ShopInitializeWebviewPaymentInput = {
  addressId: string;
  paymentMethodTypeId: string;
};

export type ShopItemProductsListType =
  | 'LARGE_CARD_TILES'
  | 'MEDIUM_CARD_LIST'
  | 'MEDIUM_CARD_TILES';

export type ShopOrderDetails0Input = {
  orderId: string;
};

export type ShopOrderStatus =
  | 'canceled'
  | 'completed'
  | 'processing';

/** For a check the entry productId names the product. */
export type ShopPartyAdditionalDataInput = {
  displayName?: string | null | undefined;
  id: string;
  value?: string | null | undefined;
};

export type ShopPartyInput = {
  additionalData: Array<ShopPartyAdditionalDataInput>;
  dateOfBirth?: string | null | undefined;
  firstName?: string | null | undefined;
  /** Of the guest to update. */
  id?: string | null | undefined;
  lastName?: string | null | undefined;
  title?: string | null | undefined;
};

export type ShopPaymentStatus =
  | 'failed'
  | 'fully_refunded'
  | 'paid'
  | 'partially_refunded'
  | 'processing';

export type ShopProduct2Input = {
  showHiddenProducts: boolean;
  upid: ShopUpidInput;
};

/** One line of a cart: a product as it is configured for one item. */
export type ShopProductConfigurationInput = {
  /** From add-on id to value; toggles are true or false. */
  addons: unknown;
  /** From attribute id to value. personId is the item's guest. */
  attributes: unknown;
  /** The line of the cart that this one replaces. */
  cartItemId?: string | null | undefined;
  upid: ShopUpidInput;
};

export type ShopProductOffer3Input = {
  allProductConfigs: Array<ShopProductConfigurationInput>;
  productConfigOfInterest: ShopProductConfigurationInput;
};

export type ShopPromoCodeInput = {
  code: string;
};

export type ShopRemoveFromCartInput = {
  cartItemId: string;
  upid: ShopUpidInput;
};

export type ShopSectionInput = {
  /** Empty for the whole section. */
  categoryId: string;
  sectionId: string;
  showHiddenProducts: boolean;
};

export type ShopSignUrl0Input = {
  unsignedUrl: string;
};

export type ShopSupplierVerificationDataInput = {
  /** As the start of the payment gave it. */
  supplierVerificationData: string;
};

export type ShopUpdateAddressInput = {
  addressLines: Array<string>;
  city: string;
  company: string;
  countryCode: string;
  firstName: string;
  id: string;
  isDefault: boolean;
  lastName: string;
  phone: string;
  postalCode: string;
  region?: string | null | undefined;
  title?: string | null | undefined;
};

export type ShopUpidInput = {
  catalogId: string;
  productId: string;
  subsetId: string;
};

export type SingleChoiceFormInput = {
  id: string;
  value: SingleChoiceInput;
};

export type SingleChoiceInput = {
  id: string;
};

export type TextFormInput = {
  id: string;
  value: string;
};

export type UserFeedbackInput = {
  body: string;
  subject: string;
};

/** A field that is left out stays as it is. */
export type UserUpdateProfileInput = {
  displayName?: string | null | undefined;
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
  phoneNumber?: string | null | undefined;
};

export type AuthCredentialsFragment = { __typename: 'AuthCredentials', accessToken: string };

export type AuthKavuPasswordSignInMutationVariables = Exact<{
  email: string;
  password: string;
}>;


export type AuthKavuPasswordSignInMutation = { credentials: (
    { __typename: 'AuthCredentials' }
    & AuthCredentialsFragment
  ) | null };

export type AuthKavuPasswordSignUpMutationVariables = Exact<{
  email: string;
  password: string;
}>;


export type AuthKavuPasswordSignUpMutation = { credentials: (
    { __typename: 'AuthCredentials' }
    & AuthCredentialsFragment
  ) | null };

export type AuthKavuSignOutMutationVariables = Exact<{ [key: string]: never; }>;


export type AuthKavuSignOutMutation = { authKavuSignOut: boolean | null };

export type AuthResetPasswordMutationVariables = Exact<{
  email: string;
}>;


export type AuthResetPasswordMutation = { authResetPassword: boolean | null };

export type AuthUserStatusQueryVariables = Exact<{
  email: string;
}>;


export type AuthUserStatusQuery = { authUserStatus: { __typename: 'AuthUserStatus', signedUp: boolean, accountTypes: Array<string>, emailVerified: boolean } | null };

export type AuthUserVerifiedQueryVariables = Exact<{
  email: string;
}>;


export type AuthUserVerifiedQuery = { authUserVerified: boolean | null };

export type UserFragment = { __typename: 'User', id: string, firstName: string | null, lastName: string | null, email: string | null, phoneNumber: string | null, languageCode: string | null, displayName: string | null, avatarUrl: string | null, public: boolean, privacyPolicyConsentStatus: PrivacyPolicyConsentStatus | null, aclRights: Array<{ __typename: 'AclRight', moduleName: string, actions: Array<string> }> };

export type UserGetProfileQueryVariables = Exact<{ [key: string]: never; }>;


export type UserGetProfileQuery = { profile: (
    { __typename: 'User' }
    & UserFragment
  ) | null };

export type UserUpdateProfileMutationVariables = Exact<{
  input: UserUpdateProfileInput;
}>;


export type UserUpdateProfileMutation = { profile: (
    { __typename: 'User' }
    & UserFragment
  ) | null };

export type UserUpdateAvatarMutationVariables = Exact<{
  data: string;
}>;


export type UserUpdateAvatarMutation = { profile: (
    { __typename: 'User' }
    & UserFragment
  ) | null };

export type UserSetProfilePublicMutationVariables = Exact<{ [key: string]: never; }>;


export type UserSetProfilePublicMutation = { profile: (
    { __typename: 'User' }
    & UserFragment
  ) | null };

export type UserUpdateLanguageMutationVariables = Exact<{
  languageCode: string;
}>;


export type UserUpdateLanguageMutation = { userUpdateLanguage: { __typename: 'User', id: string, languageCode: string | null } | null };

export type AcceptPrivacyPolicyMutationVariables = Exact<{ [key: string]: never; }>;


export type AcceptPrivacyPolicyMutation = { acceptPrivacyPolicy: boolean | null };

export type RejectPrivacyPolicyMutationVariables = Exact<{ [key: string]: never; }>;


export type RejectPrivacyPolicyMutation = { rejectPrivacyPolicy: boolean | null };

export type ForgetAccountMutationVariables = Exact<{
  input: PrivacyForgetAccountInput;
}>;


export type ForgetAccountMutation = { privacyForgetAccount2: boolean | null };

export type SendUserFeedbackEmailMutationVariables = Exact<{
  input: UserFeedbackInput;
}>;


export type SendUserFeedbackEmailMutation = { sendUserFeedbackEmail: boolean | null };

export type SelfDeclerationIntesrestsFragment = { __typename: 'SelfDeclarationCategory', id: string, title: string, interests: Array<{ __typename: 'SelfDeclarationInterest', id: string, title: string, description: string | null, image: string | null }> };

export type SelfDeclarationGetDeclarationsQueryVariables = Exact<{
  imageWidth?: number | null | undefined;
}>;


export type SelfDeclarationGetDeclarationsQuery = { declarations: Array<string> | null, categories: Array<(
    { __typename: 'SelfDeclarationCategory' }
    & SelfDeclerationIntesrestsFragment
  )> | null };

export type SelfDeclarationGetDeclarationGroupsQueryVariables = Exact<{
  imageWidth?: number | null | undefined;
}>;


export type SelfDeclarationGetDeclarationGroupsQuery = { categories: Array<(
    { __typename: 'SelfDeclarationCategory' }
    & SelfDeclerationIntesrestsFragment
  )> | null };

export type SelfDeclarationSetUserDeclarationsMutationVariables = Exact<{
  declarationIds: Array<string> | string;
}>;


export type SelfDeclarationSetUserDeclarationsMutation = { selfDeclarationSetUserDeclarations: Array<string> | null };

export type FavoriteGetFavoritesQueryVariables = Exact<{
  contentType: FavoriteContentType;
}>;


export type FavoriteGetFavoritesQuery = { favorites: Array<{ __typename: 'Favorite', itemId: string }> | null };

export type FavoriteAddFavoriteMutationVariables = Exact<{
  itemId: string;
  contentType: FavoriteContentType;
}>;


export type FavoriteAddFavoriteMutation = { favorites: Array<{ __typename: 'Favorite', itemId: string }> | null };

export type FavoriteRemoveFavoriteMutationVariables = Exact<{
  itemId: string;
  contentType: FavoriteContentType;
}>;


export type FavoriteRemoveFavoriteMutation = { favorites: Array<{ __typename: 'Favorite', itemId: string }> | null };

export type GetUpdatedExploreContentQueryVariables = Exact<{
  lastSyncTimestamp: string;
}>;


export type GetUpdatedExploreContentQuery = { updatedExploreContent: { __typename: 'UpdatedExploreContent', deleted: Array<string> | null, items: Array<
      | (
        { __typename: 'ExploreContentAccommodation' }
        & ExploreContentPlace_ExploreContentAccommodation_Fragment
      )
      | (
        { __typename: 'ExploreContentEvent', bookingDetails: string | null, meetingPoint: string | null, occurrences: Array<{ __typename: 'ExploreContentEventOccurrence', startTime: string | null, endTime: string | null, startDate: string | null, endDate: string | null, allDay: boolean | null }> | null, priceDetails: Array<{ __typename: 'PriceDetails', price: number | null, priceType: string | null, maxPrice: number | null, minPrice: number | null }> | null }
        & ExploreContentPlace_ExploreContentEvent_Fragment
      )
      | { __typename: 'ExploreContentInfoPage', id: string, _type: string, contentType: string, infoPageId: string | null, hideFromSearch: boolean | null, title: (
          { __typename: 'LocaleString' }
          & LocaleStringFragment
        ) | null, description: (
          { __typename: 'LocaleMarkdown' }
          & LocaleMarkdownFragment
        ) | null, headerImage: { __typename: 'ExploreContentInfoPageImage', url: string | null, crop: unknown } | null, primaryCategory: (
          { __typename: 'PrimaryCategory' }
          & PrimaryCategoryFragment
        ) }
      | (
        { __typename: 'ExploreContentPoi', guestCardOffers: Array<string> | null }
        & ExploreContentPlace_ExploreContentPoi_Fragment
      )
      | (
        { __typename: 'ExploreContentRestaurant', priceSegment: Array<string> | null, paymentOptions: Array<string> | null, menuUrl: string | null, orderingId: string | null, orderInfoMarkdown: string | null, guestCardOffers: Array<string> | null, tableReservation: { __typename: 'ExploreContentTableReservation', byPhone: boolean | null, online: boolean | null, inApp: boolean | null, inAppId: string | null } | null }
        & ExploreContentPlace_ExploreContentRestaurant_Fragment
      )
      | (
        { __typename: 'ExploreContentTour' }
        & ExploreContentPlace_ExploreContentTour_Fragment
        & ExploreContentRoute_ExploreContentTour_Fragment
      )
      | { __typename: 'ExploreContentTransportHighlightStation', _type: string, id: string, stationId: string, contentType: string, priority: number | null, winter: boolean | null, fullSize: boolean | null, name: (
          { __typename: 'LocaleString' }
          & LocaleStringFragment
        ) | null, image: { __typename: 'ExploreContentTransportHighlightStationImage', url: string | null, crop: unknown } | null }
      | (
        { __typename: 'ExploreContentVelundaTrail', region: string | null, agility: number | null, endurance: number | null, explorer: number | null, trailId: string | null }
        & ExploreContentPlace_ExploreContentVelundaTrail_Fragment
        & ExploreContentRoute_ExploreContentVelundaTrail_Fragment
      )
    > | null } | null };

type ExploreContentPlace_ExploreContentAccommodation_Fragment = { __typename: 'ExploreContentAccommodation', id: string, _type: string, contentType: string, phone1: string | null, phone2: string | null, email: string | null, website: string | null, tags: Array<string> | null, searchKeywords: Array<string> | null, title: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, summary: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, description: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null, location: { __typename: 'ExploreContentLocation', lon: number | null, lat: number | null, alt: number | null } | null, images: Array<{ __typename: 'ExploreContentImage', thumbnail: string | null, medium: string | null, image: string | null, title: string | null, author: string | null }> | null, address: { __typename: 'ExploreContentAddress', street: string | null, zip: string | null, district: string | null, city: string | null, country: string | null } | null, primaryCategory: (
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  ), categories: Array<(
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  )> | null, localizedTags: Array<{ __typename: 'LocalizedTag', id: string, text: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null, openTimes: { __typename: 'ExploreContentOpenTimes', main: Array<(
      { __typename: 'ExploreContentOpenTimeDay' }
      & ExploreContentOpenTimeDayFragment
    )> | null, ranges: Array<{ __typename: 'ExploreContentOpenTimeRange', startDate: string | null, endDate: string | null, comment: string | null, closed: boolean | null, days: Array<(
        { __typename: 'ExploreContentOpenTimeDay' }
        & ExploreContentOpenTimeDayFragment
      )> | null, localizedComment: (
        { __typename: 'LocaleMarkdown' }
        & LocaleMarkdownFragment
      ) | null }> | null } | null, socialMedia: { __typename: 'SocialMedia', twitter: string | null, facebook: string | null, youtube: string | null, flickr: string | null, wikipedia: string | null, instagram: string | null } | null };

type ExploreContentPlace_ExploreContentEvent_Fragment = { __typename: 'ExploreContentEvent', id: string, _type: string, contentType: string, phone1: string | null, phone2: string | null, email: string | null, website: string | null, tags: Array<string> | null, searchKeywords: Array<string> | null, title: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, summary: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, description: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null, location: { __typename: 'ExploreContentLocation', lon: number | null, lat: number | null, alt: number | null } | null, images: Array<{ __typename: 'ExploreContentImage', thumbnail: string | null, medium: string | null, image: string | null, title: string | null, author: string | null }> | null, address: { __typename: 'ExploreContentAddress', street: string | null, zip: string | null, district: string | null, city: string | null, country: string | null } | null, primaryCategory: (
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  ), categories: Array<(
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  )> | null, localizedTags: Array<{ __typename: 'LocalizedTag', id: string, text: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null, openTimes: { __typename: 'ExploreContentOpenTimes', main: Array<(
      { __typename: 'ExploreContentOpenTimeDay' }
      & ExploreContentOpenTimeDayFragment
    )> | null, ranges: Array<{ __typename: 'ExploreContentOpenTimeRange', startDate: string | null, endDate: string | null, comment: string | null, closed: boolean | null, days: Array<(
        { __typename: 'ExploreContentOpenTimeDay' }
        & ExploreContentOpenTimeDayFragment
      )> | null, localizedComment: (
        { __typename: 'LocaleMarkdown' }
        & LocaleMarkdownFragment
      ) | null }> | null } | null, socialMedia: { __typename: 'SocialMedia', twitter: string | null, facebook: string | null, youtube: string | null, flickr: string | null, wikipedia: string | null, instagram: string | null } | null };

type ExploreContentPlace_ExploreContentPoi_Fragment = { __typename: 'ExploreContentPoi', id: string, _type: string, contentType: string, phone1: string | null, phone2: string | null, email: string | null, website: string | null, tags: Array<string> | null, searchKeywords: Array<string> | null, title: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, summary: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, description: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null, location: { __typename: 'ExploreContentLocation', lon: number | null, lat: number | null, alt: number | null } | null, images: Array<{ __typename: 'ExploreContentImage', thumbnail: string | null, medium: string | null, image: string | null, title: string | null, author: string | null }> | null, address: { __typename: 'ExploreContentAddress', street: string | null, zip: string | null, district: string | null, city: string | null, country: string | null } | null, primaryCategory: (
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  ), categories: Array<(
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  )> | null, localizedTags: Array<{ __typename: 'LocalizedTag', id: string, text: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null, openTimes: { __typename: 'ExploreContentOpenTimes', main: Array<(
      { __typename: 'ExploreContentOpenTimeDay' }
      & ExploreContentOpenTimeDayFragment
    )> | null, ranges: Array<{ __typename: 'ExploreContentOpenTimeRange', startDate: string | null, endDate: string | null, comment: string | null, closed: boolean | null, days: Array<(
        { __typename: 'ExploreContentOpenTimeDay' }
        & ExploreContentOpenTimeDayFragment
      )> | null, localizedComment: (
        { __typename: 'LocaleMarkdown' }
        & LocaleMarkdownFragment
      ) | null }> | null } | null, socialMedia: { __typename: 'SocialMedia', twitter: string | null, facebook: string | null, youtube: string | null, flickr: string | null, wikipedia: string | null, instagram: string | null } | null };

type ExploreContentPlace_ExploreContentRestaurant_Fragment = { __typename: 'ExploreContentRestaurant', id: string, _type: string, contentType: string, phone1: string | null, phone2: string | null, email: string | null, website: string | null, tags: Array<string> | null, searchKeywords: Array<string> | null, title: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, summary: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, description: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null, location: { __typename: 'ExploreContentLocation', lon: number | null, lat: number | null, alt: number | null } | null, images: Array<{ __typename: 'ExploreContentImage', thumbnail: string | null, medium: string | null, image: string | null, title: string | null, author: string | null }> | null, address: { __typename: 'ExploreContentAddress', street: string | null, zip: string | null, district: string | null, city: string | null, country: string | null } | null, primaryCategory: (
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  ), categories: Array<(
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  )> | null, localizedTags: Array<{ __typename: 'LocalizedTag', id: string, text: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null, openTimes: { __typename: 'ExploreContentOpenTimes', main: Array<(
      { __typename: 'ExploreContentOpenTimeDay' }
      & ExploreContentOpenTimeDayFragment
    )> | null, ranges: Array<{ __typename: 'ExploreContentOpenTimeRange', startDate: string | null, endDate: string | null, comment: string | null, closed: boolean | null, days: Array<(
        { __typename: 'ExploreContentOpenTimeDay' }
        & ExploreContentOpenTimeDayFragment
      )> | null, localizedComment: (
        { __typename: 'LocaleMarkdown' }
        & LocaleMarkdownFragment
      ) | null }> | null } | null, socialMedia: { __typename: 'SocialMedia', twitter: string | null, facebook: string | null, youtube: string | null, flickr: string | null, wikipedia: string | null, instagram: string | null } | null };

type ExploreContentPlace_ExploreContentTour_Fragment = { __typename: 'ExploreContentTour', id: string, _type: string, contentType: string, phone1: string | null, phone2: string | null, email: string | null, website: string | null, tags: Array<string> | null, searchKeywords: Array<string> | null, title: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, summary: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, description: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null, location: { __typename: 'ExploreContentLocation', lon: number | null, lat: number | null, alt: number | null } | null, images: Array<{ __typename: 'ExploreContentImage', thumbnail: string | null, medium: string | null, image: string | null, title: string | null, author: string | null }> | null, address: { __typename: 'ExploreContentAddress', street: string | null, zip: string | null, district: string | null, city: string | null, country: string | null } | null, primaryCategory: (
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  ), categories: Array<(
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  )> | null, localizedTags: Array<{ __typename: 'LocalizedTag', id: string, text: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null, openTimes: { __typename: 'ExploreContentOpenTimes', main: Array<(
      { __typename: 'ExploreContentOpenTimeDay' }
      & ExploreContentOpenTimeDayFragment
    )> | null, ranges: Array<{ __typename: 'ExploreContentOpenTimeRange', startDate: string | null, endDate: string | null, comment: string | null, closed: boolean | null, days: Array<(
        { __typename: 'ExploreContentOpenTimeDay' }
        & ExploreContentOpenTimeDayFragment
      )> | null, localizedComment: (
        { __typename: 'LocaleMarkdown' }
        & LocaleMarkdownFragment
      ) | null }> | null } | null, socialMedia: { __typename: 'SocialMedia', twitter: string | null, facebook: string | null, youtube: string | null, flickr: string | null, wikipedia: string | null, instagram: string | null } | null };

type ExploreContentPlace_ExploreContentVelundaTrail_Fragment = { __typename: 'ExploreContentVelundaTrail', id: string, _type: string, contentType: string, phone1: string | null, phone2: string | null, email: string | null, website: string | null, tags: Array<string> | null, searchKeywords: Array<string> | null, title: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, summary: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, description: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null, location: { __typename: 'ExploreContentLocation', lon: number | null, lat: number | null, alt: number | null } | null, images: Array<{ __typename: 'ExploreContentImage', thumbnail: string | null, medium: string | null, image: string | null, title: string | null, author: string | null }> | null, address: { __typename: 'ExploreContentAddress', street: string | null, zip: string | null, district: string | null, city: string | null, country: string | null } | null, primaryCategory: (
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  ), categories: Array<(
    { __typename: 'PrimaryCategory' }
    & PrimaryCategoryFragment
  )> | null, localizedTags: Array<{ __typename: 'LocalizedTag', id: string, text: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null, openTimes: { __typename: 'ExploreContentOpenTimes', main: Array<(
      { __typename: 'ExploreContentOpenTimeDay' }
      & ExploreContentOpenTimeDayFragment
    )> | null, ranges: Array<{ __typename: 'ExploreContentOpenTimeRange', startDate: string | null, endDate: string | null, comment: string | null, closed: boolean | null, days: Array<(
        { __typename: 'ExploreContentOpenTimeDay' }
        & ExploreContentOpenTimeDayFragment
      )> | null, localizedComment: (
        { __typename: 'LocaleMarkdown' }
        & LocaleMarkdownFragment
      ) | null }> | null } | null, socialMedia: { __typename: 'SocialMedia', twitter: string | null, facebook: string | null, youtube: string | null, flickr: string | null, wikipedia: string | null, instagram: string | null } | null };

export type ExploreContentPlaceFragment =
  | ExploreContentPlace_ExploreContentAccommodation_Fragment
  | ExploreContentPlace_ExploreContentEvent_Fragment
  | ExploreContentPlace_ExploreContentPoi_Fragment
  | ExploreContentPlace_ExploreContentRestaurant_Fragment
  | ExploreContentPlace_ExploreContentTour_Fragment
  | ExploreContentPlace_ExploreContentVelundaTrail_Fragment
;

type ExploreContentRoute_ExploreContentTour_Fragment = { __typename: 'ExploreContentTour', ascent: number | null, descent: number | null, distance: number | null, duration: number | null, maxAltitude: number | null, minAltitude: number | null, difficulty: string | null, stamina: number | null, landscape: number | null, qualityOfExperience: number | null, technique: number | null, loop: boolean | null, icon: string | null, status: string | null, season: { __typename: 'ExploreContentTourSeason', jan: boolean | null, feb: boolean | null, mar: boolean | null, apr: boolean | null, may: boolean | null, jun: boolean | null, jul: boolean | null, aug: boolean | null, sep: boolean | null, oct: boolean | null, nov: boolean | null, dec: boolean | null } | null, startDescription: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, gettingThere: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, parking: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, directions: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, safetyGuidelines: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, equipment: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, tip: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, additionalInformation: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, destination: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, publicTransit: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, feature: { __typename: 'ExploreContentTourFeature', line: string | null, simplifiedLine: string | null, center: string | null, northEast: string | null, southWest: string | null, start: string | null, end: string | null } | null, communes: Array<{ __typename: 'Commune', id: string, name: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null };

type ExploreContentRoute_ExploreContentVelundaTrail_Fragment = { __typename: 'ExploreContentVelundaTrail', ascent: number | null, descent: number | null, distance: number | null, duration: number | null, maxAltitude: number | null, minAltitude: number | null, difficulty: string | null, stamina: number | null, landscape: number | null, qualityOfExperience: number | null, technique: number | null, loop: boolean | null, icon: string | null, status: string | null, season: { __typename: 'ExploreContentTourSeason', jan: boolean | null, feb: boolean | null, mar: boolean | null, apr: boolean | null, may: boolean | null, jun: boolean | null, jul: boolean | null, aug: boolean | null, sep: boolean | null, oct: boolean | null, nov: boolean | null, dec: boolean | null } | null, startDescription: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, gettingThere: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, parking: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, directions: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, safetyGuidelines: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, equipment: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, tip: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, additionalInformation: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, destination: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, publicTransit: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null, feature: { __typename: 'ExploreContentTourFeature', line: string | null, simplifiedLine: string | null, center: string | null, northEast: string | null, southWest: string | null, start: string | null, end: string | null } | null, communes: Array<{ __typename: 'Commune', id: string, name: (
      { __typename: 'LocaleString' }
      & LocaleStringFragment
    ) | null }> | null };

export type ExploreContentRouteFragment =
  | ExploreContentRoute_ExploreContentTour_Fragment
  | ExploreContentRoute_ExploreContentVelundaTrail_Fragment
;

export type ExploreContentOpenTimeDayFragment = { __typename: 'ExploreContentOpenTimeDay', ISOWeekday: number, comment: string | null, closed: boolean | null, times: Array<{ __typename: 'TimeRange', from: string, to: string }> | null, localizedComment: (
    { __typename: 'LocaleMarkdown' }
    & LocaleMarkdownFragment
  ) | null };

export type PrimaryCategoryFragment = { __typename: 'PrimaryCategory', id: string, name: (
    { __typename: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LocaleStringFragment = { __typename: 'LocaleString', en: string | null, de: string | null };

export type LocaleMarkdownFragment = { __typename: 'LocaleMarkdown', en: string | null, de: string | null };

export type ContentGetFeedQueryVariables = Exact<{
  feedId: string;
}>;


export type ContentGetFeedQuery = { items: Array<
    | { __typename: 'ContentFeedItemDividerCta', id: string, type: string, title: string | null, description: string | null, emoji: string | null, iconUrl: string | null, url: string | null, buttonText: string | null, button2Text: string | null, button2Url: string | null, theme: string | null }
    | { __typename: 'ContentFeedItemFullWidthCta', id: string, type: string, description: string | null, title: string | null, image: string | null, url: string | null, showWebsiteInModal: boolean | null }
    | { __typename: 'ContentFeedItemLargeCarousel', id: string, type: string, title: string | null, description: string | null, cards: Array<{ __typename: 'ContentFeedCard', title: string | null, description: string | null, image: string | null, url: string | null, category: string | null, subCategory: string | null, carouselCardId: string | null }> }
    | { __typename: 'ContentFeedItemLiveReportCta', id: string, type: string, title: string | null, description: string | null }
    | { __typename: 'ContentFeedItemLoginCta', id: string, type: string, title: string | null, description: string | null, image: string | null }
    | { __typename: 'ContentFeedItemRequestPushCta', id: string, type: string, title: string | null, description: string | null, image: string | null }
    | { __typename: 'ContentFeedItemSmallCarousel', id: string, type: string, title: string | null, description: string | null, cards: Array<{ __typename: 'ContentFeedCard', title: string | null, url: string | null, image: string | null, carouselCardId: string | null }> }
    | { __typename: 'ContentFeedItemTwoByTwo', id: string, type: string, description: string | null, title: string | null, theme: string | null, cards: Array<{ __typename: 'ContentFeedCard', title: string | null, url: string | null, image: string | null, category: string | null }> }
  > | null };

export type LiveGetAlertMessageQueryVariables = Exact<{ [key: string]: never; }>;


export type LiveGetAlertMessageQuery = { message: { __typename: 'ContentLiveAlertMessages', alertMessage: Array<{ __typename: 'ContentLiveAlertMessage', id: string, title: string | null, description: string | null, active: boolean, global: boolean, locations: Array<string> | null, _updatedAt: string } | null> | null } | null };

export type GetDefaultLiveLandingQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDefaultLiveLandingQuery = { landing: (
    { __typename: 'ContentLiveLandingLayout' }
    & ContentLiveLandingLayoutDataFragment
  ) | null };

export type GetLiveLandingByIdQueryVariables = Exact<{
  id: string;
}>;


export type GetLiveLandingByIdQuery = { landing: (
    { __typename: 'ContentLiveLandingLayout' }
    & ContentLiveLandingLayoutDataFragment
  ) | null };

export type ContentLiveLandingLayoutDataFragment = { __typename: 'ContentLiveLandingLayout', id: string, quickAccessHeaderId: string | null, data: Array<
    | { __typename: 'ContentLiveLandingLayoutEntryCountConfig', _type: string, entryCount: Array<(
        { __typename: 'ContentLiveEntryCount' }
        & ContentLiveEntryCountFragment
      )> }
    | { __typename: 'ContentLiveLandingLayoutLakeData', _type: string, lakes: Array<(
        { __typename: 'ContentLiveLakeData' }
        & ContentLiveLakeDataFragment
      )> }
    | { __typename: 'ContentLiveLandingLayoutLiveResortSummary', _type: string, resortSummaries: Array<(
        { __typename: 'ContentLiveResortSummaryData' }
        & ContentLiveResortSummaryDataFragment
      )> }
    | { __typename: 'ContentLiveLandingLayoutLiveSummary', _type: string, summary: (
        { __typename: 'ContentLiveSummaryData' }
        & ContentLiveSummaryDataFragment
      ) }
    | { __typename: 'ContentLiveLandingLayoutSlopeMapCarousel', _type: string, carouselData: { __typename: 'ContentLiveSlopeMapCarousel', slopeMapCarousel: Array<string>, terrainMapCarousel: Array<(
          { __typename: 'ContentLiveTerrainMapCarouselItem' }
          & ContentLiveTerrainMapCarouselItemFragment
        )> | null } }
    | { __typename: 'ContentLiveLandingLayoutSlopeMapId', _type: string, slopeMap: string }
    | { __typename: 'ContentLiveLandingLayoutSnowReport', _type: string, snowReport: (
        { __typename: 'ContentLiveSnowReport' }
        & ContentLiveSnowReportFragment
      ) }
    | { __typename: 'ContentLiveLandingLayoutWeatherForecast', _type: string, weatherForecast: Array<(
        { __typename: 'ContentLiveWeatherForecast' }
        & ContentLiveWeatherForecastFragment
      )> }
    | { __typename: 'ContentLiveLandingLayoutWebcamCategoryGroup', _type: string, webcamGroup: (
        { __typename: 'ContentLiveWebcamCategoryGroup' }
        & ContentLiveWebcamCategoryGroupFragment
      ) }
  > };

export type ContentLiveLakeDataFragment = { __typename: 'ContentLiveLakeData', icon: string | null, entries: Array<{ __typename: 'ContentLiveLakeEntry', temperature: number }>, location: { __typename: 'ContentLiveMeasuringPlace', title: string } };

export type ContentLiveEntryCountFragment = { __typename: 'ContentLiveEntryCount', id: string, title: string, description: string | null, chartConfig: { __typename: 'ContentLiveEntryCountChartConfig', chartCalculation: string | null, chartCalculationTotalValue: number | null, chartEntries: Array<{ __typename: 'ContentLiveEntryCountChartEntry', label: string, color: string, entryCount: { __typename: 'ContentLiveEntryCountValue', value: number, _updatedAt: string } }> } };

export type ContentLiveSummaryDataFragment = { __typename: 'ContentLiveSummaryData', title: string, linkUrl: string | null, linkText: string | null, _updatedAt: string, stats: Array<
    | { __typename: 'ContentLiveSummaryStatOpenStatus', open: number, pending: number, closed: number, nonOperational: number, icon: string | null, id: string, title: string, subtitle: string, deepLinkUrl: string }
    | { __typename: 'ContentLiveSummaryStatSnowDepth', snowDepthIconUrl: string | null, id: string, title: string, subtitle: string, deepLinkUrl: string }
    | { __typename: 'ContentLiveSummaryStatSnowFall', id: string, title: string, subtitle: string, deepLinkUrl: string }
    | { __typename: 'ContentLiveSummaryStatWeather', weatherCode: number, id: string, title: string, subtitle: string, deepLinkUrl: string }
  > };

export type ContentLiveWeatherForecastFragment = { __typename: 'ContentLiveWeatherForecast', location: { __typename: 'ContentLiveWeatherLocation', id: string, title: string, location: { __typename: 'ContentLiveLocation', alt: number | null } }, days: Array<{ __typename: 'ContentLiveWeatherForecastDay', date: string, code: number, minTemp: number, maxTemp: number, precipInMm: number, snowFallInCm: number, hourForecasts: Array<{ __typename: 'ContentLiveWeatherHourForecast', temp: number, precipInMm: number, snowFallInCm: number }>, threeHourForecasts: Array<{ __typename: 'ContentLiveWeatherThreeHourForecast', hourFrom: number, hourTo: number, code: number, windDirDegree: number, windSpeed: number }> }> };

export type ContentLiveWebcamCategoryGroupFragment = { __typename: 'ContentLiveWebcamCategoryGroup', id: string, title: string, description: string | null, webcams: Array<(
    { __typename: 'ContentLiveWebcam' }
    & ContentLiveWebcamFragment
  )>, categories: Array<{ __typename: 'ContentLiveWebcamCategory', id: string, title: string }> };

export type ContentLiveWebcamFragment = { __typename: 'ContentLiveWebcam', id: string, title: string, featured: boolean, categoryId: string | null, image: { __typename: 'ContentLiveWebcamImage', thumbnail: string, medium: string }, location: { __typename: 'ContentLiveLocation', alt: number | null } };

export type ContentLiveSnowReportFragment = { __typename: 'ContentLiveSnowReport', summary: { __typename: 'ContentLiveSnowReportSummary', lastSnowFall: string | null, avalancheRisk: number | null, _updatedAt: string }, reports: Array<{ __typename: 'ContentLiveSnowReportEntry', icon: string | null, baseDepth: number, newSnow: number | null, location: { __typename: 'ContentLiveMeasuringPlace', title: string } }> };

export type ContentLiveResortSummaryDataFragment = { __typename: 'ContentLiveResortSummaryData', livePageReference: string, summary: (
    { __typename: 'ContentLiveSummaryData' }
    & ContentLiveSummaryDataFragment
  ), webcams: Array<(
    { __typename: 'ContentLiveWebcam' }
    & ContentLiveWebcamFragment
  )> };

export type ContentLiveTerrainMapCarouselItemFragment = { __typename: 'ContentLiveTerrainMapCarouselItem', title: string, description: string | null, terrainImage: string | null, deeplinkUrl: string | null };

export type SlopeMapGetLiveDataQueryVariables = Exact<{ [key: string]: never; }>;


export type SlopeMapGetLiveDataQuery = { liftStatuses: Array<{ __typename: 'ContentLiveLiftStatus', liftId: string, status: LiveStatus | null, message: string | null, lastRide: string | null }> | null, trailStatuses: Array<{ __typename: 'ContentLiveTrailStatus', trailId: string, status: LiveStatus | null, message: string | null }> | null };

export type SlopeMapGetStaticDataQueryVariables = Exact<{
  id: string;
  pixelDensity: number;
}>;


export type SlopeMapGetStaticDataQuery = { slopeMap: (
    { __typename: 'ContentLiveSlopeMapConfig' }
    & ContentLiveSlopeMapConfigFragment
  ) | null, lifts: Array<{ __typename: 'ContentLiveLift', id: string, title: string, type: LiveLiftType, iconX: number, iconY: number, svg: (
      { __typename: 'ContentLiveLiftOrTrailSvg' }
      & ContentLiveLiftOrTrailSvgFragment
    ) }> | null, trails: { __typename: 'ContentLiveTrails', trails: Array<{ __typename: 'ContentLiveTrail', id: string, title: string, type: LiveTrailType, difficulty: LiveTrailDifficulty | null, iconX: number, iconY: number, svg: (
        { __typename: 'ContentLiveLiftOrTrailSvg' }
        & ContentLiveLiftOrTrailSvgFragment
      ) | null }> | null } | null, webcams: Array<(
    { __typename: 'ContentLiveWebcam', slopeMapX: number, slopeMapY: number, slopeMapPositions: Array<{ __typename: 'ContentLiveWebcamSlopeMapPosition', slopeMapConfigId: string | null, slopeMapX: number, slopeMapY: number }> | null }
    & ContentLiveWebcamFragment
  )> | null };

export type ContentLiveSlopeMapConfigFragment = { __typename: 'ContentLiveSlopeMapConfig', _createdAt: string, _updatedAt: string, id: string, title: string, image: string, imageHeight: number, imageWidth: number, svgLeftOffset: number, svgTopOffset: number, labels: Array<{ __typename: 'ContentLiveSlopeMapLabel', id: string, title: string, x: number, y: number, width: number | null, hasBorder: boolean, hidden: boolean }>, trailColors: Array<{ __typename: 'ContentLiveSlopeMapTrailColor', id: string, type: LiveTrailType, color: string }>, trailImages: Array<{ __typename: 'ContentLiveSlopeMapTrailImage', id: string, type: LiveTrailType, image: string }>, toggleBarButtons: Array<{ __typename: 'ContentLiveSlopeMapToggleBarButton', id: string, icon: string, iconSize: string | null, action:
      | { __typename: 'ContentLiveSlopeMapToggleBarButtonDeepLinkAction', _type: string, deepLinkUrl: string }
      | { __typename: 'ContentLiveSlopeMapToggleBarButtonLabelsAction', _type: string, active: boolean }
      | { __typename: 'ContentLiveSlopeMapToggleBarButtonLiftsAction', _type: string, active: boolean }
      | { __typename: 'ContentLiveSlopeMapToggleBarButtonTrailTypeAction', _type: string, trailTypes: Array<LiveTrailType> }
      | { __typename: 'ContentLiveSlopeMapToggleBarButtonWebcamsAction', _type: string, active: boolean, categoryIds: Array<string> }
     }> };

export type ContentLiveLiftOrTrailSvgFragment = { __typename: 'ContentLiveLiftOrTrailSvg', height: number, path: string, width: number, x: number, y: number };

export type LiveGetWeatherNowQueryVariables = Exact<{ [key: string]: never; }>;


export type LiveGetWeatherNowQuery = { weatherNow: (
    { __typename: 'ContentLiveWeatherNow' }
    & ContentLiveWeatherNowFragment
  ) | null };

export type LiveGetWeatherQueryVariables = Exact<{ [key: string]: never; }>;


export type LiveGetWeatherQuery = { locations: Array<{ __typename: 'ContentLiveWeatherLocation', id: string, title: string }> | null, forecasts: Array<(
    { __typename: 'ContentLiveWeatherForecast' }
    & ContentLiveWeatherForecastFragment
  )> | null, weatherNow: (
    { __typename: 'ContentLiveWeatherNow' }
    & ContentLiveWeatherNowFragment
  ) | null };

export type GetWeatherForecastFromLandingQueryVariables = Exact<{
  id: string;
}>;


export type GetWeatherForecastFromLandingQuery = { weatherForecasts: Array<(
    { __typename: 'ContentLiveWeatherForecast' }
    & ContentLiveWeatherForecastFragment
  )> | null, weatherNow: (
    { __typename: 'ContentLiveWeatherNow' }
    & ContentLiveWeatherNowFragment
  ) | null };

export type GetAllWeatherForecastsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAllWeatherForecastsQuery = { weatherForecasts: Array<(
    { __typename: 'ContentLiveWeatherForecast' }
    & ContentLiveWeatherForecastFragment
  )> | null, weatherNow: (
    { __typename: 'ContentLiveWeatherNow' }
    & ContentLiveWeatherNowFragment
  ) | null };

export type ContentLiveWeatherNowFragment = { __typename: 'ContentLiveWeatherNow', _createdAt: string, _updatedAt: string, id: string, summary: string, locations: Array<{ __typename: 'ContentLiveWeatherNowLocation', locationId: string, code: number, tempCelsius: number, windDirection: string, windSpeedMax: number, windSpeedMin: number }> };

export type ContentLiveGetWebcamGroupByIdQueryVariables = Exact<{
  groupId: string;
}>;


export type ContentLiveGetWebcamGroupByIdQuery = { group: (
    { __typename: 'ContentLiveWebcamCategoryGroup' }
    & ContentLiveWebcamCategoryGroupFragment
  ) | null };

export type ContentLiveWebcamGroupsQueryVariables = Exact<{ [key: string]: never; }>;


export type ContentLiveWebcamGroupsQuery = { groups: Array<(
    { __typename: 'ContentLiveWebcamCategoryGroup' }
    & ContentLiveWebcamCategoryGroupFragment
  )> | null };

export type GetSnowReportFromLandingQueryVariables = Exact<{
  id: string;
}>;


export type GetSnowReportFromLandingQuery = { snowReport: Array<(
    { __typename: 'ContentLiveSnowReport' }
    & ContentLiveSnowReportFragment
  )> | null };

export type LiveGetEntryCountConfigsQueryVariables = Exact<{ [key: string]: never; }>;


export type LiveGetEntryCountConfigsQuery = { entryCountConfigs: Array<(
    { __typename: 'ContentLiveEntryCount' }
    & ContentLiveEntryCountFragment
  )> | null };

export type MembershipProgramsQueryVariables = Exact<{ [key: string]: never; }>;


export type MembershipProgramsQuery = { membershipPrograms: Array<(
    { __typename: 'MembershipProgram' }
    & MembershipProgramFragment
  )> | null };

export type MembershipProgramByIdQueryVariables = Exact<{
  id: string;
}>;


export type MembershipProgramByIdQuery = { membershipProgram: (
    { __typename: 'MembershipProgram' }
    & MembershipProgramFragment
  ) | null, activeOrUpcoming: Array<(
    { __typename: 'MembershipUserMembership' }
    & MembershipUserMembershipFragment
  )> | null, applications: Array<(
    { __typename: 'MembershipApplication' }
    & MembershipApplicationFragment
  )> | null };

export type MembershipLandingQueryVariables = Exact<{ [key: string]: never; }>;


export type MembershipLandingQuery = { activeOrUpcoming: Array<(
    { __typename: 'MembershipUserMembership' }
    & MembershipUserMembershipFragment
  )> | null };

export type MembershipGetDefinitionQueryVariables = Exact<{
  id: string;
}>;


export type MembershipGetDefinitionQuery = { membershipDefinition: (
    { __typename: 'MembershipDefinition' }
    & MembershipDefinitionFragment
  ) | null, activeOrUpcoming: Array<(
    { __typename: 'MembershipUserMembership' }
    & MembershipUserMembershipFragment
  )> | null, applications: Array<(
    { __typename: 'MembershipApplication' }
    & MembershipApplicationFragment
  )> | null };

export type MembershipGetUserMembershipsQueryVariables = Exact<{ [key: string]: never; }>;


export type MembershipGetUserMembershipsQuery = { memberships: Array<(
    { __typename: 'MembershipUserMembership' }
    & MembershipUserMembershipFragment
  )> | null };

export type MembershipProgramFragment = { __typename: 'MembershipProgram', id: string, title: string, shortDescription: string | null, icon: string | null, priority: number | null, multipleActiveMembershipsAllowed: boolean | null, programLandingDetail: { __typename: 'MembershipProgramLandingDetail', landingTitle: string | null, landingDescription: string | null } | null, memberships: Array<(
    { __typename: 'MembershipDefinition' }
    & MembershipDefinitionFragment
  )> | null };

export type MembershipDefinitionFragment = { __typename: 'MembershipDefinition', id: string, title: string, description: string | null, type: string | null, submissionType: MembershipSubmissionType, tags: Array<string> | null, cardImage: string | null, disabledCardImage: string | null, membershipActiveInactiveStateDetails: { __typename: 'MembershipActiveInactiveStateDetails', membershipActiveTitle: string | null, membershipInactiveTitle: string | null, membershipActiveDescription: string | null, membershipInactiveDescription: string | null } | null, codeInputContent: { __typename: 'MembershipCodeInputContent', enterCodeTitle: string | null, enterCodeDescription: string | null, codeInputFieldLabel: string | null, codeInputFieldPlaceholder: string | null, qrCodeScanInfographicImage: string | null, enterCodeHelpText: string | null, inputFieldsTitle: string | null, inputFieldsDescription: string | null } | null, dateRange: { __typename: 'DateRangeParameter', id: string, name: string, required: boolean, minimumDate: string | null, maximumDate: string | null, maximumConsecutiveDays: number | null, calendarPrompt: string | null, initialStartDate: string | null, initialEndDate: string | null } | null, inputFields: Array<
    | { __typename: 'BooleanParameter', id: string, name: string, required: boolean }
    | { __typename: 'DateRangeParameter', id: string, name: string, required: boolean, minimumDate: string | null, maximumDate: string | null, maximumConsecutiveDays: number | null, calendarPrompt: string | null, initialStartDate: string | null, initialEndDate: string | null }
    | { __typename: 'DecimalParameter', id: string, name: string, required: boolean, initialDecimalValue: string | null, minimumDecimal: string | null, maximumDecimal: string | null, baseUnitLabel: string | null }
    | { __typename: 'EmailAddressParameter', id: string, name: string, required: boolean, placeholder: string | null, initialStringValue: string | null, autofill: string | null }
    | { __typename: 'ImageParameter', id: string, name: string, required: boolean, placeholder: string | null, subText: string | null, maxHeight: number | null, maxWidth: number | null }
    | { __typename: 'IntegerParameter', id: string, name: string, required: boolean, initialIntegerValue: number | null, minimum: number | null, maximum: number | null }
    | { __typename: 'LocationParameter', id: string, name: string, required: boolean, placeholder: string | null, validationErrorMessage: string | null, allowedRegions: Array<{ __typename: 'LocationRegion', polygon: unknown }> | null }
    | { __typename: 'LongTextParameter', id: string, name: string, required: boolean, placeholder: string | null, initialStringValue: string | null }
    | { __typename: 'PhoneNumberParameter', id: string, name: string, required: boolean, placeholder: string | null, initialStringValue: string | null }
    | { __typename: 'ShortTextParameter', id: string, name: string, required: boolean, placeholder: string | null, initialStringValue: string | null, autoCapitalize: string | null, maximumLength: number | null, autofill: string | null }
    | { __typename: 'SingleChoiceParameter', id: string, name: string, required: boolean, values: Array<{ __typename: 'SingleChoiceValue', id: string, label: string }> }
  > | null };

export type MembershipUserMembershipFragment = { __typename: 'MembershipUserMembership', id: string, membershipNumber: string | null, userId: string | null, source: string | null, startDate: string, endDate: string | null, status: MembershipStatus, membershipDefinition: { __typename: 'MembershipDefinition', id: string, title: string, description: string | null, type: string | null, tags: Array<string> | null, submissionType: MembershipSubmissionType, cardImage: string | null, disabledCardImage: string | null, membershipActiveInactiveStateDetails: { __typename: 'MembershipActiveInactiveStateDetails', membershipActiveTitle: string | null, membershipInactiveTitle: string | null, membershipActiveDescription: string | null, membershipInactiveDescription: string | null } | null }, inputData: Array<
    | { __typename: 'BooleanUserInput', title: string | null, booleanValue: boolean | null }
    | { __typename: 'DateRangeUserInput', title: string | null, startDate: string | null, endDate: string | null }
    | { __typename: 'FloatUserInput', title: string | null, floatValue: number | null }
    | (
      { __typename: 'IntegerUserInput' }
      & MembershipIntegerUserInputFragment
    )
    | { __typename: 'LocationUserInput', title: string | null, latitude: number | null, longitude: number | null }
    | { __typename: 'StringUserInput', title: string | null, stringValue: string | null }
  > | null };

export type MembershipIntegerUserInputFragment = { __typename: 'IntegerUserInput', id: string, title: string | null, integerValue: number | null };

export type MembershipClaimCodeMutationVariables = Exact<{
  input: MembershipClaimCodeInput;
}>;


export type MembershipClaimCodeMutation = { membershipClaimCode:
    | (
      { __typename: 'MembershipCodeAlreadyClaimedError' }
      & MembershipError_MembershipCodeAlreadyClaimedError_Fragment
    )
    | (
      { __typename: 'MembershipCodeEndDateMissingError' }
      & MembershipError_MembershipCodeEndDateMissingError_Fragment
    )
    | (
      { __typename: 'MembershipCodeInvalidDateError' }
      & MembershipError_MembershipCodeInvalidDateError_Fragment
    )
    | (
      { __typename: 'MembershipCodeNotFoundError' }
      & MembershipError_MembershipCodeNotFoundError_Fragment
    )
    | (
      { __typename: 'MembershipUserMembership' }
      & MembershipUserMembershipFragment
    )
   | null };

export type MembershipClaimCodeOfflineMutationVariables = Exact<{
  input: MembershipClaimCodeInput;
}>;


export type MembershipClaimCodeOfflineMutation = { adminMembershipClaimCodeOffline:
    | (
      { __typename: 'MembershipCodeAlreadyClaimedError' }
      & MembershipError_MembershipCodeAlreadyClaimedError_Fragment
    )
    | (
      { __typename: 'MembershipCodeDurationExceedsLimitError' }
      & MembershipError_MembershipCodeDurationExceedsLimitError_Fragment
    )
    | (
      { __typename: 'MembershipCodeEndDateMissingError' }
      & MembershipError_MembershipCodeEndDateMissingError_Fragment
    )
    | (
      { __typename: 'MembershipCodeInvalidDateError' }
      & MembershipError_MembershipCodeInvalidDateError_Fragment
    )
    | (
      { __typename: 'MembershipCodeNotFoundError' }
      & MembershipError_MembershipCodeNotFoundError_Fragment
    )
    | (
      { __typename: 'MembershipCodeOfflineForbiddenError' }
      & MembershipError_MembershipCodeOfflineForbiddenError_Fragment
    )
    | (
      { __typename: 'MembershipUserMembership' }
      & MembershipUserMembershipFragment
    )
   | null };

type MembershipError_MembershipCodeAlreadyClaimedError_Fragment = { __typename: 'MembershipCodeAlreadyClaimedError', message: string };

type MembershipError_MembershipCodeDurationExceedsLimitError_Fragment = { __typename: 'MembershipCodeDurationExceedsLimitError', message: string };

type MembershipError_MembershipCodeEndDateMissingError_Fragment = { __typename: 'MembershipCodeEndDateMissingError', message: string };

type MembershipError_MembershipCodeInvalidDateError_Fragment = { __typename: 'MembershipCodeInvalidDateError', message: string };

type MembershipError_MembershipCodeNotFoundError_Fragment = { __typename: 'MembershipCodeNotFoundError', message: string };

type MembershipError_MembershipCodeOfflineForbiddenError_Fragment = { __typename: 'MembershipCodeOfflineForbiddenError', message: string };

type MembershipError_MembershipInactiveError_Fragment = { __typename: 'MembershipInactiveError', message: string };

type MembershipError_MembershipInvalidQrPayloadError_Fragment = { __typename: 'MembershipInvalidQrPayloadError', message: string };

type MembershipError_MembershipNotActivatedError_Fragment = { __typename: 'MembershipNotActivatedError', message: string };

type MembershipError_MembershipOfferAlreadyClaimedError_Fragment = { __typename: 'MembershipOfferAlreadyClaimedError', message: string };

type MembershipError_MembershipOfferUnavailableError_Fragment = { __typename: 'MembershipOfferUnavailableError', message: string };

type MembershipError_MembershipUnauthorizedOfferRedemptionError_Fragment = { __typename: 'MembershipUnauthorizedOfferRedemptionError', message: string };

export type MembershipErrorFragment =
  | MembershipError_MembershipCodeAlreadyClaimedError_Fragment
  | MembershipError_MembershipCodeDurationExceedsLimitError_Fragment
  | MembershipError_MembershipCodeEndDateMissingError_Fragment
  | MembershipError_MembershipCodeInvalidDateError_Fragment
  | MembershipError_MembershipCodeNotFoundError_Fragment
  | MembershipError_MembershipCodeOfflineForbiddenError_Fragment
  | MembershipError_MembershipInactiveError_Fragment
  | MembershipError_MembershipInvalidQrPayloadError_Fragment
  | MembershipError_MembershipNotActivatedError_Fragment
  | MembershipError_MembershipOfferAlreadyClaimedError_Fragment
  | MembershipError_MembershipOfferUnavailableError_Fragment
  | MembershipError_MembershipUnauthorizedOfferRedemptionError_Fragment
;

export type MembershipSubmitApplicationMutationVariables = Exact<{
  input: MembershipSubmitApplicationInput;
}>;


export type MembershipSubmitApplicationMutation = { membershipSubmitApplication: { __typename: 'MembershipApplication', id: string } | null };

export type MembershipApplicationsQueryVariables = Exact<{ [key: string]: never; }>;


export type MembershipApplicationsQuery = { membershipApplications: Array<(
    { __typename: 'MembershipApplication' }
    & MembershipApplicationFragment
  )> | null };

export type MembershipGetApplicationDetailsQueryVariables = Exact<{
  id: string;
}>;


export type MembershipGetApplicationDetailsQuery = { membershipApplication: (
    { __typename: 'MembershipApplication' }
    & MembershipApplicationDetailsFragment
  ) | null };

export type MembershipApplicationFragment = { __typename: 'MembershipApplication', id: string, userId: string, status: MembershipApplicationStatus, applicationNumber: string | null, createdAt: string, membershipDefinition: { __typename: 'MembershipDefinition', id: string, title: string, description: string | null, cardImage: string | null, disabledCardImage: string | null, membershipActiveInactiveStateDetails: { __typename: 'MembershipActiveInactiveStateDetails', membershipInactiveTitle: string | null, membershipActiveTitle: string | null, membershipInactiveDescription: string | null, membershipActiveDescription: string | null } | null }, reviews: Array<{ __typename: 'MembershipApplicationReview', id: string, status: MembershipApplicationStatus, reason: string | null, reviewedBy: string | null, createdAt: string }> };

export type MembershipApplicationDetailsFragment = { __typename: 'MembershipApplication', id: string, userId: string, status: MembershipApplicationStatus, applicationNumber: string | null, createdAt: string, reviewReason: string | null, membershipDefinition: { __typename: 'MembershipDefinition', id: string, title: string, description: string | null }, applicationData: Array<
    | { __typename: 'BooleanUserInput' }
    | { __typename: 'DateRangeUserInput' }
    | { __typename: 'FloatUserInput' }
    | { __typename: 'IntegerUserInput' }
    | { __typename: 'LocationUserInput' }
    | { __typename: 'StringUserInput', id: string, value: string | null, title: string | null }
  > | null, reviews: Array<{ __typename: 'MembershipApplicationReview', id: string, status: MembershipApplicationStatus, reason: string | null, reviewedBy: string | null, createdAt: string }> };

export type MembershipGetOfferQueryVariables = Exact<{
  id: string;
}>;


export type MembershipGetOfferQuery = { offer: (
    { __typename: 'MembershipOffer', supportedMemberships: Array<{ __typename: 'MembershipDefinition', id: string, title: string }> | null }
    & MembershipOfferFragment
  ) | null };

export type MembershipGetOffersAndCategoriesQueryVariables = Exact<{ [key: string]: never; }>;


export type MembershipGetOffersAndCategoriesQuery = { offers: Array<(
    { __typename: 'MembershipOffer' }
    & MembershipOfferFragment
  )> | null, categories: Array<{ __typename: 'MembershipOfferCategory', id: string, title: string }> | null };

export type MembershipGetOfferAndAvailabilityQueryVariables = Exact<{
  id: string;
}>;


export type MembershipGetOfferAndAvailabilityQuery = { offer: (
    { __typename: 'MembershipOffer' }
    & MembershipOfferFragment
  ) | null, availability: { __typename: 'MembershipOfferAvailability', offerId: string, hasMembership: boolean, available: boolean, nextAvailableDate: string | null } | null };

export type MembershipOfferFragment = { __typename: 'MembershipOffer', id: string, title: string | null, summary: string | null, description: string | null, availabilityWeekDays: Array<number> | null, searchKeywords: Array<string> | null, deepLinkUrl: string | null, claimFrequency: MembershipClaimFrequency | null, termsAndConditions: string | null, availability: Array<{ __typename: 'MembershipOfferPeriod', dateFrom: string | null, dateTo: string | null }> | null, categories: Array<{ __typename: 'MembershipOfferCategory', title: string, description: string | null, id: string }> | null, images: Array<{ __typename: 'MembershipOfferImage', image: string | null, medium: string | null, thumbnail: string | null }> | null, poi: { __typename: 'MembershipOfferPoi', id: string, title: string | null, description: string | null, location: { __typename: 'MembershipOfferPoiLocation', lat: number | null, lng: number | null, alt: number | null } | null, address: { __typename: 'MembershipOfferPoiAddress', street: string | null, zip: string | null, city: string | null, district: string | null, country: string | null } | null } | null, provider: { __typename: 'MembershipOfferProvider', title: string, description: string | null, phone1: string | null, website: string | null, email: string | null } | null };

export type MembershipClaimedOffersListV2QueryVariables = Exact<{ [key: string]: never; }>;


export type MembershipClaimedOffersListV2Query = { membershipClaimedOffersV2: Array<(
    { __typename: 'MembershipClaimedOfferV2' }
    & MembershipClaimedOfferListV2Fragment
  )> | null };

export type MembershipOfferRedemptionQrPayloadQueryVariables = Exact<{
  input: MembershipOfferRedemptionQrPayloadInput;
}>;


export type MembershipOfferRedemptionQrPayloadQuery = { qrPayloadData: { __typename: 'MembershipOfferRedemptionQrPayloadData', offerRedemptionId: string | null, qrPayload: { __typename: 'MembershipOfferRedemptionQrPayload', signature: string | null } | null } | null };

export type MembershipOfferRedemptionQueryVariables = Exact<{
  offerRedemptionId: string;
}>;


export type MembershipOfferRedemptionQuery = { redemption: { __typename: 'MembershipOfferRedemption', id: string, status: MembershipOfferRedemptionStatus, createdAt: string | null } | null };

export type MembershipRedeemedCardQueryVariables = Exact<{
  offerRedemptionId: string;
}>;


export type MembershipRedeemedCardQuery = { redemption: { __typename: 'MembershipOfferRedemption', id: string, inputData: Array<
      | { __typename: 'BooleanUserInput' }
      | { __typename: 'DateRangeUserInput' }
      | { __typename: 'FloatUserInput' }
      | (
        { __typename: 'IntegerUserInput' }
        & MembershipIntegerUserInputFragment
      )
      | { __typename: 'LocationUserInput' }
      | { __typename: 'StringUserInput' }
    > | null } | null };

export type MembershipClaimedOfferTimesFragment = { __typename: 'MembershipClaimedOffer', id: string, createdAt: string };

export type MembershipClaimedOfferListFragment = { __typename: 'MembershipClaimedOffer', id: string, createdAt: string, offer: { __typename: 'MembershipOffer', id: string, title: string | null, images: Array<{ __typename: 'MembershipOfferImage', thumbnail: string | null }> | null } };

export type MembershipClaimedOfferListV2Fragment = { __typename: 'MembershipClaimedOfferV2', id: string, createdAt: string, offerId: string, offerTitle: string, offerRedemptionTimeLimitInMinutes: number | null, offerStatus: MembershipClaimedOfferStatus };

export type AdminMembershipClaimOfferPreviewQueryVariables = Exact<{
  input: AdminMembershipClaimOfferPreviewInput;
}>;


export type AdminMembershipClaimOfferPreviewQuery = { adminMembershipClaimOfferPreview:
    | (
      { __typename: 'MembershipClaimOfferPreview' }
      & MembershipClaimOfferPreviewFragment
    )
    | (
      { __typename: 'MembershipCodeNotFoundError' }
      & MembershipError_MembershipCodeNotFoundError_Fragment
    )
    | (
      { __typename: 'MembershipInactiveError' }
      & MembershipError_MembershipInactiveError_Fragment
    )
    | (
      { __typename: 'MembershipInvalidQrPayloadError' }
      & MembershipError_MembershipInvalidQrPayloadError_Fragment
    )
    | (
      { __typename: 'MembershipNotActivatedError' }
      & MembershipError_MembershipNotActivatedError_Fragment
    )
    | (
      { __typename: 'MembershipUnauthorizedOfferRedemptionError' }
      & MembershipError_MembershipUnauthorizedOfferRedemptionError_Fragment
    )
   | null };

export type AdminMembershipClaimOfferMutationVariables = Exact<{
  input: AdminMembershipClaimOfferInput;
}>;


export type AdminMembershipClaimOfferMutation = { adminMembershipClaimOffer:
    | (
      { __typename: 'MembershipClaimedOfferExtended' }
      & MembershipClaimedOfferExtendedFragment
    )
    | (
      { __typename: 'MembershipInactiveError' }
      & MembershipError_MembershipInactiveError_Fragment
    )
    | (
      { __typename: 'MembershipOfferAlreadyClaimedError' }
      & MembershipOfferAlreadyClaimedErrorFragment
      & MembershipError_MembershipOfferAlreadyClaimedError_Fragment
    )
    | (
      { __typename: 'MembershipOfferUnavailableError' }
      & MembershipError_MembershipOfferUnavailableError_Fragment
    )
   | null };

export type AdminMembershipOfferProvidersQueryVariables = Exact<{ [key: string]: never; }>;


export type AdminMembershipOfferProvidersQuery = { membershipPermissionRequestAddress: string | null, adminMembershipOfferProviders: Array<{ __typename: 'MembershipOfferProvider', title: string }> | null };

export type MembershipClaimOfferPreviewFragment = { __typename: 'MembershipClaimOfferPreview', eligibleMembershipId: string | null, providersWithOffers: Array<{ __typename: 'MembershipProviderWithOffers', provider: { __typename: 'MembershipOfferProvider', title: string } | null, offers: Array<{ __typename: 'MembershipOffer', id: string, title: string | null }> | null }> | null };

export type MembershipClaimedOfferExtendedFragment = { __typename: 'MembershipClaimedOfferExtended', id: string, createdAt: string, activationCode: string | null, userEmail: string | null, offer: { __typename: 'MembershipOffer', title: string | null } | null, inputData: Array<
    | { __typename: 'BooleanUserInput' }
    | { __typename: 'DateRangeUserInput' }
    | { __typename: 'FloatUserInput' }
    | { __typename: 'IntegerUserInput', id: string, value: number | null, title: string | null }
    | { __typename: 'LocationUserInput' }
    | { __typename: 'StringUserInput' }
  > | null };

export type MembershipOfferAlreadyClaimedErrorFragment = { __typename: 'MembershipOfferAlreadyClaimedError', message: string, offerId: string, lastClaimed: string | null, frequency: MembershipClaimFrequency | null };

export type GetOnboardingLandingDefinitionsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOnboardingLandingDefinitionsQuery = { onboardingLandingDefinitions: Array<{ __typename: 'OnboardingLandingDefinition', title: string, description: string, deeplinkUrl: string | null, priority: number }> | null };

export type GetOnboardingInterestDefinitionsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOnboardingInterestDefinitionsQuery = { onboardingInterestDefinitions: Array<{ __typename: 'OnboardingInterestDefinition', category: { __typename: 'OnboardingInterestCategory', title: string }, items: Array<{ __typename: 'OnboardingInterest', id: string, title: string }> }> | null };

export type GetOnboardingPoiDefinitionsQueryVariables = Exact<{
  input: OnboardingPoiInput;
}>;


export type GetOnboardingPoiDefinitionsQuery = { content: Array<string> | null };

export type ShopPartiesQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopPartiesQuery = { shopParties0: Array<(
    { __typename: 'ShopParty' }
    & ShopPartyFragment
  )> | null };

export type AddToPartyMutationVariables = Exact<{
  input: ShopPartyInput;
}>;


export type AddToPartyMutation = { guest: (
    { __typename: 'ShopParty' }
    & ShopPartyFragment
  ) | null };

export type UpdatePartyMutationVariables = Exact<{
  input: ShopPartyInput;
}>;


export type UpdatePartyMutation = { guest: (
    { __typename: 'ShopParty' }
    & ShopPartyFragment
  ) | null };

export type ValidatePartyMutationVariables = Exact<{
  input: ShopPartyInput;
}>;


export type ValidatePartyMutation = { result: { __typename: 'ShopValidatePartyResponse', validationResults: Array<{ __typename: 'ShopAttributeValidationResult', attributeId: string | null, validationFailures: Array<(
        { __typename: 'ShopValidationFailure' }
        & ShopValidationFailureFragment
      )> }> } | null };

export type ShopPartyFragment = { __typename: 'ShopParty', id: string, title: string | null, firstName: string | null, lastName: string | null, dateOfBirth: string | null, additionalData: Array<{ __typename: 'ShopPartyAdditionalData', id: string, value: string | null, displayName: string | null }> };

export type ShopValidationFailureFragment = { __typename: 'ShopValidationFailure', message: string, context: unknown, additionalInfo: (
    { __typename: 'ShopAdditionalInfo0' }
    & ShopAdditionalInfo0Fragment
  ) | null };

export type GetShopCartQueryVariables = Exact<{ [key: string]: never; }>;


export type GetShopCartQuery = { cart: (
    { __typename: 'ShopCart' }
    & ShopCartFragment
  ) | null };

export type ShopAddToCartMutationVariables = Exact<{
  input: Array<ShopProductConfigurationInput> | ShopProductConfigurationInput;
}>;


export type ShopAddToCartMutation = { cart: (
    { __typename: 'ShopCart' }
    & ShopCartFragment
  ) | null };

export type ShopUpdateCartMutationVariables = Exact<{
  input: Array<ShopProductConfigurationInput> | ShopProductConfigurationInput;
}>;


export type ShopUpdateCartMutation = { cart: (
    { __typename: 'ShopCart' }
    & ShopCartFragment
  ) | null };

export type ShopRemoveFromCartMutationVariables = Exact<{
  input: ShopRemoveFromCartInput;
}>;


export type ShopRemoveFromCartMutation = { cart: (
    { __typename: 'ShopCart' }
    & ShopCartFragment
  ) | null };

export type ShopApplyPromoCodeMutationVariables = Exact<{
  input: ShopPromoCodeInput;
}>;


export type ShopApplyPromoCodeMutation = { cart: (
    { __typename: 'ShopCart' }
    & ShopCartFragment
  ) | null };

export type ShopRemovePromoCodeMutationVariables = Exact<{
  input: ShopPromoCodeInput;
}>;


export type ShopRemovePromoCodeMutation = { cart: (
    { __typename: 'ShopCart' }
    & ShopCartFragment
  ) | null };

export type ShopCartFragment = { __typename: 'ShopCart', id: string, defaultTotal: number, currency: string | null, shipping: number | null, items: Array<{ __typename: 'ShopCartItem0', cartItemId: string, title: string, price: number, originalPrice: number | null, totalPrice: number | null, shipping: number | null, discount: number | null, totalDiscount: number | null, expirationDate: string | null, upid: { __typename: 'ShopUpid', catalogId: string, productId: string, subsetId: string }, image: (
      { __typename: 'ShopUniversalImageUrl0' }
      & UniversalShopImageFragment
    ) | null, attributes: Array<
      | { __typename: 'ShopCartItem0DateAttribute', dates: Array<string | null> | null }
      | { __typename: 'ShopCartItem0KeycardAttribute', keycard: string | null }
      | { __typename: 'ShopCartItem0PersonAttribute', title: string | null, firstName: string | null, lastName: string | null }
    > | null, addons: Array<{ __typename: 'ShopCartItem0NamePriceAddon', name: string, price: { __typename: 'UniversalShopProductAbsolutePrice0', amount: number, unit: (
          { __typename: 'UniversalShopProductPriceUnitCurrency0' }
          & ShopProductPriceUnitFragment
        ) } }> | null, discountDetails: Array<{ __typename: 'ShopCartItem0DiscountDetail', description: string | null, code: string | null, value: number | null }> | null }> };

export type ShopValidateProductConfigurationsMutationVariables = Exact<{
  input: Array<ShopProductConfigurationInput> | ShopProductConfigurationInput;
}>;


export type ShopValidateProductConfigurationsMutation = { result: { __typename: 'ShopValidateProductConfigurationsResponse', validationResults: Array<{ __typename: 'ShopProductConfigurationValidationResult', productConfiguration: { __typename: 'ShopProductConfiguration', attributes: unknown, addons: unknown, upid: { __typename: 'ShopUpid', catalogId: string, productId: string, subsetId: string } }, attributeValidationFailures: Array<{ __typename: 'ShopAttributeValidationResult', attributeId: string | null, validationFailures: Array<(
          { __typename: 'ShopValidationFailure' }
          & ShopValidationFailureFragment
        )> }>, addonValidationFailures: Array<{ __typename: 'ShopAddonValidationResult', addonId: string | null, validationFailures: Array<(
          { __typename: 'ShopValidationFailure' }
          & ShopValidationFailureFragment
        )> }> }> } | null };

export type ShopHasCompletedWebviewPurchaseQueryVariables = Exact<{
  supplierVerificationData: ShopSupplierVerificationDataInput;
}>;


export type ShopHasCompletedWebviewPurchaseQuery = { shopHasCompletedWebviewPurchase0: { __typename: 'ShopHasCompletedWebviewPurchase0Response', completed: boolean, orderId: string | null } | null };

export type GetGeneralTermsAndConditionsForCartQueryVariables = Exact<{ [key: string]: never; }>;


export type GetGeneralTermsAndConditionsForCartQuery = { generalTermsAndConditions: Array<(
    { __typename: 'ShopGetGeneralTermsAndConditionsForCart0Response' }
    & ShopGeneralTermsAndConditionsFragment
  )> | null };

export type ShopGeneralTermsAndConditionsFragment = { __typename: 'ShopGetGeneralTermsAndConditionsForCart0Response', label: string, link: string };

export type ShopPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopPaymentMethodsQuery = { paymentMethods: { __typename: 'ShopPaymentMethods', paymentMethodTypes: Array<{ __typename: 'ShopPaymentMethodType', id: string, type: string, displayName: string }> } | null };

export type ShopGetSavedCreditCardsQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopGetSavedCreditCardsQuery = { creditCards: Array<(
    { __typename: 'ShopCreditCard' }
    & ShopCreditCardFragment
  )> | null };

export type ShopRemoveSavedCreditCardMutationVariables = Exact<{
  cardId: string;
}>;


export type ShopRemoveSavedCreditCardMutation = { creditCards: Array<(
    { __typename: 'ShopCreditCard' }
    & ShopCreditCardFragment
  )> | null };

export type ShopCreditCardFragment = { __typename: 'ShopCreditCard', id: string, last4: string, brand: string, expYear: number, expMonth: number, expired: boolean, default: boolean };

export type ShopGetAddressesQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopGetAddressesQuery = { addresses: Array<(
    { __typename: 'ShopAddress' }
    & ShopAddressFragment
  )> | null };

export type ShopCreateAddressMutationVariables = Exact<{
  input: ShopAddressInput;
}>;


export type ShopCreateAddressMutation = { addresses: Array<(
    { __typename: 'ShopAddress' }
    & ShopAddressFragment
  )> | null };

export type ShopUpdateAddressMutationVariables = Exact<{
  input: ShopUpdateAddressInput;
}>;


export type ShopUpdateAddressMutation = { addresses: Array<(
    { __typename: 'ShopAddress' }
    & ShopAddressFragment
  )> | null };

export type ShopRemoveAddressMutationVariables = Exact<{
  id: string;
}>;


export type ShopRemoveAddressMutation = { addresses: Array<(
    { __typename: 'ShopAddress' }
    & ShopAddressFragment
  )> | null };

export type ShopAddressFragment = { __typename: 'ShopAddress', id: string, title: string | null, firstName: string, lastName: string, addressLines: Array<string>, postalCode: string, city: string, countryCode: string, phone: string, company: string, isDefault: boolean };

export type ShopGetCountriesQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopGetCountriesQuery = { countries: Array<string> | null };

export type ShopGetAddressTitlesQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopGetAddressTitlesQuery = { titles: Array<string> | null };

export type ShopInitializeWebviewPaymentMutationVariables = Exact<{
  input: ShopInitializeWebviewPaymentInput;
}>;


export type ShopInitializeWebviewPaymentMutation = { payment: { __typename: 'ShopInitializeWebviewPaymentResponse', redirectUrl: string, supplierVerificationData: string } | null };

export type GetTransactionsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetTransactionsQuery = { shopOrders0: Array<{ __typename: 'ShopOrder0', id: string, createdAt: string | null, status: ShopOrderStatus | null, totalPaid: number | null, currency: string | null }> | null };

export type GetOrderDetailsQueryVariables = Exact<{
  input: ShopOrderDetails0Input;
}>;


export type GetOrderDetailsQuery = { shopOrderDetails0: { __typename: 'ShopOrderDetails0', id: string, createdAt: string | null, status: ShopOrderStatus | null, paymentStatus: ShopPaymentStatus | null, currency: string | null, totalPrice: number | null, totalPaid: number | null, totalRefunded: number | null, products: Array<(
      { __typename: 'ShopOrderProduct0' }
      & ShopOrderProductFragment
    )> | null } | null };

export type ShopOrderProductFragment = { __typename: 'ShopOrderProduct0', id: string, name: string, description: string | null, status: string | null, price: number | null, discount: number | null, currency: string | null, serviceType: string | null, orderId: string | null, transactionId: string | null, purchaseTime: string | null, validity: { __typename: 'ShopOrderProductValidity0', timestamp: string | null, datetimeRange: { __typename: 'ShopOrderProductDatetimeRange0', start: string | null, end: string | null } | null } | null, claim: { __typename: 'ShopOrderProductClaim0', ticketCodes: Array<(
      { __typename: 'ShopOrderProductClaimCode0' }
      & ShopOrderClaimCodeFragment
    )> | null, collectionCodes: Array<(
      { __typename: 'ShopOrderProductClaimCode0' }
      & ShopOrderClaimCodeFragment
    )> | null, claimDetails: Array<
      | { __typename: 'DateProductOrderDetail0' }
      | { __typename: 'DateRangeProductOrderDetail0' }
      | { __typename: 'KeyProductOrderDetail0', _type: string, keys: Array<string> | null, label: string | null }
      | { __typename: 'NameProductOrderDetail0', _type: string, title: string | null, label: string | null, name: string | null }
      | { __typename: 'NumberProductOrderDetail0' }
      | { __typename: 'TextProductOrderDetail0' }
      | { __typename: 'TicketProductOrderDetail0', _type: string, label: string | null, tickets: Array<string> | null }
      | { __typename: 'TimeProductOrderDetail0' }
    > | null } | null, productOrderDetails: Array<
    | { __typename: 'DateProductOrderDetail0', _type: string, label: string | null, date: string | null }
    | { __typename: 'DateRangeProductOrderDetail0', _type: string, label: string | null, from: string | null, to: string | null }
    | { __typename: 'KeyProductOrderDetail0', _type: string, keys: Array<string> | null, label: string | null }
    | { __typename: 'NameProductOrderDetail0', _type: string, title: string | null, label: string | null, name: string | null }
    | { __typename: 'NumberProductOrderDetail0', _type: string, label: string | null, number: number | null }
    | { __typename: 'TextProductOrderDetail0', _type: string, label: string | null, text: string | null }
    | { __typename: 'TicketProductOrderDetail0', _type: string, label: string | null, tickets: Array<string> | null }
    | { __typename: 'TimeProductOrderDetail0', _type: string, label: string | null, time: string | null }
  > | null };

export type ShopOrderClaimCodeFragment = { __typename: 'ShopOrderProductClaimCode0', type: string, code: string | null, format: string | null, guest: { __typename: 'ShopOrderProductClaimCodeGuest0', title: string | null, firstName: string | null, lastName: string | null, dateOfBirth: string | null, keycard: string | null } | null, codeInfo: (
    { __typename: 'ShopOrderProductClaimCodeInfo0' }
    & ShopOrderDetailsClaimCodeInfoFragment
  ) | null };

export type ShopOrderDetailsClaimCodeInfoFragment = { __typename: 'ShopOrderProductClaimCodeInfo0', title: string | null, text: string | null };

export type ShopGetGiftcardQueryVariables = Exact<{
  giftcardCode: string;
}>;


export type ShopGetGiftcardQuery = { giftcard: { __typename: 'ShopGiftcard', id: string, accountId: string | null, amount: number, amountSpent: number, balance: number, codeFormatted: string, code: string, currency: string | null, disabled: boolean, redeemed: boolean } | null };

export type ShopGetUserAccountCreditBalanceQueryVariables = Exact<{ [key: string]: never; }>;


export type ShopGetUserAccountCreditBalanceQuery = { balance: number | null };

export type ShopGetUserAccountCreditTransactionsQueryVariables = Exact<{
  limit: number;
  page: number;
}>;


export type ShopGetUserAccountCreditTransactionsQuery = { response: { __typename: 'ShopAccountCreditTransactions', limit: number, page: number, numPages: number, count: number, results: Array<{ __typename: 'ShopAccountCreditTransaction', id: string, type: ShopAccountCreditTransactionType, number: string | null, amount: number, currency: string | null, dateCreated: string, message: string | null, giftcardLast4: string | null, orderNumber: string | null }> } | null };

export type GetShopContentsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetShopContentsQuery = { shopContents: (
    { __typename: 'ShopContentsResponse' }
    & GetShopContentsResponseFragment
  ) | null };

export type GetShopContentsResponseFragment = { __typename: 'ShopContentsResponse', root: (
    { __typename: 'ShopContentsItem', items: Array<(
      { __typename: 'ShopContentsItem', items: Array<(
        { __typename: 'ShopContentsItem' }
        & GetShopContentsResponseShopContentsItemFragment
      )> | null }
      & GetShopContentsResponseShopContentsItemFragment
    )> | null }
    & GetShopContentsResponseShopContentsItemFragment
  ) };

export type GetShopContentsResponseShopContentsItemFragment = { __typename: 'ShopContentsItem', sectionId: string | null, categoryId: string | null, title: string, summary: string | null, url: string | null, image: (
    { __typename: 'ShopUniversalImageUrl0' }
    & UniversalShopImageFragment
  ) | null };

export type UniversalShopImageFragment = { __typename: 'ShopUniversalImageUrl0', url: string };

export type GetShopSectionsQueryVariables = Exact<{
  input: ShopSectionInput;
}>;


export type GetShopSectionsQuery = { shopSection: (
    { __typename: 'ShopSectionResponse' }
    & GetShopSectionsResponseFragment
  ) | null };

export type GetShopSectionsResponseFragment = { __typename: 'ShopSectionResponse', sectionId: string, title: string, layouts: Array<
    | { __typename: 'ShopCategoriesWithProductsLayout', categories: Array<{ __typename: 'ShopLayoutCategory', categoryId: string, title: string, productIds: Array<string> }>, products: Array<
        | (
          { __typename: 'ShopLayoutItemProductDetail0' }
          & ShopLayoutItemProduct_ShopLayoutItemProductDetail0_Fragment
        )
        | (
          { __typename: 'ShopLayoutItemProductLink0' }
          & ShopLayoutItemProduct_ShopLayoutItemProductLink0_Fragment
        )
      > }
    | { __typename: 'ShopProductsLayout', itemProductsListType: ShopItemProductsListType, categoryTitle: string | null, products: Array<
        | (
          { __typename: 'ShopLayoutItemProductDetail0' }
          & ShopLayoutItemProduct_ShopLayoutItemProductDetail0_Fragment
        )
        | (
          { __typename: 'ShopLayoutItemProductLink0' }
          & ShopLayoutItemProduct_ShopLayoutItemProductLink0_Fragment
        )
      > }
  > };

type ShopLayoutItemProduct_ShopLayoutItemProductDetail0_Fragment = { __typename: 'ShopLayoutItemProductDetail0', title: string, shortDescription: string | null, upid: { __typename: 'ShopUpid', catalogId: string, productId: string, subsetId: string }, image: (
    { __typename: 'ShopUniversalImageUrl0' }
    & UniversalShopImageFragment
  ) | null, basePrices: Array<
    | (
      { __typename: 'UniversalShopProductAbsolutePrice0' }
      & ShopProductPrice_UniversalShopProductAbsolutePrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductDiscountedPrice0' }
      & ShopProductPrice_UniversalShopProductDiscountedPrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductDiscountedStartingFromPrice0' }
      & ShopProductPrice_UniversalShopProductDiscountedStartingFromPrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductStartingFromPrice0' }
      & ShopProductPrice_UniversalShopProductStartingFromPrice0_Fragment
    )
  > };

type ShopLayoutItemProduct_ShopLayoutItemProductLink0_Fragment = { __typename: 'ShopLayoutItemProductLink0', title: string, shortDescription: string | null, upid: { __typename: 'ShopUpid', catalogId: string, productId: string, subsetId: string }, image: (
    { __typename: 'ShopUniversalImageUrl0' }
    & UniversalShopImageFragment
  ) | null, url:
    | (
      { __typename: 'ShopSignedUrl0' }
      & MaybeSignedUrl0_ShopSignedUrl0_Fragment
    )
    | (
      { __typename: 'ShopUnsignedUrl0' }
      & MaybeSignedUrl0_ShopUnsignedUrl0_Fragment
    )
   };

export type ShopLayoutItemProductFragment =
  | ShopLayoutItemProduct_ShopLayoutItemProductDetail0_Fragment
  | ShopLayoutItemProduct_ShopLayoutItemProductLink0_Fragment
;

export type GetShopProduct2QueryVariables = Exact<{
  input: ShopProduct2Input;
}>;


export type GetShopProduct2Query = { shopProduct2: (
    { __typename: 'ShopProduct2Response' }
    & GetShopProduct2ResponseFragment
  ) | null };

export type GetShopProduct2ResponseFragment = { __typename: 'ShopProduct2Response', product: (
    { __typename: 'ShopProduct2Product' }
    & GetShopProduct2ResponseProductFragment
  ) | null };

export type GetShopProduct2ResponseProductFragment = { __typename: 'ShopProduct2Product', upid: { __typename: 'ShopUpid', catalogId: string, productId: string, subsetId: string }, content: (
    { __typename: 'ShopProduct2ProductContent' }
    & GetShopProduct2ResponseProductContentFragment
  ), basePrices: Array<
    | (
      { __typename: 'UniversalShopProductAbsolutePrice0' }
      & ShopProductPrice_UniversalShopProductAbsolutePrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductDiscountedPrice0' }
      & ShopProductPrice_UniversalShopProductDiscountedPrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductDiscountedStartingFromPrice0' }
      & ShopProductPrice_UniversalShopProductDiscountedStartingFromPrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductStartingFromPrice0' }
      & ShopProductPrice_UniversalShopProductStartingFromPrice0_Fragment
    )
  >, commonAttributes: Array<(
    { __typename: 'ShopProduct2ProductCommonAttributeGroup' }
    & CommonAttributesGroup2Fragment
  )>, perItemAttributes: { __typename: 'ShopProduct2ProductPerItemAttributes', title: string | null, groups: Array<{ __typename: 'ShopProduct2ProductPerItemAttributeGroup', groupId: string, attributes: Array<
        | { __typename: 'ShopProductAttributeGroupMember2', attributeId: string }
        | { __typename: 'ShopProductAttributeRadioButton2', title: string | null, attributeId: string, unique: boolean | null, optional: boolean, frontendOnly: boolean | null, defaultValue: string | null, values: Array<{ __typename: 'ShopProductAttributeRadioButton2Value', title: string, subtitle: string | null, id: string, additionalInfo: Array<(
              { __typename: 'ShopAdditionalInfo0' }
              & ShopAdditionalInfo0Fragment
            )> | null }>, requiredVariants:
            | (
              { __typename: 'ShopRequiredVariantAndOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantOrOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
            )
           | null }
        | { __typename: 'ShopProductAttributeSelect2', title: string | null, attributeId: string, selectInputType: string | null, placeholder: string | null, unique: boolean | null, optional: boolean, frontendOnly: boolean | null, values: Array<{ __typename: 'ShopProductAttributeSelect2Value', title: string, id: string }>, requiredVariants:
            | (
              { __typename: 'ShopRequiredVariantAndOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantOrOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
            )
           | null }
        | { __typename: 'ShopProductAttributeTextInput2', title: string | null, attributeId: string, keyboardType: string | null, placeholder: string | null, autoCapitalize: string | null, unique: boolean | null, optional: boolean, frontendOnly: boolean | null, readQR: boolean | null, mask: { __typename: 'ShopInputMask0', type: string, format: string | null } | null, requiredVariants:
            | (
              { __typename: 'ShopRequiredVariantAndOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantOrOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
            )
           | null }
        | { __typename: 'ShopProductPerItemAttributeKeycard2', title: string | null, attributeId: string, keyboardType: string | null, placeholder: string | null, autoCapitalize: string | null, unique: boolean | null, optional: boolean, frontendOnly: boolean | null, readQR: boolean | null, image: (
            { __typename: 'ShopUniversalImageUrl0' }
            & UniversalShopImageFragment
          ) | null, mask: { __typename: 'ShopInputMask0', type: string, format: string | null } | null, requiredVariants:
            | (
              { __typename: 'ShopRequiredVariantAndOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
              & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
            )
            | (
              { __typename: 'ShopRequiredVariantOrOperator2' }
              & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
            )
           | null }
      > }> } | null, perItemAddons: Array<(
    { __typename: 'ShopProduct2PerItemAddonToggle' }
    & ShopPerItemAddonsFragment
  )> };

export type GetShopProduct2ResponseProductContentFragment = { __typename: 'ShopProduct2ProductContent', title: string, description: string | null, images: Array<(
    { __typename: 'ShopUniversalImageUrl0' }
    & UniversalShopImageFragment
  )> };

export type CommonAttributesGroup2Fragment = { __typename: 'ShopProduct2ProductCommonAttributeGroup', title: string | null, attributes: Array<
    | (
      { __typename: 'ShopProductAttributeDate2' }
      & CommonAttribute2_ShopProductAttributeDate2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeDateTime2' }
      & CommonAttribute2_ShopProductAttributeDateTime2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeDynamicCalendar2' }
      & CommonAttribute2_ShopProductAttributeDynamicCalendar2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeHiddenString2' }
      & CommonAttribute2_ShopProductAttributeHiddenString2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeHiddenTime2' }
      & CommonAttribute2_ShopProductAttributeHiddenTime2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeInfoBlockWithLink' }
      & CommonAttribute2_ShopProductAttributeInfoBlockWithLink_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeMultipleOptionsQuantity2' }
      & CommonAttribute2_ShopProductAttributeMultipleOptionsQuantity2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeNumberOfDays2' }
      & CommonAttribute2_ShopProductAttributeNumberOfDays2_Fragment
    )
    | (
      { __typename: 'ShopProductAttributeSelect2' }
      & CommonAttribute2_ShopProductAttributeSelect2_Fragment
    )
  > };

type CommonAttribute2_ShopProductAttributeDate2_Fragment = (
  { __typename: 'ShopProductAttributeDate2' }
  & CommonAttributeDate2Fragment
);

type CommonAttribute2_ShopProductAttributeDateTime2_Fragment = (
  { __typename: 'ShopProductAttributeDateTime2' }
  & CommonAttributeDateTime2Fragment
);

type CommonAttribute2_ShopProductAttributeDynamicCalendar2_Fragment = (
  { __typename: 'ShopProductAttributeDynamicCalendar2' }
  & CommonAttributeDynamicCalendar2Fragment
);

type CommonAttribute2_ShopProductAttributeHiddenString2_Fragment = (
  { __typename: 'ShopProductAttributeHiddenString2' }
  & CommonAttributeHiddenString2Fragment
);

type CommonAttribute2_ShopProductAttributeHiddenTime2_Fragment = (
  { __typename: 'ShopProductAttributeHiddenTime2' }
  & CommonAttributeHiddenTime2Fragment
);

type CommonAttribute2_ShopProductAttributeInfoBlockWithLink_Fragment = (
  { __typename: 'ShopProductAttributeInfoBlockWithLink' }
  & CommonAttributeInfoBlockWithLink2Fragment
);

type CommonAttribute2_ShopProductAttributeMultipleOptionsQuantity2_Fragment = (
  { __typename: 'ShopProductAttributeMultipleOptionsQuantity2' }
  & CommonAttributeMultipleOptionsQuantity2Fragment
);

type CommonAttribute2_ShopProductAttributeNumberOfDays2_Fragment = (
  { __typename: 'ShopProductAttributeNumberOfDays2' }
  & CommonAttributeNumberOfDays2Fragment
);

type CommonAttribute2_ShopProductAttributeSelect2_Fragment = (
  { __typename: 'ShopProductAttributeSelect2' }
  & CommonAttributeSelect2Fragment
);

export type CommonAttribute2Fragment =
  | CommonAttribute2_ShopProductAttributeDate2_Fragment
  | CommonAttribute2_ShopProductAttributeDateTime2_Fragment
  | CommonAttribute2_ShopProductAttributeDynamicCalendar2_Fragment
  | CommonAttribute2_ShopProductAttributeHiddenString2_Fragment
  | CommonAttribute2_ShopProductAttributeHiddenTime2_Fragment
  | CommonAttribute2_ShopProductAttributeInfoBlockWithLink_Fragment
  | CommonAttribute2_ShopProductAttributeMultipleOptionsQuantity2_Fragment
  | CommonAttribute2_ShopProductAttributeNumberOfDays2_Fragment
  | CommonAttribute2_ShopProductAttributeSelect2_Fragment
;

export type CommonAttributeDate2Fragment = { __typename: 'ShopProductAttributeDate2', title: string | null, attributeId: string, dateInputType: string | null, optional: boolean, requiredVariants:
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
    )
   | null, values: Array<{ __typename: 'ShopProductAttributeDate2Value', date: string }> };

export type CommonAttributeDynamicCalendar2Fragment = { __typename: 'ShopProductAttributeDynamicCalendar2', title: string | null, attributeId: string, maxConsecutiveDays: number | null, optional: boolean, requiredVariants:
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
    )
   | null, values: Array<{ __typename: 'ShopProductAttributeDate2Value', date: string }> };

export type CommonAttributeDateTime2Fragment = { __typename: 'ShopProductAttributeDateTime2', attributeId: string, title: string | null, optional: boolean, values: Array<{ __typename: 'ShopProductAttributeDateTime2Value', date: string, time: string }>, requiredVariants:
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
    )
   | null };

export type CommonAttributeHiddenTime2Fragment = { __typename: 'ShopProductAttributeHiddenTime2', attributeId: string, optional: boolean };

export type CommonAttributeMultipleOptionsQuantity2Fragment = { __typename: 'ShopProductAttributeMultipleOptionsQuantity2', attributeId: string, maxQuantityPerType: number | null, optional: boolean, values: Array<(
    { __typename: 'ShopProductAttributeMultipleOptionsQuantity2Option' }
    & CommonAttributeMultipleOptionsQuantityOption2Fragment
  )> };

export type CommonAttributeMultipleOptionsQuantityOption2Fragment = { __typename: 'ShopProductAttributeMultipleOptionsQuantity2Option', title: string, id: string, description: string | null, maxQuantityPerType: number | null, requiredVariants:
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
    )
   | null };

export type CommonAttributeSelect2Fragment = { __typename: 'ShopProductAttributeSelect2', attributeId: string, title: string | null, selectInputType: string | null, optional: boolean, values: Array<{ __typename: 'ShopProductAttributeSelect2Value', title: string, id: string, requiredVariants:
      | (
        { __typename: 'ShopRequiredVariantAndOperator2' }
        & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
      )
      | (
        { __typename: 'ShopRequiredVariantEqualComparator' }
        & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
      )
      | (
        { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
        & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
      )
      | (
        { __typename: 'ShopRequiredVariantOrOperator2' }
        & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
      )
     | null }> };

export type CommonAttributeInfoBlockWithLink2Fragment = { __typename: 'ShopProductAttributeInfoBlockWithLink', attributeId: string, header: string | null, linkText: string | null, text: string | null, optional: boolean, link:
    | (
      { __typename: 'ShopSignedUrl0' }
      & SignedUrl0Fragment
    )
    | (
      { __typename: 'ShopUnsignedUrl0' }
      & UnsignedUrl0Fragment
    )
  , requiredVariants:
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
    )
   | null };

export type CommonAttributeNumberOfDays2Fragment = { __typename: 'ShopProductAttributeNumberOfDays2', attributeId: string, optional: boolean };

export type CommonAttributeHiddenString2Fragment = { __typename: 'ShopProductAttributeHiddenString2', attributeId: string, value: string | null, optional: boolean };

export type ShopPerItemAddonsFragment = (
  { __typename: 'ShopProduct2PerItemAddonToggle' }
  & ShopProductPerItemAddonToggleFragment
);

export type ShopProductPerItemAddonToggleFragment = { __typename: 'ShopProduct2PerItemAddonToggle', addonId: string, description: string | null, title: string, type: string, value: boolean | null, price: Array<
    | (
      { __typename: 'UniversalShopProductAbsolutePrice0' }
      & ShopProductPrice_UniversalShopProductAbsolutePrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductDiscountedPrice0' }
      & ShopProductPrice_UniversalShopProductDiscountedPrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductDiscountedStartingFromPrice0' }
      & ShopProductPrice_UniversalShopProductDiscountedStartingFromPrice0_Fragment
    )
    | (
      { __typename: 'UniversalShopProductStartingFromPrice0' }
      & ShopProductPrice_UniversalShopProductStartingFromPrice0_Fragment
    )
  >, requiredVariants:
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
    )
   | null };

type ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantAndOperator2' }
  & ShopRequiredVariantAndOperatorFragment
);

type ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantEqualComparator' }
  & ShopRequiredVariantEqualComparatorFragment
);

type ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
  & ShopRequiredVariantGreaterOrEqualComparatorFragment
);

type ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantOrOperator2' }
  & ShopRequiredVariantOrOperatorFragment
);

export type ShopRequiredVariantExpressionFragment =
  | ShopRequiredVariantExpression_ShopRequiredVariantAndOperator2_Fragment
  | ShopRequiredVariantExpression_ShopRequiredVariantEqualComparator_Fragment
  | ShopRequiredVariantExpression_ShopRequiredVariantGreaterOrEqualComparator_Fragment
  | ShopRequiredVariantExpression_ShopRequiredVariantOrOperator2_Fragment
;

export type ShopRequiredVariantOrOperatorFragment = { __typename: 'ShopRequiredVariantOrOperator2', atLeastOneOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantOrOperator2_Fragment
    )
  > };

export type ShopRequiredVariantAndOperatorFragment = { __typename: 'ShopRequiredVariantAndOperator2', allOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantOperands1_ShopRequiredVariantOrOperator2_Fragment
    )
  > };

type ShopRequiredVariantOperands1_ShopRequiredVariantAndOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantAndOperator2', allOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantOrOperator2_Fragment
    )
  > }
  & ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment
);

type ShopRequiredVariantOperands1_ShopRequiredVariantEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantEqualComparator' }
  & ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment
);

type ShopRequiredVariantOperands1_ShopRequiredVariantGreaterOrEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
  & ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment
);

type ShopRequiredVariantOperands1_ShopRequiredVariantOrOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantOrOperator2', atLeastOneOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantOperands2_ShopRequiredVariantOrOperator2_Fragment
    )
  > }
  & ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment
);

export type ShopRequiredVariantOperands1Fragment =
  | ShopRequiredVariantOperands1_ShopRequiredVariantAndOperator2_Fragment
  | ShopRequiredVariantOperands1_ShopRequiredVariantEqualComparator_Fragment
  | ShopRequiredVariantOperands1_ShopRequiredVariantGreaterOrEqualComparator_Fragment
  | ShopRequiredVariantOperands1_ShopRequiredVariantOrOperator2_Fragment
;

type ShopRequiredVariantOperands2_ShopRequiredVariantAndOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantAndOperator2', allOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantOrOperator2_Fragment
    )
  > }
  & ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment
);

type ShopRequiredVariantOperands2_ShopRequiredVariantEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantEqualComparator' }
  & ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment
);

type ShopRequiredVariantOperands2_ShopRequiredVariantGreaterOrEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
  & ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment
);

type ShopRequiredVariantOperands2_ShopRequiredVariantOrOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantOrOperator2', atLeastOneOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantOperands3_ShopRequiredVariantOrOperator2_Fragment
    )
  > }
  & ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment
);

export type ShopRequiredVariantOperands2Fragment =
  | ShopRequiredVariantOperands2_ShopRequiredVariantAndOperator2_Fragment
  | ShopRequiredVariantOperands2_ShopRequiredVariantEqualComparator_Fragment
  | ShopRequiredVariantOperands2_ShopRequiredVariantGreaterOrEqualComparator_Fragment
  | ShopRequiredVariantOperands2_ShopRequiredVariantOrOperator2_Fragment
;

type ShopRequiredVariantOperands3_ShopRequiredVariantAndOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantAndOperator2', allOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment
    )
  > }
  & ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment
);

type ShopRequiredVariantOperands3_ShopRequiredVariantEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantEqualComparator' }
  & ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment
);

type ShopRequiredVariantOperands3_ShopRequiredVariantGreaterOrEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
  & ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment
);

type ShopRequiredVariantOperands3_ShopRequiredVariantOrOperator2_Fragment = (
  { __typename: 'ShopRequiredVariantOrOperator2', atLeastOneOf: Array<
    | (
      { __typename: 'ShopRequiredVariantAndOperator2' }
      & ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantEqualComparator' }
      & ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
      & ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment
    )
    | (
      { __typename: 'ShopRequiredVariantOrOperator2' }
      & ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment
    )
  > }
  & ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment
);

export type ShopRequiredVariantOperands3Fragment =
  | ShopRequiredVariantOperands3_ShopRequiredVariantAndOperator2_Fragment
  | ShopRequiredVariantOperands3_ShopRequiredVariantEqualComparator_Fragment
  | ShopRequiredVariantOperands3_ShopRequiredVariantGreaterOrEqualComparator_Fragment
  | ShopRequiredVariantOperands3_ShopRequiredVariantOrOperator2_Fragment
;

type ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment = { __typename: 'ShopRequiredVariantAndOperator2' };

type ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantEqualComparator' }
  & ShopRequiredVariantEqualComparatorFragment
);

type ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment = (
  { __typename: 'ShopRequiredVariantGreaterOrEqualComparator' }
  & ShopRequiredVariantGreaterOrEqualComparatorFragment
);

type ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment = { __typename: 'ShopRequiredVariantOrOperator2' };

export type ShopRequiredVariantComparatorFragment =
  | ShopRequiredVariantComparator_ShopRequiredVariantAndOperator2_Fragment
  | ShopRequiredVariantComparator_ShopRequiredVariantEqualComparator_Fragment
  | ShopRequiredVariantComparator_ShopRequiredVariantGreaterOrEqualComparator_Fragment
  | ShopRequiredVariantComparator_ShopRequiredVariantOrOperator2_Fragment
;

export type ShopRequiredVariantEqualComparatorFragment = { __typename: 'ShopRequiredVariantEqualComparator', attributeId: string, value: string };

export type ShopRequiredVariantGreaterOrEqualComparatorFragment = { __typename: 'ShopRequiredVariantGreaterOrEqualComparator', attributeId: string, value: string };

export type GetShopProductOffer3QueryVariables = Exact<{
  input: ShopProductOffer3Input;
}>;


export type GetShopProductOffer3Query = { shopProductOffer3: { __typename: 'ShopProductOffer3Response', prices: Array<
      | (
        { __typename: 'UniversalShopProductAbsolutePrice0' }
        & ShopProductPrice_UniversalShopProductAbsolutePrice0_Fragment
      )
      | (
        { __typename: 'UniversalShopProductDiscountedPrice0' }
        & ShopProductPrice_UniversalShopProductDiscountedPrice0_Fragment
      )
      | (
        { __typename: 'UniversalShopProductDiscountedStartingFromPrice0' }
        & ShopProductPrice_UniversalShopProductDiscountedStartingFromPrice0_Fragment
      )
      | (
        { __typename: 'UniversalShopProductStartingFromPrice0' }
        & ShopProductPrice_UniversalShopProductStartingFromPrice0_Fragment
      )
    > } | null };

type ShopProductPrice_UniversalShopProductAbsolutePrice0_Fragment = { __typename: 'UniversalShopProductAbsolutePrice0', amount: number, unit: (
    { __typename: 'UniversalShopProductPriceUnitCurrency0' }
    & ShopProductPriceUnitFragment
  ), additionalInfo: Array<(
    { __typename: 'ShopAdditionalInfo0' }
    & ShopAdditionalInfo0Fragment
  )> | null };

type ShopProductPrice_UniversalShopProductDiscountedPrice0_Fragment = { __typename: 'UniversalShopProductDiscountedPrice0', amount: number, originalAmount: number, unit: (
    { __typename: 'UniversalShopProductPriceUnitCurrency0' }
    & ShopProductPriceUnitFragment
  ), additionalInfo: Array<(
    { __typename: 'ShopAdditionalInfo0' }
    & ShopAdditionalInfo0Fragment
  )> | null };

type ShopProductPrice_UniversalShopProductDiscountedStartingFromPrice0_Fragment = { __typename: 'UniversalShopProductDiscountedStartingFromPrice0', startingFromAmount: number, originalStartingFromAmount: number, unit: (
    { __typename: 'UniversalShopProductPriceUnitCurrency0' }
    & ShopProductPriceUnitFragment
  ), additionalInfo: Array<(
    { __typename: 'ShopAdditionalInfo0' }
    & ShopAdditionalInfo0Fragment
  )> | null };

type ShopProductPrice_UniversalShopProductStartingFromPrice0_Fragment = { __typename: 'UniversalShopProductStartingFromPrice0', startingFromAmount: number, unit: (
    { __typename: 'UniversalShopProductPriceUnitCurrency0' }
    & ShopProductPriceUnitFragment
  ), additionalInfo: Array<(
    { __typename: 'ShopAdditionalInfo0' }
    & ShopAdditionalInfo0Fragment
  )> | null };

export type ShopProductPriceFragment =
  | ShopProductPrice_UniversalShopProductAbsolutePrice0_Fragment
  | ShopProductPrice_UniversalShopProductDiscountedPrice0_Fragment
  | ShopProductPrice_UniversalShopProductDiscountedStartingFromPrice0_Fragment
  | ShopProductPrice_UniversalShopProductStartingFromPrice0_Fragment
;

export type ShopProductPriceUnitFragment = { __typename: 'UniversalShopProductPriceUnitCurrency0', currency: string };

export type ShopAdditionalInfo0Fragment = { __typename: 'ShopAdditionalInfo0', title: string | null, message: string | null, placement: string | null, type: string | null, severity: ShopAdditionalInfoSeverity | null };

export type GetShopSignUrl0QueryVariables = Exact<{
  input: ShopSignUrl0Input;
}>;


export type GetShopSignUrl0Query = { shopSignUrl0: { __typename: 'ShopSignUrl0Response', signedUrl:
      | (
        { __typename: 'ShopSignedUrl0' }
        & MaybeSignedUrl0_ShopSignedUrl0_Fragment
      )
      | (
        { __typename: 'ShopUnsignedUrl0' }
        & MaybeSignedUrl0_ShopUnsignedUrl0_Fragment
      )
     } | null };

type MaybeSignedUrl0_ShopSignedUrl0_Fragment = (
  { __typename: 'ShopSignedUrl0' }
  & SignedUrl0Fragment
);

type MaybeSignedUrl0_ShopUnsignedUrl0_Fragment = (
  { __typename: 'ShopUnsignedUrl0' }
  & UnsignedUrl0Fragment
);

export type MaybeSignedUrl0Fragment =
  | MaybeSignedUrl0_ShopSignedUrl0_Fragment
  | MaybeSignedUrl0_ShopUnsignedUrl0_Fragment
;

export type SignedUrl0Fragment = { __typename: 'ShopSignedUrl0', url: string, expiresAt: string };

export type UnsignedUrl0Fragment = { __typename: 'ShopUnsignedUrl0', url: string };

const document = <Data, Variables>(...definitions: unknown[]) =>
  ({ kind: 'Document', definitions }) as unknown as TypedDocumentNode<Data, Variables>
const AuthCredentialsDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"AuthCredentials"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AuthCredentials"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"accessToken"}}]}}
const UserDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"User"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"User"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"phoneNumber"}},{"kind":"Field","name":{"kind":"Name","value":"languageCode"}},{"kind":"Field","name":{"kind":"Name","value":"displayName"}},{"kind":"Field","name":{"kind":"Name","value":"avatarUrl"}},{"kind":"Field","name":{"kind":"Name","value":"public"}},{"kind":"Field","name":{"kind":"Name","value":"aclRights"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"moduleName"}},{"kind":"Field","name":{"kind":"Name","value":"actions"}}]}},{"kind":"Field","name":{"kind":"Name","value":"privacyPolicyConsentStatus"}}]}}
const SelfDeclerationIntesrestsDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"SelfDeclerationIntesrests"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SelfDeclarationCategory"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"interests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"image"}}]}}]}}
const ExploreContentPlaceDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ExploreContentPlace"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentPlace"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"contentType"}},{"kind":"Field","name":{"kind":"Name","value":"title"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"summary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"description"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleMarkdown"}}]}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"lon"}},{"kind":"Field","name":{"kind":"Name","value":"lat"}},{"kind":"Field","name":{"kind":"Name","value":"alt"}}]}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"thumbnail"}},{"kind":"Field","name":{"kind":"Name","value":"medium"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"author"}}]}},{"kind":"Field","name":{"kind":"Name","value":"address"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"street"}},{"kind":"Field","name":{"kind":"Name","value":"zip"}},{"kind":"Field","name":{"kind":"Name","value":"district"}},{"kind":"Field","name":{"kind":"Name","value":"city"}},{"kind":"Field","name":{"kind":"Name","value":"country"}}]}},{"kind":"Field","name":{"kind":"Name","value":"phone1"}},{"kind":"Field","name":{"kind":"Name","value":"phone2"}},{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"website"}},{"kind":"Field","name":{"kind":"Name","value":"primaryCategory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PrimaryCategory"}}]}},{"kind":"Field","name":{"kind":"Name","value":"categories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PrimaryCategory"}}]}},{"kind":"Field","name":{"kind":"Name","value":"tags"}},{"kind":"Field","name":{"kind":"Name","value":"localizedTags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"text"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"openTimes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"main"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ExploreContentOpenTimeDay"}}]}},{"kind":"Field","name":{"kind":"Name","value":"ranges"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startDate"}},{"kind":"Field","name":{"kind":"Name","value":"endDate"}},{"kind":"Field","name":{"kind":"Name","value":"days"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ExploreContentOpenTimeDay"}}]}},{"kind":"Field","name":{"kind":"Name","value":"comment"}},{"kind":"Field","name":{"kind":"Name","value":"localizedComment"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleMarkdown"}}]}},{"kind":"Field","name":{"kind":"Name","value":"closed"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"searchKeywords"}},{"kind":"Field","name":{"kind":"Name","value":"socialMedia"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"twitter"}},{"kind":"Field","name":{"kind":"Name","value":"facebook"}},{"kind":"Field","name":{"kind":"Name","value":"youtube"}},{"kind":"Field","name":{"kind":"Name","value":"flickr"}},{"kind":"Field","name":{"kind":"Name","value":"wikipedia"}},{"kind":"Field","name":{"kind":"Name","value":"instagram"}}]}}]}}
const ExploreContentRouteDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ExploreContentRoute"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentRoute"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ascent"}},{"kind":"Field","name":{"kind":"Name","value":"descent"}},{"kind":"Field","name":{"kind":"Name","value":"distance"}},{"kind":"Field","name":{"kind":"Name","value":"duration"}},{"kind":"Field","name":{"kind":"Name","value":"maxAltitude"}},{"kind":"Field","name":{"kind":"Name","value":"minAltitude"}},{"kind":"Field","name":{"kind":"Name","value":"difficulty"}},{"kind":"Field","name":{"kind":"Name","value":"stamina"}},{"kind":"Field","name":{"kind":"Name","value":"landscape"}},{"kind":"Field","name":{"kind":"Name","value":"qualityOfExperience"}},{"kind":"Field","name":{"kind":"Name","value":"technique"}},{"kind":"Field","name":{"kind":"Name","value":"loop"}},{"kind":"Field","name":{"kind":"Name","value":"season"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"jan"}},{"kind":"Field","name":{"kind":"Name","value":"feb"}},{"kind":"Field","name":{"kind":"Name","value":"mar"}},{"kind":"Field","name":{"kind":"Name","value":"apr"}},{"kind":"Field","name":{"kind":"Name","value":"may"}},{"kind":"Field","name":{"kind":"Name","value":"jun"}},{"kind":"Field","name":{"kind":"Name","value":"jul"}},{"kind":"Field","name":{"kind":"Name","value":"aug"}},{"kind":"Field","name":{"kind":"Name","value":"sep"}},{"kind":"Field","name":{"kind":"Name","value":"oct"}},{"kind":"Field","name":{"kind":"Name","value":"nov"}},{"kind":"Field","name":{"kind":"Name","value":"dec"}}]}},{"kind":"Field","name":{"kind":"Name","value":"startDescription"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"gettingThere"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"parking"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"directions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"safetyGuidelines"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"equipment"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"tip"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"additionalInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"destination"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"publicTransit"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"icon"}},{"kind":"Field","name":{"kind":"Name","value":"feature"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"line"}},{"kind":"Field","name":{"kind":"Name","value":"simplifiedLine"}},{"kind":"Field","name":{"kind":"Name","value":"center"}},{"kind":"Field","name":{"kind":"Name","value":"northEast"}},{"kind":"Field","name":{"kind":"Name","value":"southWest"}},{"kind":"Field","name":{"kind":"Name","value":"start"}},{"kind":"Field","name":{"kind":"Name","value":"end"}}]}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"communes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}}]}}]}}
const ExploreContentOpenTimeDayDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ExploreContentOpenTimeDay"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentOpenTimeDay"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ISOWeekday"}},{"kind":"Field","name":{"kind":"Name","value":"times"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"from"}},{"kind":"Field","name":{"kind":"Name","value":"to"}}]}},{"kind":"Field","name":{"kind":"Name","value":"comment"}},{"kind":"Field","name":{"kind":"Name","value":"localizedComment"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleMarkdown"}}]}},{"kind":"Field","name":{"kind":"Name","value":"closed"}}]}}
const PrimaryCategoryDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"PrimaryCategory"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"PrimaryCategory"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}}]}}
const LocaleStringDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"LocaleString"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LocaleString"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"en"}},{"kind":"Field","name":{"kind":"Name","value":"de"}}]}}
const LocaleMarkdownDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"LocaleMarkdown"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LocaleMarkdown"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"en"}},{"kind":"Field","name":{"kind":"Name","value":"de"}}]}}
const ContentLiveLandingLayoutDataDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveLandingLayoutData"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayout"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutLakeData"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"lakes"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveLakeData"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutEntryCountConfig"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"entryCount"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveEntryCount"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutLiveSummary"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"summary"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveSummaryData"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutSlopeMapId"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"slopeMap"},"name":{"kind":"Name","value":"data"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutWeatherForecast"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"weatherForecast"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherForecast"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutWebcamCategoryGroup"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"webcamGroup"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWebcamCategoryGroup"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutSnowReport"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"snowReport"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveSnowReport"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutLiveResortSummary"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"resortSummaries"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveResortSummaryData"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLandingLayoutSlopeMapCarousel"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","alias":{"kind":"Name","value":"carouselData"},"name":{"kind":"Name","value":"data"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"slopeMapCarousel"}},{"kind":"Field","name":{"kind":"Name","value":"terrainMapCarousel"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveTerrainMapCarouselItem"}}]}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"quickAccessHeaderId"}}]}}
const ContentLiveLakeDataDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveLakeData"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLakeData"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"icon"}},{"kind":"Field","name":{"kind":"Name","value":"entries"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"temperature"}}]}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}
const ContentLiveEntryCountDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveEntryCount"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveEntryCount"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"chartConfig"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"chartCalculation"}},{"kind":"Field","name":{"kind":"Name","value":"chartCalculationTotalValue"}},{"kind":"Field","name":{"kind":"Name","value":"chartEntries"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"color"}},{"kind":"Field","name":{"kind":"Name","value":"entryCount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"_updatedAt"}}]}}]}}]}}]}}
const ContentLiveSummaryDataDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveSummaryData"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSummaryData"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"linkUrl"}},{"kind":"Field","name":{"kind":"Name","value":"linkText"}},{"kind":"Field","name":{"kind":"Name","value":"_updatedAt"}},{"kind":"Field","name":{"kind":"Name","value":"stats"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"subtitle"}},{"kind":"Field","name":{"kind":"Name","value":"deepLinkUrl"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSummaryStatOpenStatus"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"open"}},{"kind":"Field","name":{"kind":"Name","value":"pending"}},{"kind":"Field","name":{"kind":"Name","value":"closed"}},{"kind":"Field","name":{"kind":"Name","value":"nonOperational"}},{"kind":"Field","name":{"kind":"Name","value":"icon"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSummaryStatSnowDepth"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"snowDepthIconUrl"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSummaryStatWeather"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"weatherCode"}}]}}]}}]}}
const ContentLiveWeatherForecastDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveWeatherForecast"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveWeatherForecast"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alt"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"days"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"date"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"minTemp"}},{"kind":"Field","name":{"kind":"Name","value":"maxTemp"}},{"kind":"Field","name":{"kind":"Name","value":"precipInMm"}},{"kind":"Field","name":{"kind":"Name","value":"snowFallInCm"}},{"kind":"Field","name":{"kind":"Name","value":"hourForecasts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"temp"}},{"kind":"Field","name":{"kind":"Name","value":"precipInMm"}},{"kind":"Field","name":{"kind":"Name","value":"snowFallInCm"}}]}},{"kind":"Field","name":{"kind":"Name","value":"threeHourForecasts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"hourFrom"}},{"kind":"Field","name":{"kind":"Name","value":"hourTo"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"windDirDegree"}},{"kind":"Field","name":{"kind":"Name","value":"windSpeed"}}]}}]}}]}}
const ContentLiveWebcamCategoryGroupDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveWebcamCategoryGroup"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveWebcamCategoryGroup"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"webcams"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWebcam"}}]}},{"kind":"Field","name":{"kind":"Name","value":"categories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}
const ContentLiveWebcamDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveWebcam"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveWebcam"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"featured"}},{"kind":"Field","name":{"kind":"Name","value":"categoryId"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"thumbnail"}},{"kind":"Field","name":{"kind":"Name","value":"medium"}}]}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alt"}}]}}]}}
const ContentLiveSnowReportDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveSnowReport"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSnowReport"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"summary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"lastSnowFall"}},{"kind":"Field","name":{"kind":"Name","value":"avalancheRisk"}},{"kind":"Field","name":{"kind":"Name","value":"_updatedAt"}}]}},{"kind":"Field","name":{"kind":"Name","value":"reports"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"icon"}},{"kind":"Field","name":{"kind":"Name","value":"baseDepth"}},{"kind":"Field","name":{"kind":"Name","value":"newSnow"}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}]}}
const ContentLiveResortSummaryDataDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveResortSummaryData"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveResortSummaryData"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"summary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveSummaryData"}}]}},{"kind":"Field","name":{"kind":"Name","value":"livePageReference"}},{"kind":"Field","name":{"kind":"Name","value":"webcams"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWebcam"}}]}}]}}
const ContentLiveTerrainMapCarouselItemDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveTerrainMapCarouselItem"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveTerrainMapCarouselItem"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"terrainImage"}},{"kind":"Field","name":{"kind":"Name","value":"deeplinkUrl"}}]}}
const ContentLiveSlopeMapConfigDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveSlopeMapConfig"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSlopeMapConfig"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"_updatedAt"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"imageHeight"}},{"kind":"Field","name":{"kind":"Name","value":"imageWidth"}},{"kind":"Field","name":{"kind":"Name","value":"svgLeftOffset"}},{"kind":"Field","name":{"kind":"Name","value":"svgTopOffset"}},{"kind":"Field","name":{"kind":"Name","value":"labels"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"x"}},{"kind":"Field","name":{"kind":"Name","value":"y"}},{"kind":"Field","name":{"kind":"Name","value":"width"}},{"kind":"Field","name":{"kind":"Name","value":"hasBorder"}},{"kind":"Field","name":{"kind":"Name","value":"hidden"}}]}},{"kind":"Field","name":{"kind":"Name","value":"trailColors"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"color"}}]}},{"kind":"Field","name":{"kind":"Name","value":"trailImages"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"image"}}]}},{"kind":"Field","name":{"kind":"Name","value":"toggleBarButtons"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"icon"}},{"kind":"Field","name":{"kind":"Name","value":"iconSize"}},{"kind":"Field","name":{"kind":"Name","value":"action"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSlopeMapToggleBarButtonDeepLinkAction"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"deepLinkUrl"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSlopeMapToggleBarButtonTrailTypeAction"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"trailTypes"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSlopeMapToggleBarButtonLiftsAction"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"active"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSlopeMapToggleBarButtonLabelsAction"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"active"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveSlopeMapToggleBarButtonWebcamsAction"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"active"}},{"kind":"Field","name":{"kind":"Name","value":"categoryIds"}}]}}]}}]}}]}}
const ContentLiveLiftOrTrailSvgDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveLiftOrTrailSvg"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveLiftOrTrailSvg"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"height"}},{"kind":"Field","name":{"kind":"Name","value":"path"}},{"kind":"Field","name":{"kind":"Name","value":"width"}},{"kind":"Field","name":{"kind":"Name","value":"x"}},{"kind":"Field","name":{"kind":"Name","value":"y"}}]}}
const ContentLiveWeatherNowDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ContentLiveWeatherNow"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentLiveWeatherNow"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"_updatedAt"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"summary"}},{"kind":"Field","name":{"kind":"Name","value":"locations"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"locationId"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"tempCelsius"}},{"kind":"Field","name":{"kind":"Name","value":"windDirection"}},{"kind":"Field","name":{"kind":"Name","value":"windSpeedMax"}},{"kind":"Field","name":{"kind":"Name","value":"windSpeedMin"}}]}}]}}
const MembershipProgramDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipProgram"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipProgram"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"shortDescription"}},{"kind":"Field","name":{"kind":"Name","value":"programLandingDetail"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"landingTitle"}},{"kind":"Field","name":{"kind":"Name","value":"landingDescription"}}]}},{"kind":"Field","name":{"kind":"Name","value":"memberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipDefinition"}}]}},{"kind":"Field","name":{"kind":"Name","value":"icon"}},{"kind":"Field","name":{"kind":"Name","value":"priority"}},{"kind":"Field","name":{"kind":"Name","value":"multipleActiveMembershipsAllowed"}}]}}
const MembershipDefinitionDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipDefinition"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipDefinition"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"submissionType"}},{"kind":"Field","name":{"kind":"Name","value":"tags"}},{"kind":"Field","name":{"kind":"Name","value":"cardImage"}},{"kind":"Field","name":{"kind":"Name","value":"disabledCardImage"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveInactiveStateDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipActiveTitle"}},{"kind":"Field","name":{"kind":"Name","value":"membershipInactiveTitle"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveDescription"}},{"kind":"Field","name":{"kind":"Name","value":"membershipInactiveDescription"}}]}},{"kind":"Field","name":{"kind":"Name","value":"codeInputContent"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"enterCodeTitle"}},{"kind":"Field","name":{"kind":"Name","value":"enterCodeDescription"}},{"kind":"Field","name":{"kind":"Name","value":"codeInputFieldLabel"}},{"kind":"Field","name":{"kind":"Name","value":"codeInputFieldPlaceholder"}},{"kind":"Field","name":{"kind":"Name","value":"qrCodeScanInfographicImage"}},{"kind":"Field","name":{"kind":"Name","value":"enterCodeHelpText"}},{"kind":"Field","name":{"kind":"Name","value":"inputFieldsTitle"}},{"kind":"Field","name":{"kind":"Name","value":"inputFieldsDescription"}}]}},{"kind":"Field","name":{"kind":"Name","value":"dateRange"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"minimumDate"}},{"kind":"Field","name":{"kind":"Name","value":"maximumDate"}},{"kind":"Field","name":{"kind":"Name","value":"maximumConsecutiveDays"}},{"kind":"Field","name":{"kind":"Name","value":"calendarPrompt"}},{"kind":"Field","name":{"kind":"Name","value":"initialStartDate"}},{"kind":"Field","name":{"kind":"Name","value":"initialEndDate"}}]}},{"kind":"Field","name":{"kind":"Name","value":"inputFields"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShortTextParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"initialStringValue"}},{"kind":"Field","name":{"kind":"Name","value":"autoCapitalize"}},{"kind":"Field","name":{"kind":"Name","value":"maximumLength"}},{"kind":"Field","name":{"kind":"Name","value":"autofill"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"IntegerParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"initialIntegerValue"}},{"kind":"Field","name":{"kind":"Name","value":"minimum"}},{"kind":"Field","name":{"kind":"Name","value":"maximum"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SingleChoiceParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"label"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LongTextParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"initialStringValue"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"BooleanParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"DateRangeParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"minimumDate"}},{"kind":"Field","name":{"kind":"Name","value":"maximumDate"}},{"kind":"Field","name":{"kind":"Name","value":"maximumConsecutiveDays"}},{"kind":"Field","name":{"kind":"Name","value":"calendarPrompt"}},{"kind":"Field","name":{"kind":"Name","value":"initialStartDate"}},{"kind":"Field","name":{"kind":"Name","value":"initialEndDate"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"DecimalParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"initialDecimalValue"}},{"kind":"Field","name":{"kind":"Name","value":"minimumDecimal"}},{"kind":"Field","name":{"kind":"Name","value":"maximumDecimal"}},{"kind":"Field","name":{"kind":"Name","value":"baseUnitLabel"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LocationParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"validationErrorMessage"}},{"kind":"Field","name":{"kind":"Name","value":"allowedRegions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"polygon"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"PhoneNumberParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"initialStringValue"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"EmailAddressParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"initialStringValue"}},{"kind":"Field","name":{"kind":"Name","value":"autofill"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ImageParameter"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"required"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"subText"}},{"kind":"Field","name":{"kind":"Name","value":"maxHeight"}},{"kind":"Field","name":{"kind":"Name","value":"maxWidth"}}]}}]}}]}}
const MembershipUserMembershipDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipUserMembership"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipUserMembership"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"membershipNumber"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"source"}},{"kind":"Field","name":{"kind":"Name","value":"startDate"}},{"kind":"Field","name":{"kind":"Name","value":"endDate"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"membershipDefinition"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"tags"}},{"kind":"Field","name":{"kind":"Name","value":"submissionType"}},{"kind":"Field","name":{"kind":"Name","value":"cardImage"}},{"kind":"Field","name":{"kind":"Name","value":"disabledCardImage"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveInactiveStateDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipActiveTitle"}},{"kind":"Field","name":{"kind":"Name","value":"membershipInactiveTitle"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveDescription"}},{"kind":"Field","name":{"kind":"Name","value":"membershipInactiveDescription"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"inputData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"StringUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"stringValue"},"name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipIntegerUserInput"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"FloatUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"floatValue"},"name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"DateRangeUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"startDate"}},{"kind":"Field","name":{"kind":"Name","value":"endDate"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"BooleanUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"booleanValue"},"name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LocationUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"latitude"}},{"kind":"Field","name":{"kind":"Name","value":"longitude"}}]}}]}}]}}
const MembershipIntegerUserInputDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipIntegerUserInput"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"IntegerUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","alias":{"kind":"Name","value":"integerValue"},"name":{"kind":"Name","value":"value"}}]}}
const MembershipErrorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipError"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipError"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}
const MembershipApplicationDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipApplication"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipApplication"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"applicationNumber"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"membershipDefinition"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"cardImage"}},{"kind":"Field","name":{"kind":"Name","value":"disabledCardImage"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveInactiveStateDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipInactiveTitle"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveTitle"}},{"kind":"Field","name":{"kind":"Name","value":"membershipInactiveDescription"}},{"kind":"Field","name":{"kind":"Name","value":"membershipActiveDescription"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"reviews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"reason"}},{"kind":"Field","name":{"kind":"Name","value":"reviewedBy"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}}]}}]}}
const MembershipApplicationDetailsDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipApplicationDetails"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipApplication"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"applicationNumber"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"membershipDefinition"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}}]}},{"kind":"Field","name":{"kind":"Name","value":"applicationData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"StringUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"reviews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"reason"}},{"kind":"Field","name":{"kind":"Name","value":"reviewedBy"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}}]}},{"kind":"Field","name":{"kind":"Name","value":"reviewReason"}}]}}
const MembershipOfferDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipOffer"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipOffer"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"summary"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"availability"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"dateFrom"}},{"kind":"Field","name":{"kind":"Name","value":"dateTo"}}]}},{"kind":"Field","name":{"kind":"Name","value":"availabilityWeekDays"}},{"kind":"Field","name":{"kind":"Name","value":"categories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"id"}}]}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"medium"}},{"kind":"Field","name":{"kind":"Name","value":"thumbnail"}}]}},{"kind":"Field","name":{"kind":"Name","value":"searchKeywords"}},{"kind":"Field","name":{"kind":"Name","value":"deepLinkUrl"}},{"kind":"Field","name":{"kind":"Name","value":"poi"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"lat"}},{"kind":"Field","name":{"kind":"Name","value":"lng"}},{"kind":"Field","name":{"kind":"Name","value":"alt"}}]}},{"kind":"Field","name":{"kind":"Name","value":"address"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"street"}},{"kind":"Field","name":{"kind":"Name","value":"zip"}},{"kind":"Field","name":{"kind":"Name","value":"city"}},{"kind":"Field","name":{"kind":"Name","value":"district"}},{"kind":"Field","name":{"kind":"Name","value":"country"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"provider"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"phone1"}},{"kind":"Field","name":{"kind":"Name","value":"website"}},{"kind":"Field","name":{"kind":"Name","value":"email"}}]}},{"kind":"Field","name":{"kind":"Name","value":"claimFrequency"}},{"kind":"Field","name":{"kind":"Name","value":"termsAndConditions"}}]}}
const MembershipClaimedOfferTimesDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipClaimedOfferTimes"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimedOffer"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}}]}}
const MembershipClaimedOfferListDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipClaimedOfferList"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimedOffer"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"offer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"thumbnail"}}]}}]}}]}}
const MembershipClaimedOfferListV2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipClaimedOfferListV2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimedOfferV2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"offerId"}},{"kind":"Field","name":{"kind":"Name","value":"offerTitle"}},{"kind":"Field","name":{"kind":"Name","value":"offerRedemptionTimeLimitInMinutes"}},{"kind":"Field","name":{"kind":"Name","value":"offerStatus"}}]}}
const MembershipClaimOfferPreviewDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipClaimOfferPreview"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimOfferPreview"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"eligibleMembershipId"}},{"kind":"Field","name":{"kind":"Name","value":"providersWithOffers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"provider"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"Field","name":{"kind":"Name","value":"offers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}]}}
const MembershipClaimedOfferExtendedDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipClaimedOfferExtended"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimedOfferExtended"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"offer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"Field","name":{"kind":"Name","value":"inputData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"IntegerUserInput"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"activationCode"}},{"kind":"Field","name":{"kind":"Name","value":"userEmail"}}]}}
const MembershipOfferAlreadyClaimedErrorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MembershipOfferAlreadyClaimedError"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipOfferAlreadyClaimedError"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"offerId"}},{"kind":"Field","name":{"kind":"Name","value":"lastClaimed"}},{"kind":"Field","name":{"kind":"Name","value":"frequency"}}]}}
const ShopPartyDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopParty"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopParty"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"dateOfBirth"}},{"kind":"Field","name":{"kind":"Name","value":"additionalData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"displayName"}}]}}]}}
const ShopValidationFailureDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopValidationFailure"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopValidationFailure"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"context"}},{"kind":"Field","name":{"kind":"Name","value":"additionalInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAdditionalInfo0"}}]}}]}}
const ShopCartDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopCart"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCart"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cartItemId"}},{"kind":"Field","name":{"kind":"Name","value":"upid"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"catalogId"}},{"kind":"Field","name":{"kind":"Name","value":"productId"}},{"kind":"Field","name":{"kind":"Name","value":"subsetId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"UniversalShopImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"attributes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCartItem0DateAttribute"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"dates"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCartItem0PersonAttribute"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCartItem0KeycardAttribute"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"keycard"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"addons"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCartItem0NamePriceAddon"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"price"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"unit"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPriceUnit"}}]}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"originalPrice"}},{"kind":"Field","name":{"kind":"Name","value":"totalPrice"}},{"kind":"Field","name":{"kind":"Name","value":"shipping"}},{"kind":"Field","name":{"kind":"Name","value":"discount"}},{"kind":"Field","name":{"kind":"Name","value":"totalDiscount"}},{"kind":"Field","name":{"kind":"Name","value":"discountDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}},{"kind":"Field","name":{"kind":"Name","value":"expirationDate"}}]}},{"kind":"Field","name":{"kind":"Name","value":"defaultTotal"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}},{"kind":"Field","name":{"kind":"Name","value":"shipping"}}]}}
const ShopGeneralTermsAndConditionsDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopGeneralTermsAndConditions"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopGetGeneralTermsAndConditionsForCart0Response"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"link"}}]}}
const ShopCreditCardDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopCreditCard"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCreditCard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"last4"}},{"kind":"Field","name":{"kind":"Name","value":"brand"}},{"kind":"Field","name":{"kind":"Name","value":"expYear"}},{"kind":"Field","name":{"kind":"Name","value":"expMonth"}},{"kind":"Field","name":{"kind":"Name","value":"expired"}},{"kind":"Field","name":{"kind":"Name","value":"default"}}]}}
const ShopAddressDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopAddress"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopAddress"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"addressLines"}},{"kind":"Field","name":{"kind":"Name","value":"postalCode"}},{"kind":"Field","name":{"kind":"Name","value":"city"}},{"kind":"Field","name":{"kind":"Name","value":"countryCode"}},{"kind":"Field","name":{"kind":"Name","value":"phone"}},{"kind":"Field","name":{"kind":"Name","value":"company"}},{"kind":"Field","name":{"kind":"Name","value":"isDefault"}}]}}
const ShopOrderProductDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopOrderProduct"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopOrderProduct0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"discount"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}},{"kind":"Field","name":{"kind":"Name","value":"serviceType"}},{"kind":"Field","name":{"kind":"Name","value":"orderId"}},{"kind":"Field","name":{"kind":"Name","value":"transactionId"}},{"kind":"Field","name":{"kind":"Name","value":"purchaseTime"}},{"kind":"Field","name":{"kind":"Name","value":"validity"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"timestamp"}},{"kind":"Field","name":{"kind":"Name","value":"datetimeRange"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"start"}},{"kind":"Field","name":{"kind":"Name","value":"end"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"claim"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ticketCodes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopOrderClaimCode"}}]}},{"kind":"Field","name":{"kind":"Name","value":"collectionCodes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopOrderClaimCode"}}]}},{"kind":"Field","name":{"kind":"Name","value":"claimDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"KeyProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"keys"}},{"kind":"Field","name":{"kind":"Name","value":"label"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NameProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"TicketProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"tickets"}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"productOrderDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NameProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NumberProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"number"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"DateRangeProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"from"}},{"kind":"Field","name":{"kind":"Name","value":"to"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"DateProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"date"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"KeyProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"keys"}},{"kind":"Field","name":{"kind":"Name","value":"label"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"TicketProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"tickets"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"TextProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"text"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"TimeProductOrderDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"time"}}]}}]}}]}}
const ShopOrderClaimCodeDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopOrderClaimCode"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopOrderProductClaimCode0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"format"}},{"kind":"Field","name":{"kind":"Name","value":"guest"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"dateOfBirth"}},{"kind":"Field","name":{"kind":"Name","value":"keycard"}}]}},{"kind":"Field","name":{"kind":"Name","value":"codeInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopOrderDetailsClaimCodeInfo"}}]}}]}}
const ShopOrderDetailsClaimCodeInfoDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopOrderDetailsClaimCodeInfo"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopOrderProductClaimCodeInfo0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"text"}}]}}
const GetShopContentsResponseDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetShopContentsResponse"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopContentsResponse"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"root"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopContentsResponseShopContentsItem"}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopContentsResponseShopContentsItem"}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopContentsResponseShopContentsItem"}}]}}]}}]}}]}}
const GetShopContentsResponseShopContentsItemDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetShopContentsResponseShopContentsItem"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopContentsItem"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sectionId"}},{"kind":"Field","name":{"kind":"Name","value":"categoryId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"summary"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"UniversalShopImage"}}]}}]}}
const UniversalShopImageDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"UniversalShopImage"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopUniversalImage0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopUniversalImageUrl0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}}
const GetShopSectionsResponseDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetShopSectionsResponse"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopSectionResponse"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sectionId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"layouts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopCategoriesWithProductsLayout"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"categories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"categoryId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"productIds"}}]}},{"kind":"Field","name":{"kind":"Name","value":"products"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopLayoutItemProduct"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductsLayout"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"products"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopLayoutItemProduct"}}]}},{"kind":"Field","name":{"kind":"Name","value":"itemProductsListType"}},{"kind":"Field","name":{"kind":"Name","value":"categoryTitle"}}]}}]}}]}}
const ShopLayoutItemProductDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopLayoutItemProduct"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopLayoutItemProduct"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopLayoutItemProductDetail0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"upid"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"catalogId"}},{"kind":"Field","name":{"kind":"Name","value":"productId"}},{"kind":"Field","name":{"kind":"Name","value":"subsetId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"shortDescription"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"UniversalShopImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"basePrices"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPrice"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopLayoutItemProductLink0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"upid"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"catalogId"}},{"kind":"Field","name":{"kind":"Name","value":"productId"}},{"kind":"Field","name":{"kind":"Name","value":"subsetId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"shortDescription"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"UniversalShopImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"url"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MaybeSignedUrl0"}}]}}]}}]}}
const GetShopProduct2ResponseDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetShopProduct2Response"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2Response"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"product"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopProduct2ResponseProduct"}}]}}]}}
const GetShopProduct2ResponseProductDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetShopProduct2ResponseProduct"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2Product"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"upid"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"catalogId"}},{"kind":"Field","name":{"kind":"Name","value":"productId"}},{"kind":"Field","name":{"kind":"Name","value":"subsetId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"content"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopProduct2ResponseProductContent"}}]}},{"kind":"Field","name":{"kind":"Name","value":"basePrices"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPrice"}}]}},{"kind":"Field","name":{"kind":"Name","value":"commonAttributes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributesGroup2"}}]}},{"kind":"Field","name":{"kind":"Name","value":"perItemAttributes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"groups"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"groupId"}},{"kind":"Field","name":{"kind":"Name","value":"attributes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeGroupMember2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeRadioButton2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"unique"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}},{"kind":"Field","name":{"kind":"Name","value":"frontendOnly"}},{"kind":"Field","name":{"kind":"Name","value":"defaultValue"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"subtitle"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"additionalInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAdditionalInfo0"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeTextInput2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"keyboardType"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"autoCapitalize"}},{"kind":"Field","name":{"kind":"Name","value":"unique"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}},{"kind":"Field","name":{"kind":"Name","value":"frontendOnly"}},{"kind":"Field","name":{"kind":"Name","value":"readQR"}},{"kind":"Field","name":{"kind":"Name","value":"mask"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopInputMask0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"format"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeSelect2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"selectInputType"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"unique"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}},{"kind":"Field","name":{"kind":"Name","value":"frontendOnly"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"id"}}]}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductPerItemAttributeKeycard2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"keyboardType"}},{"kind":"Field","name":{"kind":"Name","value":"placeholder"}},{"kind":"Field","name":{"kind":"Name","value":"autoCapitalize"}},{"kind":"Field","name":{"kind":"Name","value":"unique"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"UniversalShopImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"optional"}},{"kind":"Field","name":{"kind":"Name","value":"frontendOnly"}},{"kind":"Field","name":{"kind":"Name","value":"readQR"}},{"kind":"Field","name":{"kind":"Name","value":"mask"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopInputMask0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"format"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"perItemAddons"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopPerItemAddons"}}]}}]}}
const GetShopProduct2ResponseProductContentDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetShopProduct2ResponseProductContent"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2ProductContent"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"UniversalShopImage"}}]}}]}}
const CommonAttributesGroup2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributesGroup2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2ProductCommonAttributeGroup"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttribute2"}}]}}]}}
const CommonAttribute2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttribute2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2ProductCommonAttribute"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeDate2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeDynamicCalendar2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeDateTime2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeHiddenTime2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeMultipleOptionsQuantity2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeSelect2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeInfoBlockWithLink2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeNumberOfDays2"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeHiddenString2"}}]}}
const CommonAttributeDate2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeDate2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeDate2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"dateInputType"}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"date"}}]}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeDynamicCalendar2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeDynamicCalendar2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeDynamicCalendar2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"maxConsecutiveDays"}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"date"}}]}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeDateTime2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeDateTime2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeDateTime2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"date"}},{"kind":"Field","name":{"kind":"Name","value":"time"}}]}},{"kind":"Field","name":{"kind":"Name","value":"optional"}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}}
const CommonAttributeHiddenTime2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeHiddenTime2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeHiddenTime2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeMultipleOptionsQuantity2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeMultipleOptionsQuantity2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeMultipleOptionsQuantity2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"maxQuantityPerType"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CommonAttributeMultipleOptionsQuantityOption2"}}]}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeMultipleOptionsQuantityOption2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeMultipleOptionsQuantityOption2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeMultipleOptionsQuantity2Option"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"maxQuantityPerType"}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}}
const CommonAttributeSelect2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeSelect2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeSelect2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"selectInputType"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeInfoBlockWithLink2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeInfoBlockWithLink2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeInfoBlockWithLink"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"header"}},{"kind":"Field","name":{"kind":"Name","value":"link"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"SignedUrl0"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"UnsignedUrl0"}}]}},{"kind":"Field","name":{"kind":"Name","value":"linkText"}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}},{"kind":"Field","name":{"kind":"Name","value":"text"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeNumberOfDays2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeNumberOfDays2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeNumberOfDays2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const CommonAttributeHiddenString2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"CommonAttributeHiddenString2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductAttributeHiddenString2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"optional"}}]}}
const ShopPerItemAddonsDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopPerItemAddons"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2PerItemAddon"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2PerItemAddonToggle"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPerItemAddonToggle"}}]}}]}}
const ShopProductPerItemAddonToggleDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopProductPerItemAddonToggle"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2PerItemAddonToggle"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addonId"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"price"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPrice"}}]}},{"kind":"Field","name":{"kind":"Name","value":"requiredVariants"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantExpression"}}]}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}
const ShopRequiredVariantExpressionDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantExpression"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantExpression2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOrOperator"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantAndOperator"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantEqualComparator"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantGreaterOrEqualComparator"}}]}}
const ShopRequiredVariantOrOperatorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantOrOperator"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantOrOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"atLeastOneOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOperands1"}}]}}]}}
const ShopRequiredVariantAndOperatorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantAndOperator"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantAndOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"allOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOperands1"}}]}}]}}
const ShopRequiredVariantOperands1Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantOperands1"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantExpression2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantComparator"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantAndOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"allOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOperands2"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantOrOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"atLeastOneOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOperands2"}}]}}]}}]}}
const ShopRequiredVariantOperands2Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantOperands2"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantExpression2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantComparator"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantAndOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"allOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOperands3"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantOrOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"atLeastOneOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantOperands3"}}]}}]}}]}}
const ShopRequiredVariantOperands3Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantOperands3"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantExpression2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantComparator"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantAndOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"allOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantComparator"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantOrOperator2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"atLeastOneOf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantComparator"}}]}}]}}]}}
const ShopRequiredVariantComparatorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantComparator"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantExpression2"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantEqualComparator"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopRequiredVariantGreaterOrEqualComparator"}}]}}
const ShopRequiredVariantEqualComparatorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantEqualComparator"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantEqualComparator"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}
const ShopRequiredVariantGreaterOrEqualComparatorDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopRequiredVariantGreaterOrEqualComparator"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRequiredVariantGreaterOrEqualComparator"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}
const ShopProductPriceDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopProductPrice"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductPrice0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductAbsolutePrice0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"unit"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPriceUnit"}}]}},{"kind":"Field","name":{"kind":"Name","value":"additionalInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAdditionalInfo0"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductStartingFromPrice0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startingFromAmount"}},{"kind":"Field","name":{"kind":"Name","value":"unit"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPriceUnit"}}]}},{"kind":"Field","name":{"kind":"Name","value":"additionalInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAdditionalInfo0"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductDiscountedPrice0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"originalAmount"}},{"kind":"Field","name":{"kind":"Name","value":"unit"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPriceUnit"}}]}},{"kind":"Field","name":{"kind":"Name","value":"additionalInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAdditionalInfo0"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductDiscountedStartingFromPrice0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startingFromAmount"}},{"kind":"Field","name":{"kind":"Name","value":"originalStartingFromAmount"}},{"kind":"Field","name":{"kind":"Name","value":"unit"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPriceUnit"}}]}},{"kind":"Field","name":{"kind":"Name","value":"additionalInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAdditionalInfo0"}}]}}]}}]}}
const ShopProductPriceUnitDefinition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopProductPriceUnit"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductPriceUnit0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UniversalShopProductPriceUnitCurrency0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"currency"}}]}}]}}
const ShopAdditionalInfo0Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ShopAdditionalInfo0"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopAdditionalInfo0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"placement"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"severity"}}]}}
const MaybeSignedUrl0Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MaybeSignedUrl0"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopMaybeSignedUrl0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"SignedUrl0"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"UnsignedUrl0"}}]}}
const SignedUrl0Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"SignedUrl0"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopSignedUrl0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"expiresAt"}}]}}
const UnsignedUrl0Definition = {"kind":"FragmentDefinition","name":{"kind":"Name","value":"UnsignedUrl0"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ShopUnsignedUrl0"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}
export const AuthCredentialsFragmentDoc = document<AuthCredentialsFragment, unknown>(AuthCredentialsDefinition)
export const UserFragmentDoc = document<UserFragment, unknown>(UserDefinition)
export const SelfDeclerationIntesrestsFragmentDoc = document<SelfDeclerationIntesrestsFragment, unknown>(SelfDeclerationIntesrestsDefinition)
export const ExploreContentPlaceFragmentDoc = document<ExploreContentPlaceFragment, unknown>(ExploreContentPlaceDefinition, LocaleStringDefinition, LocaleMarkdownDefinition, PrimaryCategoryDefinition, ExploreContentOpenTimeDayDefinition)
export const ExploreContentRouteFragmentDoc = document<ExploreContentRouteFragment, unknown>(ExploreContentRouteDefinition, LocaleStringDefinition)
export const ExploreContentOpenTimeDayFragmentDoc = document<ExploreContentOpenTimeDayFragment, unknown>(ExploreContentOpenTimeDayDefinition, LocaleMarkdownDefinition)
export const PrimaryCategoryFragmentDoc = document<PrimaryCategoryFragment, unknown>(PrimaryCategoryDefinition, LocaleStringDefinition)
export const LocaleStringFragmentDoc = document<LocaleStringFragment, unknown>(LocaleStringDefinition)
export const LocaleMarkdownFragmentDoc = document<LocaleMarkdownFragment, unknown>(LocaleMarkdownDefinition)
export const ContentLiveLandingLayoutDataFragmentDoc = document<ContentLiveLandingLayoutDataFragment, unknown>(ContentLiveLandingLayoutDataDefinition, ContentLiveLakeDataDefinition, ContentLiveEntryCountDefinition, ContentLiveSummaryDataDefinition, ContentLiveWeatherForecastDefinition, ContentLiveWebcamCategoryGroupDefinition, ContentLiveWebcamDefinition, ContentLiveSnowReportDefinition, ContentLiveResortSummaryDataDefinition, ContentLiveTerrainMapCarouselItemDefinition)
export const ContentLiveLakeDataFragmentDoc = document<ContentLiveLakeDataFragment, unknown>(ContentLiveLakeDataDefinition)
export const ContentLiveEntryCountFragmentDoc = document<ContentLiveEntryCountFragment, unknown>(ContentLiveEntryCountDefinition)
export const ContentLiveSummaryDataFragmentDoc = document<ContentLiveSummaryDataFragment, unknown>(ContentLiveSummaryDataDefinition)
export const ContentLiveWeatherForecastFragmentDoc = document<ContentLiveWeatherForecastFragment, unknown>(ContentLiveWeatherForecastDefinition)
export const ContentLiveWebcamCategoryGroupFragmentDoc = document<ContentLiveWebcamCategoryGroupFragment, unknown>(ContentLiveWebcamCategoryGroupDefinition, ContentLiveWebcamDefinition)
export const ContentLiveWebcamFragmentDoc = document<ContentLiveWebcamFragment, unknown>(ContentLiveWebcamDefinition)
export const ContentLiveSnowReportFragmentDoc = document<ContentLiveSnowReportFragment, unknown>(ContentLiveSnowReportDefinition)
export const ContentLiveResortSummaryDataFragmentDoc = document<ContentLiveResortSummaryDataFragment, unknown>(ContentLiveResortSummaryDataDefinition, ContentLiveSummaryDataDefinition, ContentLiveWebcamDefinition)
export const ContentLiveTerrainMapCarouselItemFragmentDoc = document<ContentLiveTerrainMapCarouselItemFragment, unknown>(ContentLiveTerrainMapCarouselItemDefinition)
export const ContentLiveSlopeMapConfigFragmentDoc = document<ContentLiveSlopeMapConfigFragment, unknown>(ContentLiveSlopeMapConfigDefinition)
export const ContentLiveLiftOrTrailSvgFragmentDoc = document<ContentLiveLiftOrTrailSvgFragment, unknown>(ContentLiveLiftOrTrailSvgDefinition)
export const ContentLiveWeatherNowFragmentDoc = document<ContentLiveWeatherNowFragment, unknown>(ContentLiveWeatherNowDefinition)
export const MembershipProgramFragmentDoc = document<MembershipProgramFragment, unknown>(MembershipProgramDefinition, MembershipDefinitionDefinition)
export const MembershipDefinitionFragmentDoc = document<MembershipDefinitionFragment, unknown>(MembershipDefinitionDefinition)
export const MembershipUserMembershipFragmentDoc = document<MembershipUserMembershipFragment, unknown>(MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition)
export const MembershipIntegerUserInputFragmentDoc = document<MembershipIntegerUserInputFragment, unknown>(MembershipIntegerUserInputDefinition)
export const MembershipErrorFragmentDoc = document<MembershipErrorFragment, unknown>(MembershipErrorDefinition)
export const MembershipApplicationFragmentDoc = document<MembershipApplicationFragment, unknown>(MembershipApplicationDefinition)
export const MembershipApplicationDetailsFragmentDoc = document<MembershipApplicationDetailsFragment, unknown>(MembershipApplicationDetailsDefinition)
export const MembershipOfferFragmentDoc = document<MembershipOfferFragment, unknown>(MembershipOfferDefinition)
export const MembershipClaimedOfferTimesFragmentDoc = document<MembershipClaimedOfferTimesFragment, unknown>(MembershipClaimedOfferTimesDefinition)
export const MembershipClaimedOfferListFragmentDoc = document<MembershipClaimedOfferListFragment, unknown>(MembershipClaimedOfferListDefinition)
export const MembershipClaimedOfferListV2FragmentDoc = document<MembershipClaimedOfferListV2Fragment, unknown>(MembershipClaimedOfferListV2Definition)
export const MembershipClaimOfferPreviewFragmentDoc = document<MembershipClaimOfferPreviewFragment, unknown>(MembershipClaimOfferPreviewDefinition)
export const MembershipClaimedOfferExtendedFragmentDoc = document<MembershipClaimedOfferExtendedFragment, unknown>(MembershipClaimedOfferExtendedDefinition)
export const MembershipOfferAlreadyClaimedErrorFragmentDoc = document<MembershipOfferAlreadyClaimedErrorFragment, unknown>(MembershipOfferAlreadyClaimedErrorDefinition)
export const ShopPartyFragmentDoc = document<ShopPartyFragment, unknown>(ShopPartyDefinition)
export const ShopValidationFailureFragmentDoc = document<ShopValidationFailureFragment, unknown>(ShopValidationFailureDefinition, ShopAdditionalInfo0Definition)
export const ShopCartFragmentDoc = document<ShopCartFragment, unknown>(ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopGeneralTermsAndConditionsFragmentDoc = document<ShopGeneralTermsAndConditionsFragment, unknown>(ShopGeneralTermsAndConditionsDefinition)
export const ShopCreditCardFragmentDoc = document<ShopCreditCardFragment, unknown>(ShopCreditCardDefinition)
export const ShopAddressFragmentDoc = document<ShopAddressFragment, unknown>(ShopAddressDefinition)
export const ShopOrderProductFragmentDoc = document<ShopOrderProductFragment, unknown>(ShopOrderProductDefinition, ShopOrderClaimCodeDefinition, ShopOrderDetailsClaimCodeInfoDefinition)
export const ShopOrderClaimCodeFragmentDoc = document<ShopOrderClaimCodeFragment, unknown>(ShopOrderClaimCodeDefinition, ShopOrderDetailsClaimCodeInfoDefinition)
export const ShopOrderDetailsClaimCodeInfoFragmentDoc = document<ShopOrderDetailsClaimCodeInfoFragment, unknown>(ShopOrderDetailsClaimCodeInfoDefinition)
export const GetShopContentsResponseFragmentDoc = document<GetShopContentsResponseFragment, unknown>(GetShopContentsResponseDefinition, GetShopContentsResponseShopContentsItemDefinition, UniversalShopImageDefinition)
export const GetShopContentsResponseShopContentsItemFragmentDoc = document<GetShopContentsResponseShopContentsItemFragment, unknown>(GetShopContentsResponseShopContentsItemDefinition, UniversalShopImageDefinition)
export const UniversalShopImageFragmentDoc = document<UniversalShopImageFragment, unknown>(UniversalShopImageDefinition)
export const GetShopSectionsResponseFragmentDoc = document<GetShopSectionsResponseFragment, unknown>(GetShopSectionsResponseDefinition, ShopLayoutItemProductDefinition, UniversalShopImageDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, MaybeSignedUrl0Definition, SignedUrl0Definition, UnsignedUrl0Definition)
export const ShopLayoutItemProductFragmentDoc = document<ShopLayoutItemProductFragment, unknown>(ShopLayoutItemProductDefinition, UniversalShopImageDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, MaybeSignedUrl0Definition, SignedUrl0Definition, UnsignedUrl0Definition)
export const GetShopProduct2ResponseFragmentDoc = document<GetShopProduct2ResponseFragment, unknown>(GetShopProduct2ResponseDefinition, GetShopProduct2ResponseProductDefinition, GetShopProduct2ResponseProductContentDefinition, UniversalShopImageDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, CommonAttributesGroup2Definition, CommonAttribute2Definition, CommonAttributeDate2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition, CommonAttributeDynamicCalendar2Definition, CommonAttributeDateTime2Definition, CommonAttributeHiddenTime2Definition, CommonAttributeMultipleOptionsQuantity2Definition, CommonAttributeMultipleOptionsQuantityOption2Definition, CommonAttributeSelect2Definition, CommonAttributeInfoBlockWithLink2Definition, SignedUrl0Definition, UnsignedUrl0Definition, CommonAttributeNumberOfDays2Definition, CommonAttributeHiddenString2Definition, ShopPerItemAddonsDefinition, ShopProductPerItemAddonToggleDefinition)
export const GetShopProduct2ResponseProductFragmentDoc = document<GetShopProduct2ResponseProductFragment, unknown>(GetShopProduct2ResponseProductDefinition, GetShopProduct2ResponseProductContentDefinition, UniversalShopImageDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, CommonAttributesGroup2Definition, CommonAttribute2Definition, CommonAttributeDate2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition, CommonAttributeDynamicCalendar2Definition, CommonAttributeDateTime2Definition, CommonAttributeHiddenTime2Definition, CommonAttributeMultipleOptionsQuantity2Definition, CommonAttributeMultipleOptionsQuantityOption2Definition, CommonAttributeSelect2Definition, CommonAttributeInfoBlockWithLink2Definition, SignedUrl0Definition, UnsignedUrl0Definition, CommonAttributeNumberOfDays2Definition, CommonAttributeHiddenString2Definition, ShopPerItemAddonsDefinition, ShopProductPerItemAddonToggleDefinition)
export const GetShopProduct2ResponseProductContentFragmentDoc = document<GetShopProduct2ResponseProductContentFragment, unknown>(GetShopProduct2ResponseProductContentDefinition, UniversalShopImageDefinition)
export const CommonAttributesGroup2FragmentDoc = document<CommonAttributesGroup2Fragment, unknown>(CommonAttributesGroup2Definition, CommonAttribute2Definition, CommonAttributeDate2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition, CommonAttributeDynamicCalendar2Definition, CommonAttributeDateTime2Definition, CommonAttributeHiddenTime2Definition, CommonAttributeMultipleOptionsQuantity2Definition, CommonAttributeMultipleOptionsQuantityOption2Definition, CommonAttributeSelect2Definition, CommonAttributeInfoBlockWithLink2Definition, SignedUrl0Definition, UnsignedUrl0Definition, CommonAttributeNumberOfDays2Definition, CommonAttributeHiddenString2Definition)
export const CommonAttribute2FragmentDoc = document<CommonAttribute2Fragment, unknown>(CommonAttribute2Definition, CommonAttributeDate2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition, CommonAttributeDynamicCalendar2Definition, CommonAttributeDateTime2Definition, CommonAttributeHiddenTime2Definition, CommonAttributeMultipleOptionsQuantity2Definition, CommonAttributeMultipleOptionsQuantityOption2Definition, CommonAttributeSelect2Definition, CommonAttributeInfoBlockWithLink2Definition, SignedUrl0Definition, UnsignedUrl0Definition, CommonAttributeNumberOfDays2Definition, CommonAttributeHiddenString2Definition)
export const CommonAttributeDate2FragmentDoc = document<CommonAttributeDate2Fragment, unknown>(CommonAttributeDate2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeDynamicCalendar2FragmentDoc = document<CommonAttributeDynamicCalendar2Fragment, unknown>(CommonAttributeDynamicCalendar2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeDateTime2FragmentDoc = document<CommonAttributeDateTime2Fragment, unknown>(CommonAttributeDateTime2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeHiddenTime2FragmentDoc = document<CommonAttributeHiddenTime2Fragment, unknown>(CommonAttributeHiddenTime2Definition)
export const CommonAttributeMultipleOptionsQuantity2FragmentDoc = document<CommonAttributeMultipleOptionsQuantity2Fragment, unknown>(CommonAttributeMultipleOptionsQuantity2Definition, CommonAttributeMultipleOptionsQuantityOption2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeMultipleOptionsQuantityOption2FragmentDoc = document<CommonAttributeMultipleOptionsQuantityOption2Fragment, unknown>(CommonAttributeMultipleOptionsQuantityOption2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeSelect2FragmentDoc = document<CommonAttributeSelect2Fragment, unknown>(CommonAttributeSelect2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeInfoBlockWithLink2FragmentDoc = document<CommonAttributeInfoBlockWithLink2Fragment, unknown>(CommonAttributeInfoBlockWithLink2Definition, SignedUrl0Definition, UnsignedUrl0Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const CommonAttributeNumberOfDays2FragmentDoc = document<CommonAttributeNumberOfDays2Fragment, unknown>(CommonAttributeNumberOfDays2Definition)
export const CommonAttributeHiddenString2FragmentDoc = document<CommonAttributeHiddenString2Fragment, unknown>(CommonAttributeHiddenString2Definition)
export const ShopPerItemAddonsFragmentDoc = document<ShopPerItemAddonsFragment, unknown>(ShopPerItemAddonsDefinition, ShopProductPerItemAddonToggleDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const ShopProductPerItemAddonToggleFragmentDoc = document<ShopProductPerItemAddonToggleFragment, unknown>(ShopProductPerItemAddonToggleDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const ShopRequiredVariantExpressionFragmentDoc = document<ShopRequiredVariantExpressionFragment, unknown>(ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition)
export const ShopRequiredVariantOrOperatorFragmentDoc = document<ShopRequiredVariantOrOperatorFragment, unknown>(ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition)
export const ShopRequiredVariantAndOperatorFragmentDoc = document<ShopRequiredVariantAndOperatorFragment, unknown>(ShopRequiredVariantAndOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition)
export const ShopRequiredVariantOperands1FragmentDoc = document<ShopRequiredVariantOperands1Fragment, unknown>(ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition)
export const ShopRequiredVariantOperands2FragmentDoc = document<ShopRequiredVariantOperands2Fragment, unknown>(ShopRequiredVariantOperands2Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands3Definition)
export const ShopRequiredVariantOperands3FragmentDoc = document<ShopRequiredVariantOperands3Fragment, unknown>(ShopRequiredVariantOperands3Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition)
export const ShopRequiredVariantComparatorFragmentDoc = document<ShopRequiredVariantComparatorFragment, unknown>(ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition)
export const ShopRequiredVariantEqualComparatorFragmentDoc = document<ShopRequiredVariantEqualComparatorFragment, unknown>(ShopRequiredVariantEqualComparatorDefinition)
export const ShopRequiredVariantGreaterOrEqualComparatorFragmentDoc = document<ShopRequiredVariantGreaterOrEqualComparatorFragment, unknown>(ShopRequiredVariantGreaterOrEqualComparatorDefinition)
export const ShopProductPriceFragmentDoc = document<ShopProductPriceFragment, unknown>(ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition)
export const ShopProductPriceUnitFragmentDoc = document<ShopProductPriceUnitFragment, unknown>(ShopProductPriceUnitDefinition)
export const ShopAdditionalInfo0FragmentDoc = document<ShopAdditionalInfo0Fragment, unknown>(ShopAdditionalInfo0Definition)
export const MaybeSignedUrl0FragmentDoc = document<MaybeSignedUrl0Fragment, unknown>(MaybeSignedUrl0Definition, SignedUrl0Definition, UnsignedUrl0Definition)
export const SignedUrl0FragmentDoc = document<SignedUrl0Fragment, unknown>(SignedUrl0Definition)
export const UnsignedUrl0FragmentDoc = document<UnsignedUrl0Fragment, unknown>(UnsignedUrl0Definition)
export const AuthKavuPasswordSignInDocument = document<AuthKavuPasswordSignInMutation, AuthKavuPasswordSignInMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AuthKavuPasswordSignIn"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"credentials"},"name":{"kind":"Name","value":"authKavuPasswordSignIn"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"AuthCredentials"}}]}}]}}, AuthCredentialsDefinition)
export const AuthKavuPasswordSignUpDocument = document<AuthKavuPasswordSignUpMutation, AuthKavuPasswordSignUpMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AuthKavuPasswordSignUp"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"credentials"},"name":{"kind":"Name","value":"authKavuPasswordSignUp"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"AuthCredentials"}}]}}]}}, AuthCredentialsDefinition)
export const AuthKavuSignOutDocument = document<AuthKavuSignOutMutation, AuthKavuSignOutMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AuthKavuSignOut"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"authKavuSignOut"}}]}})
export const AuthResetPasswordDocument = document<AuthResetPasswordMutation, AuthResetPasswordMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AuthResetPassword"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"authResetPassword"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}}]}]}})
export const AuthUserStatusDocument = document<AuthUserStatusQuery, AuthUserStatusQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AuthUserStatus"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"authUserStatus"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"signedUp"}},{"kind":"Field","name":{"kind":"Name","value":"accountTypes"}},{"kind":"Field","name":{"kind":"Name","value":"emailVerified"}}]}}]}})
export const AuthUserVerifiedDocument = document<AuthUserVerifiedQuery, AuthUserVerifiedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AuthUserVerified"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"authUserVerified"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}}]}]}})
export const UserGetProfileDocument = document<UserGetProfileQuery, UserGetProfileQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"UserGetProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"User"}}]}}]}}, UserDefinition)
export const UserUpdateProfileDocument = document<UserUpdateProfileMutation, UserUpdateProfileMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UserUpdateProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UserUpdateProfileInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"userUpdateProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"User"}}]}}]}}, UserDefinition)
export const UserUpdateAvatarDocument = document<UserUpdateAvatarMutation, UserUpdateAvatarMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UserUpdateAvatar"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"data"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"userUpdateAvatar"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"data"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"User"}}]}}]}}, UserDefinition)
export const UserSetProfilePublicDocument = document<UserSetProfilePublicMutation, UserSetProfilePublicMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UserSetProfilePublic"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"userSetProfilePublic"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"User"}}]}}]}}, UserDefinition)
export const UserUpdateLanguageDocument = document<UserUpdateLanguageMutation, UserUpdateLanguageMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UserUpdateLanguage"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"languageCode"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userUpdateLanguage"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"languageCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"languageCode"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"languageCode"}}]}}]}})
export const AcceptPrivacyPolicyDocument = document<AcceptPrivacyPolicyMutation, AcceptPrivacyPolicyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AcceptPrivacyPolicy"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"acceptPrivacyPolicy"}}]}})
export const RejectPrivacyPolicyDocument = document<RejectPrivacyPolicyMutation, RejectPrivacyPolicyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RejectPrivacyPolicy"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"rejectPrivacyPolicy"}}]}})
export const ForgetAccountDocument = document<ForgetAccountMutation, ForgetAccountMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ForgetAccount"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"PrivacyForgetAccountInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"privacyForgetAccount2"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}})
export const SendUserFeedbackEmailDocument = document<SendUserFeedbackEmailMutation, SendUserFeedbackEmailMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SendUserFeedbackEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UserFeedbackInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sendUserFeedbackEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}})
export const SelfDeclarationGetDeclarationsDocument = document<SelfDeclarationGetDeclarationsQuery, SelfDeclarationGetDeclarationsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SelfDeclarationGetDeclarations"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"imageWidth"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"categories"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"imageWidth"},"value":{"kind":"Variable","name":{"kind":"Name","value":"imageWidth"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"SelfDeclerationIntesrests"}}]}},{"kind":"Field","name":{"kind":"Name","value":"declarations"}}]}}, SelfDeclerationIntesrestsDefinition)
export const SelfDeclarationGetDeclarationGroupsDocument = document<SelfDeclarationGetDeclarationGroupsQuery, SelfDeclarationGetDeclarationGroupsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SelfDeclarationGetDeclarationGroups"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"imageWidth"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"categories"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"imageWidth"},"value":{"kind":"Variable","name":{"kind":"Name","value":"imageWidth"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"SelfDeclerationIntesrests"}}]}}]}}, SelfDeclerationIntesrestsDefinition)
export const SelfDeclarationSetUserDeclarationsDocument = document<SelfDeclarationSetUserDeclarationsMutation, SelfDeclarationSetUserDeclarationsMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SelfDeclarationSetUserDeclarations"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"declarationIds"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"selfDeclarationSetUserDeclarations"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"declarationIds"},"value":{"kind":"Variable","name":{"kind":"Name","value":"declarationIds"}}}]}]}})
export const FavoriteGetFavoritesDocument = document<FavoriteGetFavoritesQuery, FavoriteGetFavoritesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FavoriteGetFavorites"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"contentType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"FavoriteContentType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"favorites"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"contentType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"contentType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"itemId"}}]}}]}})
export const FavoriteAddFavoriteDocument = document<FavoriteAddFavoriteMutation, FavoriteAddFavoriteMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"FavoriteAddFavorite"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"contentType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"FavoriteContentType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"favorites"},"name":{"kind":"Name","value":"favoriteAddFavorite"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"contentType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"contentType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"itemId"}}]}}]}})
export const FavoriteRemoveFavoriteDocument = document<FavoriteRemoveFavoriteMutation, FavoriteRemoveFavoriteMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"FavoriteRemoveFavorite"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"contentType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"FavoriteContentType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"favorites"},"name":{"kind":"Name","value":"favoriteRemoveFavorite"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"contentType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"contentType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"itemId"}}]}}]}})
export const GetUpdatedExploreContentDocument = document<GetUpdatedExploreContentQuery, GetUpdatedExploreContentQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUpdatedExploreContent"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"lastSyncTimestamp"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"DateTime"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updatedExploreContent"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"lastSyncTimestamp"},"value":{"kind":"Variable","name":{"kind":"Name","value":"lastSyncTimestamp"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ExploreContentPlace"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"ExploreContentRoute"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentPoi"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"guestCardOffers"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentRestaurant"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"priceSegment"}},{"kind":"Field","name":{"kind":"Name","value":"paymentOptions"}},{"kind":"Field","name":{"kind":"Name","value":"menuUrl"}},{"kind":"Field","name":{"kind":"Name","value":"tableReservation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"byPhone"}},{"kind":"Field","name":{"kind":"Name","value":"online"}},{"kind":"Field","name":{"kind":"Name","value":"inApp"}},{"kind":"Field","name":{"kind":"Name","value":"inAppId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"orderingId"}},{"kind":"Field","name":{"kind":"Name","value":"orderInfoMarkdown"}},{"kind":"Field","name":{"kind":"Name","value":"guestCardOffers"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentEvent"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"occurrences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startTime"}},{"kind":"Field","name":{"kind":"Name","value":"endTime"}},{"kind":"Field","name":{"kind":"Name","value":"startDate"}},{"kind":"Field","name":{"kind":"Name","value":"endDate"}},{"kind":"Field","name":{"kind":"Name","value":"allDay"}}]}},{"kind":"Field","name":{"kind":"Name","value":"bookingDetails"}},{"kind":"Field","name":{"kind":"Name","value":"meetingPoint"}},{"kind":"Field","name":{"kind":"Name","value":"priceDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"priceType"}},{"kind":"Field","name":{"kind":"Name","value":"maxPrice"}},{"kind":"Field","name":{"kind":"Name","value":"minPrice"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentVelundaTrail"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"region"}},{"kind":"Field","name":{"kind":"Name","value":"agility"}},{"kind":"Field","name":{"kind":"Name","value":"endurance"}},{"kind":"Field","name":{"kind":"Name","value":"explorer"}},{"kind":"Field","name":{"kind":"Name","value":"trailId"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentInfoPage"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"contentType"}},{"kind":"Field","name":{"kind":"Name","value":"infoPageId"}},{"kind":"Field","name":{"kind":"Name","value":"title"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"description"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleMarkdown"}}]}},{"kind":"Field","name":{"kind":"Name","value":"hideFromSearch"}},{"kind":"Field","name":{"kind":"Name","value":"headerImage"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"crop"}}]}},{"kind":"Field","name":{"kind":"Name","value":"primaryCategory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PrimaryCategory"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ExploreContentTransportHighlightStation"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"_type"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"stationId"}},{"kind":"Field","name":{"kind":"Name","value":"contentType"}},{"kind":"Field","name":{"kind":"Name","value":"name"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"LocaleString"}}]}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"crop"}}]}},{"kind":"Field","name":{"kind":"Name","value":"priority"}},{"kind":"Field","name":{"kind":"Name","value":"winter"}},{"kind":"Field","name":{"kind":"Name","value":"fullSize"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"deleted"}}]}}]}}, ExploreContentPlaceDefinition, LocaleStringDefinition, LocaleMarkdownDefinition, PrimaryCategoryDefinition, ExploreContentOpenTimeDayDefinition, ExploreContentRouteDefinition)
export const ContentGetFeedDocument = document<ContentGetFeedQuery, ContentGetFeedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ContentGetFeed"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"feedId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"items"},"name":{"kind":"Name","value":"contentFeedGetItems"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"feedId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"feedId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemFullWidthCta"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"showWebsiteInModal"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemDividerCta"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"emoji"}},{"kind":"Field","name":{"kind":"Name","value":"iconUrl"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"buttonText"}},{"kind":"Field","name":{"kind":"Name","value":"button2Text"}},{"kind":"Field","name":{"kind":"Name","value":"button2Url"}},{"kind":"Field","name":{"kind":"Name","value":"theme"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemLargeCarousel"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"cards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"category"}},{"kind":"Field","name":{"kind":"Name","value":"subCategory"}},{"kind":"Field","name":{"kind":"Name","value":"carouselCardId"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemSmallCarousel"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"cards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"carouselCardId"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemTwoByTwo"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"cards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"image"}},{"kind":"Field","name":{"kind":"Name","value":"category"}}]}},{"kind":"Field","name":{"kind":"Name","value":"theme"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemLiveReportCta"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemLoginCta"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"image"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ContentFeedItemRequestPushCta"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"image"}}]}}]}}]}})
export const LiveGetAlertMessageDocument = document<LiveGetAlertMessageQuery, LiveGetAlertMessageQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"LiveGetAlertMessage"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"message"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alertMessage"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"active"}},{"kind":"Field","name":{"kind":"Name","value":"global"}},{"kind":"Field","name":{"kind":"Name","value":"locations"}},{"kind":"Field","name":{"kind":"Name","value":"_updatedAt"}}]}}]}}]}})
export const GetDefaultLiveLandingDocument = document<GetDefaultLiveLandingQuery, GetDefaultLiveLandingQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetDefaultLiveLanding"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"landing"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveLandingLayoutData"}}]}}]}}, ContentLiveLandingLayoutDataDefinition, ContentLiveLakeDataDefinition, ContentLiveEntryCountDefinition, ContentLiveSummaryDataDefinition, ContentLiveWeatherForecastDefinition, ContentLiveWebcamCategoryGroupDefinition, ContentLiveWebcamDefinition, ContentLiveSnowReportDefinition, ContentLiveResortSummaryDataDefinition, ContentLiveTerrainMapCarouselItemDefinition)
export const GetLiveLandingByIdDocument = document<GetLiveLandingByIdQuery, GetLiveLandingByIdQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetLiveLandingById"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"landing"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveLandingLayoutData"}}]}}]}}, ContentLiveLandingLayoutDataDefinition, ContentLiveLakeDataDefinition, ContentLiveEntryCountDefinition, ContentLiveSummaryDataDefinition, ContentLiveWeatherForecastDefinition, ContentLiveWebcamCategoryGroupDefinition, ContentLiveWebcamDefinition, ContentLiveSnowReportDefinition, ContentLiveResortSummaryDataDefinition, ContentLiveTerrainMapCarouselItemDefinition)
export const SlopeMapGetLiveDataDocument = document<SlopeMapGetLiveDataQuery, SlopeMapGetLiveDataQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SlopeMapGetLiveData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"liftStatuses"},"name":{"kind":"Name","value":"contentLiveGetLiftStatuses"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"liftId"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"lastRide"}}]}},{"kind":"Field","name":{"kind":"Name","value":"trailStatuses"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"trailId"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}]}})
export const SlopeMapGetStaticDataDocument = document<SlopeMapGetStaticDataQuery, SlopeMapGetStaticDataQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SlopeMapGetStaticData"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"pixelDensity"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"slopeMap"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"pixelDensity"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pixelDensity"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveSlopeMapConfig"}}]}},{"kind":"Field","name":{"kind":"Name","value":"lifts"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"pixelDensity"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pixelDensity"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"iconX"}},{"kind":"Field","name":{"kind":"Name","value":"iconY"}},{"kind":"Field","name":{"kind":"Name","value":"svg"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveLiftOrTrailSvg"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"trails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"pixelDensity"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pixelDensity"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"trails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"difficulty"}},{"kind":"Field","name":{"kind":"Name","value":"iconX"}},{"kind":"Field","name":{"kind":"Name","value":"iconY"}},{"kind":"Field","name":{"kind":"Name","value":"svg"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveLiftOrTrailSvg"}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"webcams"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"pixelDensity"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pixelDensity"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWebcam"}},{"kind":"Field","name":{"kind":"Name","value":"slopeMapX"}},{"kind":"Field","name":{"kind":"Name","value":"slopeMapY"}},{"kind":"Field","name":{"kind":"Name","value":"slopeMapPositions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"slopeMapConfigId"}},{"kind":"Field","name":{"kind":"Name","value":"slopeMapX"}},{"kind":"Field","name":{"kind":"Name","value":"slopeMapY"}}]}}]}}]}}, ContentLiveSlopeMapConfigDefinition, ContentLiveLiftOrTrailSvgDefinition, ContentLiveWebcamDefinition)
export const LiveGetWeatherNowDocument = document<LiveGetWeatherNowQuery, LiveGetWeatherNowQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"LiveGetWeatherNow"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"weatherNow"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherNow"}}]}}]}}, ContentLiveWeatherNowDefinition)
export const LiveGetWeatherDocument = document<LiveGetWeatherQuery, LiveGetWeatherQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"LiveGetWeather"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"locations"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"Field","name":{"kind":"Name","value":"forecasts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherForecast"}}]}},{"kind":"Field","name":{"kind":"Name","value":"weatherNow"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherNow"}}]}}]}}, ContentLiveWeatherForecastDefinition, ContentLiveWeatherNowDefinition)
export const GetWeatherForecastFromLandingDocument = document<GetWeatherForecastFromLandingQuery, GetWeatherForecastFromLandingQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetWeatherForecastFromLanding"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"weatherForecasts"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"landingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherForecast"}}]}},{"kind":"Field","name":{"kind":"Name","value":"weatherNow"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherNow"}}]}}]}}, ContentLiveWeatherForecastDefinition, ContentLiveWeatherNowDefinition)
export const GetAllWeatherForecastsDocument = document<GetAllWeatherForecastsQuery, GetAllWeatherForecastsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAllWeatherForecasts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"weatherForecasts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherForecast"}}]}},{"kind":"Field","name":{"kind":"Name","value":"weatherNow"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWeatherNow"}}]}}]}}, ContentLiveWeatherForecastDefinition, ContentLiveWeatherNowDefinition)
export const ContentLiveGetWebcamGroupByIdDocument = document<ContentLiveGetWebcamGroupByIdQuery, ContentLiveGetWebcamGroupByIdQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ContentLiveGetWebcamGroupById"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"groupId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"group"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"groupId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWebcamCategoryGroup"}}]}}]}}, ContentLiveWebcamCategoryGroupDefinition, ContentLiveWebcamDefinition)
export const ContentLiveWebcamGroupsDocument = document<ContentLiveWebcamGroupsQuery, ContentLiveWebcamGroupsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ContentLiveWebcamGroups"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"groups"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveWebcamCategoryGroup"}}]}}]}}, ContentLiveWebcamCategoryGroupDefinition, ContentLiveWebcamDefinition)
export const GetSnowReportFromLandingDocument = document<GetSnowReportFromLandingQuery, GetSnowReportFromLandingQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetSnowReportFromLanding"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"snowReport"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"landingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveSnowReport"}}]}}]}}, ContentLiveSnowReportDefinition)
export const LiveGetEntryCountConfigsDocument = document<LiveGetEntryCountConfigsQuery, LiveGetEntryCountConfigsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"LiveGetEntryCountConfigs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"entryCountConfigs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ContentLiveEntryCount"}}]}}]}}, ContentLiveEntryCountDefinition)
export const MembershipProgramsDocument = document<MembershipProgramsQuery, MembershipProgramsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipPrograms"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipPrograms"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipProgram"}}]}}]}}, MembershipProgramDefinition, MembershipDefinitionDefinition)
export const MembershipProgramByIdDocument = document<MembershipProgramByIdQuery, MembershipProgramByIdQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipProgramById"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipProgram"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipProgram"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"activeOrUpcoming"},"name":{"kind":"Name","value":"membershipActiveOrUpcomingMemberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipUserMembership"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"applications"},"name":{"kind":"Name","value":"membershipApplications"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipApplication"}}]}}]}}, MembershipProgramDefinition, MembershipDefinitionDefinition, MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition, MembershipApplicationDefinition)
export const MembershipLandingDocument = document<MembershipLandingQuery, MembershipLandingQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipLanding"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"activeOrUpcoming"},"name":{"kind":"Name","value":"membershipActiveOrUpcomingMemberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipUserMembership"}}]}}]}}, MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition)
export const MembershipGetDefinitionDocument = document<MembershipGetDefinitionQuery, MembershipGetDefinitionQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipGetDefinition"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipDefinition"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipDefinition"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"activeOrUpcoming"},"name":{"kind":"Name","value":"membershipActiveOrUpcomingMemberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipUserMembership"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"applications"},"name":{"kind":"Name","value":"membershipApplications"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipApplication"}}]}}]}}, MembershipDefinitionDefinition, MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition, MembershipApplicationDefinition)
export const MembershipGetUserMembershipsDocument = document<MembershipGetUserMembershipsQuery, MembershipGetUserMembershipsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipGetUserMemberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"memberships"},"name":{"kind":"Name","value":"membershipUserMemberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipUserMembership"}}]}}]}}, MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition)
export const MembershipClaimCodeDocument = document<MembershipClaimCodeMutation, MembershipClaimCodeMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MembershipClaimCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipClaimCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipUserMembership"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipError"}}]}}]}}, MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition, MembershipErrorDefinition)
export const MembershipClaimCodeOfflineDocument = document<MembershipClaimCodeOfflineMutation, MembershipClaimCodeOfflineMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MembershipClaimCodeOffline"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipClaimCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"adminMembershipClaimCodeOffline"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipUserMembership"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipError"}}]}}]}}, MembershipUserMembershipDefinition, MembershipIntegerUserInputDefinition, MembershipErrorDefinition)
export const MembershipSubmitApplicationDocument = document<MembershipSubmitApplicationMutation, MembershipSubmitApplicationMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MembershipSubmitApplication"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipSubmitApplicationInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipSubmitApplication"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}})
export const MembershipApplicationsDocument = document<MembershipApplicationsQuery, MembershipApplicationsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipApplications"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipApplications"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipApplication"}}]}}]}}, MembershipApplicationDefinition)
export const MembershipGetApplicationDetailsDocument = document<MembershipGetApplicationDetailsQuery, MembershipGetApplicationDetailsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipGetApplicationDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipApplication"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipApplicationDetails"}}]}}]}}, MembershipApplicationDetailsDefinition)
export const MembershipGetOfferDocument = document<MembershipGetOfferQuery, MembershipGetOfferQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipGetOffer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"offer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipOffer"}},{"kind":"Field","name":{"kind":"Name","value":"supportedMemberships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}]}}, MembershipOfferDefinition)
export const MembershipGetOffersAndCategoriesDocument = document<MembershipGetOffersAndCategoriesQuery, MembershipGetOffersAndCategoriesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipGetOffersAndCategories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"offers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipOffer"}}]}},{"kind":"Field","alias":{"kind":"Name","value":"categories"},"name":{"kind":"Name","value":"membershipOfferCategories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}, MembershipOfferDefinition)
export const MembershipGetOfferAndAvailabilityDocument = document<MembershipGetOfferAndAvailabilityQuery, MembershipGetOfferAndAvailabilityQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipGetOfferAndAvailability"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"offer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipOffer"}}]}},{"kind":"Field","name":{"kind":"Name","value":"availability"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"offerId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"offerId"}},{"kind":"Field","name":{"kind":"Name","value":"hasMembership"}},{"kind":"Field","name":{"kind":"Name","value":"available"}},{"kind":"Field","name":{"kind":"Name","value":"nextAvailableDate"}}]}}]}}, MembershipOfferDefinition)
export const MembershipClaimedOffersListV2Document = document<MembershipClaimedOffersListV2Query, MembershipClaimedOffersListV2QueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipClaimedOffersListV2"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"membershipClaimedOffersV2"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipClaimedOfferListV2"}}]}}]}}, MembershipClaimedOfferListV2Definition)
export const MembershipOfferRedemptionQrPayloadDocument = document<MembershipOfferRedemptionQrPayloadQuery, MembershipOfferRedemptionQrPayloadQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipOfferRedemptionQrPayload"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MembershipOfferRedemptionQrPayloadInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"qrPayloadData"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"qrPayload"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"signature"}}]}},{"kind":"Field","name":{"kind":"Name","value":"offerRedemptionId"}}]}}]}})
export const MembershipOfferRedemptionDocument = document<MembershipOfferRedemptionQuery, MembershipOfferRedemptionQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipOfferRedemption"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offerRedemptionId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"redemption"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"offerRedemptionId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offerRedemptionId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}}]}}]}})
export const MembershipRedeemedCardDocument = document<MembershipRedeemedCardQuery, MembershipRedeemedCardQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MembershipRedeemedCard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offerRedemptionId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"redemption"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"offerRedemptionId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offerRedemptionId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"inputData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipIntegerUserInput"}}]}}]}}]}}, MembershipIntegerUserInputDefinition)
export const AdminMembershipClaimOfferPreviewDocument = document<AdminMembershipClaimOfferPreviewQuery, AdminMembershipClaimOfferPreviewQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AdminMembershipClaimOfferPreview"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"AdminMembershipClaimOfferPreviewInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"adminMembershipClaimOfferPreview"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipClaimOfferPreview"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipError"}}]}}]}}, MembershipClaimOfferPreviewDefinition, MembershipErrorDefinition)
export const AdminMembershipClaimOfferDocument = document<AdminMembershipClaimOfferMutation, AdminMembershipClaimOfferMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AdminMembershipClaimOffer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"AdminMembershipClaimOfferInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"adminMembershipClaimOffer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipClaimedOfferExtended"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipOfferAlreadyClaimedError"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"MembershipError"}}]}}]}}, MembershipClaimedOfferExtendedDefinition, MembershipOfferAlreadyClaimedErrorDefinition, MembershipErrorDefinition)
export const AdminMembershipOfferProvidersDocument = document<AdminMembershipOfferProvidersQuery, AdminMembershipOfferProvidersQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AdminMembershipOfferProviders"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"adminMembershipOfferProviders"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"Field","name":{"kind":"Name","value":"membershipPermissionRequestAddress"}}]}})
export const GetOnboardingLandingDefinitionsDocument = document<GetOnboardingLandingDefinitionsQuery, GetOnboardingLandingDefinitionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetOnboardingLandingDefinitions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"onboardingLandingDefinitions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"deeplinkUrl"}},{"kind":"Field","name":{"kind":"Name","value":"priority"}}]}}]}})
export const GetOnboardingInterestDefinitionsDocument = document<GetOnboardingInterestDefinitionsQuery, GetOnboardingInterestDefinitionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetOnboardingInterestDefinitions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"onboardingInterestDefinitions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"category"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}}]}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}]}})
export const GetOnboardingPoiDefinitionsDocument = document<GetOnboardingPoiDefinitionsQuery, GetOnboardingPoiDefinitionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetOnboardingPoiDefinitions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"OnboardingPoiInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"content"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}})
export const ShopPartiesDocument = document<ShopPartiesQuery, ShopPartiesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopParties"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopParties0"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopParty"}}]}}]}}, ShopPartyDefinition)
export const AddToPartyDocument = document<AddToPartyMutation, AddToPartyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddToParty"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopPartyInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"guest"},"name":{"kind":"Name","value":"addToParty"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopParty"}}]}}]}}, ShopPartyDefinition)
export const UpdatePartyDocument = document<UpdatePartyMutation, UpdatePartyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateParty"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopPartyInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"guest"},"name":{"kind":"Name","value":"updateParty"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopParty"}}]}}]}}, ShopPartyDefinition)
export const ValidatePartyDocument = document<ValidatePartyMutation, ValidatePartyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ValidateParty"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopPartyInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"validateParty"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"validationResults"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"validationFailures"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopValidationFailure"}}]}}]}}]}}]}}, ShopValidationFailureDefinition, ShopAdditionalInfo0Definition)
export const GetShopCartDocument = document<GetShopCartQuery, GetShopCartQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetShopCart"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cart"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCart"}}]}}]}}, ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopAddToCartDocument = document<ShopAddToCartMutation, ShopAddToCartMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopAddToCart"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductConfigurationInput"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"cart"},"name":{"kind":"Name","value":"shopAddToCart"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCart"}}]}}]}}, ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopUpdateCartDocument = document<ShopUpdateCartMutation, ShopUpdateCartMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopUpdateCart"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductConfigurationInput"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"cart"},"name":{"kind":"Name","value":"shopUpdateCart"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCart"}}]}}]}}, ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopRemoveFromCartDocument = document<ShopRemoveFromCartMutation, ShopRemoveFromCartMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopRemoveFromCart"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopRemoveFromCartInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"cart"},"name":{"kind":"Name","value":"shopRemoveFromCart"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCart"}}]}}]}}, ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopApplyPromoCodeDocument = document<ShopApplyPromoCodeMutation, ShopApplyPromoCodeMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopApplyPromoCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopPromoCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"cart"},"name":{"kind":"Name","value":"shopApplyPromoCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCart"}}]}}]}}, ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopRemovePromoCodeDocument = document<ShopRemovePromoCodeMutation, ShopRemovePromoCodeMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopRemovePromoCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopPromoCodeInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"cart"},"name":{"kind":"Name","value":"shopRemovePromoCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCart"}}]}}]}}, ShopCartDefinition, UniversalShopImageDefinition, ShopProductPriceUnitDefinition)
export const ShopValidateProductConfigurationsDocument = document<ShopValidateProductConfigurationsMutation, ShopValidateProductConfigurationsMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopValidateProductConfigurations"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductConfigurationInput"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"shopValidateProductConfigurations"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"validationResults"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"productConfiguration"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"upid"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"catalogId"}},{"kind":"Field","name":{"kind":"Name","value":"productId"}},{"kind":"Field","name":{"kind":"Name","value":"subsetId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"attributes"}},{"kind":"Field","name":{"kind":"Name","value":"addons"}}]}},{"kind":"Field","name":{"kind":"Name","value":"attributeValidationFailures"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeId"}},{"kind":"Field","name":{"kind":"Name","value":"validationFailures"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopValidationFailure"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"addonValidationFailures"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addonId"}},{"kind":"Field","name":{"kind":"Name","value":"validationFailures"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopValidationFailure"}}]}}]}}]}}]}}]}}, ShopValidationFailureDefinition, ShopAdditionalInfo0Definition)
export const ShopHasCompletedWebviewPurchaseDocument = document<ShopHasCompletedWebviewPurchaseQuery, ShopHasCompletedWebviewPurchaseQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopHasCompletedWebviewPurchase"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"supplierVerificationData"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopSupplierVerificationDataInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopHasCompletedWebviewPurchase0"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"supplierVerificationData"},"value":{"kind":"Variable","name":{"kind":"Name","value":"supplierVerificationData"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"completed"}},{"kind":"Field","name":{"kind":"Name","value":"orderId"}}]}}]}})
export const GetGeneralTermsAndConditionsForCartDocument = document<GetGeneralTermsAndConditionsForCartQuery, GetGeneralTermsAndConditionsForCartQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetGeneralTermsAndConditionsForCart"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"generalTermsAndConditions"},"name":{"kind":"Name","value":"shopGetGeneralTermsAndConditionsForCart0"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopGeneralTermsAndConditions"}}]}}]}}, ShopGeneralTermsAndConditionsDefinition)
export const ShopPaymentMethodsDocument = document<ShopPaymentMethodsQuery, ShopPaymentMethodsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopPaymentMethods"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"paymentMethods"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"paymentMethodTypes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"displayName"}}]}}]}}]}})
export const ShopGetSavedCreditCardsDocument = document<ShopGetSavedCreditCardsQuery, ShopGetSavedCreditCardsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetSavedCreditCards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"creditCards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCreditCard"}}]}}]}}, ShopCreditCardDefinition)
export const ShopRemoveSavedCreditCardDocument = document<ShopRemoveSavedCreditCardMutation, ShopRemoveSavedCreditCardMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopRemoveSavedCreditCard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"cardId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"creditCards"},"name":{"kind":"Name","value":"shopRemoveSavedCreditCard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"cardId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"cardId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopCreditCard"}}]}}]}}, ShopCreditCardDefinition)
export const ShopGetAddressesDocument = document<ShopGetAddressesQuery, ShopGetAddressesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetAddresses"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"addresses"},"name":{"kind":"Name","value":"shopGetAddresses"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAddress"}}]}}]}}, ShopAddressDefinition)
export const ShopCreateAddressDocument = document<ShopCreateAddressMutation, ShopCreateAddressMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopCreateAddress"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopAddressInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"addresses"},"name":{"kind":"Name","value":"shopCreateAddress"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAddress"}}]}}]}}, ShopAddressDefinition)
export const ShopUpdateAddressDocument = document<ShopUpdateAddressMutation, ShopUpdateAddressMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopUpdateAddress"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopUpdateAddressInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"addresses"},"name":{"kind":"Name","value":"shopUpdateAddress"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAddress"}}]}}]}}, ShopAddressDefinition)
export const ShopRemoveAddressDocument = document<ShopRemoveAddressMutation, ShopRemoveAddressMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopRemoveAddress"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"addresses"},"name":{"kind":"Name","value":"shopRemoveAddress"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopAddress"}}]}}]}}, ShopAddressDefinition)
export const ShopGetCountriesDocument = document<ShopGetCountriesQuery, ShopGetCountriesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetCountries"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"countries"},"name":{"kind":"Name","value":"shopGetCountries"}}]}})
export const ShopGetAddressTitlesDocument = document<ShopGetAddressTitlesQuery, ShopGetAddressTitlesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetAddressTitles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"titles"},"name":{"kind":"Name","value":"shopGetAddressTitles"}}]}})
export const ShopInitializeWebviewPaymentDocument = document<ShopInitializeWebviewPaymentMutation, ShopInitializeWebviewPaymentMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ShopInitializeWebviewPayment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopInitializeWebviewPaymentInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"payment"},"name":{"kind":"Name","value":"shopInitializeWebviewPayment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"redirectUrl"}},{"kind":"Field","name":{"kind":"Name","value":"supplierVerificationData"}}]}}]}})
export const GetTransactionsDocument = document<GetTransactionsQuery, GetTransactionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetTransactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopOrders0"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"totalPaid"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}}]}}]}})
export const GetOrderDetailsDocument = document<GetOrderDetailsQuery, GetOrderDetailsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetOrderDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopOrderDetails0Input"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopOrderDetails0"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"paymentStatus"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}},{"kind":"Field","name":{"kind":"Name","value":"totalPrice"}},{"kind":"Field","name":{"kind":"Name","value":"totalPaid"}},{"kind":"Field","name":{"kind":"Name","value":"totalRefunded"}},{"kind":"Field","name":{"kind":"Name","value":"products"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopOrderProduct"}}]}}]}}]}}, ShopOrderProductDefinition, ShopOrderClaimCodeDefinition, ShopOrderDetailsClaimCodeInfoDefinition)
export const ShopGetGiftcardDocument = document<ShopGetGiftcardQuery, ShopGetGiftcardQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetGiftcard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"giftcardCode"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"giftcard"},"name":{"kind":"Name","value":"shopGetGitfcard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"giftcardCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"giftcardCode"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"accountId"}},{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"amountSpent"}},{"kind":"Field","name":{"kind":"Name","value":"balance"}},{"kind":"Field","name":{"kind":"Name","value":"codeFormatted"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}},{"kind":"Field","name":{"kind":"Name","value":"disabled"}},{"kind":"Field","name":{"kind":"Name","value":"redeemed"}}]}}]}})
export const ShopGetUserAccountCreditBalanceDocument = document<ShopGetUserAccountCreditBalanceQuery, ShopGetUserAccountCreditBalanceQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetUserAccountCreditBalance"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"balance"}}]}})
export const ShopGetUserAccountCreditTransactionsDocument = document<ShopGetUserAccountCreditTransactionsQuery, ShopGetUserAccountCreditTransactionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ShopGetUserAccountCreditTransactions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"page"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"response"},"name":{"kind":"Name","value":"shopGetUserAccountCreditTransactions"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"page"},"value":{"kind":"Variable","name":{"kind":"Name","value":"page"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"limit"}},{"kind":"Field","name":{"kind":"Name","value":"page"}},{"kind":"Field","name":{"kind":"Name","value":"numPages"}},{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"number"}},{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}},{"kind":"Field","name":{"kind":"Name","value":"dateCreated"}},{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"giftcardLast4"}},{"kind":"Field","name":{"kind":"Name","value":"orderNumber"}}]}}]}}]}})
export const GetShopContentsDocument = document<GetShopContentsQuery, GetShopContentsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetShopContents"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopContents"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopContentsResponse"}}]}}]}}, GetShopContentsResponseDefinition, GetShopContentsResponseShopContentsItemDefinition, UniversalShopImageDefinition)
export const GetShopSectionsDocument = document<GetShopSectionsQuery, GetShopSectionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetShopSections"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopSectionInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopSection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopSectionsResponse"}}]}}]}}, GetShopSectionsResponseDefinition, ShopLayoutItemProductDefinition, UniversalShopImageDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, MaybeSignedUrl0Definition, SignedUrl0Definition, UnsignedUrl0Definition)
export const GetShopProduct2Document = document<GetShopProduct2Query, GetShopProduct2QueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetShopProduct2"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProduct2Input"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopProduct2"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"GetShopProduct2Response"}}]}}]}}, GetShopProduct2ResponseDefinition, GetShopProduct2ResponseProductDefinition, GetShopProduct2ResponseProductContentDefinition, UniversalShopImageDefinition, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition, CommonAttributesGroup2Definition, CommonAttribute2Definition, CommonAttributeDate2Definition, ShopRequiredVariantExpressionDefinition, ShopRequiredVariantOrOperatorDefinition, ShopRequiredVariantOperands1Definition, ShopRequiredVariantComparatorDefinition, ShopRequiredVariantEqualComparatorDefinition, ShopRequiredVariantGreaterOrEqualComparatorDefinition, ShopRequiredVariantOperands2Definition, ShopRequiredVariantOperands3Definition, ShopRequiredVariantAndOperatorDefinition, CommonAttributeDynamicCalendar2Definition, CommonAttributeDateTime2Definition, CommonAttributeHiddenTime2Definition, CommonAttributeMultipleOptionsQuantity2Definition, CommonAttributeMultipleOptionsQuantityOption2Definition, CommonAttributeSelect2Definition, CommonAttributeInfoBlockWithLink2Definition, SignedUrl0Definition, UnsignedUrl0Definition, CommonAttributeNumberOfDays2Definition, CommonAttributeHiddenString2Definition, ShopPerItemAddonsDefinition, ShopProductPerItemAddonToggleDefinition)
export const GetShopProductOffer3Document = document<GetShopProductOffer3Query, GetShopProductOffer3QueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetShopProductOffer3"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopProductOffer3Input"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopProductOffer3"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"prices"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ShopProductPrice"}}]}}]}}]}}, ShopProductPriceDefinition, ShopProductPriceUnitDefinition, ShopAdditionalInfo0Definition)
export const GetShopSignUrl0Document = document<GetShopSignUrl0Query, GetShopSignUrl0QueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getShopSignUrl0"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ShopSignUrl0Input"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shopSignUrl0"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"signedUrl"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"MaybeSignedUrl0"}}]}}]}}]}}, MaybeSignedUrl0Definition, SignedUrl0Definition, UnsignedUrl0Definition)