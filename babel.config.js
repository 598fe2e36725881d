/** Tables of screens: the compiler checks their paths, and a module runs only when its export is read. */
const overrides = [
  {
    test: (file) => !!file?.endsWith('.lazy.ts'),
    plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
  },
];

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  // Async functions stay as they are: rewritten for old engines, they hide the line of a test that called what failed.
  // A parameter with a default value counts like any other then: `test.each` would hand it Jest's `done`.
  if (isTest)
    return { presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]], overrides };
  if (!isWeb) return { presets: ['babel-preset-expo'], overrides };
  return {
    presets: [['babel-preset-expo', { reanimated: false }]],
    // Animations carry their own source text, for a second engine that only devices have.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
    overrides,
  };
};
