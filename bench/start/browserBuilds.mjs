/*
 * Exports two web builds side by side: the app, and a tiny app whose files are kept here as text
 * and written to disk first.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../../scripts/lib/console.mjs';
import { expo } from '../../scripts/lib/expo.mjs';

/** The least that the same framework can show. */
const ONE_TEXT = {
  'package.json': '{ "name": "one-text", "version": "1.0.0", "main": "index.js" }',
  'app.json': '{ "expo": { "platforms": ["web"], "web": { "bundler": "metro", "output": "single" } } }',
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.watchFolders = [${JSON.stringify(join(root, 'node_modules'))}];
    module.exports = config;`,
  'index.js': `
    import { AppRegistry, Text } from 'react-native';
    AppRegistry.registerComponent('text', () => () => <Text>派对</Text>);
    AppRegistry.runApplication('text', { rootTag: document.getElementById('root') });`,
};

/** Production builds of the app and of an app of one text below the folder; answers where each is. */
export async function buildForBrowser(folder) {
  const app = join(folder, 'app');
  const oneText = join(folder, 'one-text');
  // The tiny app's files lie apart from its output. They have no node_modules of their own, so the
  // Metro config written here watches the root's.
  const source = join(folder, 'source');
  // Also makes the parent folders, and has to come before the files are written.
  mkdirSync(source, { recursive: true });
  for (const [name, text] of Object.entries(ONE_TEXT)) writeFileSync(join(source, name), text);
  const exported = ['export', '-p', 'web'];
  // The app alone gets source maps, which modulesRun reads to name the source file of a module.
  // The second call ends with the tiny app's folder, the project to export.
  await Promise.all([
    expo([...exported, '--source-maps', '--output-dir', app]),
    expo([...exported, '--output-dir', oneText, source]),
  ]);
  return { app, oneText };
}
