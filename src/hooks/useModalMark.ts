import { useLayoutEffect } from 'react';
import { showRNModal } from '@/actions/appState';
import { useAppDispatch } from '@/store/connect';

/** Makes a dialog the store's current one from the moment it shows, so that of two that wait only one is drawn. */
export function useModalMark(name: string, visible: boolean): void {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    if (visible) dispatch(showRNModal(name));
  }, [visible, name]);
}
