/*
 * Holds the profile menu as a table and narrows it down to what one guest may see. profileMenu
 * first picks the sections of the edition, then asks each row's isOffered with the stores, and
 * finally drops sections that have no rows left. It keeps no state and reads the stores anew on
 * each call, so callers that want a current menu have to call it again when a store changes.
 */
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { t } from 'i18next'
import type { ProfileStoreMap } from '../profileStores'

type MenuStores = Pick<
  ProfileStoreMap,
  'attributeStore' | 'partyMemberStore' | 'primaryKeycardStore' | 'profileStore' | 'tokenStore'
>

interface MenuRow {
  /**
   * Typed by the navigation's own keys, so that a row cannot name a route unknown to the profile
   * tab. The menu also uses it as React key.
   */
  route: keyof ReactNavigation.ProfileTab
  icon: IconGlyphName
  /**
   * A function and not a string: the table is built when the module loads, whereas the translation
   * has to be looked up in the language that holds when the menu is drawn.
   */
  text: () => string
  /**
   * A row without this check is offered to everybody whose edition has the section.
   */
  isOffered?: (stores: MenuStores) => boolean
}

interface MenuSection {
  /** What editions call it; without a name it is part of every edition. */
  names?: string[]
  /**
   * Called by profileMenu, which hands out the finished string; the text of a row, by contrast, is
   * still a function when it reaches the component.
   */
  title: () => string
  rows: MenuRow[]
}

/**
 * The order here is the order on the screen, whatever the order of the edition's names, and an
 * unknown name is ignored. With ['support'] and a guest without rights, Support and the nameless
 * Staff section pass the first filter. Staff then loses its one row and is dropped, which leaves
 * Support with ProfileFeedback and ProfileDangerArea, provided isDeveloper is false.
 */
const sections: MenuSection[] = [
  {
    names: ['settings'],
    title: () => t('Profile - Menu - Settings', 'Settings'),
    rows: [
      {
        route: 'ProfileEdit',
        icon: 'edit',
        text: () => t('Profile - Edit profile - Title', 'Edit profile'),
        // Everybody else presses their name.
        isOffered: ({ profileStore }) => !profileStore.fullName,
      },
      {
        route: 'ProfileInterests',
        icon: 'heart-kavu-outline',
        text: () => t('Profile - Menu - Interests', 'Interests'),
      },
      { route: 'ProfileLanguage', icon: 'world', text: () => t('Profile - Language - Title', 'Language') },
      {
        route: 'ProfilePrivacyPolicy',
        icon: 'lock',
        text: () => t('Profile - Menu - Privacy policy', 'Privacy policy'),
      },
      {
        route: 'ProfileDigitalIdentity',
        icon: 'qr-code',
        text: () => t('Profile - Menu - Digital identity', 'Digital identity'),
      },
      {
        route: 'ProfileParty',
        icon: 'users',
        text: () => t('Profile - Party members - Title', 'Group members'),
        isOffered: ({ partyMemberStore }) => partyMemberStore.enabled,
      },
      {
        route: 'ProfilePrimaryKeycard',
        icon: 'ticket',
        text: () => t('Profile - Primary keycard - Title', 'Keycard'),
        isOffered: ({ primaryKeycardStore }) => primaryKeycardStore.keycardEnabled,
      },
      {
        route: 'ProfileTokens',
        icon: 'special-discount',
        text: () => t('Profile - Tokens - Title', 'Tokens'),
        isOffered: ({ tokenStore }) => tokenStore.enabled,
      },
    ],
  },
  {
    names: ['payments', 'universal-shop-payments'],
    // Either of the two names brings in this section, and an edition that lists both still gets it
    // once, because the filter runs over the sections and not over the names.
    title: () => t('Profile - Menu - Payments', 'Payments'),
    rows: [
      {
        route: 'ProfileTransactionsList',
        icon: 'shopping-cart-closed',
        text: () => t('Profile - Menu - Transactions', 'Transactions'),
      },
      {
        route: 'ProfilePayment',
        icon: 'crdit-card-alt',
        text: () => t('Profile - Menu - Payment methods', 'Payment methods'),
      },
      {
        route: 'AccountCredit',
        icon: 'coin-franc',
        text: () => t('Profile - Menu - Account credit', 'Account credit'),
      },
    ],
  },
  {
    names: ['support'],
    title: () => t('Profile - Menu - Support', 'Support'),
    rows: [
      {
        route: 'ProfileFeedback',
        icon: 'envelope',
        text: () => t('Feedback screen - Page title', 'Feedback'),
      },
      {
        route: 'ProfileDangerArea',
        icon: 'warning',
        text: () => t('Profile - Danger area screen - title', 'Danger area'),
      },
      {
        route: 'ProfileDeveloperTools',
        icon: 'book-code',
        text: () => t('Profile - Developer tools - Title', 'Developer tools'),
        isOffered: ({ attributeStore }) => attributeStore.isDeveloper,
      },
    ],
  },
  {
    // Having no names, this section passes the edition filter through the fallback to true. What
    // hides it from ordinary guests is its single row: once that is filtered out, the section is
    // empty and goes too.
    title: () => t('Profile - Menu - Staff', 'Staff'),
    rows: [
      {
        route: 'MembershipAdmin',
        icon: 'contact-card',
        text: () => t('Profile - Menu - Admin area', 'Admin Area'),
        // One of the two rights is enough. A guest with redeem alone gets the row, and so does one
        // with activateOffline alone.
        isOffered: ({ profileStore }) =>
          ['redeem', 'activateOffline'].some(action => profileStore.checkRights('memberships', action)),
      },
    ],
  },
]

/** What this guest finds in the menu of an edition with the given sections. */
export const profileMenu = (sectionNames: string[], stores: MenuStores) =>
  sections
    .filter(({ names }) => names?.some(name => sectionNames.includes(name)) ?? true)
    .map(({ title, rows }) => ({ title: title(), rows: rows.filter(row => row.isOffered?.(stores) ?? true) }))
    .filter(({ rows }) => rows.length > 0)
