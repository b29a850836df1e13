// Makes a fresh clone ready. Runs before anything is installed, so it uses nothing but Node.
import { execFileSync } from 'node:child_process'
import { existsSync, readFileSync, statSync } from 'node:fs'

const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit' })

// A new machine may still be updating itself.
const PATIENTLY = ['-o', 'DPkg::Lock::Timeout=300']

/** For the lists of packages the option above does not wait. */
function updatePackageLists(tries = 20) {
  try {
    run('apt-get', 'update')
  } catch (error) {
    if (tries === 1) throw error
    run('sleep', '5')
    updatePackageLists(tries - 1)
  }
}

const installed = 'node_modules/.package-lock.json'
const isInstalled =
  existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs
if (!isInstalled) {
  console.log('Installing the packages …')
  run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error')
}

if (process.argv.includes('--browser')) {
  const browsers = JSON.parse(readFileSync('scripts/browsers.json', 'utf8'))
  const hasBrowser = [process.env.CHROMIUM, ...browsers].some(path => path && existsSync(path))
  // Texts are measured in the tests, so their letters must have the usual width.
  const hasFonts = process.platform !== 'linux' || existsSync('/usr/share/fonts/truetype/liberation')
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')

  if (canInstall && !(hasBrowser && hasFonts)) {
    const missing = [hasBrowser ? [] : 'chromium', hasFonts ? [] : 'fonts-liberation'].flat()
    updatePackageLists()
    run('apt-get', ...PATIENTLY, 'install', '--yes', '--no-install-recommends', ...missing)
  } else if (!hasBrowser) {
    console.error('The browser tests need Chromium: install it, or name it in the variable CHROMIUM.')
    process.exit(1)
  }
}
