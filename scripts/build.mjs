// Writes the Android and the iOS bundle as Hermes bytecode, with their assets, for the host application.
import { join, relative } from 'node:path';
import { drawEveryScreen } from '../dev/device/drawEveryScreen.mjs';
import { findLeftovers } from '../dev/device/findLeftovers.mjs';
import { fail, root } from './lib/console.mjs';
import { buildDeviceBundle, megabytes, platforms, scriptOf } from './lib/deviceBundle.mjs';
import { deploymentSettings } from './lib/settings.mjs';

const { env, missing } = deploymentSettings();
if (missing.length > 0) {
  console.log(`Settings not given, the stand-ins' values are used: ${missing.join(', ')}`);
}
for (const platform of platforms) {
  const { bundle, bytes, assets, largest } = await buildDeviceBundle(
    platform,
    join(root, 'build', platform),
    env,
  );
  console.log(`${platform}: ${relative(root, bundle)} ${megabytes(bytes)}, assets ${megabytes(assets)}`);
  console.log(`  most source text: ${largest}`);
  const script = await scriptOf('dev/device/index.ts', platform, env);
  const { drawn, faults } = await drawEveryScreen(script, platform);
  if (faults.length > 0) fail(`The ${platform} bundle fails:\n${faults.slice(0, 20).join('\n')}`);
  console.log(`  starts and draws ${drawn} screens in the stand-in for the native runtime`);
  if (platform !== 'android') continue;
  const leftovers = await findLeftovers(script, platform);
  if (leftovers.length > 0) fail(`A sign-out leaves the user's data behind in:\n${leftovers.join('\n')}`);
  console.log('  keeps nothing of a user who visited every screen and signed out');
}
