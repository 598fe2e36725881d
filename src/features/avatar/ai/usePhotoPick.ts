import { useState } from 'react';
import { AVATAR_SIZE, pickPicture } from '@/core/host/pictures';
import { useDebounce } from '@/ui/hooks/useDebounce';

export interface Photo {
  uri: string;
  /** A file of this device, which has to be uploaded. */
  isLocal: boolean;
}

const PICKER_DELAY = 50;

/** The photo that an order is made from: one picked in this visit, else the one at `offered`. */
export function usePhotoPick(offered: string | null | undefined, { overDialog = false } = {}) {
  const [selectedAvator, setSelectedAvator] = useState<string>();
  const [isPicking, setPicking] = useState(false);
  const pickSingle = useDebounce(async () => {
    const picked = await pickPicture('photo_album', AVATAR_SIZE, { overDialog });
    if (picked) setSelectedAvator(picked.path);
    setPicking(false);
  }, PICKER_DELAY);

  const uri = selectedAvator || offered;
  const photo: Photo | undefined = uri ? { uri, isLocal: Boolean(selectedAvator) } : undefined;
  return {
    photo,
    isPicking,
    pick() {
      setPicking(true);
      pickSingle();
    },
    stopWaiting: () => setPicking(false),
    forget: () => setSelectedAvator(undefined),
  };
}
