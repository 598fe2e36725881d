import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fail } from './console.mjs';
import { expo } from './expo.mjs';

const PLATFORMS = {
  android: { bundle: 'index.android.bundle', assets: 'res' },
  ios: { bundle: 'main.jsbundle', assets: '.' },
};

export const platforms = Object.keys(PLATFORMS);

/** Writes the platform's bundle as Hermes bytecode into an emptied folder, with its assets; answers what came out. */
export async function buildDeviceBundle(platform, folder, settings) {
  const names = PLATFORMS[platform];
  const bundle = join(folder, names.bundle);
  // Beside the folder, which is shipped: the map holds the whole source.
  const map = `${folder}.map`;
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, names.assets), { recursive: true });
  const files = [
    '--bundle-output',
    bundle,
    '--assets-dest',
    join(folder, names.assets),
    '--sourcemap-output',
    map,
  ];
  const kind = ['--platform', platform, '--entry-file', 'index.ts', '--dev', 'false', '--bytecode'];
  await expo(['export:embed', ...kind, ...files], settings);

  if (!readFileSync(bundle).includes('zuri_ravozeri'))
    fail(`${bundle} does not register the root "zuri_ravozeri".`);
  const contents = JSON.parse(readFileSync(map, 'utf8'));
  const standIns = contents.sources.filter((source) =>
    /(^|\/)dev\/(host|service|web|gallery|device)\//.test(source),
  );
  if (standIns.length > 0) fail(`The ${platform} bundle holds stand-ins: ${standIns.slice(0, 5).join(', ')}`);
  const bytes = sizeOf(bundle);
  return { bundle, bytes, assets: sizeOf(folder) - bytes, largest: largestSources(contents) };
}

/** A platform's bundle as script text, which Node.js can run. */
export async function scriptOf(entry, platform, settings) {
  const folder = mkdtempSync(join(tmpdir(), 'bundle-'));
  const bundle = join(folder, 'index.js');
  const kind = ['--platform', platform, '--entry-file', entry, '--dev', 'false', '--minify', 'false'];
  await expo(['export:embed', ...kind, '--bundle-output', bundle], settings);
  const script = readFileSync(bundle, 'utf8');
  rmSync(folder, { recursive: true });
  return script;
}

function sizeOf(path) {
  if (!statSync(path).isDirectory()) return statSync(path).size;
  return readdirSync(path).reduce((sum, name) => sum + sizeOf(join(path, name)), 0);
}

/** The packages and folders that bring most source text, in words. */
function largestSources({ sources, sourcesContent }) {
  const sizes = new Map();
  sources.forEach((source, index) => {
    const name = packageOf(source) ?? /\/?(src\/[^/]+)/.exec(source)?.[1] ?? 'other';
    sizes.set(name, (sizes.get(name) ?? 0) + (sourcesContent?.[index]?.length ?? 0));
  });
  const largest = [...sizes].sort((a, b) => b[1] - a[1]).slice(0, 10);
  return largest.map(([name, size]) => `${name} ${Math.round(size / 1000)} kB`).join(', ');
}

/** The package that a path lies in, the innermost one. */
const packageOf = (path) => /node_modules\/((?:@[^/]+\/)?[^/]+)\/(?!.*node_modules\/)/.exec(path)?.[1];

export const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;
