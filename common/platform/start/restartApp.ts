import { logError } from 'common/base/logger'
import { deviceStorage } from 'common/platform/storage/deviceStorage'
import { reloadAppAsync } from 'expo'

const RESTARTED = 'RestartedByApp'

export const restartApp = async () => {
  await deviceStorage.setItem(RESTARTED, 'true').catch(logError)
  await reloadAppAsync()
}

async function readMark() {
  const mark = await deviceStorage.getItem(RESTARTED)
  if (mark) await deviceStorage.removeItem(RESTARTED)
  return !!mark
}
let isRestarted: Promise<boolean> | undefined

/** To JavaScript, the phone then tells anew of the link that once started the app. */
export function hasRestartedItself() {
  isRestarted ??= readMark().catch(() => false)
  return isRestarted
}
