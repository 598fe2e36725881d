import { Component, type ReactNode } from 'react';

/**
 * For a component that must be a class; the others are functions. The display name identifies it in
 * the store's current-modal mark and in the keys of the tap guard.
 */
export class BaseComponent<Props = {}, State = {}> extends Component<Props, State> {
  displayName = 'BaseComponent';

  render(): ReactNode {
    return null;
  }
}
