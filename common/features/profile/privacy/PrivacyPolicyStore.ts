import { kavuMutate } from 'common/backend/kavuMutate'
import {
  AcceptPrivacyPolicyDocument,
  ForgetAccountDocument,
  RejectPrivacyPolicyDocument,
} from 'common/backend/operations.generated'
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { logError } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'
import { PrivacyPolicyStoreBase } from './PrivacyPolicyStoreBase'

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
    if (!texts) throw new Error('The CMS has no privacy policy')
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

  /** Deletes the account. Never rejects, since the guest is signed out either way. */
  async savePrivacyPolicyRejected() {
    try {
      await kavuMutate({ mutation: RejectPrivacyPolicyDocument })
    } catch (error) {
      logError(error)
      showToastLongCenter(
        t(
          'Profile - Privacy policy - Reject error',
          'Something went wrong rejecting the privacy policy, please send a feedback email.',
        ),
      )
    }
  }

  /** True when the backend has deleted the account. */
  async forgetAccount() {
    try {
      const { privacyForgetAccount2 } = await kavuMutate({
        mutation: ForgetAccountDocument,
        variables: { input: { regulatoryCompliance: 'GDPR' } },
      })
      return privacyForgetAccount2 === true
    } catch (error) {
      logError(error)
      return false
    }
  }
}
