import { mkdirSync, readdirSync } from 'node:fs'
import { join, parse, resolve } from 'node:path'
import { createKit } from './createKit'

const sections = readdirSync('kit/sections').map(file => parse(file).name)
const pictures = resolve('e2e/results/kit')

const kit = createKit()

beforeAll(() => {
  mkdirSync(pictures, { recursive: true })
})

/** Texts that stick out of the screen, but for those that can be scrolled into it. */
const textsBesideTheScreen = `
  [...document.querySelectorAll('#root *, [aria-modal] *')]
    .filter(element => element.childElementCount === 0 && element.textContent.trim())
    .filter(element => element.getBoundingClientRect().right > window.innerWidth + 1)
    .filter(element => {
      for (let parent = element; parent !== document.body; parent = parent.parentElement) {
        if (['auto', 'scroll'].includes(getComputedStyle(parent).overflowX)) return false
      }
      return true
    })
    .map(element => element.textContent)
`

/** What takes the focus, but has no role or no words for a screen reader. Icons are private characters. */
const namelessControls = `
  [...document.querySelectorAll('#root [tabindex="0"]')]
    .filter(control => {
      const words = control.ariaLabel ?? control.textContent.replace(/[\\ue000-\\uf8ff]/g, '')
      // The calendar's library names the days that are switched off, but gives them no role.
      return !(control.role || control.dataset.testid?.includes('.day_')) || !words.trim()
    })
    .map(control => control.cloneNode().outerHTML.replace(/ (class|style)="[^"]*"/g, '') + control.textContent)
`

test.each([
  ['en', 390],
  ['de', 320],
  ['de', 800],
])(
  'every component draws in "%s" at %i points and stays on the screen, with names for its controls',
  async (language, width) => {
    const page = await kit.newPage({ viewport: { width, height: 844 } })
    const errors: string[] = []
    page.on('pageerror', error => errors.push(error.message))

    const beside: Record<string, string[]> = {}
    const nameless: Record<string, string[]> = {}
    for (const section of sections) {
      await page.goto(`/?section=${section}&language=${language}`)
      await page.locator('#splash').waitFor({ state: 'detached' })
      await page.waitForTimeout(400)
      const texts = await page.evaluate<string[]>(textsBesideTheScreen)
      if (texts.length > 0) beside[section] = texts
      const controls = await page.evaluate<string[]>(namelessControls)
      if (controls.length > 0) nameless[section] = controls
      await page.screenshot({ path: join(pictures, `${section}-${language}-${width}.png`) })
    }

    expect(errors).toEqual([])
    expect(beside).toEqual({})
    expect(nameless).toEqual({})
  },
)

test.each(['modals', 'sheets'])('open %s stay on a small screen too', async section => {
  const page = await kit.newPage({ viewport: { width: 320, height: 640 } })
  const openers = page.locator('#root [role="button"]:not([disabled])')
  let opened = 0
  for (let index = 0; index === 0 || index < (await openers.count()); index++) {
    await page.goto(`/?section=${section}&language=de`)
    await page.locator('#splash').waitFor({ state: 'detached' })
    await openers.nth(index).click()
    await page.waitForTimeout(500)
    if ((await page.locator('[aria-modal]').count()) > 0) opened++
    expect(await page.evaluate(textsBesideTheScreen)).toEqual([])
    await page.screenshot({ path: join(pictures, `${section}-open-${index}.png`) })
  }

  expect(opened).toBeGreaterThan(3)
})

test('a focused field has no box of the browser around it', async () => {
  const page = await kit.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto('/?section=textFields')
  const field = page.getByRole('textbox').first()
  await field.click()
  await page.screenshot({ path: join(pictures, 'textFields-focused.png') })

  expect(await field.evaluate(input => getComputedStyle(input).outlineWidth)).toBe('0px')
})
