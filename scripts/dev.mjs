// The local services and the app with fast refresh, each on a port of its own: `node scripts/dev.mjs web|android|ios`
import { execFile, spawn } from 'node:child_process'
import { join } from 'node:path'

const [platform, ...options] = process.argv.slice(2)
const port = process.env.PORT ?? '8080'
const services =
  platform === 'web'
    ? { EXPO_PUBLIC_SERVICES_URL: `http://localhost:${port}` }
    : { EXPO_PUBLIC_SERVICES_PORT: port }
const env = { ...services, ...process.env, PORT: port }
const app = platform === 'web' ? ['start', '--web'] : [`run:${platform}`]

const running = [
  // The keys belong to the bundler's menu.
  spawn('npx', ['tsx', 'watch', 'local-services/server.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env,
  }),
  spawn('npx', ['expo', ...app, '--port', String(Number(port) + 1), ...options], { stdio: 'inherit', env }),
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
