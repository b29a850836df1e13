import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { glyphMap, type IconGlyphName } from '../common/theme/icons/glyphMap.generated'

// Draws the pictures that stand on the markers of the maps. Run it after changing the icon font.

const folder = join(__dirname, '../common/features/explore/records/assets')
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

const markers = [
  ...glyphs.flatMap(glyph => [
    { name: `marker-${glyph}`, glyph, color: WHITE },
    { name: `marker-${glyph}-selected`, glyph, color: INK },
  ]),
  // Along a line on the map, to the right is ahead.
  { name: 'tour-arrow', glyph: 'caret-right' as const, color: INK },
]

async function buildMarkers() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  for (const scale of [1, 2, 3]) {
    const page = await browser.newPage({
      viewport: { width: SIZE, height: SIZE },
      deviceScaleFactor: scale,
    })
    for (const { name, glyph, color } of markers) {
      await page.setContent(`<style>
        @font-face { font-family: icons; src: url(data:font/ttf;base64,${font}) }
        body { margin: 0; font: ${SIZE}px/1 icons; color: ${color} }
      </style>&#${glyphMap[glyph]};`)
      await page.evaluate(() => document.fonts.ready)
      const path = join(folder, `${name}${scale === 1 ? '' : `@${scale}x`}.png`)
      await page.screenshot({ path, omitBackground: true })
    }
  }
  await browser.close()
}

buildMarkers()
