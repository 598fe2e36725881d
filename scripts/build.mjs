// Writes the Android and the iOS bundle as Hermes bytecode, with their assets, for the host application.
import { join, relative } from 'node:path';
import { root } from './lib/console.mjs';
import { buildDeviceBundle, megabytes, platforms } from './lib/deviceBundle.mjs';
import { deploymentSettings } from './lib/settings.mjs';
import { checkStart } from './lib/startOnDevice.mjs';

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
  await checkStart(platform, env);
  console.log('  starts and draws its first screens');
}
