import type { Translations } from 'common/core/translations/baseTranslations'

/** Where this edition says something in other words than the shared product. */
export const talveroTranslations: Translations = {
  en: {
    'Product Variant Card - Addons - Title': 'Add-ons',
    'Retreiving stations error message':
      'Unable to retrieve stations near you. Please make sure your location services are on.',
    'Event calendar occurences modal - Modal title': 'Event occurrences',
    'Keycard definition - No keycard description':
      'Not a problem! We’ll generate a QR code that you can use to pick up your keycard. A new keycard costs CHF 3, tap “Confirm” below.',
    'Profile - Edit Keycard - Camera unavailable':
      'An error occurred while trying to access the camera on your phone.',
    'Universal Shop - cart item summary - add ons label': 'Included add-ons',
    'Universal Shop Product Details - Login - Login to continue': 'Log in to continue',
    'Lake temperature widget - lake temp column header': 'Temp. °C',
    'Live landing layout - error - body text':
      'Something went wrong retrieving the live info, please try again. Make sure you have an internet connection.',
    'Slope map - Sync warning - explanation':
      'This icon appears in the slope map whenever we could not sync the latest version.\n\nPlease make sure you have an internet connection.',
    'Onboarding interest groups - subtitle text':
      'You can always change your interests in your profile. We personalize your app based on these interests. You can pick up to 15 items.',
    'Password validation rule - minimum 8 chars - title text': 'Minimum 8 characters long',
    'Profile - Delete account - Confirmation details':
      'You are currently logged in as {{email}} – this account and all its data will be permanently deleted',
    'MapBoxMap - User not in region':
      'You seem to be outside of the region, so the map stays with the results.',
  },
  de: {},
}
