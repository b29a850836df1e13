import { Refusal } from 'common/backend/dataOrFailure'

/**
 * The answer to a change. Where it got lost, what the backend has by now tells whether the change was made: nobody
 * should be told to try again what has worked.
 */
export async function answerOrProof<Answer>(
  request: Promise<Answer>,
  load: () => Promise<unknown>,
  findProof: () => Answer | undefined,
) {
  try {
    return await request
  } catch (failure) {
    const loading = load()
    // A refusal is an answer.
    if (failure instanceof Refusal) throw failure
    await loading
    const proof = findProof()
    if (proof === undefined) throw failure
    return proof
  }
}
