const { getDefaultConfig } = require('expo/metro-config')

// React Native's own fetch. With Expo's, the answer of a connection that breaks never ends on iPhones, and ends early
// on Android, as if it were whole. Each way of bundling the app reads this file first.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1'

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
