// Each row gives the window, the screen and the expected sizes, which for a phone are those of its
// upright position. Lying down, the browser takes 390 − 296 = 94 of the height, and 844 − 94
// leaves the expected 750.
test.each([
  ['a phone held upright', [390, 750], [390, 844], [390, 750]],
  ['a phone that lies', [844, 296], [844, 390], [390, 750]],
  ['a phone that lies and names its screen as if it stood', [844, 296], [390, 844], [390, 750]],
  ['a window on a computer', [900, 700], [1920, 1080], [900, 700]],
])('the sizes for %s', (_, window, screen, expected) => {
  // The sizes are worked out as the module loads, so each row needs a fresh copy, required after
  // the mocks are set.
  jest.isolateModules(() => {
    const { Dimensions, Platform } = require('react-native')
    jest.replaceProperty(Platform, 'OS', 'web')
    jest.spyOn(Dimensions, 'get').mockImplementation(part => {
      const [width, height] = part === 'window' ? window : screen
      return { width, height }
    })

    const { screenWidth, screenHeight } = require('./screenMetrics')
    expect([screenWidth, screenHeight]).toEqual(expected)
  })
})
