/*
 * Asks a version service about this app's version and, where the answer calls for it, shows a
 * dialog that leads to the app store. A check stores the answer first and then decides about the
 * dialog from it. A flag shared by the dialog's buttons and the check keeps a second dialog from
 * opening over the first. Only the answer is persisted, not the flag.
 */
import { fetchInTime } from 'common/base/fetchInTime'
import { settings } from 'common/base/settings/settings'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { appVersion, platformName } from 'common/platform/device'
import { openStoreToUpdate } from 'common/platform/links/appStore'
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import type { AlertButton } from 'common/platform/messages/messages'
import { t } from 'i18next'
import { observable, observableRef } from 'mobx'

interface VersionAnswer {
  found?: boolean
  forceUpgrade?: boolean
}

/** Asks whether this version may or must be replaced. */
export class AppUpdateStore implements PersistableStore {
  /** The service's last answer; null after a check that failed. */
  @observableRef accessor version: VersionAnswer | null = null
  /**
   * True from the opening of the dialog until one of its buttons is pressed.
   */
  @observable accessor alertModalShown = false
  @observable accessor rehydrated = false
  enabled = true
  persistenceKey = 'AppUpdateStore'
  API_BASE_URL = `${settings.addresses.versionCheck}/api/v1/versions/check`
  API_REQUEST_PARAMS = {
    app_name: settings.app.projectId,
    app_version: appVersion,
    platform: platformName,
    environment: settings.services.appUpgradeDev.environment,
  }

  /**
   * Does not reject when the request fails or the answer is no JSON: both end in a `version` of
   * null, which also replaces an earlier answer, and no dialog is shown.
   */
  async checkVersion() {
    try {
      const response = await fetchInTime(this.requestUrl(), {
        headers: { 'x-api-key': settings.services.appUpgradeDev.apiKey },
      })
      this.version = await response.json()
    } catch {
      this.version = null
    }
    if (this.version) this.toggleUpdateAppAlert()
  }

  requestUrl() {
    return this.appendQueryParams(this.API_BASE_URL)
  }

  /**
   * `URLSearchParams` escapes the values, so they can hold blanks or signs such as `&`.
   */
  appendQueryParams(address: string) {
    return `${address}?${new URLSearchParams(this.API_REQUEST_PARAMS)}`
  }

  toggleUpdateAppAlert() {
    if (!this.version?.found || this.alertModalShown) return
    const buttons: AlertButton[] = [
      {
        text: t('App update alert - forced update button text - update now', 'Update now'),
        // Clearing the flag lets the next check ask again, should the guest come back from the
        // store without the update.
        onPress: () => {
          openStoreToUpdate()
          this.setAlertModalShown(false)
        },
      },
    ]
    // A forced update leaves "Update now" as the only button, and as the dialog is not cancelable
    // either, there is no other way on.
    if (!this.version.forceUpgrade) {
      buttons.push({
        text: t('App update alert - can cancel update - cancel', 'Cancel'),
        style: 'destructive',
        onPress: () => this.setAlertModalShown(false),
      })
    }
    showAlertDialog({
      title: t('App update alert - alert title - title text', 'Important update required'),
      message: t(
        'App update alert - body text - text',
        'Due to major changes in our system, we need you to upgrade your app to the newest version, to continue smooth and safe operation. Find more information in the release notes of this new version in your app store',
      ),
      buttons,
      cancelable: false,
    })
    this.setAlertModalShown(true)
  }

  setAlertModalShown(isShown: boolean) {
    this.alertModalShown = isShown
  }

  getPersistedValues() {
    return { version: this.version }
  }
}

export const appUpdateStore = new AppUpdateStore()
