/*
 * Takes an order from the tap to the answer. The send function raises the running flag, shows the
 * overlay, uploads a local photo and dispatches the request that requestWith builds around the
 * address. The end function lowers flag and overlay together, on a failed upload, a changed
 * sign-in, the answer or unmounting; a repeated call finds the flag down and hides nothing.
 */
import { useRef } from 'react';
import { actionType } from '@/constants/actionTypes';
import { askForUser } from '@/core/api/askForUser';
import type { CallApiOptions } from '@/core/api/callApi';
import { failPayment } from '@/core/api/failPayment';
import { toast } from '@/core/host/toast';
import { uploadPicture } from '@/core/host/uploads';
import { watchScreen } from '@/core/routing/watchScreen';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { refreshUser } from '@/socialData/state/refreshUser';
import { useMount } from '@/ui/hooks/useMount';
import type { Photo } from './usePhotoPick';

/**
 * Uploads a photo if need be and orders with its address, one order at a time, under the loading overlay.
 * An order outlives its screen, but not the sign-in.
 */
export function usePaidOrder() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // A ref and not state, because a second tap can come before the next render and must already see
  // it.
  const isRunning = useRef(false);

  const end = () => {
    if (isRunning.current) dispatch({ type: actionType.HIDE_LOADING });
    isRunning.current = false;
  };
  useMount(() => end);

  const send = async (photo: Photo, requestWith: (image_url: string) => CallApiOptions) => {
    if (isRunning.current) return;
    isRunning.current = true;
    dispatch({ type: actionType.SHOW_LOADING });
    // Both watches start before the upload, so that they compare with the user and the screen of
    // the tap.
    const isSameUser = watchSignIn(store.getState);
    const isInFront = watchScreen(store.getState);
    const address = photo.isLocal ? (await uploadPicture(photo.uri))?.file_url : photo.uri;
    if (!isSameUser()) return end();
    if (!address) {
      end();
      return toast('头像上传失败，请稍后重试');
    }
    dispatch(
      askForUser({
        ...requestWith(address),
        // Placed after the spread, so that fail and finallyCallback win over any that requestWith
        // brings.
        fail: (failure) => failPayment(failure, isInFront),
        finallyCallback: () => {
          end();
          dispatch(refreshUser());
        },
      }),
    );
  };

  return { send, isRunning: () => isRunning.current };
}
