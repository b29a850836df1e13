// The local services and the app with fast refresh, each on a port of its own: `node scripts/dev.mjs web|android|ios`
import { execFile, spawn, spawnSync } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'

const [platform, ...options] = process.argv.slice(2)
const port = process.env.PORT ?? '8080'
const services =
  platform === 'web'
    ? { EXPO_PUBLIC_SERVICES_URL: `http://localhost:${port}` }
    : { EXPO_PUBLIC_SERVICES_PORT: port }
const env = { ...services, ...process.env, PORT: port, IS_DEV: '1' }
const app = platform === 'web' ? ['start', '--web'] : [`run:${platform}`]

// Keys reach a native project when it is written, and `expo run` does that only where there is none. What was changed
// in it by hand stays.
if (platform !== 'web') {
  const readPodfile = () => existsSync('ios/Podfile') && readFileSync('ios/Podfile', 'utf8')
  const podfile = readPodfile()
  const prebuild = ['expo', 'prebuild', '--no-install', '--platform', platform]
  const { status } = spawnSync('npx', prebuild, { stdio: 'inherit', env })
  if (status !== 0) process.exit(1)
  // `expo run` installs them only where there are none.
  if (readPodfile() !== podfile) rmSync('ios/Pods', { recursive: true, force: true })
}

// Not through `npx`: what stands behind it would outlive it, and keep the port.
const running = [
  // The keys belong to the bundler's menu.
  spawn('node_modules/.bin/tsx', ['watch', 'local-services/server.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env,
  }),
  spawn('node_modules/.bin/expo', [...app, '--port', String(Number(port) + 1), ...options], {
    stdio: 'inherit',
    env,
  }),
]
for (const child of running) {
  child.on('exit', code => {
    process.exitCode ??= code ?? 0
    for (const other of running) other.kill()
  })
}

// A phone on a cable calls this machine "localhost". It may be plugged in, or be started, at any time.
if (platform === 'android') {
  const { ANDROID_HOME } = process.env
  const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools', 'adb') : 'adb'
  setInterval(() => execFile(adb, ['reverse', `tcp:${port}`, `tcp:${port}`], () => {}), 3000).unref()
}
