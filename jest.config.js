const { readdirSync } = require('node:fs');

/** Beside the dependencies, so that it lives as long as they do. */
const cacheDirectory = `${__dirname}/node_modules/.cache/jest`;

const alias = { '^@zor/common/(.*)$': '<rootDir>/packages/common/src/$1' };

// Each file in test/fakes stands in for the native package of its name ("__" for "/").
const fakes = Object.fromEntries(
  readdirSync(`${__dirname}/test/fakes`)
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => [
      `^${file.replace(/\.tsx?$/, '').replace('__', '/')}$`,
      `<rootDir>/test/fakes/${file}`,
    ]),
);

/** Jest compiles the packages whose names begin with one of these. */
const esPackages = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'react-redux',
  '@reduxjs',
  'immer',
  'redux-saga',
  '@redux-saga',
  'typed-redux-saga',
  '@gorhom',
  '@braze',
];

/** Pure rules, data layer and server: plain Node, no React Native. */
const node = {
  displayName: 'node',
  rootDir: __dirname,
  cacheDirectory,
  testEnvironment: 'node',
  testMatch: ['<rootDir>/**/*.test.ts'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/'],
  transform: { '\\.[jt]sx?$': ['@swc/jest', { jsc: { target: 'es2022' } }] },
  setupFiles: ['<rootDir>/test/xmlHttpRequest.ts'],
  moduleNameMapper: { ...alias, ...fakes },
};

/** Components and screens, rendered as on Android. */
const screens = {
  displayName: 'screens',
  rootDir: __dirname,
  cacheDirectory,
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/src/shell/phone/'],
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/test/setupScreens.ts',
    '<rootDir>/test/setupViews.ts',
    '<rootDir>/test/xmlHttpRequest.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/test/patientQueries.ts'],
  resolver: 'react-native-worklets/jest/resolver',
  transformIgnorePatterns: [`/node_modules/(?!(${esPackages.join('|')}))`],
  moduleNameMapper: alias,
};

/** The whole app with all its libraries, as on each phone: only native modules are replaced. */
const phone = (system) => ({
  ...screens,
  displayName: system,
  preset: `jest-expo/${system}`,
  testMatch: ['<rootDir>/src/shell/phone/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/'],
  setupFiles: [
    '<rootDir>/test/phone/setup.ts',
    '<rootDir>/test/setupViews.ts',
    '<rootDir>/test/xmlHttpRequest.ts',
  ],
});

module.exports = {
  projects: [node, screens, phone('android'), phone('ios')],
  // A first run compiles each screen inside the test that opens it.
  testTimeout: 30_000,
  workerIdleMemoryLimit: '600MB',
};
