// Far from the destination, so that no test holds only by the machine's own time zone.
process.env.TZ ??= 'Pacific/Auckland'
// As in every bundle. Where the phone would bring this fetch, Node's stands in, which ends in the same ways.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1'

const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  'mobx.*',
  '@braze/.*',
].join('|')

// What runs in Node and in a current browser needs no translation for old engines.
const transform = {
  '\\.[jt]sx?$': [
    'babel-jest',
    { caller: { name: 'metro', bundler: 'metro', platform: 'web', isServer: true } },
  ],
}

const moduleNameMapper = {
  '^(common|content|projects)/(.*)$': '<rootDir>/$1/$2',
  // These name only their build as a module, which Jest cannot load.
  '^(d3-path|d3-shape)$': '<rootDir>/node_modules/$1/dist/$1.js',
}

module.exports = {
  // The first test of a file also waits for its code to be translated, on however slow a machine.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      setupFiles: ['<rootDir>/jest.setup.ts'],
      testMatch: ['<rootDir>/{common,projects}/**/*.test.{ts,tsx}'],
      transformIgnorePatterns: [`node_modules/(?!(${transformed}))`],
      moduleNameMapper,
    },
    {
      displayName: 'services',
      testEnvironment: 'node',
      transform,
      testMatch: ['<rootDir>/{content,local-services,plugins}/**/*.test.ts'],
      moduleNameMapper,
    },
    ...['android', 'ios'].map(platform => ({
      // The whole app with the files of a phone, against the local services.
      displayName: platform,
      preset: `jest-expo/${platform}`,
      setupFiles: ['<rootDir>/e2e/native/nativeSide.ts'],
      testMatch: ['<rootDir>/e2e/native/*.test.ts'],
      transformIgnorePatterns: [`node_modules/(?!(${transformed}))`],
      moduleNameMapper,
    })),
    {
      // The whole app in a browser; needs the web build.
      displayName: 'browser',
      testEnvironment: '<rootDir>/e2e/environment.js',
      transform,
      setupFilesAfterEnv: ['<rootDir>/e2e/setup.ts'],
      testMatch: ['<rootDir>/e2e/*.test.ts'],
      moduleNameMapper,
    },
  ],
}
