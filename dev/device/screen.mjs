import { anyNative } from './anyNative.mjs';

const TEXT_VIEWS = /Text(Input|View)?$|TextInput/;
/** So tall that no list takes its end for reached. */
const CONTENT_HEIGHT = 100_000;

/** Keeps the tree of views that the framework hands over. Every view that asks is told the same size. */
export function makeScreen({ setTimeout }, { hasView, onFault, onDrawn }) {
  let shown = [];
  let sendEvent = () => {};
  let newest;
  const changed = (old, props, children) => ({
    ...old,
    props: { ...old.props, ...props },
    children: [...children],
  });
  const manager = {
    createNode(tag, name, _root, props, handle) {
      newest = handle;
      const layout = { x: 0, y: 0, width: 360, height: 600 };
      if (!hasView(name)) onFault(`the native view ${name} is missing`);
      if (name === 'RCTModalHostView') setTimeout(() => sendEvent(handle, 'topShow', {}));
      if (props?.onLayout) setTimeout(() => sendEvent(handle, 'topLayout', { layout }));
      return { tag, name, props, layout, handle, children: [] };
    },
    cloneNode: (old) => changed(old, {}, old.children),
    cloneNodeWithNewChildren: (old) => changed(old, {}, []),
    cloneNodeWithNewProps: (old, props) => changed(old, props, old.children),
    cloneNodeWithNewChildrenAndProps: (old, props) => changed(old, props, []),
    createChildSet: () => [],
    appendChild(parent, child) {
      if (parent.name.endsWith('ScrollView')) child.layout.height = CONTENT_HEIGHT;
      if (child.name === 'RCTRawText' && !TEXT_VIEWS.test(parent.name))
        onFault(`"${child.props.text}" is outside a Text`);
      parent.children.push(child);
    },
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      shown = set;
      onDrawn?.();
    },
    registerEventHandler(handler) {
      sendEvent = handler;
    },
    measure: (_node, answer) => setTimeout(() => answer(0, 0, 100, 40, 10, 100)),
    measureInWindow: (_node, answer) => setTimeout(() => answer(10, 100, 100, 40)),
    unstable_getCurrentEventPriority: () => 16,
  };
  function texts(parent = { children: shown }, found = []) {
    for (const node of parent.children) {
      if (node.name !== 'RCTRawText') texts(node, found);
      else found.push({ text: node.props.text, isInText: TEXT_VIEWS.test(parent.name) });
    }
    return found;
  }
  /** A property of a component around all views, such as the store. */
  function rootProperty(name) {
    let value;
    for (let part = newest; part; part = part.return) value = part.memoizedProps?.[name] ?? value;
    return value;
  }
  const countViews = (nodes = shown) =>
    nodes.reduce((sum, node) => sum + (node.name === 'RCTRawText' ? 0 : 1 + countViews(node.children)), 0);
  return {
    manager: anyNative((name) => manager[name] ?? (() => {})),
    texts,
    countViews,
    rootProperty,
    views: () => shown,
    send: ({ handle }, event) => sendEvent(handle, event, {}),
  };
}
