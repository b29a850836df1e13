/*
 * Builds the family of tours: the ways chosen for each style are laid out and measured first, and
 * then every one is turned into a record of facts. Titles, ways back, statuses and pictures need
 * the whole list, so they are prepared before the first record is written. Texts and paths are
 * stored once in shared lists, and the records refer to them by index. The guide remembers what it
 * has already said, so the order of the tours influences the descriptions.
 */
import { deal } from '../deal'
import { type Point, simplified } from '../destination/geo'
import { lineBetween, type TrailNode } from '../destination/trails'
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { practicalTexts, type TourFacts, type TourFamily } from '../records/tour'
import { practical } from './access'
import { measured, minutesFor } from './geometry'
import { isWinterTour, type TourStyle, tourStyles } from './styles'
import { waysBack } from './wayBack'
import { chooseWays, type Way } from './ways'
import { summary, titles, tourGuide } from './wording'

/** Tours of every type on the paths between the places of the valley. */
export function tours(): TourFamily {
  const chosen = tourStyles.flatMap(style => chooseWays(style).map(way => laidOut(style, way)))
  // Texts are arrays, which a Map would compare by identity; as JSON, equal wordings share one
  // place.
  const texts = keptOnce<Texts>(JSON.stringify)
  // Lines are compared by identity, so a path is shared only where lineBetween returns the same
  // array again.
  const lines = keptOnce<Point[]>()
  const titleOf = titles(chosen)
  const describe = tourGuide()
  const wayBackOf = waysBack(chosen)
  const ids = chosen.map(({ id }) => id)
  const statuses = dealStatuses(chosen)
  // Pairs of an amount and a value: 14 tours have no picture, 203 have one, 161 two and 105 three.
  const pictures = deal('tours/pictures', ids, [
    [14, 0],
    [203, 1],
    [161, 2],
    [105, 3],
  ])

  const tours = chosen.map((tour, index): TourFacts => {
    const { id, style, way, legs } = tour
    // The centre and the corners are taken out here because the remaining measures are spread into
    // the figures.
    const { center, northEast, southWest, ...measures } = tour.measures
    const grade = gradeOf(style, measures)
    const figures = { ...measures, ...ratings(id, style, measures, grade), loop: way.start === way.end }
    const category = style.category(measures.maxAltitude, measures.distance)
    // A commune is listed once, where the way first touches it; if several of its villages are
    // passed, the name of the last one stays.
    const communes = new Map(way.nodes.map(({ village: { communeId, name } }) => [communeId, name]))
    const wayBack = wayBackOf(tour)
    const practicalTextOf = practical(style, way, wayBack?.exit)
    // The season depends on the highest point: below 1900 metres the first entry applies, from
    // 1900 to below 2400 the second, and from 2400 the third.
    return {
      id,
      type: style.type,
      category,
      title: titleOf[index] as Texts,
      summary: summary(category, way),
      description: describe(id, style, way, figures, grade > 1, wayBack?.wordings).map(texts.placeOf),
      tags: tags(style, way, grade),
      pictures: pictures.get(id) ?? 0,
      figures,
      season: style.seasons[measures.maxAltitude < 1900 ? 0 : measures.maxAltitude < 2400 ? 1 : 2],
      practical: practicalTexts.map(name => texts.placeOf(practicalTextOf[name])),
      start: JSON.stringify(legs[0]?.[0]),
      paths: legs.map(lines.placeOf),
      center: JSON.stringify(center),
      corners: [JSON.stringify(northEast), JSON.stringify(southWest)],
      status: statuses.get(id) ?? null,
      communes: [...communes],
    }
  })
  // The two lists are complete only now, because placeOf fills them while the tours above are
  // mapped.
  return { texts: texts.all, paths: lines.all.map(pathFacts), tours }
}

function laidOut(style: TourStyle, way: Way) {
  // Since the first node is cut off, the index of a leg is that of the node it starts from.
  const legs = way.nodes.slice(1).map((node, leg) => lineBetween(way.nodes[leg] as TrailNode, node))
  // Two legs meet in one point, so the later ones leave out their first; otherwise the joint would
  // be measured twice.
  const measures = measured(legs.flatMap((points, leg) => points.slice(leg ? 1 : 0)))
  return { id: idOf(style, way), style, way, legs, measures }
}

/** Stays the same whatever other tours there are, because editors refer to it. */
function idOf({ type }: TourStyle, { nodes }: Way) {
  // Style type and node ids are the whole input, so a change to this text, even to its spacing,
  // gives tours new ids. The remainder keeps the number below 69,500,000.
  return `tour_${1_500_000 + (hash(`${type} ${nodes.map(({ id }) => id)}`) % 68_000_000)}`
}

/** As in July, when the records were taken and nobody looked after the winter trails. */
function dealStatuses(tours: { id: string; style: TourStyle }[]) {
  const idsOf = (winter: boolean) =>
    tours.filter(({ style }) => isWinterTour(style) === winter).map(({ id }) => id)
  // The amounts add up to 299 summer and 184 winter tours, 483 together. They depend on how many
  // tours the styles ask for and have to be adapted with them.
  return new Map<string, TourFacts['status']>([
    ...deal<string, TourFacts['status']>('tours/summer', idsOf(false), [
      [232, 'OPEN'],
      [19, 'CLOSED'],
      [30, 'UNKNOWN'],
      [18, null],
    ]),
    ...deal<string, TourFacts['status']>('tours/winter', idsOf(true), [
      [119, 'UNKNOWN'],
      [65, null],
    ]),
  ])
}

type Measures = Omit<ReturnType<typeof measured>, 'center' | 'northEast' | 'southWest'>

/** From 0, the gentlest, to 3. A long descent tires, too, and high up nothing is easy. */
function gradeOf({ grades }: TourStyle, { ascent, descent, maxAltitude }: Measures) {
  // A descent of 1000 metres counts like an ascent of 700, so 500 up and 1000 down makes an effort
  // of 700.
  const effort = Math.max(ascent, 0.7 * descent)
  // The grade is the number of limits reached; above 2700 metres it is at least 2, even if no
  // limit is reached.
  return Math.max(grades.filter(limit => effort >= limit).length, maxAltitude > 2700 ? 2 : 0)
}

function ratings(id: string, style: TourStyle, measures: Measures, grade: number) {
  const { ascent, descent } = measures
  // About one tour in twelve goes unrated and gets 0 for stamina, landscape and experience, while
  // difficulty and technique stay. Hashing the id gives the same tour the same ratings on every
  // run.
  const isRated = hash(`${id}/rated`) % 12 > 0
  // Ratings lie between 3 and 6, and the purpose makes them differ within one tour.
  const rating = (purpose: string) => (isRated ? 3 + (hash(`${id}/${purpose}`) % 4) : 0)
  // The duration is rounded to five minutes and is never below ten. For stamina, 600 metres up and
  // 400 down give 800 / 220, rounded down to 3, plus 1, which makes 4; the cap is 6.
  return {
    duration: Math.max(10, Math.round(minutesFor(style, measures) / 5) * 5),
    difficulty: style.difficulties[grade] ?? '',
    stamina: isRated ? Math.min(6, 1 + Math.floor((ascent + descent / 2) / 220)) : 0,
    landscape: rating('landscape'),
    qualityOfExperience: rating('experience'),
    technique: 1 + grade,
  } as const
}

function tags(style: TourStyle, { nodes, start, end }: Way, grade: number): TourFacts['tags'] {
  // Looks at the names of all nodes, start and end included, so the tags depend on the first word
  // of a place name.
  const passes = (words: RegExp) => nodes.some(({ name }) => words.test(name))
  const needsExperience = ['back-country-skiing', 'freeride-skiing'].includes(style.type)
  const offered: [TourFacts['tags'][number], boolean][] = [
    ['loopTour', start === end],
    ['pointToPoint', start !== end],
    ['summit', passes(/^(Piz|Corn) /)],
    ['lakes', passes(/^Lej /)],
    ['scenic', nodes.some(({ altitude }) => altitude > 2200)],
    // In winter the alps are closed.
    ['dining', passes(isWinterTour(style) ? /^(Fedra|Ospizi|Plaun)/ : /^(Alp|Chamanna|Fedra|Ospizi|Plaun)/)],
    ['cableCar', passes(/^(Plaun|Corn|Muot Sarnura)/)],
    ['suitableforfamilies', grade < 2 && !needsExperience],
  ]
  return offered.filter(([, holds]) => holds).map(([tag]) => tag)
}

function pathFacts(points: Point[]) {
  // Leaves out the first position and the outer brackets: [[1,2],[3,4],[5,6]] becomes
  // "[3,4],[5,6]". Paths can thus be strung together with commas after the start, which a tour
  // keeps separately, without repeating a joint.
  const text = (positions: readonly (readonly number[])[]) => JSON.stringify(positions.slice(1)).slice(1, -1)
  return {
    line: text(points),
    simplifiedLine: text(simplified(points, 30).map(([longitude, latitude]) => [longitude, latitude])),
  }
}

/** Entries that many refer to by their place. */
function keptOnce<Entry>(keyOf: (entry: Entry) => unknown = entry => entry) {
  const all: Entry[] = []
  const places = new Map<unknown, number>()
  return {
    all,
    placeOf(entry: Entry) {
      const key = keyOf(entry)
      // push returns the new length, so the place of a new entry is one less. The ?? matters,
      // because 0 is a valid place.
      const place = places.get(key) ?? all.push(entry) - 1
      places.set(key, place)
      return place
    },
  }
}
