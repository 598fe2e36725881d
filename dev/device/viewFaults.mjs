/** Values that only a browser understands, by the style that they are given to. */
const BROWSER_VALUES = {
  position: /^(fixed|sticky)$/,
  display: /^(block|grid|inline)/,
  overflow: /^(auto|clip)$/,
};
const BROWSER_LENGTH = /^(-?[\d.]+(px|r?em|d?v[hw])$|(calc|var|env)\(|(fit|max|min)-content$)/;
/** The stack navigator sets it on every platform. */
const NAVIGATORS_OWN = 'visibility';

/** The properties that the app gave a view, before the framework dropped those that a device doesn't know. */
export const propsOf = ({ handle }) => handle?.stateNode?.canonical?.currentProps ?? {};

const stylesIn = (style) => (Array.isArray(style) ? style.flatMap(stylesIn) : Object.entries(style || {}));

/** A text or field that would grow with the system's font, out of the box that the design gives it. */
export const fontFaults = (node) =>
  /^RCTText$|TextInput/.test(node.name) && propsOf(node).allowFontScaling !== false
    ? [`a ${node.name} follows the font size of the system`]
    : [];

/** What a device would drop or refuse of a view's style. */
export function styleFaults(node) {
  const known = node.handle?.stateNode?.canonical?.viewConfig.validAttributes.style;
  const isForBrowsers = ([name, value]) =>
    value !== undefined &&
    name !== NAVIGATORS_OWN &&
    (!(name in known) || (typeof value === 'string' && (BROWSER_VALUES[name] ?? BROWSER_LENGTH).test(value)));
  return stylesIn(known && propsOf(node).style)
    .filter(isForBrowsers)
    .map(([name, value]) => `only a browser knows the style ${name}: ${JSON.stringify(value)}`);
}
