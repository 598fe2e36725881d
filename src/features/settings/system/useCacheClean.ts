import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { actionType } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { useAppDispatch } from '@/core/store/connect';
import { FULL_COUNT, ImageCacheTool, readCacheCount } from '../imageCache/ImageCacheTool';

/** Whether the image cache is full, and the way to empty it together with the host's caches. */
export function useCacheClean(isOffered: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isFull, setFull] = useState(false);

  useEffect(() => {
    if (!isOffered) return;
    readCacheCount().then(
      ({ count }) => setFull(count >= FULL_COUNT),
      () => {},
    );
  }, [isOffered]);

  const clean = () => {
    setFull(false);
    dispatch({ type: actionType.SHOW_LOADING });
    navigation.setOptions({ gestureEnabled: false });
    ImageCacheTool.clearCache().finally(() => {
      dispatch({ type: actionType.HIDE_LOADING });
      // As the platform has it: Android's pages close by no swipe.
      navigation.setOptions({ gestureEnabled: undefined });
    });
    sendMessage({ action: 'ACTION_CLEAR_NATIVE_CACHE', params: {}, type: 'RN_Native' });
  };
  return { isFull, clean };
}
