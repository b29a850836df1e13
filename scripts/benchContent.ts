/*
 * Times the loading of the content snapshot and a list of searches in it, and prints the results.
 * Each phase runs through `measure`, and their order counts: loading fills `items`, the index is
 * made from them, and one search goes ahead so that its first-time work stays out of the timings
 * per word. With `--jitless` it stops before the comparison with plain Fuse.
 */
import Fuse from 'fuse.js'
import 'projects/talvero/settings/initTalveroSettings'
import type { ExploreContentItem } from 'common/features/explore/records/ExploreContent'
import { localizeAndMapExploreContent } from 'common/features/explore/records/mapping/localizeAndMapExploreContent'
import { CONTENT_STORE_DEFAULT_FUSE_OPTIONS } from 'common/features/explore/search/contentSearchOptions'
import { FuzzyIndex } from 'common/features/explore/search/FuzzyIndex'
import { ContentSnapshot } from 'content/contentSnapshot'

const words = [
  'bar',
  'res',
  'spa',
  'yoga',
  'pizza',
  'fondue',
  'museum',
  'toilet',
  'pharmcy',
  'giavrina',
  'e-bike',
  'playground',
  'wheelchair',
  'ski school',
  'mountain hut',
  'swimming pool',
  'concert tonight',
  'hiking with children to a lake',
  'xqz',
]

/** Milliseconds that the work took, and the longest for which it let nothing else run. */
async function measure(work: () => Promise<unknown>) {
  const start = performance.now()
  let [turn, longestTask] = [start, 0]
  const takeTurn = () => {
    longestTask = Math.max(longestTask, performance.now() - turn)
    turn = performance.now()
  }
  // Without a delay the timer fires about every millisecond while the event loop is free, so a
  // longer gap between two turns shows how long the work held it.
  const turns = setInterval(takeTurn)
  await work()
  clearInterval(turns)
  // Counts the stretch since the last turn; work that never yields would otherwise show a longest
  // task of 0.
  takeTurn()
  return { time: performance.now() - start, longestTask }
}

const inMs = (time = 0) => `${time.toFixed(0)} ms`

async function main() {
  const isInterpreted = process.execArgv.includes('--jitless')
  console.log(isInterpreted ? 'Interpreted, as on a phone:' : 'Compiled, as in a browser:')
  let items: ExploreContentItem[] = []
  const start = await measure(async () => {
    const records = new ContentSnapshot('').records()
    const { content, infoContent } = await localizeAndMapExploreContent(records, 'en')
    items = [...content.values(), ...infoContent.values()]
  })
  console.log(
    `${items.length} records loaded and mapped in ${inMs(start.time)}, longest task ${inMs(start.longestTask)}`,
  )

  const index = new FuzzyIndex(items, CONTENT_STORE_DEFAULT_FUSE_OPTIONS)
  const first = await measure(() => index.search('valley', 50))
  console.log(
    `the first search, which reads all texts: ${inMs(first.time)}, longest task ${inMs(first.longestTask)}`,
  )

  const searches = []
  // One after another, so that no search is timed while another runs.
  for (const word of words) searches.push(await measure(() => index.search(word, 50)))
  // The median needs numeric order: of 19 sorted times, index 19 >> 1 = 9 is the middle one.
  const times = searches.map(({ time }) => time).sort((a, b) => a - b)
  const longestTask = Math.max(...searches.map(search => search.longestTask))
  console.log(
    `${words.length} searches: median ${inMs(times[words.length >> 1])}, worst ${inMs(times.at(-1))}, longest task ${inMs(longestTask)}`,
  )
  if (isInterpreted) return

  const library = new Fuse(items, CONTENT_STORE_DEFAULT_FUSE_OPTIONS)
  const plain = await measure(async () => words.map(word => library.search(word, { limit: 50 })))
  // Both sides cover the same words: 900 ms for the library against a total of 300 ms prints 3.0.
  const total = times.reduce((sum, time) => sum + time)
  console.log(`${(plain.time / total).toFixed(1)} times as fast as the plain library`)
}

main()
