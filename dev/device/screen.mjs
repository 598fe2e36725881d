import { anyNative } from './anyNative.mjs';

const TEXT_VIEWS = /Text(Input|View)?$|TextInput/;
const LAYOUT = { x: 0, y: 0, width: 360, height: 600 };

/** Keeps the tree of views that the framework hands over. Every view that asks is told the same size. */
export function makeScreen({ setTimeout }) {
  let shown = [];
  let sendEvent = () => {};
  const changed = (old, props, children) => ({
    ...old,
    props: { ...old.props, ...props },
    children: [...children],
  });
  const manager = {
    createNode(_tag, name, _root, props, handle) {
      if (props?.onLayout) setTimeout(() => sendEvent(handle, 'topLayout', { layout: LAYOUT }));
      return { name, props, children: [] };
    },
    cloneNode: (old) => changed(old, {}, old.children),
    cloneNodeWithNewChildren: (old) => changed(old, {}, []),
    cloneNodeWithNewProps: (old, props) => changed(old, props, old.children),
    cloneNodeWithNewChildrenAndProps: (old, props) => changed(old, props, []),
    createChildSet: () => [],
    appendChild: (parent, child) => parent.children.push(child),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      shown = set;
    },
    registerEventHandler(handler) {
      sendEvent = handler;
    },
    unstable_getCurrentEventPriority: () => 16,
  };
  const textsIn = (parent) => (node) =>
    node.name === 'RCTRawText'
      ? [{ text: node.props.text, isInText: TEXT_VIEWS.test(parent?.name) }]
      : node.children.flatMap(textsIn(node));
  return { manager: anyNative((name) => manager[name] ?? (() => {})), texts: () => shown.flatMap(textsIn()) };
}
