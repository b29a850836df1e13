import { Refusal } from 'common/backend/dataOrFailure'
import { answerOrProof } from './answerOrProof'

/**
 * Changes whose answers may get lost. What is added is added once, however often that is pressed: where the look at what
 * came of it got lost as well, the next press looks first.
 */
export class ProvenChanges<Answer> {
  private unheard: { addition: string; findProof: () => Answer | undefined } | undefined = undefined

  /** `load` has to answer with something when the backend does; `addition` names what nobody wants twice. */
  async make(
    send: () => Promise<Answer>,
    load: () => Promise<unknown>,
    findProof: () => Answer | undefined,
    isSameGuest: () => boolean,
    addition?: object,
  ) {
    if (!addition) return answerOrProof(send(), load, findProof)
    const text = JSON.stringify(addition)
    const last = this.unheard?.addition === text ? this.unheard : undefined
    if (last && !(await load())) throw new Error('The last try may have worked')
    // While that was looked up, the next one may have signed in, for whom nothing is to be added.
    if (!isSameGuest()) throw new Error('The guest has left')
    this.unheard = undefined
    const made = last?.findProof()
    if (made !== undefined) return made
    try {
      return await answerOrProof(send(), load, findProof)
    } catch (failure) {
      if (!(failure instanceof Refusal)) this.unheard = { addition: text, findProof }
      throw failure
    }
  }
}
