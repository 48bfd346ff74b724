const transformed = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@gorhom',
  '@shopify',
  '@native-html',
  'stringify-entities',
  'character-entities',
  'standard-navigation',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux-saga',
  '@redux-saga',
];

module.exports = {
  preset: 'jest-expo',
  roots: ['src', 'backend', 'test', 'art'].map((folder) => `<rootDir>/${folder}`),
  testMatch: ['**/*.test.ts?(x)'],
  testEnvironment: '<rootDir>/test/environment.js',
  resolver: '<rootDir>/test/resolver.js',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
    '^@backend/(.*)$': '<rootDir>/backend/$1',
  },
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: [
    '<rootDir>/test/warnings.ts',
    '<rootDir>/test/setup.ts',
    '<rootDir>/test/oneModal.ts',
    '<rootDir>/test/secondTry.ts',
  ],
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
  clearMocks: true,
  // The timeout is long, because the first test of a file may load the whole app on a slow machine. It only ends tests that
  // hang.
  testTimeout: 300_000,
};
