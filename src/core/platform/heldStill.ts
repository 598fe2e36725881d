import type { ViewStyle } from 'react-native';

/** The style of a view that a finger draws on. A device needs none. */
export const heldStill: ViewStyle = {};
