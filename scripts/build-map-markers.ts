import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { glyphMap, type IconGlyphName } from '../common/theme/icons/glyphMap.generated'

// Draws the pictures that stand on the markers of the maps. Run it after changing the icon font.

const folder = join(__dirname, '../common/features/explore/records/assets')
const tourEndsFolder = join(__dirname, '../common/components/MapboxMap/images')
const font = readFileSync(join(__dirname, '../common/theme/icons/icons.ttf'), 'base64')

const SIZE = 28
const WHITE = '#FFFFFF'
const INK = '#101A20'

const glyphs: IconGlyphName[] = [
  'accommodation',
  'biking',
  'calendar',
  'hiking',
  'location',
  'restaurant',
  'viewpoint',
]

const bare = (name: string, glyph: IconGlyphName, color: string) => ({
  file: join(folder, name),
  glyph,
  style: `font: ${SIZE}px/1 icons; color: ${color}`,
})

const badge = (name: string, glyph: IconGlyphName, ground: string) => ({
  file: join(tourEndsFolder, name),
  glyph,
  style: `font: 14px/24px icons; text-align: center; color: ${WHITE}; background: ${ground};
    border: 2px solid ${WHITE}; border-radius: 50%`,
})

const markers = [
  ...glyphs.flatMap(glyph => [
    bare(`marker-${glyph}`, glyph, WHITE),
    bare(`marker-${glyph}-selected`, glyph, INK),
  ]),
  // Along a line on the map, to the right is ahead.
  bare('tour-arrow', 'caret-right', INK),
  badge('tour-start-marker', 'location-solid', '#1E7B4A'),
  badge('tour-finish-marker', 'check', INK),
]

async function buildMarkers() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  for (const scale of [1, 2, 3]) {
    const page = await browser.newPage({
      viewport: { width: SIZE, height: SIZE },
      deviceScaleFactor: scale,
    })
    for (const { file, glyph, style } of markers) {
      await page.setContent(`<style>
        @font-face { font-family: icons; src: url(data:font/ttf;base64,${font}) }
        body { margin: 0 }
      </style><div style="${style}">&#${glyphMap[glyph]};</div>`)
      await page.evaluate(() => document.fonts.ready)
      const path = `${file}${scale === 1 ? '' : `@${scale}x`}.png`
      await page.screenshot({ path, omitBackground: true })
    }
  }
  await browser.close()
}

buildMarkers()
