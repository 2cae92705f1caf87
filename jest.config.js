// Tests tell times as this zone's clocks do, wherever they run.
process.env.TZ = 'UTC';
// A machine set to production would give them a React that can't be tested.
process.env.NODE_ENV = 'test';
// Tests call this machine alone, never through the proxy that a company may have.
process.env.no_proxy = 'localhost,127.0.0.1';

const alias = { '^@/(.*)$': '<rootDir>/src/$1', '^@brand/(.*)$': '<rootDir>/brands/pelimo/$1' };

// Packages that ship code Node.js can't run as it is.
const compiled = [
  '(jest-)?react-native',
  'react-native-.*',
  '@react-native.*',
  '@react-navigation',
  'react-router',
  'expo',
  'expo-.*',
  '@expo',
  '@gorhom',
  '@stripe',
  '@sentry',
  'lottie-react-native',
  'mobx',
  'mobx-react-lite',
  'country-flag-icons',
];

const logic = {
  displayName: 'logic',
  testEnvironment: 'node',
  moduleNameMapper: alias,
  testMatch: [
    '<rootDir>/{src/{domain,api-client,locales,domain-logic,access-control,api-docs,fixtures},sandbox,scripts}/**/*.test.ts',
  ],
  transform: {
    '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', bundler: 'metro', platform: 'web' } }],
  },
};

const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/{device,app,ui,map,screens,shell}/**/*.test.{ts,tsx}'],
  // The preset's fetch answers nothing; Node's own client lets tests talk to the stand-in.
  moduleNameMapper: { ...alias, '^axios$': require.resolve('axios/dist/node/axios.cjs') },
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/test/screen.setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!(${compiled.join('|')})/)`],
};

// A rider's ways through the running app, in Chromium.
const journeys = {
  ...logic,
  displayName: 'journeys',
  testMatch: ['<rootDir>/journeys/*.test.ts'],
  globalSetup: '<rootDir>/journeys/buildApp.ts',
  setupFilesAfterEnv: ['<rootDir>/journeys/setup.ts'],
};

// The same through the build for phones, on a made-up one.
const android = {
  ...journeys,
  displayName: 'android',
  testMatch: ['<rootDir>/journeys/android/*.test.ts'],
};

module.exports = { projects: [logic, app, journeys, android] };
