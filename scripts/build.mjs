// Writes the Android and the iOS bundle as Hermes bytecode, with their assets, for the host application.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fail, root } from './lib/console.mjs';
import { deploymentSettings } from './lib/settings.mjs';

const PLATFORMS = {
  android: { bundle: 'index.android.bundle', assets: 'res' },
  ios: { bundle: 'main.jsbundle', assets: '.' },
};

function exportBundle(platform, settings) {
  const { bundle, assets } = PLATFORMS[platform];
  const folder = join(root, 'build', platform);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, assets), { recursive: true });
  const args = [
    join(root, 'node_modules/expo/bin/cli'),
    'export:embed',
    '--platform',
    platform,
    '--entry-file',
    'index.ts',
    '--dev',
    'false',
    '--bytecode',
    '--bundle-output',
    join(folder, bundle),
    '--assets-dest',
    join(folder, assets),
    '--sourcemap-output',
    join(folder, 'bundle.map'),
  ];
  return new Promise((resolve) => {
    const child = spawn(process.execPath, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, NODE_ENV: 'production', EXPO_NO_TELEMETRY: '1', ...settings },
    });
    let log = '';
    const keep = (chunk) => {
      log += chunk;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('exit', (code) => {
      if (code !== 0 || !existsSync(join(folder, bundle))) {
        fail(`${log.slice(-6000)}\nThe ${platform} bundle could not be built. The lines above say why.`);
      }
      resolve(join(folder, bundle));
    });
  });
}

/** Where each byte of the source came from: the packages and folders that take most, and whether the stand-ins slipped in. */
function examine(platform, path) {
  const bytes = readFileSync(path);
  if (!bytes.includes('zuri_ravozeri')) fail(`${path} does not register the root "zuri_ravozeri".`);
  const map = JSON.parse(readFileSync(join(path, '..', 'bundle.map'), 'utf8'));
  const standIns = map.sources.filter((source) => /(^|\/)dev\/(host|service|web|gallery)\//.test(source));
  if (standIns.length > 0) fail(`The ${platform} bundle holds stand-ins: ${standIns.slice(0, 5).join(', ')}`);

  const sizes = new Map();
  map.sources.forEach((source, index) => {
    const [, pkg] = /node_modules\/((?:@[^/]+\/)?[^/]+)\/(?!.*node_modules\/)/.exec(source) ?? [];
    const own = /\/?(src\/[^/]+)/.exec(source)?.[1];
    const name = pkg ?? own ?? 'other';
    sizes.set(name, (sizes.get(name) ?? 0) + (map.sourcesContent?.[index]?.length ?? 0));
  });
  const largest = [...sizes].sort((a, b) => b[1] - a[1]).slice(0, 10);
  return largest.map(([name, size]) => `${name} ${Math.round(size / 1000)} kB`).join(', ');
}

function sizeOf(path) {
  if (!statSync(path).isDirectory()) return statSync(path).size;
  return readdirSync(path).reduce((sum, name) => sum + sizeOf(join(path, name)), 0);
}

const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;

const { env, missing } = deploymentSettings();
if (missing.length > 0) {
  console.log(`Settings not given, the stand-ins' values are used: ${missing.join(', ')}`);
}
for (const platform of Object.keys(PLATFORMS)) {
  const path = await exportBundle(platform, env);
  const sources = examine(platform, path);
  const map = join(path, '..', 'bundle.map');
  const assets = sizeOf(join(path, '..')) - sizeOf(path) - sizeOf(map);
  console.log(`${platform}: ${relative(root, path)} ${megabytes(sizeOf(path))}, assets ${megabytes(assets)}`);
  console.log(`  most source text: ${sources}`);
}
