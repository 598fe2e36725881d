module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (!isWeb) return { presets: ['babel-preset-expo'] };
  return {
    presets: [['babel-preset-expo', { reanimated: false }]],
    // Animations carry their own source text, for a second engine that only devices have.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
