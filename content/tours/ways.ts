/*
 * Picks the ways on the trail network that become tours of a style, and tells what kind of way
 * each is. chooseWays gathers the sensible candidates in one queue per destination, and then takes
 * from the queues in turn until the amount is reached. Hashes stand in for chance, so the same
 * network and styles lead to the same choice. Wording later relies on kindOf for titles and
 * openings.
 */
import { metresApart } from '../destination/geo'
import { isInValley, nodes, type TrailNode, waysFrom } from '../destination/trails'
import { hash } from '../records/hash'
import type { TourStyle } from './styles'

export interface Way {
  nodes: TrailNode[]
  start: TrailNode
  end: TrailNode
  /** The highest place between start and end, villages only where there is nothing else. */
  via?: TrailNode
}

/** Where a way leads, which is what one would tell of it first. */
export type WayKind = 'valley' | 'round' | 'down' | 'summit' | 'pass' | 'lake' | 'hut' | 'view' | 'other'

/**
 * Looked up by the first word of a place name; other words lead to 'other'.
 */
const goals: Record<string, WayKind | undefined> = {
  Piz: 'summit',
  Corn: 'summit',
  Fuorcla: 'pass',
  Lej: 'lake',
  Alp: 'hut',
  Chamanna: 'hut',
  Fedra: 'hut',
  Ospizi: 'hut',
  Motta: 'view',
  Muot: 'view',
  Plaun: 'view',
}

/**
 * The order of the tests matters: a round trip in the valley is 'round', and a valley way that
 * loses 300 metres is still 'valley'.
 */
export function kindOf({ nodes, start, end, via }: Way): WayKind {
  if (start === end) return 'round'
  if (nodes.every(isInValley)) return 'valley'
  if (end.altitude < start.altitude - 250) return 'down'
  // The end may lie less than 50 metres below the higher of start and via: with via at 2500
  // metres, an end at 2460 counts as a goal, one at 2450 doesn't.
  const climbsToItsEnd = end.altitude > Math.max(start.altitude, via?.altitude ?? 0) - 50
  if (end.isVillage || end.altitude < start.altitude + 100 || !climbsToItsEnd) return 'other'
  return goals[end.name.split(' ')[0] ?? ''] ?? 'other'
}

/** Ways that suit the style. Every destination gets its turn, and shorter ways mostly come before longer ones. */
export function chooseWays(style: TourStyle) {
  const waysByEnd = new Map<string, (Way & { order: number })[]>()
  for (const start of nodes.values()) {
    if (!style.mayPass(start)) continue
    for (const { nodes, length } of waysFrom(start.id, style.lengths[1], style.mayPass)) {
      const end = nodes.at(-1) as TrailNode
      const way = { nodes, start, end, via: highestOf(nodes.slice(1, -1)) }
      if (length < style.lengths[0] || !style.suits(start, end) || !isSensible(way, length, style)) continue
      // Stretches the length by a fixed factor from 1 to 4.99, so 5 km may be ranked like anything
      // up to 24.95 km.
      const order = length * (1 + (hash(style.type + nodes.map(({ id }) => id).join()) % 400) / 100)
      // Round trips queue separately from other ways to the same end.
      const key = `${end.id} ${start === end}`
      waysByEnd.set(key, [...(waysByEnd.get(key) ?? []), { ...way, order }])
    }
  }
  const queues = [...waysByEnd.values()].map(ways => ways.sort((a, b) => a.order - b.order))

  const chosen: Way[] = []
  const taken = new Set<string>()
  // Round 0 takes the first way of each queue, round 1 the second, and so on. A way skipped as
  // alike isn't replaced until the next round.
  for (let round = 0; chosen.length < style.amount; round++) {
    const turn = queues.flatMap(queue => queue.slice(round, round + 1))
    // All queues are used up; without this the loop would never end.
    if (turn.length === 0) throw new Error(`Only ${chosen.length} ways suit ${style.type}`)
    for (const way of turn) {
      const alike = keysOf(way)
      if (chosen.length === style.amount || alike.some(key => taken.has(key))) continue
      chosen.push(way)
      for (const key of alike) taken.add(key)
    }
  }
  return chosen
}

/** There and back is one tour, and so is a round trip wherever one joins it. */
function keysOf({ nodes, start, end, via }: Way) {
  // Sorting makes the direction irrelevant: A to C by way of B has the same key as C to A.
  const keyOf = (places: (TrailNode | undefined)[]) =>
    places
      .map(place => place?.id)
      .sort()
      .join()
  // A round trip has two keys: its places without the repeated start, and the start with its
  // highest place. Sharing either one rules a way out.
  return start === end ? [keyOf(nodes.slice(1)), keyOf([start, via])] : [keyOf([start, via, end])]
}

function isSensible({ nodes, start, end }: Way, length: number, style: TourStyle) {
  const { passesVillages, onlyDownhill, climbsAtMost = 9999 } = style
  const isRound = start === end
  const villagesPassed = nodes.slice(1, -1).filter(({ isVillage }) => isVillage).length
  const staysInValley = nodes.every(isInValley)
  // Each place must lie at least 25 metres below the one before; the 9999 lets the first one
  // through.
  if (
    onlyDownhill &&
    nodes.some(({ altitude }, index) => altitude > (nodes[index - 1]?.altitude ?? 9999) - 25)
  ) {
    return false
  }
  if (nodes.some(({ altitude }) => altitude > start.altitude + climbsAtMost)) return false
  // Outside the valley floor a round trip may pass one village, other ways none.
  if (!passesVillages && !staysInValley && villagesPassed > (isRound ? 1 : 0)) return false
  // Limits detours: places 5 km apart allow less than 8.5 km. A round trip has no such distance to
  // compare with.
  return isRound || length < 1.7 * metresApart(start.position, end.position)
}

/**
 * Gives undefined for a direct way. The sort may reorder the list passed in, so callers hand over
 * a copy.
 */
function highestOf(between: TrailNode[]) {
  const sights = between.filter(({ isVillage }) => !isVillage)
  return (sights.length ? sights : between).sort((a, b) => b.altitude - a.altitude)[0]
}
