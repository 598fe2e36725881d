/** Only types and imports are changed: a function that is sent into the page can't take Babel's helpers along. */
const babel = {
  configFile: false,
  presets: ['@babel/preset-typescript'],
  // Lazy, so that the names in the screens' table can be read without running a screen.
  plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: true }]],
};

module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  testEnvironment: 'node',
  transform: { '\\.[jt]s$': ['babel-jest', babel] },
  // See ../jest.config.js.
  watchman: false,
  // Only for what hangs: each wait has its own end, see support/waiting.ts.
  testTimeout: 600_000,
  maxWorkers: 4,
};
