/*
 * Fetches the address of the page with frequent questions from the CMS, in the language given, and
 * keeps it for observers.
 */
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { logError } from 'common/base/logger'
import { observable } from 'mobx'

const FAQ_URL = '*[_id == "settingsGlobal"][0].FAQUrls[$language]'

export class StaticContentStore {
  /** The page with frequent questions; null while it is not known. */
  @observable accessor faqUrl: string | null = null

  async loadFAQUrl(language: string) {
    try {
      const url = await sanityApiClient.fetch<unknown>(FAQ_URL, { language })
      // An answer that is no string clears the old address, while a failed request keeps it.
      this.faqUrl = typeof url === 'string' ? url : null
    } catch (error) {
      logError(error)
    }
  }
}

export const staticContentStore = new StaticContentStore()
