const preset = require('@react-native/jest-preset/jest-preset');

// A phone on which mistakes with dates show: its clocks change twice a year, it is the last day of a month, and that day
// has only just begun, so that most other places still have the day before.
process.env.TZ = 'Pacific/Auckland';
const now = Date.parse('2026-11-30T00:20:00+13:00');

/** Tests run on the real script side of React Native; the simulated host stands in for the native modules. */
module.exports = {
  preset: '@react-native/jest-preset',
  testMatch: ['<rootDir>/{packages,simulator}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/scripts/jest/clock.ts', '<rootDir>/scripts/jest/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/setupEach.ts'],
  reporters: ['default', '<rootDir>/scripts/jest/summaryReporter.js'],
  // Also keeps the query cache's five-minute collection timer from holding the process open.
  fakeTimers: { enableGlobally: true, now },
  // Tests wait for no real time; on a busy machine the first of a file still does for its code to be compiled.
  testTimeout: 60_000,
  // Workers exit by themselves, but take longer than the default half second and would be reported as leaks.
  workerGracefulExitTimeout: 5000,
  transform: { ...preset.transform, '^.+\\.(mjs|jsx)$': 'babel-jest' },
  transformIgnorePatterns: [
    'node_modules/(?!(.*react-native[^/]*|@react-navigation|@shopify/flash-list|effect|@native-html|stringify-entities|character-entities-[^/]*)/)',
  ],
};
