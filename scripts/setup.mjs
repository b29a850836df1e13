// Makes a fresh clone ready. Runs before anything is installed, so it uses nothing but Node.
import { execFileSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'

const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit' })

const installed = 'node_modules/.package-lock.json'
const isInstalled =
  existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs
if (!isInstalled) run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error')

const browsers = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/google-chrome']
const needsBrowser = process.argv.includes('--browser')
if (needsBrowser && !browsers.some(path => path && existsSync(path))) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error('The browser tests need Chromium: install it, or name it in the variable CHROMIUM.')
    process.exit(1)
  }
  run('apt-get', 'update')
  run('apt-get', 'install', '--yes', '--no-install-recommends', 'chromium')
}
