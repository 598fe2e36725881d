import type { ViewStyle } from 'react-native';

// Only a browser runs these movements by itself. On a device the drawing stands still.
export const motions: Record<string, ViewStyle> = {};
export const held: ViewStyle = {};
export const ahead = (_seconds: number): ViewStyle => ({});
