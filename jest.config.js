/** Packages that ship untranspiled modules; everything else in node_modules runs as it is. */
const transpiled =
  '((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?|@react-navigation|react-redux|redux|immutable)';

// Where it says "production", React would lack what tests need.
process.env.NODE_ENV = 'test';

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/src/testing/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/faults.ts', '<rootDir>/src/testing/timers.ts'],
  transformIgnorePatterns: [`node_modules/(?!${transpiled})`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/build/', '/e2e/', '/dev/service/'],
  // Where macOS hasn't let it into the project's folder, Jest would wait for it forever.
  watchman: false,
  // Slow machines need it for the first screen of a file.
  testTimeout: 20000,
  modulePathIgnorePatterns: ['<rootDir>/build/'],
};
