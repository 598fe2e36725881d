import NetInfo from '@react-native-community/netinfo';

// Whether the service can be reached shows with each request; the library would ask a server of others.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Tells whether the device is connected, now and at every change, until the returned function is called. */
export function onNetworkChange(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => {
    // Unknown for a moment after the start.
    if (isConnected !== null) listener(isConnected);
  });
}
