/*
 * Tells the backend of the guest's new language. The base class calls it from `changeLanguage`
 * before the restart; a failed mutation ends in the log, and the restart goes ahead.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { UserUpdateLanguageDocument } from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { LanguageStoreBase } from './LanguageStoreBase'

export class LanguageStoreKavu extends LanguageStoreBase {
  /** Never rejects: the language on the device is what counts. */
  override async saveLanguage(languageCode: LanguageCode) {
    try {
      await kavuMutate({ mutation: UserUpdateLanguageDocument, variables: { languageCode } })
    } catch (error) {
      logError(error)
    }
  }
}
