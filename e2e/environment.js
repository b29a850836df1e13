const { TestEnvironment } = require('jest-environment-node')

module.exports = class extends TestEnvironment {
  wrongResults = new Map()

  async handleTestEvent({ name, test, error }) {
    // The second try is for a wait that ran out. Whatever else went wrong stays a failure.
    if (name === 'test_start' && this.wrongResults.has(test)) test.errors.push(this.wrongResults.get(test))
    if (name !== 'test_fn_failure') return
    if (error?.name !== 'TimeoutError') this.wrongResults.set(test, error)

    // A wait does not say where the journey went instead. The phone does, before it is put away.
    const scene = await this.global.describePhone?.().catch(() => undefined)
    if (scene) test.errors.push({ stack: scene })
  }
}
