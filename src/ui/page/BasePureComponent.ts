import { PureComponent, type ReactNode } from 'react';

/** `BaseComponent`, drawn again only when a property or the state has changed. */
export class BasePureComponent<Props = {}, State = {}> extends PureComponent<Props, State> {
  displayName = 'BasePureComponent';

  render(): ReactNode {
    return null;
  }
}
