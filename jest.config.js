const { transform } = require('jest-expo/jest-preset');

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}', '<rootDir>/gateway/**/*.test.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  // The first test of a file also loads what it imports, beside the builds of `npm test`.
  testTimeout: 30_000,
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tests/jestSetup.ts'],
  // Where d3 keeps its code.
  transform: { ...transform, '\\.mjs$': transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@sentry/react-native|react-redux|@reduxjs|immer|native-base|uuid|@noble|d3-.*|internmap|mobx))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
