/** Tells an answer that is still wanted from one whose question has been replaced or whose guest has left. */
export class LateAnswers {
  private round = 0

  /** Called before asking; what it returns says afterwards whether the answer still counts. */
  watch() {
    const { round } = this
    return () => round === this.round
  }

  /** The same for a question that replaces all earlier ones. */
  watchLatest() {
    this.drop()
    return this.watch()
  }

  /** No answer that is on its way counts any more. */
  drop() {
    this.round++
  }
}
