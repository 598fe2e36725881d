import { useEffect, useState, useSyncExternalStore } from 'react';
import { type SavedPicture, UploadQueue } from './UploadQueue';

/**
 * A queue that starts with the `saved` pictures and ends with its screen, so at a sign-out too. Its owner is not
 * drawn again when it changes: the view that shows the pictures reads them with `useUploadImages`.
 */
export function useUploadQueue(limit: number, saved?: readonly SavedPicture[]): UploadQueue {
  const [queue] = useState(() => new UploadQueue(limit, saved));
  useEffect(() => {
    queue.open();
    return () => queue.close();
  }, [queue]);
  return queue;
}

export const useUploadImages = (queue: UploadQueue) =>
  useSyncExternalStore(queue.subscribe, () => queue.images);
