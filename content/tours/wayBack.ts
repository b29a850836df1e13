/*
 * Works out how one gets back from a tour that ends high up, and words it for the description.
 * waysBack takes the complete list of tours, since the ways up of other tours serve as possible
 * ways down. The function it returns first looks for cases that need no comparison: an end in the
 * valley, a style with its own descents, a ride from the end. After that it compares the times on
 * foot. The exit it reports also goes into the practical texts.
 */
import { isInValley, type TrailNode } from '../destination/trails'
import type { Texts } from '../records/texts'
import { textRows } from '../table'
import { fill } from '../wording/sentences'
import { rides } from './access'
import { type measured, minutesFor } from './geometry'
import { to } from './prepositions'
import type { TourStyle } from './styles'
import type { Way } from './ways'
import { hours } from './wording'

export interface MeasuredWay {
  style: TourStyle
  way: Way
  measures: ReturnType<typeof measured>
}

interface WayBack {
  /** Where one is back on a road or a railway. */
  exit: TrailNode
  /**
   * Alternatives, of which the guide picks one and prints it as it is, so no placeholder may be
   * left in them.
   */
  wordings: Texts[]
}

const byVehicle = textRows(`
The time is for the way there; {vehicle} takes you back down. | Die Zeit gilt für den Hinweg; hinunter fährt {vehicle}.
On the way back {vehicle} saves your knees. | Auf dem Rückweg schont {vehicle} die Knie.
`)
const theSameWay = textRows(`
The time is for the way there; the same way back takes {back}. | Die Zeit gilt für den Hinweg; der Rückweg auf derselben Route dauert {back}.
For the way back along the same route allow {back} more. | Für den Rückweg auf derselben Route noch {back} einrechnen.
You return the same way; that takes {back} and comes on top of the time given. | Zurück geht es auf demselben Weg; das dauert {back} und kommt zur angegebenen Zeit hinzu.
`)
const toAVillage = textRows(`
The time is for the way there; the quickest way down leads {to} and takes {back}. | Die Zeit gilt für den Hinweg; der schnellste Abstieg führt {to} und dauert {back}.
For the way down allow {back} more; the shortest one leads {to}. | Für den Abstieg noch {back} einrechnen; der kürzeste führt {to}.
`)
const toAStation = textRows(`
The time is for the way there; the quickest way down leads {to} ({back}), and from there {vehicle} runs. | Die Zeit gilt für den Hinweg; der schnellste Abstieg führt {to} ({back}), und dort fährt {vehicle}.
For the way down allow {back} more: go {to} and let {vehicle} do the rest. | Für den Abstieg noch {back} einrechnen: {to}, den Rest übernimmt {vehicle}.
`)

/** So many minutes must another way down save. */
const WORTH_ANOTHER_WAY = 30

/**
 * Tours to a summit, a pass or a hut end up there, and so does their time. The way down is the quickest of those
 * on which tours of the same sort come up.
 */
export function waysBack(tours: MeasuredWay[]) {
  // Going back swaps climbing and descending: a way with 800 metres up and 100 down is timed as
  // 100 up and 800 down.
  const minutesBack = ({ style, measures: { distance, ascent, descent } }: MeasuredWay) =>
    minutesFor(style, { distance, ascent: descent, descent: ascent })

  return (tour: MeasuredWay): WayBack | undefined => {
    const { start, end } = tour.way
    // Whoever ends in a village, on the valley floor or at the start needs no way back.
    if (end.isVillage || isInValley(end) || start === end) return undefined
    if (tour.style.descents) return { exit: start, wordings: tour.style.descents }
    // Fills in every wording of a group. Without a ride at the exit the vehicle stays empty, so
    // such an exit must come with wordings that don't mention {vehicle}.
    const wayFrom = (exit: TrailNode, minutes: number, wordings: Texts[]) => ({
      exit,
      wordings: wordings.map(wording =>
        fill(wording, {
          to: to(exit.name),
          back: hours(minutes / 60),
          vehicle: rides[exit.id]?.vehicle ?? '',
        }),
      ),
    })
    // The 0 minutes never show, because the wordings by vehicle have no {back}.
    if (rides[end.id]) return wayFrom(end, 0, byVehicle)

    const sameWay = minutesBack(tour)
    // Tours of the same style to the same end are walked in reverse. With 150 minutes for the same
    // way, another has to take 120 or less. The tour itself is in the list too, but drops out
    // because it saves nothing. The exit must lie lower than the end.
    const [quickest] = tours
      .filter(({ style, way }) => style === tour.style && way.end === end)
      .map(other => ({ exit: other.way.start, minutes: minutesBack(other) }))
      .filter(({ exit, minutes }) => exit.altitude < end.altitude && minutes <= sameWay - WORTH_ANOTHER_WAY)
      .sort((a, b) => a.minutes - b.minutes)
    // If nothing saves enough time, one returns to the start on the same route.
    return quickest
      ? wayFrom(quickest.exit, quickest.minutes, rides[quickest.exit.id] ? toAStation : toAVillage)
      : wayFrom(start, sameWay, theSameWay)
  }
}
