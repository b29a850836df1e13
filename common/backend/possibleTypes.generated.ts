/**
 * Maps each abstract GraphQL type name to the concrete type names that can stand in its place, in
 * the shape Apollo Client's cache takes as its possibleTypes option. A fragment on an abstract
 * type can then be matched against an object's concrete `__typename`. The table is flat: no listed
 * name is itself a key, so one lookup is enough. Lists may overlap: "ExploreContentTour" matches
 * "ExploreContent", "ExploreContentPlace" and "ExploreContentRoute", whereas
 * "ExploreContentInfoPage" matches only the first. The claim results mix outcomes, so
 * "MembershipUserMembership" stands beside errors there but is absent from "MembershipError". The
 * names must equal the schema's exactly, as they are compared as strings.
 */
export const possibleTypes = {
  "ContentFeedItem": [
    "ContentFeedItemDividerCta",
    "ContentFeedItemFullWidthCta",
    "ContentFeedItemLargeCarousel",
    "ContentFeedItemLiveReportCta",
    "ContentFeedItemLoginCta",
    "ContentFeedItemRequestPushCta",
    "ContentFeedItemSmallCarousel",
    "ContentFeedItemTwoByTwo"
  ],
  "ContentLiveLandingLayoutBlock": [
    "ContentLiveLandingLayoutEntryCountConfig",
    "ContentLiveLandingLayoutLakeData",
    "ContentLiveLandingLayoutLiveResortSummary",
    "ContentLiveLandingLayoutLiveSummary",
    "ContentLiveLandingLayoutSlopeMapCarousel",
    "ContentLiveLandingLayoutSlopeMapId",
    "ContentLiveLandingLayoutSnowReport",
    "ContentLiveLandingLayoutWeatherForecast",
    "ContentLiveLandingLayoutWebcamCategoryGroup"
  ],
  "ContentLiveSlopeMapToggleBarButtonAction": [
    "ContentLiveSlopeMapToggleBarButtonDeepLinkAction",
    "ContentLiveSlopeMapToggleBarButtonLabelsAction",
    "ContentLiveSlopeMapToggleBarButtonLiftsAction",
    "ContentLiveSlopeMapToggleBarButtonTrailTypeAction",
    "ContentLiveSlopeMapToggleBarButtonWebcamsAction"
  ],
  "ContentLiveSummaryStat": [
    "ContentLiveSummaryStatOpenStatus",
    "ContentLiveSummaryStatSnowDepth",
    "ContentLiveSummaryStatSnowFall",
    "ContentLiveSummaryStatWeather"
  ],
  "ExploreContent": [
    "ExploreContentAccommodation",
    "ExploreContentEvent",
    "ExploreContentInfoPage",
    "ExploreContentPoi",
    "ExploreContentRestaurant",
    "ExploreContentTour",
    "ExploreContentTransportHighlightStation",
    "ExploreContentVelundaTrail"
  ],
  "ExploreContentPlace": [
    "ExploreContentAccommodation",
    "ExploreContentEvent",
    "ExploreContentPoi",
    "ExploreContentRestaurant",
    "ExploreContentTour",
    "ExploreContentVelundaTrail"
  ],
  "ExploreContentRoute": [
    "ExploreContentTour",
    "ExploreContentVelundaTrail"
  ],
  "FormParameter": [
    "BooleanParameter",
    "DateRangeParameter",
    "DecimalParameter",
    "EmailAddressParameter",
    "ImageParameter",
    "IntegerParameter",
    "LocationParameter",
    "LongTextParameter",
    "PhoneNumberParameter",
    "ShortTextParameter",
    "SingleChoiceParameter"
  ],
  "MembershipClaimCodeOfflineResult": [
    "MembershipCodeAlreadyClaimedError",
    "MembershipCodeDurationExceedsLimitError",
    "MembershipCodeEndDateMissingError",
    "MembershipCodeInvalidDateError",
    "MembershipCodeNotFoundError",
    "MembershipCodeOfflineForbiddenError",
    "MembershipUserMembership"
  ],
  "MembershipClaimCodeResult": [
    "MembershipCodeAlreadyClaimedError",
    "MembershipCodeEndDateMissingError",
    "MembershipCodeInvalidDateError",
    "MembershipCodeNotFoundError",
    "MembershipUserMembership"
  ],
  "MembershipClaimOfferPreviewResult": [
    "MembershipClaimOfferPreview",
    "MembershipCodeNotFoundError",
    "MembershipInactiveError",
    "MembershipInvalidQrPayloadError",
    "MembershipNotActivatedError",
    "MembershipUnauthorizedOfferRedemptionError"
  ],
  "MembershipClaimOfferResult": [
    "MembershipClaimedOfferExtended",
    "MembershipInactiveError",
    "MembershipOfferAlreadyClaimedError",
    "MembershipOfferUnavailableError"
  ],
  "MembershipError": [
    "MembershipCodeAlreadyClaimedError",
    "MembershipCodeDurationExceedsLimitError",
    "MembershipCodeEndDateMissingError",
    "MembershipCodeInvalidDateError",
    "MembershipCodeNotFoundError",
    "MembershipCodeOfflineForbiddenError",
    "MembershipInactiveError",
    "MembershipInvalidQrPayloadError",
    "MembershipNotActivatedError",
    "MembershipOfferAlreadyClaimedError",
    "MembershipOfferUnavailableError",
    "MembershipUnauthorizedOfferRedemptionError"
  ],
  "ProductOrderDetail0": [
    "DateProductOrderDetail0",
    "DateRangeProductOrderDetail0",
    "KeyProductOrderDetail0",
    "NameProductOrderDetail0",
    "NumberProductOrderDetail0",
    "TextProductOrderDetail0",
    "TicketProductOrderDetail0",
    "TimeProductOrderDetail0"
  ],
  "ShopCartItem0Addon": [
    "ShopCartItem0NamePriceAddon"
  ],
  "ShopCartItem0Attribute": [
    "ShopCartItem0DateAttribute",
    "ShopCartItem0KeycardAttribute",
    "ShopCartItem0PersonAttribute"
  ],
  "ShopLayoutItemProduct": [
    "ShopLayoutItemProductDetail0",
    "ShopLayoutItemProductLink0"
  ],
  "ShopMaybeSignedUrl0": [
    "ShopSignedUrl0",
    "ShopUnsignedUrl0"
  ],
  "ShopProduct2PerItemAddon": [
    "ShopProduct2PerItemAddonToggle"
  ],
  "ShopProduct2ProductCommonAttribute": [
    "ShopProductAttributeDate2",
    "ShopProductAttributeDateTime2",
    "ShopProductAttributeDynamicCalendar2",
    "ShopProductAttributeHiddenString2",
    "ShopProductAttributeHiddenTime2",
    "ShopProductAttributeInfoBlockWithLink",
    "ShopProductAttributeMultipleOptionsQuantity2",
    "ShopProductAttributeNumberOfDays2",
    "ShopProductAttributeSelect2"
  ],
  "ShopProduct2ProductPerItemAttribute": [
    "ShopProductAttributeGroupMember2",
    "ShopProductAttributeRadioButton2",
    "ShopProductAttributeSelect2",
    "ShopProductAttributeTextInput2",
    "ShopProductPerItemAttributeKeycard2"
  ],
  "ShopRequiredVariantExpression2": [
    "ShopRequiredVariantAndOperator2",
    "ShopRequiredVariantEqualComparator",
    "ShopRequiredVariantGreaterOrEqualComparator",
    "ShopRequiredVariantOrOperator2"
  ],
  "ShopSectionLayout": [
    "ShopCategoriesWithProductsLayout",
    "ShopProductsLayout"
  ],
  "ShopUniversalImage0": [
    "ShopUniversalImageUrl0"
  ],
  "UniversalShopProductPrice0": [
    "UniversalShopProductAbsolutePrice0",
    "UniversalShopProductDiscountedPrice0",
    "UniversalShopProductDiscountedStartingFromPrice0",
    "UniversalShopProductStartingFromPrice0"
  ],
  "UniversalShopProductPriceUnit0": [
    "UniversalShopProductPriceUnitCurrency0"
  ],
  "UserInput": [
    "BooleanUserInput",
    "DateRangeUserInput",
    "FloatUserInput",
    "IntegerUserInput",
    "LocationUserInput",
    "StringUserInput"
  ]
}
