// Makes the files that are generated and committed; with --check it only tells whether they are up to date.
import { spawnSync } from 'node:child_process'

const check = process.argv.filter(argument => argument === '--check')
const generators = [
  ['node_modules/@graphql-codegen/cli/cjs/bin.js', '--config', 'common/backend/codegen.ts'],
  ['scripts/build-icons.ts'],
  ['scripts/build-time-zone.ts', 'talvero', 'Europe/Zurich'],
]
for (const generator of generators) {
  const { status } = spawnSync('npx', ['tsx', ...generator, ...check], { stdio: 'inherit' })
  if (status !== 0) process.exit(status ?? 1)
}
