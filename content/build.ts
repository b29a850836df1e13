import { createHash } from 'node:crypto'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { collectFacts } from './collect'

const folder = join(__dirname, 'snapshot')
const digest = createHash('sha256')

console.log('Writing the records of the destination …')
mkdirSync(folder, { recursive: true })
for (const [family, facts] of Object.entries(collectFacts())) {
  const text = JSON.stringify(facts)
  digest.update(text)
  writeFileSync(join(folder, `${family}.json`), text)
}
writeFileSync(
  join(folder, 'info.json'),
  JSON.stringify({ contentDigest: digest.digest('hex'), syncTimestamp: '2024-07-09T09:32:14+02:00' }),
)
