// Far from the destination, so that no test holds only by the machine's own time zone.
process.env.TZ ??= 'Pacific/Auckland'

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

const moduleNameMapper = { '^(common|content|projects)/(.*)$': '<rootDir>/$1/$2' }

module.exports = {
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
    {
      // The whole app in a browser; needs the web build.
      displayName: 'browser',
      testEnvironment: 'node',
      transform,
      setupFilesAfterEnv: ['<rootDir>/e2e/setup.ts'],
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
      moduleNameMapper,
    },
  ],
}
