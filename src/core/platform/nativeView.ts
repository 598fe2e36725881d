import { requireNativeComponent, UIManager } from 'react-native';

/** A view that the host has registered, or null. It can be asked for only once. */
export const nativeView = (name: string): unknown =>
  UIManager.hasViewManagerConfig?.(name) ? requireNativeComponent(name) : null;
