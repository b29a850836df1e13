const { TestEnvironment } = require('jest-environment-node')

/** A wait that ran out does not say where the journey went instead. The phone does, before it is put away. */
module.exports = class extends TestEnvironment {
  async handleTestEvent({ name, test }) {
    if (name !== 'test_fn_failure') return
    const scene = await this.global.describePhone?.().catch(() => undefined)
    if (scene) test.errors.push({ stack: scene })
  }
}
