import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { closeRoute } from '@/core/routing/navigation';

/** Closes this screen and no other, so that an answer that comes after the user has left closes nothing. */
export function useCloseSelf(): () => void {
  const { key } = useRoute();
  return useCallback(() => closeRoute(key), [key]);
}
