import { logError } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { trackFeedbackSubmission } from 'common/features/analytics/profileTracking'
import { t } from 'i18next'
import { action, observable, reaction } from 'mobx'

export interface Feedback {
  email: string
  subject: string
  message: string
}

/** Keeps what the guest has written until it is sent. */
export abstract class FeedbackStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'FeedbackStore'
  @observable accessor rehydrated = false
  /** For the answer; null stands for that of the account. */
  @observable accessor email: string | null = null
  @observable accessor subject = ''
  @observable accessor message = ''
  @observable accessor submitting = false
  /** Who was signed in last. */
  @observable private accessor authorId: string | null = null
  private answers = new LateAnswers()

  constructor(protected profileStore: { userId: string | null; email: string | null }) {
    reaction(
      () => this.rehydrated && profileStore.userId,
      userId => userId && this.handDraftTo(userId),
    )
  }

  protected abstract send(feedback: Feedback): Promise<void>

  setEmail = (email: string) => {
    this.email = email
  }

  setSubject = (subject: string) => {
    this.subject = subject
  }

  setMessage = (message: string) => {
    this.message = message
  }

  submitFeedback = async (email: string) => {
    const isSameAuthor = this.answers.watch()
    this.submitting = true
    try {
      await this.send({ email, subject: this.subject, message: this.message })
      if (!isSameAuthor()) return false
      this.clearDraft()
      showToastLongCenter(
        t(
          'Feedback - successful submission',
          'Thanks for the feedback! If applicable, our support team will be in touch.',
        ),
      )
      trackFeedbackSubmission()
      return true
    } catch (error) {
      logError(error)
      if (!isSameAuthor()) return false
      showToastLongCenter(
        t(
          'Feedback - error on submission',
          'An error occurred submitting your feedback. Please try again later.',
        ),
      )
      return false
    } finally {
      if (isSameAuthor()) this.submitting = false
    }
  }

  getPersistedValues() {
    return { email: this.email, subject: this.subject, message: this.message, authorId: this.authorId }
  }

  /** A session that expires must not take a half-written message with it. */
  clearUserData() {}

  /** Nothing of a deleted account stays on the phone. */
  forgetAuthor() {
    this.answers.drop()
    this.submitting = false
    this.clearDraft()
    this.authorId = null
  }

  /** What one guest has written is not for the next. */
  private handDraftTo(userId: string) {
    if (this.authorId !== null && this.authorId !== userId) this.forgetAuthor()
    this.authorId = userId
  }

  @action private clearDraft() {
    this.email = null
    this.subject = ''
    this.message = ''
  }
}
