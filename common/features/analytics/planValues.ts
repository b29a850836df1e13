/** Reports rely on these texts, misspelt ones included: each is the member's name in lower case. */
const planValues = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name.toLowerCase()])) as { [Key in Name]: Lowercase<Key> }

/**
 * Union of an object's values. For `PageCategory` it gives `'explore' | 'live'` and so on, because
 * `planValues` types each value as the lower-case form of its key.
 */
type ValueOf<Values> = Values[keyof Values]

/**
 * One entry here extends both the object and the type below: `'LIVE'` gives `PageCategory.LIVE`,
 * whose value and type are `'live'`.
 */
export const PageCategory = planValues('EXPLORE', 'LIVE', 'MEMBERSHIP', 'PROFILE', 'RESTAURANTS', 'WEBCAMS')
export type PageCategory = ValueOf<typeof PageCategory>

/**
 * Renaming a member changes the text that is sent. `ACCOMODATION_DETAIL`, with its single M,
 * yields `'accomodation_detail'`, so correcting the spelling would split the reports of that page.
 */
export const PageId = planValues(
  'ACCOMMODATION_LIST',
  'ACCOMODATION_DETAIL',
  'ADMIN_AREA',
  'ADMIN_MEMBERSHIP_ACTIVATION',
  'ADMIN_MEMBERSHIP_QRSCANNER',
  'ADMIN_OFFERS_REDEEMED_LIST',
  'ADMIN_OFFER_PERMISSIONS',
  'ADMIN_OFFER_QRSCANNER',
  'ADMIN_OFFER_REDEMPTION',
  'CHANGE_LANGUAGE',
  'DATA_POLICY',
  'DIGITAL_ID',
  'EDIT_INTERESTS',
  'EDIT_PROFILE',
  'EVENT_DETAIL',
  'EVENT_LIST',
  'EXPLORE_FAVORITES',
  'EXPLORE_LANDING',
  'EXPLORE_MAP',
  'FEEDBACK_LANDING',
  'INFO_BUTTON_DETAIL',
  'LIVE_LANDING',
  'LIVE_WIDGET_GATE_ENTRIES',
  'LOGIN_LANDING',
  'MEMBERSHIP_APPLICATION_FORM',
  'MEMBERSHIP_CODE_ACTIVATION',
  'MEMBERSHIP_LANDING',
  'MEMBERSHIP_MY_APPLICATIONS',
  'MEMBERSHIP_OFFERS',
  'MEMBERSHIP_OFFER_DETAIL',
  'MY_MEMBERSHIPS',
  'PAYMENT_METHODS',
  'POI_DETAIL',
  'POI_LIST',
  'PRIMARY_KEYCARD',
  'PROFILE_LANDING',
  'RESTAURANT_DETAIL',
  'RESTAURANT_LIST',
  'STATIC_CONTENT_PAGE_DETAIL',
  'TOUR_DETAIL',
  'TOUR_LIST',
  'TRAIL_DETAIL',
  'TRAIL_LIST',
  'TRANSACTIONS_LANDING',
  'TRANSACTIONS_TICKETS',
  'TRANSPORT',
  'WEATHER_STATION',
  'WEATHER_STATION_DETAIL',
  'WEBCAMS_ALL',
  'WEBCAMS_PREMIUM',
  'WEBCAM_DETAIL',
  'YOU_LANDING',
)
/**
 * Shares its name with the object, so one import serves as value and as type.
 */
export type PageId = ValueOf<typeof PageId>

export const ButtonId = planValues(
  'EXPLORE_QUICK_ACCESS',
  'LIVE_QUICK_ACCESS',
  'SHOP_QUICK_ACCESS',
  'PLAY_QUICK_ACCESS',
  'MAP_WEBCAMS_ICON',
  'SOS_INITIAL_CALL',
)
export type ButtonId = ValueOf<typeof ButtonId>

export const StoreId = planValues('SHOP')
export type StoreId = ValueOf<typeof StoreId>

export const KeycardType = planValues('UNKNOWN')
/**
 * Only `UNKNOWN` is a member of the object. The other three exist as literals alone, so code must
 * write `'axess'` rather than look for `KeycardType.AXESS`.
 */
export type KeycardType = ValueOf<typeof KeycardType> | 'axess' | 'skidata' | 'swiss_pass'

export const PictureType = planValues('PROFILE_PICTURE')
export type PictureType = ValueOf<typeof PictureType>
