/*
 * Renders each SVG in a browser page and saves the page as a PNG beside the drawing. One page
 * serves the whole list, its viewport and content being replaced for each entry.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { openBrowser } from '../e2e/openBrowser'

// Draws the editions' pictures as bitmaps of the sizes that the platforms ask for. Run it after changing an SVG.

const talvero = join(__dirname, '../projects/talvero/assets')
const lorvent = join(__dirname, '../common/components/modals/lorvent')

/**
 * One drawing may give several pictures: `icon.svg` becomes `icon.png` at 1024 pixels and
 * `favicon.png` at 48.
 */
const pictures = [
  { folder: talvero, drawing: 'icon', picture: 'icon', size: 1024 },
  { folder: talvero, drawing: 'icon', picture: 'iphone-appicon', size: 60 },
  { folder: talvero, drawing: 'icon', picture: 'favicon', size: 48 },
  { folder: talvero, drawing: 'adaptive-icon', picture: 'adaptive-icon', size: 1024 },
  { folder: talvero, drawing: 'notification-icon', picture: 'notification-icon', size: 96 },
  { folder: talvero, drawing: 'splash', picture: 'splash', size: 600 },
  { folder: talvero, drawing: 'result', picture: 'result', size: 360 },
  { folder: lorvent, drawing: 'success', picture: 'success', size: 360 },
  { folder: lorvent, drawing: 'error', picture: 'error', size: 360 },
]

async function buildPictures() {
  const browser = await openBrowser()
  const page = await browser.newPage()
  for (const { folder, drawing, picture, size } of pictures) {
    // The screenshot covers the viewport, so this sets the size of the bitmap. The styles below
    // only remove margins; they do not scale a drawing that has a fixed width.
    await page.setViewportSize({ width: size, height: size })
    await page.setContent(
      `<style>body { margin: 0 } svg { display: block }</style>${readFileSync(join(folder, `${drawing}.svg`), 'utf8')}`,
    )
    await page.screenshot({ path: join(folder, `${picture}.png`), omitBackground: true })
  }
  await browser.close()
}

buildPictures()
