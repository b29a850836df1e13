import { kavuMutate } from 'common/backend/kavuMutate'
import { SendUserFeedbackEmailDocument } from 'common/backend/operations.generated'
import { t } from 'i18next'
import { type Feedback, FeedbackStoreBase } from './FeedbackStoreBase'

export class FeedbackStore extends FeedbackStoreBase {
  /** The backend takes the sender from the account, so another address has to stand in the text. */
  protected override async send({ email, subject, message }: Feedback) {
    const isOfAccount = email.trim().toLowerCase() === this.profileStore.email?.toLowerCase()
    const replyTo = t('Feedback - Reply address', 'Reply to: {{email}}', { email })
    const body = isOfAccount ? message : `${message}\n\n${replyTo}`
    await kavuMutate({ mutation: SendUserFeedbackEmailDocument, variables: { input: { body, subject } } })
  }
}
