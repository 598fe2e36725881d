import { useState } from 'react';
import { addressOf, type PictureSource } from './CachedImage';

export type LoadStatus = 'loading' | 'loaded' | 'failed';

/** Where the load of a picture stands; it starts again when the picture's address changes. */
export function useLoadStatus(source: PictureSource | null | undefined) {
  const address = addressOf(source);
  const [state, setState] = useState<{ address: string | null; status: LoadStatus }>({
    address,
    status: 'loading',
  });
  const current = state.address === address ? state : { address, status: 'loading' as const };
  if (current !== state) setState(current);
  return [current.status, (status: LoadStatus) => setState({ address, status })] as const;
}
