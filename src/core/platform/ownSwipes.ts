import type { ViewProps } from 'react-native';

/** Properties for a view that is swiped inside a pager. On a device the view's own gesture holds the pager still. */
export const ownSwipes = (): ViewProps => ({});
