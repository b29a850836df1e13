/*
 * Turns the drawing of an area into what a client needs to show it: the picture for the season,
 * place labels, trail colours and the buttons of the toggle bar. Separately, onSlopeMap places a
 * single lift or trail on the same sheet. Coordinates in the data are those of the bare picture;
 * labels, icons and line boxes get MARGIN added on the way out, and the same margin goes out as
 * svgLeftOffset and svgTopOffset.
 */
import { table } from 'content/table'
import type { Moment } from 'moment-timezone'
import { type Area, drawing, type Point, place } from './areas'
import { smooth } from './drawSlopeMap'
import { winterOrSummer } from './statuses'
import { categoriesOfArea } from './webcams'

/** Lifts, trails and labels are drawn on a sheet with a margin around the picture. */
const MARGIN = 20
/**
 * Width and height of an icon. Half of it is taken off the middle of a line, so iconX and iconY
 * are the icon's upper left corner.
 */
const LIFT_ICON = 28
/** Room for the thickness of the lines. */
const PADDING = 12

// Area, place, where its name begins.
const labels = table(`
corn-fura | crestavel | 340,470
corn-fura | plaun-fura | 322,246
corn-fura | corn-fura | 660,44
corn-fura | fuorcla-sarun | 1010,78
plaun-alba | talvero | 420,470
plaun-alba | plaun-alba | 580,284
plaun-alba | lej-blovet | 700,150
plaun-alba | piz-alba | 874,46
muot-sarnura | punt-marola | 440,470
muot-sarnura | muot-sarnura | 670,90
plaun-curtins | fuornera | 450,470
plaun-curtins | plaun-curtins | 470,186
`)

/**
 * SLOPE has no colour in this list.
 */
const trailColors = {
  BIKE_TRAIL: '#7A4BB0',
  CROSS_COUNTRY: '#0F4C5C',
  HIKE_TRAIL: '#B25600',
  SLEDDING_TRAIL: '#B0306A',
  SNOWSHOE_TRAIL: '#1E7B4A',
}

// A button shows the icon of the first of its kinds that the area has.
const trailButtons: Record<'winter' | 'summer', Record<string, string>[]> = {
  winter: [
    { SLOPE: 'skiing-filled' },
    {
      SLEDDING_TRAIL: 'sledding-filled',
      SNOWSHOE_TRAIL: 'snowshoeing-filled',
      CROSS_COUNTRY: 'x-country-skiing-filled',
    },
  ],
  summer: [{ HIKE_TRAIL: 'hiking-filled' }, { BIKE_TRAIL: 'biking' }],
}

export function slopeMapConfig({ id, title, trails }: Area, pixelDensity: number, now: Moment) {
  // The months between the seasons count as summer here, so there are just two pictures for each
  // area.
  const season = winterOrSummer(now)
  // The name of the picture holds its nominal size, while the requested width grows with the
  // density of the screen and is rounded below, as a density may be a fraction.
  const [picture, pixels] = [
    `${id}-${season}-${drawing.width}x${drawing.height}`,
    drawing.width * pixelDensity,
  ]
  return {
    _createdAt: '2024-11-04T09:00:00+01:00',
    _updatedAt: now.clone().startOf('day').format(),
    id,
    title,
    image: `/images/slope-map/${picture}.svg?w=${Math.round(pixels)}`,
    imageWidth: drawing.width,
    imageHeight: drawing.height,
    svgLeftOffset: MARGIN,
    svgTopOffset: MARGIN,
    labels: labels
      .filter(([areaId]) => areaId === id)
      .map(([, placeId = '', position = '']) => {
        const { name, altitude, isVillage } = place(placeId)
        // The position is text such as "340,470", which becomes x 360 and y 490 once the margin is
        // added.
        const [x = 0, y = 0] = position.split(',').map(Number)
        return {
          id: placeId,
          title: isVillage ? name : `${name} ${altitude} m`,
          x: x + MARGIN,
          y: y + MARGIN,
          width: null,
          hasBorder: isVillage,
          hidden: false,
        }
      }),
    trailColors: Object.entries(trailColors).map(([type, color]) => ({ id: type, type, color })),
    trailImages: [],
    toggleBarButtons: [
      button('lift-cablecar', 'Lifts', { active: true }),
      ...trailButtons[season].flatMap(icons => {
        // Keeps the order in which the kinds are listed, not that of the trails. An area with
        // cross-country and snowshoe trails but no sledding gets the snowshoe icon, and the button
        // switches both kinds. If the area has none of the kinds, no icon is found and flatMap
        // drops the button.
        const trailTypes = Object.keys(icons).filter(kind => trails.some(({ type }) => type === kind))
        const icon = icons[trailTypes[0] ?? '']
        return icon ? button(icon, 'TrailType', { trailTypes }) : []
      }),
      button('camera', 'Webcams', { active: false, categoryIds: categoriesOfArea(id).map(({ id }) => id) }),
      button('tag', 'Labels', { active: true }),
      button('info', 'DeepLink', { deepLinkUrl: 'live/info/mountain-railways' }),
    ],
  }
}

/**
 * The icon doubles as the id, so no two buttons of a bar may share one. The action's name goes
 * into both type names, and details must hold the fields of that action.
 */
const button = (icon: string, action: string, details: object) => ({
  id: icon,
  icon,
  iconSize: 'small',
  action: {
    __typename: `ContentLiveSlopeMapToggleBarButton${action}Action`,
    _type: `contentLiveSlopeMapToggleBarButton${action}Action`,
    ...details,
  },
})

/** A lift or trail with its line in a box of its own, and its icon in the middle of the line. */
export function onSlopeMap<Drawn extends { line: Point[] }>(drawn: Drawn) {
  const { line } = drawn
  // The line needs at least one point, otherwise the minima and maxima below are infinite.
  const [columns, rows] = [line.map(([x]) => x), line.map(([, y]) => y)]
  // Still in the picture's coordinates; the margin is added only to the box, not to the path
  // inside it.
  const [left, top] = [Math.min(...columns) - PADDING, Math.min(...rows) - PADDING]
  // With an odd number of points both are the middle one; with four points they are the second and
  // third, and the icon sits halfway between.
  const [start, end] = [line[Math.floor((line.length - 1) / 2)], line[Math.ceil((line.length - 1) / 2)]]
  const middle = (axis: 0 | 1) => ((start?.[axis] ?? 0) + (end?.[axis] ?? 0)) / 2 + MARGIN - LIFT_ICON / 2
  // A line from 100,200 to 300,100 has left and top at 88. Its box starts at 108,108 and is 224
  // wide and 124 high, the path inside begins at 12,112, and the icon is at 206,156.
  return {
    ...drawn,
    iconX: middle(0),
    iconY: middle(1),
    svg: {
      x: left + MARGIN,
      y: top + MARGIN,
      width: Math.max(...columns) + PADDING - left,
      height: Math.max(...rows) + PADDING - top,
      path: smooth(line.map(([x, y]) => [x - left, y - top])),
    },
  }
}
