// Writes the Android and the iOS bundle as Hermes bytecode, with their assets, for the host application.
import { spawnSync } from 'node:child_process';
import { join, relative } from 'node:path';
import { findLeftovers } from '../dev/device/findLeftovers.mjs';
import { drawInThread } from '../dev/device/inThread.mjs';
import { fail, root } from './lib/console.mjs';
import { buildDeviceBundle, megabytes, platforms, scriptOf } from './lib/deviceBundle.mjs';
import { deploymentSettings } from './lib/settings.mjs';

const { env, missing, unknown } = deploymentSettings();
const notes = [
  missing.length > 0 && `Settings not given, the stand-ins' values are used: ${missing.join(', ')}`,
  unknown.length > 0 && `Variables that name no setting: ${unknown.join(', ')}`,
  process.env.EXPO_PUBLIC_DEBUG === '1' &&
    'A debug build, not for a release: it logs, and an error that nobody catches ends the application',
].filter(Boolean);

// Drawing meets only the code that runs, and no error that is caught.
const rule = ['lint', '--only=style/noRestrictedGlobals', 'index.ts', 'src'];
const biome = join(root, 'node_modules/@biomejs/biome/bin/biome');
const linted = spawnSync(process.execPath, [biome, ...rule], { cwd: root, encoding: 'utf8' });
if (linted.status !== 0)
  fail(`${linted.stderr}\nThe device bundles would hold code that only a browser can run.`);

async function drawScreens(script, platform) {
  const [opened, tapped] = await Promise.all([
    drawInThread(script, platform, ['fresh', 'offline']),
    drawInThread(script, platform, ['tapped']),
  ]);
  const faults = [...opened.faults, ...tapped.faults];
  if (faults.length > 0) fail(`The ${platform} bundle fails:\n${faults.slice(0, 20).join('\n')}`);
  const drawn = opened.drawn + tapped.drawn;
  console.log(
    `${platform}: draws ${drawn} screens and takes ${tapped.taps} taps in the stand-in for the native runtime`,
  );
}

async function signOut(script, platform) {
  const leftovers = await findLeftovers(script, platform);
  if (leftovers.length > 0) fail(`A sign-out leaves the user's data behind in:\n${leftovers.join('\n')}`);
  console.log(`${platform}: keeps nothing of a user who visited every screen and signed out`);
}

const scripts = {};
const drawings = [];
for (const platform of platforms) {
  scripts[platform] = await scriptOf('dev/device/index.ts', platform, env);
  drawings.push(drawScreens(scripts[platform], platform));
}
for (const platform of platforms) {
  const { bundle, bytes, assets, largest } = await buildDeviceBundle(
    platform,
    join(root, 'build', platform),
    env,
  );
  console.log(`${platform}: ${relative(root, bundle)} ${megabytes(bytes)}, assets ${megabytes(assets)}`);
  console.log(`  most source text: ${largest}`);
}
await Promise.all([...drawings, signOut(scripts.android, 'android')]);
for (const note of notes) console.log(note);
