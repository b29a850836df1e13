// Bundles the app for the platforms named: `node scripts/exportApp.mjs dist web`
import { spawnSync } from 'node:child_process'

const [folder, ...platforms] = process.argv.slice(2)
console.log(`Bundling the app for ${platforms.join(', ')} …`)
const { status, stdout, stderr } = spawnSync(
  'npx',
  ['expo', 'export', '--output-dir', folder, ...platforms.flatMap(platform => ['--platform', platform])],
  {
    encoding: 'utf8',
    maxBuffer: 100e6,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  },
)
// Where all goes well the bundler has nothing to tell but pages of file names.
if (status !== 0) console.error(stdout, stderr)
process.exit(status ?? 1)
