// The local services and the app with fast refresh, each on a port of its own.
import { spawn } from 'node:child_process'

const port = process.env.PORT ?? '8080'
const env = { ...process.env, PORT: port, EXPO_PUBLIC_SERVICES_URL: `http://localhost:${port}` }
const running = [
  spawn('npx', ['tsx', 'watch', 'local-services/server.ts'], { stdio: 'inherit', env }),
  spawn('npx', ['expo', 'start', '--web', '--port', String(Number(port) + 1)], { stdio: 'inherit', env }),
]
for (const child of running) {
  child.on('exit', () => {
    for (const other of running) other.kill()
  })
}
