/*
 * Turns compact text tables into the mountains of the valley, each with its ridge, lifts, trails
 * and weather station. The ids in ridges decide which areas exist and in what order; the rows of
 * both tables are then sorted to them by their first cell. Names and altitudes come from the nodes
 * of the destination content, through place and stationAt. All of this happens once, while the
 * module loads, so an area without a node stops the program at the start and not at a later
 * request.
 */
import { slug } from 'content/destination/contacts'
import { nodes, type TrailNode } from 'content/destination/trails'
import { table } from 'content/table'
import type { Station } from './weather'

/**
 * In the units of the drawing, with y counted downwards as in SVG. The summit of Corn Furà at
 * 636,62 is therefore higher than its valley station at 322,462.
 */
export type Point = [x: number, y: number]
/** In May and November nearly everything rests. */
export type Season = 'winter' | 'summer' | 'between'

export interface Lift {
  id: string
  title: string
  type: string
  /**
   * A lift may run in several seasons, whereas a trail belongs to exactly one.
   */
  seasons: Season[]
  /** "HH:mm" of the first and the last ride. */
  hours: [first: string, last: string]
  /** On the drawing of its area. */
  line: Point[]
}

export interface Trail {
  id: string
  title: string
  type: string
  /** Parks have none. */
  difficulty: string | null
  /**
   * Derived from the type and never "between", so no trail counts May or November as its own
   * season.
   */
  season: Season
  line: Point[]
}

/** A mountain with lifts of its own. */
export interface Area {
  /**
   * The same id is the key in ridges, the first cell of each row and the id of the node that gives
   * the name, so all of them have to change together.
   */
  id: string
  title: string
  /** Where its weather is measured: at the top. */
  station: Station
  /** The line of its summits and saddles on the drawing, from left to right. */
  ridge: Point[]
  /**
   * In the order of the table. The first point of the first lift is taken as the site of the
   * village when the mountain is drawn, so a lift from the valley has to come first.
   */
  lifts: Lift[]
  trails: Trail[]
}

/** Size of the drawings. */
export const drawing = { width: 1300, height: 520 }

// The lines of summits.
const ridges: Record<string, string> = {
  'corn-fura':
    '0,262 90,215 190,232 350,168 480,196 636,62 745,150 880,176 1000,104 1110,168 1210,140 1300,190',
  'plaun-alba': '0,190 130,128 260,196 400,176 560,226 700,158 850,66 980,164 1090,138 1200,206 1300,178',
  'muot-sarnura': '0,236 170,182 300,226 470,170 650,112 820,168 960,210 1120,158 1300,226',
  'plaun-curtins': '0,178 140,216 320,150 450,206 620,168 790,118 940,196 1110,164 1300,214',
}

// Area, name, type, seasons, first and last ride, from the valley up.
const liftRows = table(`
corn-fura | Crestavel – Plaun Furà | LIFT_CABLE_CAR | winter summer | 08:10-16:50 | 322,462 470,292
corn-fura | Plaun Furà – Corn Furà | LIFT_CABLE_CAR | winter summer | 08:20-16:30 | 476,284 630,76
corn-fura | Tschiera | LIFT_CHAIR_4 | winter | 08:30-16:00 | 212,352 342,186
corn-fura | Glatscher | LIFT_CHAIR_6 | winter | 08:30-16:00 | 560,330 722,160
corn-fura | Sarün | LIFT_CHAIR_6 | winter | 08:45-15:45 | 800,344 984,122
corn-fura | Val Maruna | LIFT_CHAIR_2 | winter | 09:00-16:00 | 640,448 756,306
corn-fura | Pro Nausch | LIFT_TOW | winter | 09:00-16:30 | 210,462 150,398
corn-fura | Murmin | LIFT_CARPET | winter | 09:00-16:00 | 412,318 384,284
plaun-alba | Talvero – Plaun Alba | LIFT_CABLE_CAR | winter summer between | 08:00-17:30 | 400,456 556,306
plaun-alba | Lej Blovet | LIFT_CHAIR_4 | winter summer | 08:30-16:15 | 590,318 692,178
plaun-alba | Piz Alba | LIFT_CHAIR_6 | winter | 08:45-15:45 | 716,300 838,90
plaun-alba | God Alba | LIFT_GONDOLA | winter | 08:30-16:15 | 880,438 990,206
plaun-alba | Sulagl | LIFT_CHAIR_2 | winter | 09:00-16:00 | 262,380 148,154
plaun-alba | Arvins | LIFT_PONY | winter | 09:30-16:00 | 506,328 474,300
muot-sarnura | Punt Marola – Muot Sarnura | LIFT_CABLE_CAR | winter summer between | 08:00-22:00 | 418,458 634,134
plaun-curtins | Fuornera – Plaun Curtins | LIFT_CHAIR_2 | winter summer | 08:45-16:45 | 432,456 606,218
plaun-curtins | Curtins Sura | LIFT_TOW | winter | 09:00-16:00 | 650,268 780,138
plaun-curtins | Timian | LIFT_CARPET | winter | 09:00-16:00 | 560,262 526,234
`)

// Area, name, type, difficulty, from the top down.
const trailRows = table(`
corn-fura | Corn Direct | SLOPE | DIFFICULT | 640,84 668,128 640,190 676,246 634,300 576,334
corn-fura | Glatscher | SLOPE | MEDIUM | 728,164 770,220 718,272 648,318 572,336
corn-fura | Trais Lejs | SLOPE | EASY | 566,340 520,330 482,306
corn-fura | Tschiera | SLOPE | MEDIUM | 346,194 300,240 318,296 262,334 218,352
corn-fura | Tschiera Pitschna | SLOPE | EASY | 336,196 236,232 214,288 206,344
corn-fura | Sarün | SLOPE | DIFFICULT | 992,128 1010,206 950,254 896,320 812,348
corn-fura | Val Sarün | SLOPE | MEDIUM | 978,130 908,186 856,240 852,300 806,340
corn-fura | God Crestavel | SLOPE | MEDIUM | 466,302 420,352 436,400 372,432 334,462
corn-fura | Val Maruna | SLOPE | EASY | 762,312 808,372 742,414 648,450
corn-fura | Pro Nausch | SLOPE | EASY | 144,400 160,440 204,466
corn-fura | Furà Freeride | SLOPE | VARIANTE | 632,84 560,130 582,196 530,250 486,284
corn-fura | Snowpark Furà | SLOPE | | 586,250 632,236 648,276 604,296 586,250
corn-fura | Lej Tschiera | SNOWSHOE_TRAIL | EASY | 464,296 392,268 300,262 196,316
corn-fura | Via dals Lejs | CROSS_COUNTRY | EASY | 40,494 260,486 520,494 820,484 1260,496
corn-fura | Via Glatscher | HIKE_TRAIL | MEDIUM | 484,282 560,252 640,232 760,200 874,182
corn-fura | Murmin Flow | BIKE_TRAIL | MEDIUM | 472,300 540,360 486,396 420,420 336,466
plaun-alba | Alba Direct | SLOPE | DIFFICULT | 846,96 868,160 812,214 776,268 722,302
plaun-alba | Alba Panorama | SLOPE | MEDIUM | 856,94 930,170 900,240 820,286 724,306
plaun-alba | Blovet | SLOPE | EASY | 698,184 712,236 650,280 596,320
plaun-alba | Blovet Sura | SLOPE | MEDIUM | 686,184 630,218 652,262 592,314
plaun-alba | Oberdorf | SLOPE | MEDIUM | 552,318 486,366 510,410 440,440 404,460
plaun-alba | God Alba | SLOPE | DIFFICULT | 996,212 1030,290 962,340 980,398 888,440
plaun-alba | Sulagl | SLOPE | EASY | 142,162 196,226 172,290 256,376
plaun-alba | Funpark Alba | SLOPE | | 760,236 792,222 806,254 772,266 760,236
plaun-alba | Via dals Larischs | HIKE_TRAIL | EASY | 556,312 640,360 760,392 892,440
plaun-alba | Alba Flow | BIKE_TRAIL | EASY | 560,312 612,372 548,404 500,430 406,462
plaun-alba | Trais Vals | BIKE_TRAIL | DIFFICULT | 692,184 600,206 480,220 420,300 446,380 404,456
muot-sarnura | Sarnura | SLEDDING_TRAIL | EASY | 642,140 720,206 660,262 740,318 640,372 560,410 424,462
muot-sarnura | Sarnura Spert | SLEDDING_TRAIL | MEDIUM | 630,140 560,200 600,256 520,318 536,380 422,460
muot-sarnura | Balcun | HIKE_TRAIL | EASY | 640,136 760,166 900,218 1060,196
muot-sarnura | Alp Muot | SNOWSHOE_TRAIL | MEDIUM | 634,138 520,178 400,214 290,246
plaun-curtins | Curtins | SLOPE | EASY | 612,224 660,300 590,356 520,400 436,458
plaun-curtins | Curtins Sura | SLOPE | MEDIUM | 786,142 800,200 730,244 656,272
plaun-curtins | Timian | SLOPE | EASY | 524,238 546,256 562,264
plaun-curtins | Alp d’Ardüna | SNOWSHOE_TRAIL | EASY | 604,222 480,220 360,190 250,230
plaun-curtins | Via dal Timian | HIKE_TRAIL | EASY | 604,224 700,286 820,300 960,262
plaun-curtins | Curtins Flow | BIKE_TRAIL | EASY | 600,226 540,300 590,350 480,410 434,456
`)

/**
 * Types that belong to winter. Any type not listed here becomes a summer trail, so a new kind of
 * winter trail has to be added.
 */
const winterTrails = ['SLOPE', 'CROSS_COUNTRY', 'SLEDDING_TRAIL', 'SNOWSHOE_TRAIL']

/**
 * Runs at once, so the constants it reads must stand above it, while the functions below are
 * hoisted. Lift ids leave out the area, which means that a lift's name may occur only once in the
 * valley. Trail ids contain area and type, so two areas can share a trail name. An empty
 * difficulty, as for Snowpark Furà, becomes null.
 */
export const areas: Area[] = Object.entries(ridges).map(([id, ridge]) => {
  // A row whose first cell is not a key of ridges matches no area and is silently left out.
  const ofArea = ([area]: string[]) => area === id
  return {
    id,
    title: place(id).name,
    station: stationAt(id),
    ridge: points(ridge),
    lifts: liftRows.filter(ofArea).map(([, title = '', type = '', seasons = '', hours = '', line = '']) => ({
      id: `lift-${slug(title)}`,
      title,
      type,
      seasons: seasons.split(' ') as Season[],
      hours: hours.split('-') as Lift['hours'],
      line: points(line),
    })),
    trails: trailRows.filter(ofArea).map(([, title = '', type = '', difficulty, line = '']) => ({
      id: `${id}-${slug(`${title} ${type}`)}`,
      title,
      type,
      difficulty: difficulty || null,
      season: winterTrails.includes(type) ? 'winter' : 'summer',
      line: points(line),
    })),
  }
})

/**
 * Reads "0,262 90,215" as [[0, 262], [90, 215]]. Exactly one space may stand between points: a
 * second one would add a point [0] that has no y.
 */
function points(text: string) {
  return text.split(' ').map(point => point.split(',').map(Number) as Point)
}

/**
 * Throws for an unknown id instead of returning undefined, so a misspelt id in the tables or in a
 * caller shows up by name.
 */
export function place(id: string): TrailNode {
  const found = nodes.get(id)
  if (!found) throw new Error(`The valley has no ${id}`)
  return found
}

/**
 * Works for any node, so villages and passes can be stations as well as summits.
 */
export function stationAt(id: string): Station {
  const { name, altitude } = place(id)
  return { id, title: name, altitude }
}
