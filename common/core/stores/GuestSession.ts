/** Lets a store tell an answer for the guest who is signed in from a late one for a guest who has left. */
export class GuestSession {
  private signOuts = 0

  /** Taken before a request; the function says whether the guest has signed out since. */
  watch() {
    const { signOuts } = this
    return () => this.signOuts !== signOuts
  }

  end() {
    this.signOuts += 1
  }
}
