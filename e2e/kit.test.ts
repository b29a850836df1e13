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
  [...document.querySelectorAll('#root *')]
    .filter(element => element.childElementCount === 0 && element.textContent.trim())
    .filter(element => element.getBoundingClientRect().right > window.innerWidth + 1)
    .filter(element => {
      for (let parent = element; parent.id !== 'root'; parent = parent.parentElement) {
        if (['auto', 'scroll'].includes(getComputedStyle(parent).overflowX)) return false
      }
      return true
    })
    .map(element => element.textContent)
`

test.each([
  ['en', 390],
  ['de', 320],
  ['de', 800],
])('every component draws in "%s" at %i points and stays on the screen', async (language, width) => {
  const page = await kit.newPage({ viewport: { width, height: 844 } })
  const errors: string[] = []
  page.on('pageerror', error => errors.push(error.message))

  const beside: Record<string, string[]> = {}
  for (const section of sections) {
    await page.goto(`/?section=${section}&language=${language}`)
    await page.locator('#splash').waitFor({ state: 'detached' })
    await page.waitForTimeout(400)
    const texts = await page.evaluate<string[]>(textsBesideTheScreen)
    if (texts.length > 0) beside[section] = texts
    await page.screenshot({ path: join(pictures, `${section}-${language}-${width}.png`) })
  }

  expect(errors).toEqual([])
  expect(beside).toEqual({})
})
