/*
 * Builds the full list of place facts in three runs: the public services, then the rows written
 * out in each register, then the ids for which a register gives only amounts of kinds. One writer
 * serves every register, and it has to be created after the public services because it takes their
 * titles. Rows are read from top to bottom, since a row may borrow fields from one above it. Both
 * register runs pass their categories and tags through the same filing step.
 */
import { deal, pick } from '../deal'
import { categoryId, motifId, tagId } from '../idOf'
import type { PlaceFacts } from '../records/envelope'
import { pictureNames } from '../records/pictures'
import { list, table } from '../table'
import { type Kind, kindOf } from '../wording/kinds/kinds'
import { readHours } from './hours'
import { markNamed } from './marks'
import { PlaceWriter } from './PlaceWriter'
import { publicServices } from './publicServices/publicServices'
import type { Register } from './Register'
import { artAndBooks } from './registers/artAndBooks'
import { editorial } from './registers/editorial'
import { fireplacesAndSchools } from './registers/fireplacesAndSchools'
import { playAndIce } from './registers/playAndIce'
import { practicesAndShops } from './registers/practicesAndShops'
import { shopsAndRentals } from './registers/shopsAndRentals'
import { sights } from './registers/sights'
import { taxis } from './registers/taxis'
import { tradesAndShops } from './registers/tradesAndShops'
import { wasteCollection } from './registers/wasteCollection'
import type { Site } from './sites'

/**
 * The order here is the order of the places in the result and also the order in which the shared
 * writer is called.
 */
const registers = [
  editorial,
  artAndBooks,
  tradesAndShops,
  practicesAndShops,
  wasteCollection,
  shopsAndRentals,
  sights,
  fireplacesAndSchools,
  playAndIce,
  taxis,
]

export function places(): PlaceFacts[] {
  const services = publicServices()
  const writer = new PlaceWriter(services.map(({ title }) => title))
  // The entries are evaluated in turn, so the writer has handled the listed rows of all registers
  // before it gets the first of the other ids.
  return [
    ...services,
    ...registers.flatMap(register => listedPlaces(register, writer)),
    ...registers.flatMap(register => otherPlaces(register, writer)),
  ]
}

function listedPlaces({ prefix, rows }: Register, writer: PlaceWriter) {
  const written = new Map<string, { site: Site; place: PlaceFacts }>()
  // Splits a mark such as '123:street,zip' into the row number 123 and the fields street and zip.
  // A plain mark such as 'noStreet' is looked up whole, finds no row and gives undefined, which is
  // how the two sorts of mark are told apart. A number further down the table gives undefined as
  // well.
  const borrowed = (mark: string) => {
    const [number = '', fields = ''] = mark.split(':')
    const earlier = written.get(number)
    return earlier && { ...earlier, fields: fields.split(',') as (keyof PlaceFacts)[] }
  }

  for (const [number = '', kindKey = '', pictures = '', marksCell, tagsCell, categories, hours] of table(
    rows,
  )) {
    const id = prefix + number
    const kind = kindOf(kindKey)
    const marks = marksCell ? marksCell.split(' ') : []
    // Twelve lowercase hex digits are taken as a finished tag id; anything else is a tag name and
    // is converted.
    const tags = list(tagsCell).map(tag => (/^[0-9a-f]{12}$/.test(tag) ? tag : tagId(tag)))
    // The first mark that borrows a street or a position also hands over the earlier row's site,
    // so the writer works from the same site as the fields copied below.
    const { site, facts, summary } = writer.write({
      id,
      kind,
      tags,
      needsStreet: !marks.includes('noStreet'),
      site: marks
        .map(borrowed)
        .find(from => from?.fields.includes('street') || from?.fields.includes('position'))?.site,
    })
    // In the categories cell 'none' means no categories, while an empty cell falls back to those
    // of the kind. In the pictures cell a single digit is a count: '3' asks for three names.
    // Otherwise the cell lists names, and those that begin with a digit get the id in front, so '1
    // 4' becomes id/1 and id/4, and '12' is one name, not twelve pictures.
    const place: PlaceFacts = {
      ...facts,
      ...filing(kind, categories === 'none' ? [] : categories ? list(categories) : kind.categories, tags),
      pictures: /^\d$/.test(pictures)
        ? pictureNames(id, Number(pictures))
        : pictures.split(' ').map(name => (/^\d/.test(name) ? `${id}/${name}` : name)),
      openTimes: hours ? readHours(hours) : undefined,
    }
    // Marks are applied from left to right on top of the finished facts, so a later mark wins over
    // an earlier one that sets the same field.
    for (const mark of marks) {
      const from = borrowed(mark)
      Object.assign(
        place,
        from
          ? Object.fromEntries(from.fields.map(field => [field, from.place[field]]))
          : markNamed(mark)(place, summary),
      )
    }
    // Stored only after the marks have been applied, so a row that borrows from this one gets the
    // final values.
    written.set(number, { site, place })
  }
  return [...written.values()].map(({ place }) => place)
}

function otherPlaces({ prefix, others }: Register, writer: PlaceWriter) {
  const amounts = Object.entries(others.kinds).map(([key, amount]): [number, Kind] => [amount, kindOf(key)])
  // Each id is dealt one kind, in the amounts the register gives. The kind then supplies what a
  // row would otherwise spell out: categories, tags, season and weeks.
  return [...deal('kinds', others.ids, amounts)].map(([number, kind]): PlaceFacts => {
    const id = prefix + number
    const tags = kind.tags.map(tagId)
    const { facts, summary } = writer.write({ id, kind, tags, needsStreet: false })
    const { weeks } = kind.manner
    const dates = kind.season ? `${kind.season}: ` : ''
    // Two pictures stand twice among the five choices, and none is not a choice. Opening times
    // exist only if the kind has weeks; a season is put in front of the chosen week, followed by a
    // colon.
    return {
      ...facts,
      ...filing(kind, kind.categories, tags),
      summary,
      pictures: pictureNames(id, pick(`${id}/pictures`, [1, 2, 2, 3, 4])),
      openTimes: weeks.length ? readHours(dates + pick(`${id}/week`, weeks)) : undefined,
    }
  })
}

/**
 * A motif set by the kind wins. Without one, the kind's first usual category serves as motif, but
 * only when the place itself has no categories: a row marked 'none' whose kind usually has
 * 'Fashion' gets no categories and the motif for 'Fashion'. Empty lists become undefined.
 */
function filing({ motif, categories: usual }: Kind, categories: string[], tags: string[]) {
  const shown = motif ?? (categories.length ? undefined : usual[0])
  return {
    categories: categories.length ? categories.map(categoryId) : undefined,
    tags: tags.length ? tags : undefined,
    motif: shown && motifId(shown),
  }
}
