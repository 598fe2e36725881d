import { useState } from 'react';
import { addressOf, type PictureSource, retryOnReturn } from './CachedImage';

export type LoadStatus = 'loading' | 'loaded' | 'failed';

/**
 * Where the load of a picture stands; it starts again when the picture's address changes, and after a
 * failure when the network returns.
 */
export function useLoadStatus(source: PictureSource | null | undefined) {
  const address = addressOf(source);
  const [state, setState] = useState<{ address: string | null; status: LoadStatus }>({
    address,
    status: 'loading',
  });
  const current = state.address === address ? state : { address, status: 'loading' as const };
  if (current !== state) setState(current);
  const setStatus = (status: LoadStatus) => {
    setState({ address, status });
    if (status === 'failed')
      retryOnReturn(address, () =>
        setState((latest) => (latest.address === address ? { address, status: 'loading' } : latest)),
      );
  };
  return [current.status, setStatus] as const;
}
