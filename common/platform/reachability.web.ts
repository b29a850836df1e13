/*
 * Reports the browser's own online flag, at once and whenever it changes, so listeners here never
 * get null.
 */
import type { Reachability } from './reachability'

export const reachability: Reachability = {
  subscribe(listener) {
    const report = () => listener({ isInternetReachable: navigator.onLine })
    report()
    window.addEventListener('online', report)
    window.addEventListener('offline', report)
    return () => {
      window.removeEventListener('online', report)
      window.removeEventListener('offline', report)
    }
  },
}
