import 'common/core/navigation/deepLinkService'
import 'common/core/push/pushNotifications'
import { init } from 'common/core/init'
import { configure } from 'mobx'
import { App } from './App'

// Stores change their fields after an await, too.
configure({ enforceActions: 'never' })

init(App)
