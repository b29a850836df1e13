// Bundles the app for the platforms named: `node scripts/exportApp.mjs dist web`
import { spawnSync } from 'node:child_process'

const [folder, ...platforms] = process.argv.slice(2)
const { status } = spawnSync(
  'npx',
  ['expo', 'export', '--output-dir', folder, ...platforms.flatMap(platform => ['--platform', platform])],
  { stdio: 'inherit', env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
)
process.exit(status ?? 1)
