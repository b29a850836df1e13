import { kavuMutate } from 'common/backend/kavuMutate'
import { SendUserFeedbackEmailDocument } from 'common/backend/operations.generated'
import { type Feedback, FeedbackStoreBase } from './FeedbackStoreBase'

export class FeedbackStore extends FeedbackStoreBase {
  /** The backend takes the sender from the account. */
  protected override async send({ subject, message }: Feedback) {
    await kavuMutate({
      mutation: SendUserFeedbackEmailDocument,
      variables: { input: { body: message, subject } },
    })
  }
}
