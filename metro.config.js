const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build keeps friends and conversations in SQLite compiled to WebAssembly.
config.resolver.assetExts.push('wasm');

// A module runs when it is first used, so that a screen costs nothing before it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Chinese texts as they are written: escaped they take twice the room.
config.transformer.minifierConfig.output.ascii_only = false;

// A release has the deployment's values written into its modules, and must not find those of another in the cache.
if (process.env.NODE_ENV === 'production') {
  const values = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = JSON.stringify(values.sort());
}

module.exports = config;
