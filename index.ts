import './projects/talvero/settings/initTalveroSettings'
import { startMeasured } from 'common/platform/start/registerApp'

// The page that shows all components is a build of its own.
if (process.env.EXPO_PUBLIC_KIT) require('./kit/startKit')
else startMeasured('kavu', () => require('./projects/talvero/start'))
