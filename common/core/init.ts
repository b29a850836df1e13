import { loadIconFont } from 'common/platform/iconFont'
import { registerApp } from 'common/platform/registerApp'
import { observable } from 'mobx'
import type { ComponentType } from 'react'

class SelfCheck {
  @observable accessor field: unknown
}

// Without its fields no store could be observed, and every screen would stay as it was first drawn.
if (!('field' in new SelfCheck())) throw new Error('Transpiler is not configured correctly')

/** Hands the root component to the native shell. */
export function init(App: ComponentType) {
  loadIconFont()
  registerApp('kavu', App)
}
