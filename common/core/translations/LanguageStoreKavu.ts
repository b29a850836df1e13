import { kavuMutate } from 'common/backend/kavuMutate'
import { UserUpdateLanguageDocument } from 'common/backend/operations.generated'
import { logError } from 'common/core/logger'
import type { LanguageCode } from 'common/core/settings/SettingsTree'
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
