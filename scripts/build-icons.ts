/*
 * Turns SVG drawings into a TrueType font and a TypeScript map from glyph names to code points.
 * The sorted list from `readDrawings` feeds both, and a glyph's position in it gives its code
 * point, so the two files fit only if they come from the same run. Both are built in memory and
 * compared with those on disk before anything is written or reported.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import svg2ttf from 'svg2ttf'
import { filledLucideDrawings, lucideDrawings } from '../common/theme/icons/lucideDrawings'
import { outlineDrawing } from './outlineDrawing'

// Makes the icon font and its glyph map; with `--check` it only tells whether the committed files are up to date.

const folder = join(__dirname, '../common/theme/icons')
const lucideFolder = join(__dirname, '../node_modules/lucide-static/icons')

/**
 * The start of Unicode's Private Use Area, where no standard character can clash with an icon.
 */
const FIRST_CODE_POINT = 0xe000
const UNITS_PER_DOT = 50
const UNITS_PER_EM = 24 * UNITS_PER_DOT
// Beside a text, a glyph's middle stands at half the height of the capitals.
const DESCENT = -170
/**
 * 24 × 50 = 1200 units per em, less 170 below the baseline, leaves 1030 above it.
 */
const ASCENT = UNITS_PER_EM + DESCENT

function readDrawings() {
  const drawings = new Map<string, string>()
  const readLucide = (name: string) => readFileSync(join(lucideFolder, `${name}.svg`), 'utf8')
  for (const file of readdirSync(join(folder, 'drawings'))) {
    drawings.set(file.replace('.svg', ''), readFileSync(join(folder, 'drawings', file), 'utf8'))
  }
  // A later entry replaces an earlier one of the same name, so these win over the app's own
  // drawings, and the filled ones over both.
  for (const [glyph, name] of Object.entries(lucideDrawings)) drawings.set(glyph, readLucide(name))
  for (const [glyph, name] of Object.entries(filledLucideDrawings)) {
    // `outlineDrawing` reads the fill from each element, so it has to stand on the path itself.
    drawings.set(glyph, readLucide(name).replaceAll('<path', '<path fill="currentColor"'))
  }
  // Compares without a locale, so that the code points come out the same on every machine. A new
  // glyph moves all that follow it.
  return [...drawings].sort(([a], [b]) => (a < b ? -1 : 1))
}

function toFontPath(svg: string) {
  // A font's y axis points up: the dot (12, 12) becomes 600 and 1030 − 600 = 430.
  const toUnits = ([x, y]: [number, number]) =>
    `${Math.round(x * UNITS_PER_DOT)} ${Math.round(ASCENT - y * UNITS_PER_DOT)}`
  return outlineDrawing(svg)
    .map(loop => `M${loop.map(toUnits).join('L')}Z`)
    .join('')
}

const drawings = readDrawings()
const glyphs = drawings.map(
  ([name, svg], index) =>
    `<glyph glyph-name="${name}" unicode="&#${FIRST_CODE_POINT + index};" d="${toFontPath(svg)}"/>`,
)
const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icons" horiz-adv-x="${UNITS_PER_EM}">
<font-face font-family="icons" units-per-em="${UNITS_PER_EM}" ascent="${ASCENT}" descent="${DESCENT}"/>
<missing-glyph/>${glyphs.join('\n')}</font></defs></svg>`

const glyphMap = `// Made by scripts/build-icons.ts.

export const glyphMap = {
${drawings.map(([name], index) => `  '${name}': 0x${(FIRST_CODE_POINT + index).toString(16)},`).join('\n')}
} as const

export type IconGlyphName = keyof typeof glyphMap
`

/**
 * The fixed time stamp keeps the font's bytes equal from run to run; with the current time, the
 * comparison below would always find it outdated.
 */
const fontFacts = {
  ts: 0,
  description: 'Icons of the app',
  copyright: 'Partly Lucide Icons and Contributors, ISC licence',
  url: 'https://lucide.dev/license',
}

const files = {
  'icons.ttf': Buffer.from(svg2ttf(svgFont, fontFacts).buffer),
  'glyphMap.generated.ts': Buffer.from(glyphMap),
}

const outdated = Object.entries(files).filter(([name, content]) => {
  const path = join(folder, name)
  return !existsSync(path) || !readFileSync(path).equals(content)
})
if (process.argv.includes('--check')) {
  for (const [name] of outdated) console.error(`${name} is not up to date; run scripts/build-icons.ts`)
  process.exitCode = outdated.length ? 1 : 0
} else {
  for (const [name, content] of outdated) writeFileSync(join(folder, name), content)
  console.log(`${drawings.length} glyphs, ${outdated.length ? 'written' : 'unchanged'}`)
}
