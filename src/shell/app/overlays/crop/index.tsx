import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { AppEvents } from '@/core/platform/hostTypes';
import { navigationRef } from '@/core/routing/navigationService';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { CropView } from './CropView';

/**
 * Has the user frame a picked picture. It is a layer and no dialog: it comes while the system's picker still leaves,
 * when iOS would refuse a window.
 */
export function Crop() {
  const [request, setRequest] = useState<AppEvents['FRAME_PICTURE']>();
  useAppEvent('FRAME_PICTURE', setRequest);

  useEffect(() => {
    if (!request) return;
    Keyboard.dismiss();
    // A link or a sign-out takes away the screen that asked.
    const asker = navigationRef.getCurrentRoute()?.key;
    const unwatch = navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.key !== asker) setRequest(undefined);
    });
    return () => {
      unwatch();
      // Of two answers the first counts.
      request.answer(null);
    };
  }, [request]);

  if (!request) return null;
  return (
    <CropView
      key={request.picture.path}
      picture={request.picture}
      shape={request.shape}
      onEnd={(area) => {
        request.answer(area);
        setRequest(undefined);
      }}
    />
  );
}
