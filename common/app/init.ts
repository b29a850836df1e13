import { settings } from 'common/base/settings/settings'
import { setMapAccessToken } from 'common/platform/map/MapView'
import { registerApp } from 'common/platform/start/registerApp'
import { loadIconFont } from 'common/theme/icons/loadIconFont'
import { isObservableProp, observable } from 'mobx'
import type { ComponentType } from 'react'

class SelfCheck {
  @observable accessor field: unknown
}

// In a build without it every screen would stay as it was first drawn.
if (!isObservableProp(new SelfCheck(), 'field')) throw new Error('Transpiler is not configured correctly')

/** Hands the root component to the native shell. */
export function init(App: ComponentType) {
  setMapAccessToken(settings.services.mapbox.publicAccessToken)
  loadIconFont()
  registerApp('kavu', App)
}
