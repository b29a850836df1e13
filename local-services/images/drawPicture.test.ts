import { categories } from 'content/vocabulary'
import { drawPicture, type PictureKind } from './drawPicture'
import { seasonAndDaytime } from './light'

const request = { id: 'a', width: 750, height: 420 }

function expectSound(svg: string) {
  const open: string[] = []
  for (const [, closing, name, alone] of svg.matchAll(/<(\/?)(\w+)[^<>]*?(\/?)>/g)) {
    if (closing) expect(open.pop()).toBe(name)
    else if (!alone) open.push(name as string)
  }
  expect(open).toEqual([])
  expect(svg).not.toMatch(/NaN|undefined|Infinity|null/)
  expect(svg.length).toBeLessThan(6000)
}

test('an id always has the same picture, and no other has it', () => {
  expect(drawPicture(request)).toBe(drawPicture({ ...request }))
  const pictures = Array.from({ length: 200 }, (_, index) =>
    drawPicture({ ...request, id: `place-${index}` }),
  )
  expect(new Set(pictures).size).toBe(200)
})

test.each<[PictureKind, number, number]>([
  ['landscape', 750, 420],
  ['landscape', 1, 3000],
  ['landscape', 3000, 1],
  ['webcam', 1600, 400],
  ['portrait', 64, 64],
  ['logo', 120, 60],
  ['guest-card', 824, 538],
  ['guest-card-disabled', 824, 538],
  ['registration-slip', 450, 477],
])('a %s of %s × %s is sound and small', (kind, width, height) => {
  for (let index = 0; index < 40; index++) {
    expectSound(drawPicture({ id: `${index}`, width, height, kind, time: new Date(index * 7.3e8) }))
  }
})

test('every category of the content has sound pictures', () => {
  for (const category of Object.keys(categories)) expectSound(drawPicture({ ...request, category }))
})

test('a webcam looks at the same mountains by day and by night', () => {
  const ridges = (time: string) =>
    drawPicture({ ...request, kind: 'webcam', time: new Date(time) }).match(/d="M-[^"]+V100z"/g)
  expect(ridges('2025-07-01T10:00:00Z')).toHaveLength(3)
  expect(ridges('2025-07-01T10:00:00Z')).toEqual(ridges('2025-12-24T23:00:00Z'))
})

test.each([
  ['2025-01-15T07:59:00Z', 'winter', 'morning'],
  ['2025-01-15T08:00:00Z', 'winter', 'day'],
  ['2025-07-15T19:59:00Z', 'summer', 'evening'],
  ['2025-07-15T20:00:00Z', 'summer', 'night'],
  ['2025-11-30T23:30:00Z', 'winter', 'night'],
])('the valley has at %s %s and %s', (time, ...light) => {
  expect(seasonAndDaytime(new Date(time))).toEqual(light)
})
