/*
 * Builds the webcams and their groups once, when the module loads, from a table of views. A view
 * with a position belongs to an area and is sorted into its upper or lower category by height on
 * the drawing; one without belongs to a kind of place such as lakes. Groups then collect webcams
 * by category id, so the ids made in both places must match.
 */
import { table } from 'content/table'
import type { Localized } from '../Localized'
import { areas, type Point, place } from './areas'

// Area or kind of place, place, what it looks at in English and in German; the place on the area's drawing, if it is on it.
const rows = table(`
corn-fura | corn-fura | south | Süd | 512,8
corn-fura | corn-fura | glacier | Gletscher | 800,84
corn-fura | plaun-fura | terrace | Terrasse | 404,184
corn-fura | fuorcla-sarun | ridge | Grat | 1180,46
plaun-alba | piz-alba | lakes | Seen | 720,24
plaun-alba | plaun-alba | slopes | Pisten | 376,230
plaun-alba | plaun-alba | playground | Spielplatz | 610,326
plaun-alba | lej-blovet | lake | See | 590,104
muot-sarnura | muot-sarnura | valley | Tal | 480,76
muot-sarnura | muot-sarnura | toboggan run | Schlittelbahn | 750,180
plaun-curtins | plaun-curtins | nursery slope | Übungshang | 392,252
plaun-curtins | plaun-curtins | mountain station | Bergstation | 540,96
lakes | lej-talvero | promenade | Promenade
lakes | lej-arvetta | surf beach | Surfstrand
lakes | lej-giavrina | jetty | Steg
villages | talvero | upper town | Oberdorf
villages | crestavel | valley station | Talstation
villages | punt-marola | covered bridge | Gedeckte Brücke
villages | selvarun | cross-country tracks | Loipen
villages | plan-suler | river meadow | Flusswiese
passes | ospizi-lischna | hospice | Hospiz
passes | fuorcla-sursila | saddle | Sattel
`)

/** These come first wherever there is room for a few only. */
const featured = [
  ...areas.map(({ id }) => id),
  'plaun-fura',
  'piz-alba',
  'lej-talvero',
  'talvero',
  'ospizi-lischna',
]

/** On the drawings, what lies above this line is near the summits. */
const SUMMITS = 150

/**
 * These ids are spelled the same way in categoryId below. If one changes alone, the area's webcams
 * drop out of their group, and the slope map's webcam button names categories that no webcam has.
 */
export const categoriesOfArea = (areaId: string) => [
  { id: `${areaId}-top`, title: { en: 'At the top', de: 'Ganz oben' } },
  { id: `${areaId}-slopes`, title: { en: 'On the slopes', de: 'An den Hängen' } },
]

export const webcams = rows.map(([whereId = '', placeId = '', en = '', de = '', position]) => {
  const { name, altitude } = place(placeId)
  // A place can have several views, so the English view is part of the id:
  // muot-sarnura-toboggan-run. The image addresses are built on it too, so rewording a view in the
  // table changes both.
  const id = `${placeId}-${en.replaceAll(' ', '-')}`
  // Views off the drawings get 0,0 as a filler; their empty slopeMapPositions tells them from a
  // real position.
  const [slopeMapX, slopeMapY] = (position?.split(',').map(Number) ?? [0, 0]) as Point
  // The height grows downwards, so a small number is high up: the glacier at 84 goes to
  // corn-fura-top, the terrace at 184 to corn-fura-slopes.
  return {
    id,
    title: { en: `${name}, ${en}`, de: `${name}, ${de}` },
    featured: featured.includes(placeId),
    areaId: position && whereId,
    categoryId: position ? `${whereId}-${slopeMapY < SUMMITS ? 'top' : 'slopes'}` : whereId,
    image: {
      thumbnail: `/images/webcam/${id}-900x300.jpg`,
      medium: `/images/webcam/${id}-2400x800.jpg`,
    },
    location: { alt: altitude },
    slopeMapX,
    slopeMapY,
    slopeMapPositions: position ? [{ slopeMapConfigId: whereId, slopeMapX, slopeMapY }] : [],
  }
})

/**
 * Keeps the order of the table. The id inside the filter is that of a category, not of the group.
 */
const group = (
  id: string,
  title: string | Localized,
  description: Localized,
  categories: { id: string; title: string | Localized }[],
) => ({
  id,
  title,
  description,
  categories,
  webcams: webcams.filter(({ categoryId }) => categories.some(({ id }) => id === categoryId)),
})

/**
 * A new kind of place in the table needs a category here, or its webcams appear in no group.
 */
export const webcamGroups = [
  group(
    'talvero',
    { en: 'In the valley', de: 'Im Tal' },
    { en: 'Lakes, villages and passes', de: 'Seen, Dörfer und Pässe' },
    [
      { id: 'lakes', title: { en: 'Lakes', de: 'Seen' } },
      { id: 'villages', title: { en: 'Villages', de: 'Dörfer' } },
      { id: 'passes', title: { en: 'Passes', de: 'Pässe' } },
    ],
  ),
  ...areas.map(({ id, title }) =>
    group(id, title, { en: `${title} right now`, de: `${title} gerade jetzt` }, categoriesOfArea(id)),
  ),
]
