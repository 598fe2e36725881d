import { Component, type ReactNode } from 'react';

/**
 * For the few classes that are left; new components are functions. The display name identifies a
 * component in the store's current-modal mark and in the keys of the tap guard.
 */
export class BaseComponent<Props = {}, State = {}> extends Component<Props, State> {
  displayName = 'BaseComponent';

  render(): ReactNode {
    return null;
  }
}
