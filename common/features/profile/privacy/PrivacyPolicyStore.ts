/*
 * Reads the policy's texts from the CMS and sends the guest's consent, rejection or request for
 * deletion to the backend. The base class calls load and keeps what it returns. The mutations
 * change no state here and log their errors instead of throwing, so a caller has to look at the
 * returned boolean where there is one.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import {
  AcceptPrivacyPolicyDocument,
  ForgetAccountDocument,
  RejectPrivacyPolicyDocument,
} from 'common/backend/operations.generated'
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { logError } from 'common/base/logger'
import { PrivacyPolicyStoreBase } from './PrivacyPolicyStoreBase'

/**
 * Takes the first matching document, or null when there is none, and from each field the text in
 * the given language, which is null if it has not been written.
 */
const POLICY = `*[_type == "settingsPrivacyPolicy"][0]{
  "headline": headline[$language],
  "content": content[$language],
  "deletionWarning": deletionWarning[$language]
}`

type PolicyTexts = Record<'headline' | 'content' | 'deletionWarning', string | null>

const getPrivacyPolicyStaticContent = (language: string) =>
  sanityApiClient.fetch<PolicyTexts | null>(POLICY, { language })

export class PrivacyPolicyStore extends PrivacyPolicyStoreBase {
  protected override async load(language: string) {
    const texts = await getPrivacyPolicyStaticContent(language)
    // Throwing makes loadContent keep the earlier texts and set loadFailed; returning blanks would
    // overwrite them. A missing headline or warning is tolerated.
    if (!texts?.content) throw new Error('The CMS has no privacy policy')
    return {
      dataUsageTitle: texts.headline ?? '',
      dataUsage: texts.content ?? '',
      accountDeletionWarning: texts.deletionWarning ?? '',
      loginTermsAndConditionsFooter: '',
    }
  }

  /** Never rejects: only the next profile tells whether the guest has consented. */
  async savePrivacyPolicyAccepted() {
    try {
      await kavuMutate({ mutation: AcceptPrivacyPolicyDocument })
    } catch (error) {
      logError(error)
    }
  }

  /** True when the backend has heard of it, and so has deleted the account. */
  async savePrivacyPolicyRejected() {
    try {
      await kavuMutate({ mutation: RejectPrivacyPolicyDocument })
      return true
    } catch (error) {
      logError(error)
      return false
    }
  }

  /** True when the backend has deleted the account. */
  async forgetAccount() {
    try {
      const { privacyForgetAccount2 } = await kavuMutate({
        mutation: ForgetAccountDocument,
        variables: { input: { regulatoryCompliance: 'GDPR' } },
      })
      // An answer alone is not enough: null or false in it counts as not deleted.
      return privacyForgetAccount2 === true
    } catch (error) {
      logError(error)
      return false
    }
  }
}
