import { propsOf } from './viewFaults.mjs';

const FRAME_VIEWS = /^(View|Pressable|Touchable|Animated|Text|Scroll|Virtualized|Cell|Gradient|Wrap)/;
const DIALOG_FRAMES = /^(Modal|PresentedWindow|DialogWindow|TcModal)$/;
/** Of one kind on one screen: enough for the entries of a menu, and not every row of a list. */
const MOST_OF_A_KIND = { entry: 14, other: 2 };
const ENTRIES = /Tile|Menu|Entr|Option|Tab|Line/;

const isDialog = ({ name }) => name === 'RCTModalHostView';
const isCovered = ({ props }) =>
  props?.activityState === 0 ||
  props?.pointerEvents === 'none' ||
  props?.importantForAccessibility === 'no-hide-descendants' ||
  props?.accessibilityElementsHidden;

function uncovered(nodes, found = []) {
  for (const node of nodes) {
    if (isCovered(node)) continue;
    found.push(node);
    uncovered(node.children, found);
  }
  return found;
}

export const topDialog = (device) => uncovered(device.views()).findLast(isDialog);

/** The app's three components nearest above a view. */
export function kindOf({ handle }) {
  const names = [];
  for (let owner = handle; owner && names.length < 3; owner = owner.return) {
    const name = owner.type?.name || owner.type?.type?.name;
    if (name && !FRAME_VIEWS.test(name) && !DIALOG_FRAMES.test(name)) names.push(name);
  }
  return names.join(' in ');
}

/** What takes taps now, by a key that stays the same when the screen is opened anew. */
function tappables(device) {
  const dialog = topDialog(device);
  const counts = {};
  const found = new Map();
  for (const node of uncovered(dialog ? [dialog] : device.views())) {
    const { onClick, accessibilityState, testID = '' } = propsOf(node);
    if (!onClick || accessibilityState?.disabled || testID.startsWith('tab-')) continue;
    const kind = kindOf(node);
    counts[kind] = (counts[kind] ?? 0) + 1;
    if (counts[kind] <= MOST_OF_A_KIND[ENTRIES.test(kind) ? 'entry' : 'other'])
      found.set(`${kind} ${counts[kind]}`, node);
  }
  return found;
}

/**
 * Taps what a screen offers, which draws its tabs and dialogs, and then what those offer, unless it is in `met`
 * from an earlier tap. `arrive` opens the screen anew and answers the device; `step` acts, waits and looks for
 * faults. Answers the number of taps.
 */
export async function tapThrough(place, { arrive, step, met }) {
  let device = await arrive();
  let taps = 0;
  const routesOf = () => device.app.routes().map(({ name }) => name);
  const routes = routesOf();
  const isInFront = () => String(routesOf()) === String(routes);
  const offered = (key) => isInFront() && tappables(device).get(key);

  /** Answers whether the screen is still in front. `opener` is the tap that brings `key` up. */
  async function tap(key, opener) {
    if (routesOf().length > routes.length) await step(place, device.app.back);
    let node = offered(key);
    if (!node) {
      device = await arrive();
      if (opener) await tap(opener);
      node = offered(key);
    }
    if (!node) return false;
    taps += 1;
    await step([place, opener, key].filter(Boolean).join(' > '), () => device.send(node, 'topClick'));
    return isInFront();
  }

  const first = [...tappables(device).keys()];
  for (const opener of first) {
    if (!(await tap(opener))) continue;
    for (const key of tappables(device).keys()) {
      if (first.includes(key) || met.has(key)) continue;
      met.add(key);
      await tap(key, opener);
    }
  }
  return taps;
}
