import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { markerColors } from '../common/features/explore/records/markerColors'
import { glyphMap, type IconGlyphName } from '../common/theme/icons/glyphMap.generated'
import { openBrowser } from '../e2e/openBrowser'

// Draws the pictures that stand on the markers of the maps. Run it after changing the icon font.

const folder = join(__dirname, '../common/features/explore/records/assets')
const tourEndsFolder = join(__dirname, '../common/components/MapboxMap/images')
const font = readFileSync(join(__dirname, '../common/theme/icons/icons.ttf'), 'base64')

const SIZE = 28
const WHITE = '#FFFFFF'
const INK = '#101A20'

const placeGlyphs = Object.keys(markerColors) as (keyof typeof markerColors)[]
const tourGlyphs = [
  'biking',
  'hiking',
  'skiing-filled',
  'sledding-filled',
  'snowshoeing-filled',
  'walking',
  'x-country-skiing-filled',
] as const

const bare = (file: string, glyph: IconGlyphName, color: string) => ({
  file,
  glyph,
  style: `width: ${SIZE}px; font: ${SIZE}px/1 icons; color: ${color}`,
})

const badge = (file: string, glyph: IconGlyphName, ground: string, size = SIZE) => ({
  file,
  glyph,
  style: `width: ${size - 4}px; font: ${0.55 * size}px/${size - 4}px icons; text-align: center; color: ${WHITE};
    background: ${ground}; border: 2px solid ${WHITE}; border-radius: 50%`,
})

const markers = [
  // All icons lie above all points; without a ground of their own, those of a village would melt into one blot.
  ...placeGlyphs.map(glyph => badge(`${folder}/marker-${glyph}`, glyph, markerColors[glyph], 42)),
  ...tourGlyphs.map(glyph => bare(`${folder}/marker-${glyph}`, glyph, WHITE)),
  ...[...placeGlyphs, ...tourGlyphs].map(glyph => bare(`${folder}/marker-${glyph}-selected`, glyph, INK)),
  // Along a line on the map, to the right is ahead.
  bare(`${folder}/tour-arrow`, 'caret-right', INK),
  badge(`${tourEndsFolder}/tour-start-marker`, 'location-solid', '#1E7B4A'),
  badge(`${tourEndsFolder}/tour-finish-marker`, 'check', INK),
]

async function buildMarkers() {
  const browser = await openBrowser()
  for (const scale of [1, 2, 3]) {
    const page = await browser.newPage({ deviceScaleFactor: scale })
    for (const { file, glyph, style } of markers) {
      await page.setContent(`<style>
        @font-face { font-family: icons; src: url(data:font/ttf;base64,${font}) }
        body { margin: 0 }
      </style><div style="${style}">&#${glyphMap[glyph]};</div>`)
      await page.evaluate(() => document.fonts.ready)
      const path = `${file}${scale === 1 ? '' : `@${scale}x`}.png`
      await page.locator('div').screenshot({ path, omitBackground: true })
    }
  }
  await browser.close()
}

buildMarkers()
