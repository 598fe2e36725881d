// Which folder of src/ may import which. docs/architecture.md draws the same house.
import { posix } from 'node:path';

const LEVELS = [
  { name: 'the constants', folders: ['constants', 'settings.ts'] },
  { name: 'the core', folders: ['utils', 'platform', 'perf', 'cache', 'actions', 'support', 'store'] },
  { name: 'the social data', folders: ['socialdata'] },
  { name: 'the shared components and hooks', folders: ['components', 'hooks'] },
  // Every folder that is not named here is a feature.
  { name: 'a feature', folders: [] },
  { name: 'the shell', folders: ['app', 'navigation', 'webview', 'hotupdate'] },
  { name: 'the test tools', folders: ['testing'] },
];
const FEATURE = LEVELS.findIndex(({ folders }) => folders.length === 0);

/** Files that reach upwards on purpose, and how far. */
const DOORS = {
  // The table of all slices.
  'store/slices.ts': /^\w+\/state\//,
  // A sign-out closes the databases; it requires them when it runs.
  'actions/logout.ts': /^socialdata\//,
};

function placeOf(path) {
  const [folder, part] = path === 'settings' ? ['settings.ts'] : path.split('/');
  const level = LEVELS.findIndex(({ folders }) => folders.includes(folder));
  return { folder, part, level: level < 0 ? FEATURE : level };
}

/** Why `file` may not import `target` (both relative to src/), or nothing when it may. */
function objection(file, target, isType) {
  if (DOORS[file]?.test(target)) return undefined;
  const from = placeOf(file);
  const to = placeOf(target);
  if (to.level > from.level) {
    return `${LEVELS[from.level].name} may not import ${LEVELS[to.level].name}: move the piece down, pass it in, or go by route name`;
  }
  const isOtherFeature = from.level === FEATURE && to.level === FEATURE && from.folder !== to.folder;
  if (isOtherFeature && to.part !== 'state' && to.part !== 'shared') {
    return `a feature imports of another only state/ and shared/: move the piece to ${to.folder}/shared/`;
  }
  if (from.part === 'state' && !isType && ['components', 'hooks'].includes(to.folder)) {
    return 'state files import no components or hooks: they are loaded at every start';
  }
  return undefined;
}

const IMPORT =
  /(?:^(?:import|export)( type\b)?[^'";]*?\bfrom |^import |\b(?:require|import)\()'((?:@\/|\.)[^']*)'/gm;

/** The imports of one source file that break the rule. `file` is relative to src/. */
export function wrongImports(file, source) {
  return [...source.matchAll(IMPORT)].flatMap(({ 1: isType, 2: name, index }) => {
    const target = name.startsWith('@/') ? name.slice(2) : posix.join(posix.dirname(file), name);
    const reason = target.startsWith('../')
      ? outsideObjection(target)
      : objection(file, target, isType !== undefined);
    return reason ? [{ line: source.slice(0, index).split('\n').length, name, reason }] : [];
  });
}

const outsideObjection = (target) =>
  /^\.\.\/(dev|e2e|bench)\//.test(target) ? 'stand-ins and tools never go into a device bundle' : undefined;
