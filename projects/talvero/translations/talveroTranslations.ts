import type { Translations } from 'common/core/translations/baseTranslations'

/** Where this edition says something in other words than the shared product. */
export const talveroTranslations: Translations = {
  en: {
    // Money reads "CHF 12.50" wherever it is paid or owned.
    'Universal Shop - Checkout - summary amount': '{{currency}} {{amount}}',
    'Transactions - Transaction item - total amount': '{{price}}',
    'Account credit - Balance': 'Account credit balance: {{price}}',
    'Account credit - Transaction amount': '{{price}}',
    'Account credit - Giftcard amount': 'Original amount: {{price}}',
    'Account credit - Giftcard amount spent': 'Amount spent: {{price}}',
    'Keycard Picker - New keycard + cost': 'New keycard – CHF 3',

    'Account credit - Check giftcard': 'Check gift card',
    'Account credit - Claim giftcard': 'Claim gift card',
    'Account credit - Giftcard code placeholder': 'Enter a gift card code',
    'Account credit - Giftcard data': 'Gift card data',
    'Account credit - Giftcard redemption': 'Gift card redemption',
    'Account credit - Giftcard code': 'Gift card code: •••• •••• •••• {{giftcardLast4}}',
    'Transactions - Product details days - label': '{{date}} (1 day)',
    'Transactions - Product details days - label_plural': '{{dates}} ({{numDays}} days)',
    'Profile Transactions - at date string_beforeDate': 'on',
    'Membership Admin - Success Modal - Adults': '{{validForAdults}} adult',
    'Membership Admin - Success Modal - Adults_plural': '{{validForAdults}} adults',
    'Membership Admin - Success Modal - Children': '{{validForChildren}} child',
    'Membership Admin - Success Modal - Children_plural': '{{validForChildren}} children',
    'Membership Admin - Activate Success Modal - Number of Nights': '{{nights}} night, until {{validTo}}',
    'Membership Admin - Activate Success Modal - Number of Nights_plural':
      '{{nights}} nights, until {{validTo}}',
    'Membership Admin - Activate Success Modal - Valid From': 'Valid from:',
    'Membership Admin - Redeem Offer - Error subtitle': 'There was a problem redeeming the offer:',
    'Membership Admin - Redeem Offer - MembershipInactiveError':
      'This guest card can’t redeem the offer now. Please check its dates, and how often the offer can be redeemed.',
    'Membership Admin - Offer Preview - MembershipInactiveError':
      'This guest card is activated but not valid today: the stay has not begun yet, or is over.',
    'Profile - Permission List - Intro message':
      'As an employee of the Talvero region you are authorized to redeem offers for the following providers. For further authorizations please contact',
    'Profile - Camera Library permission alert - title text': 'Camera permission',
    'Profile - Camera Library permission alert - message text':
      'We need access to your camera to change your profile picture',
    'Forms - Input - Image - Permission text': 'We need access to your camera to add a photo',
    'Membership - List - Screen title': 'My guest cards',
    'Membership - Offers redeemed list - Screen title': 'Redeemed offers',
    'Membership - Redeemed Offer Status - Expired': 'Expired',
    'Membership - Redeemed offers - Redeemed on': 'Redeemed on: {{createdAt}}',
    'Membership - Application - Submission error message':
      'We got no confirmation. Please go back: if the card says “Application submitted”, we have it.',
    'Membership - Applications Details Screen - Category': 'Membership',
    'Membership - Applications Details Screen - Subcategory': 'Registration',
    'ISO 3166 Country Code - AT - Country Name': 'Austria',
    'ISO 3166 Country Code - BE - Country Name': 'Belgium',
    'ISO 3166 Country Code - CH - Country Name': 'Switzerland',
    'ISO 3166 Country Code - DE - Country Name': 'Germany',
    'ISO 3166 Country Code - FR - Country Name': 'France',
    'ISO 3166 Country Code - GB - Country Name': 'United Kingdom',
    'ISO 3166 Country Code - IT - Country Name': 'Italy',
    'ISO 3166 Country Code - LI - Country Name': 'Liechtenstein',
    'ISO 3166 Country Code - NL - Country Name': 'Netherlands',
    'Universal Shop - Checkout - address form title - mr': 'Mr.',
    'Universal Shop - Checkout - address form title - mrs': 'Mrs.',
    'Calendar - Month title - date format': 'MMMM YYYY',
    'Shop calendar - Month title - date format': 'MMMM YYYY',
    'Offer expires at - date format': 'DD.MM.YYYY, HH:mm',
    'Product Variant Card - Addons - Title': 'Add-ons',
    'Product Variant Card - Title labels - title mrs': 'Mrs.',
    'Retreiving stations error message':
      'Unable to retrieve stations near you. Please make sure your location services are on.',
    'Bottom Drawer - empty list message favorites':
      'No favorites yet? Tap the bookmark of a place to keep it here.',
    'Profile - Interests - Title': 'Your interests',
    'Onboarding - App Value Slide - Header text': 'We shape your app around what you love',
    'Membership - QR Redemption Modal - QR info': 'Show this QR code to the staff to redeem the offer.',
    'Explore - Category of places': 'Place',
    'Event calendar occurences modal - Modal title': 'Event occurrences',
    'Keycard definition - No keycard description':
      'Not a problem! We’ll generate a QR code that you can use to pick up your keycard. A new keycard costs CHF 3, tap “Confirm” below.',
    'Profile - Edit Keycard - Camera unavailable':
      'An error occurred while trying to access the camera on your phone.',
    'Universal Shop - cart item summary - add ons label': 'Included add-ons',
    'Universal Shop - add to cart error - error text':
      'We don’t know whether that went into your cart. Please look there before you try again.',
    'Universal Shop Product Details - Login - Login to continue': 'Log in to continue',
    'Lake temperature widget - lake temp column header': 'Temp. °C',
    'Live -  entry count screen - screen title ': 'Visitor numbers',
    'Live landing layout - error - body text':
      'Something went wrong retrieving the live info, please try again. Make sure you have an internet connection.',
    'Slope map - Sync warning - explanation':
      'This icon appears in the slope map whenever we could not sync the latest version.\n\nPlease make sure you have an internet connection.',
    'Onboarding interest groups - subtitle text':
      'You can always change your interests in your profile. We personalize your app based on these interests. You can pick up to 15 items.',
    'Password validation rule - minimum 8 chars - title text': 'Minimum 8 characters long',
    'Profile - Privacy policy - Forget account error':
      'Sorry, something went wrong deleting your account. It may not have been deleted: please try again later.',
    'Profile - Delete account - Confirmation details':
      'You are currently logged in as {{email}} – this account will be permanently deleted, with all its tickets and codes',
    'MapBoxMap - User not in region':
      'You seem to be outside of the region, so the map stays with the results.',

    'Profile - Password reset success - subtitle text - V2':
      'You’ll receive an email if we know your address.\n\nPlease check your email inbox for further steps. You’ll be redirected to our website to reset your password.',

    'Onboarding - landing screen - header text': 'Welcome to Talvero!\nWhat brings you here?',
    // An account is created once, and from then on one logs in.
    'App onboarding - already have account - text': 'Log in now',
    'Profile - Not logged in - Login with email and password': 'Log in now',
    'Passwordless - Login flow selection - Login button text': 'Log in now',
    'Passwordless - Login flow selection - Sign up message': 'Create an account to get started, it’s easy!',
    'Profile - User not logged in - Screen header text': 'Log in or\ncreate an account',
    'Profile - Create a new account - Password sign in': 'Log in',
    'Profile - Login with password - Continue button text': 'CONTINUE',
    'Profile - Sign up - Email/Password submit error':
      'Oops, that didn’t work. If you already have an account with this email address, please log in with it.',
    'Membership - Redeem button - Login text': 'Log in to redeem',

    'Profile - Danger area screen - title': 'Delete account',
    'Profile - Danger area screen - subtitle':
      "This deletes your account with all its data, and cannot be undone.\n\nGuest cards, tickets and codes go with it, even those that you have paid for. Tickets already on a keycard stay valid.\n\nIf you're sure, we'd be glad to hear why you are leaving.",

    'Membership - Redeem button - Not available text': 'No longer available',
    'Membership - Redeem button - Redeemable in future text': 'Redeemable from {{date}}.',
    'Membership Admin - Activate Success Modal - Error subtitle': 'There was a problem activating the code:',
    'Membership - Code - Code not valid error': '{{errorMessage}}',
    'Membership - Code - Redemption error message':
      'Something went wrong. Please try again with the same code: it may be active already.',
    'Membership - Code - Redemption error message_reason': '{{errorMessage}}',
    'Membership - Code - Redemption error message_offline': '{{errorMessage}}',
    'Offer expires at': 'Offer valid until',
  },
  de: {
    'Onboarding - landing screen - header text': 'Willkommen in Talvero!\nWomit möchtest du beginnen?',
    'Passwordless - Login flow selection - Sign up message': 'Erstelle ein Konto, es geht ganz einfach!',
    'Profile - Danger area screen - title': 'Konto löschen',
    'Profile - Danger area screen - subtitle':
      'Hier löschst du dein Konto mit allen Daten. Das lässt sich nicht rückgängig machen.\n\nGästekarten, Tickets und Codes gehen mit, auch bezahlte. Tickets, die schon auf einer Keycard sind, bleiben gültig.\n\nWenn du dir sicher bist, wüssten wir gerne, warum du gehst.',
    'Profile - Delete account - Confirmation details':
      'Du bist als {{email}} angemeldet – dieses Konto wird endgültig gelöscht, mit allen Tickets und Codes',
    'Membership - Redeem button - Not available text': 'Nicht mehr einlösbar',
    'Membership - Code - Redemption error message':
      'Da ist etwas schiefgegangen. Bitte versuch es nochmals mit demselben Code: Vielleicht ist er schon aktiv.',
  },
}
