// Which folder of src/ may import which. docs/architecture.md draws the same house.
import { posix } from 'node:path';

/** From the lowest up: a file imports only of its own layer and of those before it. */
const LAYERS = ['constants', 'core', 'socialData', 'ui', 'features', 'shell', 'testing'];

/** A sign-out closes the databases; it requires them when it runs. */
const isDoor = (file, target) => file === 'core/store/logout.ts' && target.startsWith('socialData/');

/** Why `file` may not import `target` (both relative to src/), or nothing when it may. */
function objection(file, target, isType) {
  const [layer, feature] = file.split('/');
  const [targetLayer, targetFeature, targetPart] = target.split('/');
  if (!LAYERS.includes(layer)) return `${layer} is no layer: the file belongs in one of ${LAYERS.join(', ')}`;
  if (LAYERS.indexOf(targetLayer) > LAYERS.indexOf(layer) && !isDoor(file, target)) {
    return `${layer}/ may not import ${targetLayer}/: move the piece down, pass it in, or go by route name`;
  }
  const isOtherFeature = layer === 'features' && targetLayer === 'features' && feature !== targetFeature;
  if (isOtherFeature && targetPart !== 'state' && targetPart !== 'shared') {
    return `a feature imports of another only state/ and shared/: move the piece to ${targetFeature}/shared/`;
  }
  if (file.includes('/state/') && targetLayer === 'ui' && !isType) {
    return 'state files import no components or hooks: they are loaded at every start';
  }
  if (/Reducer\.ts$/.test(file) && /^core\/(host|storage)(\/|$)/.test(target) && !isType) {
    return 'a reducer only changes state: what the host or the storage must hear goes out from the action';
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

/** What an import calls a file: without its ending, and an index by its folder. Other folders end in a slash. */
const nameOf = (path) =>
  /\.\w+$/.test(path)
    ? path.replace(/(\.(web|native|android|ios))?\.[jt]sx?$/, '').replace(/\/index$/, '')
    : `${path}/`;

/** The files and folders that macOS and Windows take for another one, each with that one: there, case doesn't count. */
export function namesakes(paths) {
  const first = new Map();
  return paths.flatMap((path) => {
    const name = nameOf(path);
    const known = first.get(name.toLowerCase());
    if (!known) first.set(name.toLowerCase(), { name, path });
    return known && known.name !== name ? [[path, known.path]] : [];
  });
}
