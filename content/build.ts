/*
 * Splits each list of facts into numbered JSON files, then writes an index that loads them and an
 * info file with their digest. The digest takes in each text as it is written, so it can be closed
 * only after the last list, and reordered facts change it too.
 */
import { createHash } from 'node:crypto'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { collectFacts } from './collect'

/** The app reads a file in one go, and answers no touch meanwhile. */
const FACTS_IN_A_FILE = 150

const folder = join(__dirname, 'snapshot')
const digest = createHash('sha256')

console.log('Writing the records of the destination …')
mkdirSync(folder, { recursive: true })
const lists = Object.entries(collectFacts()).map(([name, facts]) => {
  // The require waits inside a function, so a file is read only when its reader is called.
  const readers = writeInFiles(name, [...facts]).map(file => `() => require('./${file}')`)
  return `exports.${name} = [${readers.join(', ')}]\n`
})
writeFileSync(join(folder, 'files.js'), lists.join(''))
writeFileSync(
  join(folder, 'info.json'),
  JSON.stringify({ contentDigest: digest.digest('hex'), syncTimestamp: '2024-07-09T09:32:14+02:00' }),
)

function writeInFiles(name: string, facts: unknown[]) {
  // 301 facts make three files, the last with a single fact; an empty list makes none and exports
  // an empty array.
  return Array.from({ length: Math.ceil(facts.length / FACTS_IN_A_FILE) }, (_, index) => {
    const file = `${name}-${index + 1}.json`
    const text = JSON.stringify(facts.slice(index * FACTS_IN_A_FILE, (index + 1) * FACTS_IN_A_FILE))
    digest.update(text)
    writeFileSync(join(folder, file), text)
    return file
  })
}
