import { kindOf } from './tapThrough.mjs';

/** The lengths along each axis, and the paddings that phones leave out of them. */
const AXES = [
  [/^((min|max)?width|left|right|start|end)$/i, /^padding(Left|Right|Start|End|Horizontal|)$/],
  [/^((min|max)?height|top|bottom)$/i, /^padding(Top|Bottom|Vertical|)$/],
];

/** An absolute view's percentages are of the whole parent in browsers, and on phones of what its padding leaves. */
export function paddingFaults({ props, children }) {
  const namesIn = (style, isMeant) => Object.keys(style ?? {}).filter((name) => isMeant(name, style[name]));
  const padded = AXES.filter(
    ([, paddings]) => namesIn(props, (name, value) => value && paddings.test(name))[0],
  );
  const isCut = (name, value) => /[1-9].*%$/.test(value) && padded.some(([lengths]) => lengths.test(name));
  return children
    .filter((child) => child.props?.position === 'absolute')
    .flatMap((child) =>
      namesIn(child.props, isCut).map(
        (name) => `phones leave the parent's padding out of the ${name} of ${kindOf(child)}`,
      ),
    );
}
