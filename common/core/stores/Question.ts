import { logError } from 'common/base/logger'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { action, observable, runInAction, when } from 'mobx'
import { LateAnswers } from './LateAnswers'

/**
 * What a store asks the backend, and what has become of it. Only its answer can say that there is nothing: a list that
 * is empty before it came, after a failure or from an earlier run of the app says nothing at all.
 */
export class Question<Answer> {
  @observable accessor isAsking = false
  @observable private accessor outcome: 'answered' | 'failed' | null = null
  private answers = new LateAnswers()

  constructor(
    private send: () => Promise<Answer | null | undefined>,
    private take: (answer: Answer) => void,
  ) {}

  get isAnswered() {
    return this.outcome === 'answered'
  }

  get hasFailed() {
    return this.outcome === 'failed'
  }

  /**
   * True when the backend has answered this question, or a later one that has taken its place. Without a text no toast
   * tells of a failure.
   */
  async ask(failureText?: string) {
    const isLatest = this.answers.watchLatest()
    this.isAsking = true
    const request = this.send()
    const answer = await (failureText
      ? answerOrToast(request, isLatest, failureText)
      : request.catch(logError))
    if (!isLatest()) await when(() => !this.isAsking)
    else if (answer !== null && answer !== undefined) this.receive(answer)
    else this.settle('failed')
    return this.isAnswered
  }

  /** Takes an answer, also one that came with a change. Those that are still on their way are older. */
  receive(answer: Answer) {
    this.answers.drop()
    runInAction(() => {
      this.settle('answered')
      this.take(answer)
    })
  }

  /** For the next guest, and for whatever makes the last answer doubtful, such as a purchase. */
  drop() {
    this.answers.drop()
    this.settle(null)
  }

  @action private settle(outcome: typeof this.outcome) {
    this.isAsking = false
    this.outcome = outcome
  }
}
