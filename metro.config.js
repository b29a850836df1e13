const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Links reach the app the same way on phones and in browsers. The navigation library's browser build would
// take them from the address bar instead.
config.resolver.resolveRequest = (context, moduleName, platform) => {
  const isNavigationLinking =
    moduleName === './useLinking' && context.originModulePath.includes('@react-navigation/native/')
  return context.resolveRequest(
    context,
    isNavigationLinking ? './useLinking.native.js' : moduleName,
    platform,
  )
}

// These values are compiled in, so what was compiled with others must not be taken from the cache.
const compiledIn = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(compiledIn.sort())

module.exports = config
