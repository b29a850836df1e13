const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  'mobx.*',
  '@braze/.*',
].join('|')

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
      testMatch: ['<rootDir>/{content,local-services}/**/*.test.ts'],
      moduleNameMapper,
    },
  ],
}
