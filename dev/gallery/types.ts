import type { ReactElement } from 'react';

/** What a file of `examples/` exports. */
export interface Examples {
  title: string;
  /** By a name that says what to look at. Functions of a component's own: they may use hooks. */
  examples: Record<string, () => ReactElement>;
}
