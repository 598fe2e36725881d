// What iOS does with modal windows and with the photo picker. Where it would refuse or lose one, that is a fault.
import { kindOf } from './tapThrough.mjs';

/** Times in ms. A dismissal ends later than it is asked for, also without a movement. */
const DISMISSAL = { plain: 20, moving: 350 };
/** The picker answers first, and then takes its time to leave. */
const PICKER = { answers: 100, gone: 500 };

const known = new WeakMap();

/** The windows in a view, each with the tag of the one that presents it, and whether its screen is detached. */
function windowsIn(node) {
  if (!known.has(node)) {
    let found = node.children.flatMap(windowsIn);
    if (node.props?.activityState === 0) found = found.map((window) => ({ ...window, isDetached: true }));
    if (node.name === 'RCTModalHostView')
      found = [{ node }, ...found.map((window) => ({ bearer: node.tag, ...window }))];
    known.set(node, found);
  }
  return known.get(node);
}

export function makeIosWindows({ setTimeout }, { send, onFault }) {
  /** By tag: those that are up or leaving. */
  const presented = new Map();
  const others = () => [...presented.values()];
  let pickers = 0;

  function present(window) {
    const sibling = others().find(({ bearer }) => bearer === window.bearer);
    if (sibling) onFault(`iOS refuses ${kindOf(window.node)} beside ${sibling.name}`);
    presented.set(window.node.tag, { ...window, name: kindOf(window.node) });
  }

  function dismiss(window, isReported) {
    const { node, name } = window;
    const upper = isReported && others().find(({ bearer }) => bearer === node.tag);
    if (upper) onFault(`iOS dismisses ${upper.name} in place of ${name}, which bears it`);
    if (pickers > 0) onFault(`${name} leaves while the photo picker stands on it`);
    window.isLeaving = true;
    const isPlain = (node.props.animationType ?? 'none') === 'none';
    setTimeout(
      () => {
        presented.delete(node.tag);
        if (isReported) send(node, 'topDismiss');
      },
      isPlain ? DISMISSAL.plain : DISMISSAL.moving,
    );
  }

  return {
    /** For each tree of views that the app hands over. */
    follow(views) {
      const drawn = views.flatMap(windowsIn);
      for (const [tag, window] of presented) {
        const now = drawn.find(({ node }) => node.tag === tag);
        if (!window.isLeaving && !now?.node.props.visible) dismiss(window, !!now);
      }
      for (const window of drawn) {
        if (window.node.props.visible && !window.isDetached && !presented.has(window.node.tag))
          present(window);
      }
    },
    /** The person chooses nothing. */
    launchPicker() {
      const leaving = others().find(({ isLeaving }) => isLeaving);
      if (leaving) onFault(`the photo picker is launched while ${leaving.name} is leaving`);
      pickers += 1;
      setTimeout(() => {
        pickers -= 1;
      }, PICKER.gone);
      return new Promise((answer) => setTimeout(() => answer({ canceled: true }), PICKER.answers));
    },
  };
}
