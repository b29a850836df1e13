/*
 * Checks the image address builders of two services: the parameters they add, how they round
 * pixels, and what comes back for other hosts and missing images.
 */
import { appendContentfulImageParams } from './contentfulImages'
import { sanityExploreContentImageFor, sanityImageUrlForWidth } from './sanityImages'

const contentful = 'https://images.ctfassets.net/space/lake.jpg'

// The tests' phone is 390 points wide, with three pixels to a point.
test('asks for the pixels that will be drawn, and only where that is understood', () => {
  // 343.5 points times 3 is 1030.5 pixels, cut to 1030 here, while the CMS width below is rounded
  // to 1031.
  expect(appendContentfulImageParams(contentful, 343.5, 200)).toBe(`${contentful}?w=1030&h=600&fit=fill`)
  expect(appendContentfulImageParams(contentful)).toBe(`${contentful}?w=1170&h=900&fit=fill`)
  expect(appendContentfulImageParams('https://talvero.example/lake.jpg')).toBe(
    'https://talvero.example/lake.jpg',
  )
})

test('finds the address of a CMS image by its reference', () => {
  const image = { asset: { _ref: 'image-a1b2-c3-2000x1500-jpg' } }

  expect(sanityImageUrlForWidth(image, 343.5)).toMatch(/\/a1b2-c3-2000x1500\.jpg\?w=1031$/)
  // The explore sizes count as pixels already, so 400 is not multiplied by 3.
  expect(sanityExploreContentImageFor(image).medium).toMatch(/\.jpg\?w=400$/)
  expect(sanityImageUrlForWidth({ asset: null }, 343)).toBe('')
  expect(sanityImageUrlForWidth(undefined, 343)).toBe('')
})
