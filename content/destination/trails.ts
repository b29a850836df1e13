import { hash } from '../records/hash'
import { metresApart, metresBetween, moved } from './geo'
import { type Landmark, landmarks } from './landmarks'
import { village, villageIds } from './villages'

/** Where paths meet: a landmark or the middle of a village. */
export interface TrailNode extends Landmark {
  id: string
  isVillage: boolean
}

export type Point = [longitude: number, latitude: number, altitude: number]

export const nodes = new Map<string, TrailNode>([
  ...villageIds.map((id): [string, TrailNode] => {
    const place = village(id)
    const { name, position, altitude, about } = place
    return [
      id,
      {
        id,
        isVillage: true,
        name,
        village: place,
        position,
        altitude,
        summer: about,
        winter: about.slice(0, 1),
      },
    ]
  }),
  ...[...landmarks].map(([id, landmark]): [string, TrailNode] => [id, { ...landmark, id, isVillage: false }]),
])

/** Each node with those that a path joins it to. */
const neighbours = `
giavrina: lej-giavrina motta-sulagl alp-sursila fedra lej-arvetta
lej-giavrina: alp-sursila
alp-sursila: motta-sulagl fuorcla-sursila
fuorcla-sursila: motta-sulagl
motta-sulagl: arvetta
fedra: lej-tschiera
arvetta: lej-arvetta lej-tschiera crestavel
lej-tschiera: plaun-fura lej-arvetta
crestavel: plaun-fura lej-talvero talvero lej-blovet
plaun-fura: corn-fura fuorcla-sarun
corn-fura: fuorcla-sarun
fuorcla-sarun: lej-sarun
lej-sarun: selvarun lej-talvero god-larischs
talvero: lej-talvero plaun-alba mundasch
lej-talvero: god-larischs
plaun-alba: lej-blovet mundasch
lej-blovet: piz-alba
god-larischs: selvarun mundasch
mundasch: punt-marola
punt-marola: muot-sarnura sonch-luzi
muot-sarnura: selvarun god-larischs
sonch-luzi: vezzalia
selvarun: cascada-nera
cascada-nera: alp-tamberla
alp-tamberla: chamanna-tamberla ospizi-lischna
chamanna-tamberla: piz-tamberla
ospizi-lischna: piz-lischna
vezzalia: alp-pruevada arduena
alp-pruevada: chamanna-pruevada punt-marola
chamanna-pruevada: fuorcla-pruevada lej-rascha
arduena: alp-arduena tschanova muot-grond
alp-arduena: lej-rascha plaun-curtins vezzalia
lej-rascha: piz-rascha
tschanova: fuornera plaun-curtins muot-grond
fuornera: plaun-curtins plan-suler alp-fuorna
muot-grond: alp-fuorna fuorcla-valdresch
alp-fuorna: chamanna-valdresch plan-suler
chamanna-valdresch: piz-valdresch fuorcla-valdresch
plan-suler: blais-tschierv
blais-tschierv: alp-fuorna
`

const joined = new Map<string, string[]>()
for (const line of neighbours.trim().split('\n')) {
  const [from = '', others = ''] = line.split(': ')
  for (const to of others.split(' ')) {
    joined.set(from, [...(joined.get(from) ?? []), to])
    joined.set(to, [...(joined.get(to) ?? []), from])
  }
}

/**
 * All ways from a node that pass no other node twice; those that come back to where they began are round trips.
 * The filter says which nodes may be passed.
 */
export function waysFrom(start: string, longest: number, mayPass: (node: TrailNode) => boolean) {
  const ways: { nodes: TrailNode[]; length: number }[] = []
  const walk = (path: TrailNode[], length: number) => {
    const last = path[path.length - 1] as TrailNode
    if (path.length > 1) ways.push({ nodes: path, length })
    if (path.length > 1 && last.id === start) return
    for (const id of joined.get(last.id) ?? []) {
      const next = nodes.get(id)
      if (!next || !mayPass(next)) continue
      const goesBack = id === start ? path.length < 3 : path.includes(next)
      const total = length + metresApart(last.position, next.position)
      if (!goesBack && total <= longest) walk([...path, next], total)
    }
  }
  const first = nodes.get(start)
  if (first) walk([first], 0)
  return ways
}

/** The line of a way: winding between its nodes, with hairpins where it is steep. */
export function lineThrough(way: TrailNode[], spacing: number): Point[] {
  const sections = way.slice(1).map((to, index) => section(way[index] as TrailNode, to, spacing))
  return [...sections.flatMap(points => points.slice(0, -1)), ...(sections.at(-1)?.slice(-1) ?? [])]
}

/** A section runs along the same ground in both directions, whichever tour it belongs to. */
function section(from: TrailNode, to: TrailNode, spacing: number): Point[] {
  if (from.id > to.id) return section(to, from, spacing).reverse()
  const key = `${from.id} ${to.id}`
  const straight = metresApart(from.position, to.position)
  const climb = to.altitude - from.altitude
  const bends = 2 + Math.round(straight / 900)
  const hairpins = Math.abs(climb) / straight > 0.16 ? Math.round(Math.abs(climb) / 45) : 0
  const sway = (name: string) => (hash(`${key}${name}`) % 2001) / 1000 - 1
  const steps = Math.max(3, Math.round(straight / spacing), hairpins * 3)

  const [east, north] = metresBetween(from.position, to.position)
  return Array.from({ length: steps + 1 }, (_, step): Point => {
    const part = step / steps
    const wave = (count: number) => Math.sin(count * Math.PI * part)
    const aside =
      straight *
        (0.08 * sway('bow') * wave(1) + 0.05 * sway('turn') * wave(2) + 0.02 * sway('bend') * wave(bends)) +
      (hairpins ? 55 * wave(1) * wave(hairpins) : 0)
    const swell = Math.min(60, straight / 90) * (sway('rise') * wave(2) + 0.6 * sway('dip') * wave(3))
    const [longitude, latitude] = moved(from.position, [
      east * part - (north / straight) * aside,
      north * part + (east / straight) * aside,
    ])
    return [longitude, latitude, Math.round(from.altitude + climb * part + swell)]
  })
}
