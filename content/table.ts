import type { Texts } from './records/texts'

/** The rows of a text, one a line, with their cells between bars. */
export function table(text: string) {
  return text
    .trim()
    .split('\n')
    .map(line => line.split('|').map(cell => cell.trim()))
}

/** Cells that hold texts, each in English and then in German. */
export function inPairs(cells: string[]): Texts[] {
  return cells.flatMap((en, index) => (index % 2 ? [] : [[en, cells[index + 1] ?? null] as const]))
}

/** A table with a text on each line, in English and in German. */
export const textRows = (text: string) => table(text).flatMap(inPairs)

/** The entries of a cell, between commas. */
export function list(cell = '') {
  return cell ? cell.split(/,\s+/) : []
}

/** The entries of a cell, between blanks. */
export const words = (cell = '') => cell.split(' ').filter(Boolean)
