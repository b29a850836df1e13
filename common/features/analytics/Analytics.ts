import { LanguageProvider } from 'common/backend/LanguageProvider'
import { neverFailing } from 'common/base/neverFailing'
import { settings } from 'common/base/settings/settings'
import { appAnalytics } from 'common/platform/services/appAnalytics'
import { engagement, type UserAttribute } from 'common/platform/services/engagement'
import { createProductAnalytics } from 'common/platform/services/productAnalytics'
import { randomUUID } from 'expo-crypto'

const { app, services } = settings

export const segmentClient = createProductAnalytics({
  writeKey: services.segment.writeKey,
  withAdvertisingId: app.trackingIDFAEnabled,
})

/** Whether anything of the tracking plans reaches the services. */
export const avoAnalyticsEnabled = services.avo.enabled

export const analyticsSetAttribute = neverFailing((name: string, value: UserAttribute) =>
  engagement.setAttribute(name, value),
)

/** Those of the tracking plan that app analytics would keep for whoever uses the device next. */
const userProperties = ['email', 'items_in_shop_cart', 'my_explore_favorites', 'my_shop_favorites']

/** Each user of the engagement service has a language of their own, in which messages come. */
function changeUser(userId: string) {
  engagement.changeUser(userId)
  engagement.setLanguage(LanguageProvider.language)
}

/** Who the guest is to the engagement service. No other service ever learns it. */
export const Analytics = {
  identify: neverFailing((userId: string, email: string | null) => {
    changeUser(userId)
    engagement.setEmail(email)
  }),
  /** Whatever follows belongs to somebody new without a name. */
  unidentify: neverFailing(() => {
    changeUser(randomUUID())
    engagement.setFirstName('')
    engagement.setLastName('')
    for (const name of userProperties) appAnalytics.setUserProperty(name, null)
  }),
  setLanguage: neverFailing((language: string) => engagement.setLanguage(language)),
  setFirstName: neverFailing((name: string) => engagement.setFirstName(name)),
  setLastName: neverFailing((name: string) => engagement.setLastName(name)),
  setPhoneNumber: neverFailing((phoneNumber: string) => engagement.setPhoneNumber(phoneNumber)),
  /** The service keeps no pictures. */
  setAvatarImage(_image: string) {},
}
