import './projects/talvero/settings/initTalveroSettings'

// The page that shows all components is a build of its own.
if (process.env.EXPO_PUBLIC_KIT) require('./kit/startKit')
else require('./projects/talvero/start')
