/** A browser has none, and importing the devices' call would put all of the framework before the launch picture. */
export const nativeView: typeof import('./nativeView').nativeView = () => null;
