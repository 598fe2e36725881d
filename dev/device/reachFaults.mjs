import { kindOf } from './tapThrough.mjs';
import { propsOf } from './viewFaults.mjs';

const within = ({ children }) => children.flatMap((child) => [child, ...within(child)]);
const isButton = (node) => propsOf(node).onClick && node.props.accessible !== false;

/** On iOS a screen reader reaches no button inside a view that is one element. Texts tell of their links themselves. */
export const reachFaults = (node) =>
  node.props?.accessible && node.name !== 'RCTText'
    ? within(node)
        .filter(isButton)
        .map((button) => `a screen reader on iOS can't reach ${kindOf(button)}, inside ${kindOf(node)}`)
    : [];
