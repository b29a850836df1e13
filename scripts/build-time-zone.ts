// Cuts the rules of the destination's time zone out of those of the whole world, which would be 700 kB at every start.
import { readFileSync, writeFileSync } from 'node:fs'
import world from 'moment-timezone/data/packed/latest.json'

const [edition, timezone] = process.argv.slice(2)
const file = `projects/${edition}/settings/timezoneRules.generated.ts`
const rules = world.zones.find(zone => zone.startsWith(`${timezone}|`))
if (!rules) throw new Error(`${timezone} has no rules of its own; name the zone that it follows`)

const source = `// Made by \`npm run generate\`.\nexport const timezoneRules = '${rules}'\n`
if (!process.argv.includes('--check')) writeFileSync(file, source)
else if (readFileSync(file, 'utf8') !== source)
  throw new Error(`${file} is out of date: run \`npm run generate\``)
