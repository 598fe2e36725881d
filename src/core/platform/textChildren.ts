import { isValidElement, type ReactNode } from 'react';

/** An object of an answer where words were expected: the framework would refuse to draw all around it. */
const isOdd = (child: unknown): boolean =>
  typeof child === 'object' &&
  child !== null &&
  !isValidElement(child) &&
  !(Array.isArray(child) && !child.some(isOdd));

/** The children of a text, without what can't be drawn. */
export function textChildren(children: ReactNode): ReactNode {
  if (!isOdd(children)) return children;
  return Array.isArray(children) ? children.map((child) => (isOdd(child) ? null : child)) : null;
}
