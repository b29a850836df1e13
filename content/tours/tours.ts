import { deal, pick } from '../deal'
import { metresApart } from '../destination/geo'
import { lineThrough, nodes, type TrailNode, waysFrom } from '../destination/trails'
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { type PracticalText, practicalTexts, type TourFacts } from '../records/tour'
import { tourCategories } from '../vocabulary'
import { fill, joined, pickSome } from '../wording/sentences'
import { accessTo } from './access'
import { measured, simplified } from './geometry'
import { from, over, to } from './prepositions'
import { type TourStyle, tourStyles } from './styles'

export interface TourFamily {
  /** Practical texts that many tours share. */
  texts: Texts[]
  tours: TourFacts[]
}

interface Way {
  nodes: TrailNode[]
  start: TrailNode
  end: TrailNode
  via: TrailNode | undefined
}

/** Tours of every type on the paths between the places of the valley. */
export function tours(): TourFamily {
  const sharedTexts = new Map<string, number>()
  const share = (text: Texts) => {
    const key = JSON.stringify(text)
    const place = sharedTexts.get(key) ?? sharedTexts.size
    sharedTexts.set(key, place)
    return place
  }
  const chosen = tourStyles.flatMap(style => chooseWays(style).map(way => ({ style, way })))
  const ids = tourIds(chosen.length)
  const statuses = deal<string, TourFacts['status']>('tours/status', ids, [
    [292, 'OPEN'],
    [87, 'CLOSED'],
    [62, 'UNKNOWN'],
    [42, null],
  ])
  const pictures = deal('tours/pictures', ids, [
    [14, 0],
    [203, 1],
    [161, 2],
    [105, 3],
  ])
  const all = chosen.map(({ style, way }, index) => {
    const id = ids[index] as string
    return {
      ...tourFacts(id, style, way, share),
      status: statuses.get(id) ?? null,
      pictures: pictures.get(id) ?? 0,
    }
  })
  return { texts: [...sharedTexts.keys()].map(key => JSON.parse(key) as Texts), tours: all }
}

/** Ways that suit the style. Every destination gets its turn, and shorter ways mostly come before longer ones. */
function chooseWays(style: TourStyle) {
  const waysByEnd = new Map<string, (Way & { order: number })[]>()
  for (const start of nodes.values()) {
    if (!style.mayPass(start)) continue
    for (const { nodes: path, length } of waysFrom(start.id, style.lengths[1], style.mayPass)) {
      const end = path[path.length - 1] as TrailNode
      const roundTrip = end === start
      const straysFar = !roundTrip && length > 2.2 * metresApart(start.position, end.position)
      if (length < style.lengths[0] || !style.suits(start, end) || straysFar) continue
      if (roundTrip && style.roundTrip.length === 0) continue
      if (
        style.onlyDownhill &&
        path.some(({ altitude }, index) => altitude > (path[index - 1]?.altitude ?? altitude) + 25)
      )
        continue
      const order = length * (1 + (hash(style.type + path.map(({ id }) => id).join()) % 400) / 100)
      const key = `${end.id} ${roundTrip}`
      if (!waysByEnd.has(key)) waysByEnd.set(key, [])
      waysByEnd.get(key)?.push({ nodes: path, start, end, via: highlightOf(path), order })
    }
  }
  const queues = [...waysByEnd.values()].map(ways => ways.sort((a, b) => a.order - b.order))

  const chosen = new Map<string, Way>()
  for (let round = 0; chosen.size < style.amount; round++) {
    const turn = queues.flatMap(queue => queue.slice(round, round + 1))
    if (turn.length === 0) throw new Error(`Only ${chosen.size} ways suit ${style.type}`)
    for (const way of turn) {
      // There and back is one tour.
      const key = [...[way.start.name, way.end.name].sort(), way.via?.name].join()
      if (chosen.size < style.amount && !chosen.has(key)) chosen.set(key, way)
    }
  }
  return [...chosen.values()]
}

/** The place between start and end that one would tell of: the highest that is no village. */
function highlightOf(path: TrailNode[]) {
  const between = path.slice(1, -1)
  const sights = between.filter(({ isVillage }) => !isVillage)
  return (sights.length ? sights : between).sort((a, b) => b.altitude - a.altitude)[0]
}

function tourIds(count: number) {
  const numbers = new Set<number>()
  for (let tour = 0; numbers.size < count; tour++)
    numbers.add(1_500_000 + (hash(`tour ${tour}`) % 68_000_000))
  return [...numbers].map(number => `tour_${number}`)
}

function tourFacts(
  id: string,
  style: TourStyle,
  way: Way,
  share: (text: Texts) => number,
): Omit<TourFacts, 'status' | 'pictures'> {
  const line = lineThrough(way.nodes, 200)
  const { center, northEast, southWest, ...measures } = measured(line)
  const { ascent, descent, distance, maxAltitude } = measures
  const roundTrip = way.start === way.end
  const highest = [...way.nodes].sort((a, b) => b.altitude - a.altitude)[0] as TrailNode
  const category = style.category(highest)
  const [flat, climb] = style.pace
  const minutes = (distance / 1000 / flat + ascent / climb) * 60
  const grade = style.grades.filter(limit => ascent >= limit).length
  const communes = new Map(way.nodes.map(({ village: { communeId, name } }) => [communeId, name]))
  const rated = hash(`${id}/rated`) % 12 > 0
  const rating = (purpose: string) => (rated ? 3 + (hash(`${id}/${purpose}`) % 4) : 0)

  return {
    id,
    type: style.type,
    category,
    title: title(style, way),
    summary: summary(category, way),
    description: description(id, style, way, measures),
    tags: tags(way, grade),
    figures: {
      ...measures,
      duration: Math.max(10, Math.round(minutes / 5) * 5),
      difficulty: style.difficulties[grade] ?? '',
      stamina: rated ? Math.min(6, 1 + Math.floor((ascent + descent / 2) / 220)) : 0,
      landscape: rating('landscape'),
      qualityOfExperience: rating('experience'),
      technique: 1 + grade,
      loop: roundTrip,
    },
    season: style.seasons[maxAltitude < 1900 ? 0 : maxAltitude < 2400 ? 1 : 2],
    practical: practicalTexts.map(name => share(practical(style, way)[name])),
    line: JSON.stringify(line),
    simplifiedLine: JSON.stringify(simplified(line, 24)),
    center: JSON.stringify(center),
    corners: [JSON.stringify(northEast), JSON.stringify(southWest)],
    communes: [...communes],
  }
}

function title({ title: [en, de] }: TourStyle, { start, end, via }: Way): Texts {
  const places = [start, via, end].flatMap(node => (node ? [node.name] : [])).join(' – ')
  if (en) return [`${en} ${places}`, `${de} ${places}`]
  if (start === end)
    return [`${via?.name} round trip from ${start.name}`, `Rundweg ${via?.name} ab ${start.name}`]
  return [places, places]
}

function summary(category: TourFacts['category'], { start, end }: Way): Texts {
  const sort = tourCategories[category]
  return start === end
    ? fill(['{sort} {from} and back', '{sort} {from} und zurück'], { sort, from: from(start.name) })
    : fill(['{sort} {from} {to}', '{sort} {from} {to}'], { sort, from: from(start.name), to: to(end.name) })
}

function description(
  id: string,
  style: TourStyle,
  { nodes: path, start, end, via }: Way,
  { distance, ascent }: { distance: number; ascent: number },
): Texts {
  const isWinter = style.seasons[0].includes(1)
  const climbs = start === end ? ascent > 250 : end.altitude > start.altitude + 250
  const openings = (start === end ? style.roundTrip : style.oneWay).filter(
    ([en]) =>
      (via || !/\{(via|over)\}/.test(`${en}`)) &&
      (climbs || !en?.includes('{ascent}')) &&
      (start.isVillage || !en?.includes('{start}')),
  )
  const kilometres = (distance / 1000).toFixed(distance < 10_000 ? 1 : 0)
  const opening = fill(pick(`${id}/opening`, openings), {
    start: start.name,
    end: end.name,
    via: via?.name ?? '',
    from: from(start.name),
    over: over(via?.name ?? ''),
    to: to(end.name),
    km: [kilometres, kilometres.replace('.', ',')],
    ascent: String(Math.round(ascent / 10) * 10),
  })
  // Two places worth a sentence, in the order in which one comes by; villages only where there is nothing else.
  const places = path.slice(1).filter(({ isVillage }) => !isVillage)
  const told = pickSome(`${id}/sights`, 2, places.length ? places : path.slice(1))
  const sights = path.slice(1).filter(place => told.includes(place))
  const notes = sights.map(sight => pick(`${id}/${sight.id}`, isWinter ? sight.winter : sight.summer))
  return joined([opening, ...notes, pick(`${id}/advice`, style.advice)])
}

function tags({ nodes: path, start, end }: Way, grade: number): TourFacts['tags'] {
  const passes = (words: RegExp) => path.some(({ name }) => words.test(name))
  const offered: [TourFacts['tags'][number], boolean][] = [
    ['loopTour', start === end],
    ['pointToPoint', start !== end],
    ['summit', passes(/^(Piz|Corn) /)],
    ['lakes', passes(/^Lej /)],
    ['scenic', path.some(({ altitude }) => altitude > 2200)],
    ['dining', passes(/^(Alp|Chamanna|Ospizi|Plaun) /)],
    ['cableCar', passes(/^(Plaun|Corn|Muot Sarnura)/)],
    ['suitableforfamilies', grade < 2],
  ]
  return offered.filter(([, holds]) => holds).map(([tag]) => tag)
}

function practical(style: TourStyle, { nodes: path, start, end }: Way): Record<PracticalText, Texts> {
  const route = path.map(({ name, altitude }) => `${name} (${altitude} m)`).join(' – ')
  return {
    ...accessTo(start),
    directions: [route, route],
    safetyGuidelines: style.safety,
    equipment: style.equipment,
    tip: pick(end.id, end.village.about),
    additionalInformation: [
      'Tourist Information Talvero, www.talvero.example',
      'Tourist Information Talvero, www.talvero.example',
    ],
    destination: [end.name, end.name],
    publicTransit: fill(['Stop: {start}. Back from: {end}', 'Haltestelle: {start}. Zurück ab: {end}'], {
      start: start.village.name,
      end: end.village.name,
    }),
  }
}
