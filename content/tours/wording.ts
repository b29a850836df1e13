/*
 * Writes the titles, summaries and descriptions of the tours in English and German. Titles are
 * chosen with all tours in view, since a short one will do only if no other tour could bear it.
 * Descriptions are composed one by one from an opening, sights along the way, sometimes advice,
 * and the way back. The texts hold placeholders that are filled with names, prepositional phrases
 * and rounded figures.
 */
import { pathBetween, type TrailNode } from '../destination/trails'
import { leastUsed, oneEach } from '../leastUsed'
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import type { TourFacts } from '../records/tour'
import { tourCategories } from '../vocabulary'
import { fill } from '../wording/sentences'
import { from, over, to } from './prepositions'
import { isWinterTour, type TourStyle } from './styles'
import { kindOf, type Way } from './ways'

/** For each tour the shortest title that no other one could have. */
export function titles(tours: { style: TourStyle; way: Way }[]): Texts[] {
  // Counts every form of every tour, even those that won't be used. A form counted once can
  // therefore be given away without looking at what the others receive. If none is unique, the
  // longest form is taken.
  const possible = tours.map(({ style, way }) => possibleTitles(style, way))
  const uses = new Map<string | null, number>()
  for (const [, german] of possible.flat()) uses.set(german, (uses.get(german) ?? 0) + 1)
  return possible.map(forms => forms.find(([, german]) => uses.get(german) === 1) ?? (forms.at(-1) as Texts))
}

function possibleTitles({ title }: TourStyle, way: Way): Texts[] {
  const { start, end, via } = way
  // Round trips are asked for first because kindOf calls them 'round', which is not among the
  // goals; valley ways, descents and the rest name both ends.
  const forms = start === end ? roundTitles : leadsToGoal.has(kindOf(way)) ? goalTitles : otherTitles
  const words = { kind: title, start: start.name, end: end.name, via: via?.name ?? '' }
  // Forms that mention {via} drop out when there is no place between, as they would leave a gap in
  // the title.
  return forms[title[0] ? 'named' : 'plain']
    .filter(([en]) => via || !en?.includes('{via}'))
    .map(form => fill(form, words))
}

const leadsToGoal = new Set(['summit', 'pass', 'lake', 'hut', 'view'])

// From short to long; "plain" are those of hikes, which the word would not set apart.
const roundTitles: Record<'named' | 'plain', Texts[]> = {
  named: [
    ['{kind} {via}', '{kind} {via}'],
    ['{kind} {via} from {start}', '{kind} {via} ab {start}'],
    ['{kind} around {via} from {start}', '{kind} Runde {via} ab {start}'],
  ],
  plain: [
    ['{via} round trip', 'Rundweg {via}'],
    ['{via} round trip from {start}', 'Rundweg {via} ab {start}'],
  ],
}
const goalTitles: typeof roundTitles = {
  named: [
    ['{kind} {end}', '{kind} {end}'],
    ['{kind} {end} from {start}', '{kind} {end} ab {start}'],
    ['{kind} {end} from {start} by way of {via}', '{kind} {end} ab {start} via {via}'],
  ],
  plain: [
    ['{end} from {start}', '{end} ab {start}'],
    ['{end} from {start} by way of {via}', '{end} ab {start} via {via}'],
  ],
}
const otherTitles: typeof roundTitles = {
  named: [
    ['{kind} {start} – {end}', '{kind} {start} – {end}'],
    ['{kind} {start} – {via} – {end}', '{kind} {start} – {via} – {end}'],
  ],
  plain: [
    ['{start} – {end}', '{start} – {end}'],
    ['{start} – {via} – {end}', '{start} – {via} – {end}'],
  ],
}

export function summary(category: TourFacts['category'], { start, end }: Way): Texts {
  const sort = tourCategories[category]
  return start === end
    ? fill(['{sort} {from} and back', '{sort} {from} und zurück'], { sort, from: from(start.name) })
    : fill(['{sort} {from} {to}', '{sort} {from} {to}'], { sort, from: from(start.name), to: to(end.name) })
}

/** Describes one tour after the other, in sentences that come again as rarely as possible. */
export function tourGuide() {
  // One memory for all tours that the returned function describes; a new guide for each tour would
  // start counting afresh.
  const choose = leastUsed()
  return (
    id: string,
    style: TourStyle,
    way: Way,
    { distance, ascent, descent, duration }: TourFacts['figures'],
    isHard: boolean,
    waysBack: Texts[] = [],
  ): Texts[] => {
    // The order of the parts is that of the finished text. Both the advice and the ways back are
    // used without filling, unlike the opening.
    const { start, end, via } = way
    const village = start.village.name
    const words = {
      start: start.name,
      end: end.name,
      via: via?.name ?? '',
      from: from(start.name),
      over: over(via?.name ?? ''),
      to: to(end.name),
      km: decimal(distance / 1000),
      hours: hours(duration / 60),
      ascent: tens(ascent),
      descent: tens(descent),
    }
    const kind = kindOf(way)
    // Takes the openings for this kind of way by a computed key. Valley ways under 6.5 km prefer
    // those for a stroll, and a style without a matching entry falls back on 'other'.
    const { stroll, [kind]: ofKind, other } = style.openings
    const suitable = (kind === 'valley' && distance < 6500 ? stroll : undefined) ?? ofKind ?? other
    // Without a place between, {via} and {over} would have nothing to say.
    const openings = suitable.filter(([en]) => via || !/\{(via|over)\}/.test(`${en}`))
    const advice = style.advice[isHard ? 1 : 0]
    return [
      capitalized(fill(choose(openings, style.type), words)),
      ...sights(way, isWinterTour(style), texts => choose(texts, village)),
      // Advice on every tour would be read on none.
      ...(advice.length && hash(`${id}/advice`) % 2 ? [choose(advice, style.type)] : []),
      ...(waysBack.length ? [choose(waysBack, style.type)] : []),
    ]
  }
}

/** What one notices on one of the paths and at two of the places, in the order in which one comes by. */
function sights({ nodes, start }: Way, isWinter: boolean, choose: (texts: Texts[]) => Texts) {
  const season = isWinter ? 'winter' : 'summer'
  // Pairs each path with the place it leads to. The start is left without notes, since a round
  // trip comes back to it and would otherwise describe it on arrival.
  const along = nodes.slice(1).map((node, index) => ({
    path: pathBetween(nodes[index] as TrailNode, node)[season],
    notes: node === start ? [] : node[season],
  }))
  const told = [
    choose(along.map(({ path }) => path)),
    ...oneEach(
      along.map(({ notes }) => notes),
      2,
      choose,
    ),
  ]
  // Going through the route again restores its order, whatever order the choice was made in.
  // includes compares arrays by identity, so the chosen texts must be the very ones from the list,
  // not copies.
  return along.flatMap(({ path, notes }) => [path, ...notes]).filter(text => told.includes(text))
}

/**
 * One decimal below ten, none above: 8.46 becomes "8.5" and "8,5", 12.6 becomes "13", and 9.96
 * becomes "10" because the ".0" is removed.
 */
function decimal(value: number): Texts {
  const text = value.toFixed(value < 10 ? 1 : 0).replace('.0', '')
  return [text, text.replace('.', ',')]
}

/** To the half hour. */
export function hours(value: number): Texts {
  // Counts half hours: 2.3 hours make 4.6, rounded to 5, hence "2½". Anything under three quarters
  // of an hour, even 0, reads as half an hour.
  const half = Math.round(value * 2)
  if (half < 2) return ['half an hour', 'eine halbe Stunde']
  if (half === 2) return ['an hour', 'eine Stunde']
  const number = `${Math.floor(half / 2)}${half % 2 ? '½' : ''}`
  return [`${number} hours`, `${number} Stunden`]
}

/**
 * Comes after filling, because a sentence may begin with a filled-in word. A null text stays null.
 */
function capitalized([en, de]: Texts): Texts {
  const capital = (text: string | null) => text && text[0]?.toUpperCase() + text.slice(1)
  return [capital(en), capital(de)]
}

/**
 * 847 metres become "850", and less than 5 become "0".
 */
const tens = (metres: number) => String(Math.round(metres / 10) * 10)
