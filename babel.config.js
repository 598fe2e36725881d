/** Tables of screens: the compiler checks their paths, and a module runs only when its export is read. */
const overrides = [
  {
    test: (file) => !!file?.endsWith('.lazy.ts'),
    plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
  },
];

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (!isWeb) return { presets: ['babel-preset-expo'], overrides };
  return {
    presets: [['babel-preset-expo', { reanimated: false }]],
    // Animations carry their own source text, for a second engine that only devices have.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
    overrides,
  };
};
