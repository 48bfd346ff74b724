// Runs the whole app as Android and iOS do: compiled like the bundle, with the real ports and the vendors' JavaScript. Only the
// native modules are mocked.
const base = require('./jest.config');

const ALSO_TRANSFORMED = '@segment|@sentry|@preeternal|lottie-react-native|uuid';

function project(platform) {
  const { watchPlugins: _, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const caller = { name: 'metro', bundler: 'jest', platform, supportsReactCompiler: true };
  return {
    ...preset,
    roots: base.roots,
    testMatch: ['**/test/phone/*.phone.tsx'],
    testEnvironment: base.testEnvironment,
    resolver: '<rootDir>/test/phone/resolver.js',
    moduleNameMapper: {
      ...base.moduleNameMapper,
      '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src',
      '^@react-native-firebase/app/dist/module/internal/nativeModule$': `<rootDir>/node_modules/@react-native-firebase/app/lib/internal/nativeModule.${platform}.ts`,
      ...preset.moduleNameMapper,
    },
    setupFiles: [...preset.setupFiles, ...base.setupFiles, '<rootDir>/test/phone/nativeModules.js'],
    setupFilesAfterEnv: ['<rootDir>/test/oneModal.ts', '<rootDir>/test/secondTry.ts'],
    transform: { ...preset.transform, '\\.[jt]sx?$': ['babel-jest', { caller }] },
    transformIgnorePatterns: base.transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', `(?!(${ALSO_TRANSFORMED}|`),
    ),
  };
}

module.exports = { testTimeout: 1_800_000, projects: ['android', 'ios'].map(project) };
