import { anyNative } from './anyNative.mjs';

const TEXT_VIEWS = /Text(Input|View)?$|TextInput/;
/** So tall that no list takes its end for reached. */
const CONTENT_HEIGHT = 100_000;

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
      const layout = { x: 0, y: 0, width: 360, height: 600 };
      if (props?.onLayout) setTimeout(() => sendEvent(handle, 'topLayout', { layout }));
      return { name, props, layout, children: [] };
    },
    cloneNode: (old) => changed(old, {}, old.children),
    cloneNodeWithNewChildren: (old) => changed(old, {}, []),
    cloneNodeWithNewProps: (old, props) => changed(old, props, old.children),
    cloneNodeWithNewChildrenAndProps: (old, props) => changed(old, props, []),
    createChildSet: () => [],
    appendChild(parent, child) {
      if (parent.name.endsWith('ScrollView')) child.layout.height = CONTENT_HEIGHT;
      parent.children.push(child);
    },
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      shown = set;
    },
    registerEventHandler(handler) {
      sendEvent = handler;
    },
    unstable_getCurrentEventPriority: () => 16,
  };
  function texts(parent = { children: shown }, found = []) {
    for (const node of parent.children) {
      if (node.name !== 'RCTRawText') texts(node, found);
      else found.push({ text: node.props.text, isInText: TEXT_VIEWS.test(parent.name) });
    }
    return found;
  }
  return { manager: anyNative((name) => manager[name] ?? (() => {})), texts };
}
