import 'common/core/navigation/deepLinkService'
import { init } from 'common/app/init'
import { PushNotifications } from 'common/core/navigation/PushNotifications'
import { configure } from 'mobx'
import { App } from './App'

// Stores change their fields after an await, too.
configure({ enforceActions: 'never' })

// Messages are heard from the first moment on.
new PushNotifications()

init(App)
