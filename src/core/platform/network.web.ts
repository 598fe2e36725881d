/** The library hears only of another kind of connection, which few browsers report, and not of a lost one. */
export function onNetworkChange(listener: (isConnected: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  const soon = setTimeout(tell);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    clearTimeout(soon);
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
