/*
 * Answers for permissions in a browser. An answer played from the console wins for both checks and
 * requests; otherwise the browser's own state is translated. A request first raises the browser's
 * prompt, then reads the state afresh instead of trusting what the prompt returned.
 */
import type { PermissionName, PermissionStatus, Permissions } from './permissions'
import { playableByConsole } from './windowDevice'

// `window.device.setPermission('location', 'blocked')` plays an answer; it holds until the tab is closed.
const PLAYED = 'device-permissions'
const playedAnswers = (): Partial<Record<PermissionName, PermissionStatus>> =>
  JSON.parse(sessionStorage.getItem(PLAYED) ?? '{}')

playableByConsole({
  setPermission: (permission: PermissionName, status: PermissionStatus) =>
    sessionStorage.setItem(PLAYED, JSON.stringify({ ...playedAnswers(), [permission]: status })),
})

/**
 * A browser that has been refused does not prompt again by itself, hence "blocked"; "prompt" means
 * that asking is still possible.
 */
const statusOfState: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
}

const browserNames: Partial<Record<PermissionName, PermissionName | 'geolocation'>> = {
  location: 'geolocation',
  camera: 'camera',
  notifications: 'notifications',
}

async function askBrowser(permission: PermissionName): Promise<PermissionStatus> {
  // Without a camera it would offer to ask again and again.
  if (permission === 'camera' && !(await hasCamera())) return 'unavailable'
  const name = browserNames[permission]
  // Photos and app tracking have no entry, so they count as granted without a question.
  if (!name) return 'granted'
  const { state } = await navigator.permissions.query({ name: name as globalThis.PermissionName })
  return statusOfState[state]
}

async function hasCamera() {
  // Browsers leave `mediaDevices` out on pages without a secure connection; that counts as no
  // camera.
  const devices = await navigator.mediaDevices?.enumerateDevices()
  return !!devices?.some(({ kind }) => kind === 'videoinput')
}

const prompts: Partial<Record<PermissionName, () => Promise<unknown>>> = {
  // Location and camera have no call that merely asks, so using them raises the prompt.
  location: () => new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
  camera: async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    // The stream was opened just for the question; unstopped, it would keep the camera on.
    for (const track of stream.getTracks()) track.stop()
  },
  notifications: () => Notification.requestPermission(),
}

export const permissions: Permissions = {
  check: async permission => playedAnswers()[permission] ?? askBrowser(permission),
  request: async permission => {
    const played = playedAnswers()[permission]
    if (played) return played
    // A refusal rejects here, but the state read next already tells of it.
    await prompts[permission]?.().catch(() => {})
    return askBrowser(permission)
  },
}
