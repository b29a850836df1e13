/** The page shows its own splash until the app draws. */
export const hideSplashScreen = () => document.getElementById('splash')?.remove()
