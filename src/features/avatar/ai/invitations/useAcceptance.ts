/*
 * Runs the acceptance of an invitation, from the opened dialog to the paid request. The id in
 * state opens the dialog, confirming closes it and starts a delayed order, and the reply shows a
 * toast and drops the invitation from the store.
 */
import { useState } from 'react';
import { toast } from '@/core/host/toast';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { removeAiCpIAvatorInvite } from '@/socialData/state/userActions';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { couplePhotos } from '../../state/pictureKinds';
import { commandRequest } from '../../state/pictureRequests';
import { usePaidOrder } from '../usePaidOrder';
import { type Photo, usePhotoPick } from '../usePhotoPick';

/** The dialog is on its way out before the loading overlay comes. */
const ACCEPT_DELAY = 200;

/** `open` takes the id of an invitation and never changes; `dialog` is for `AcceptCpAvatorModal`. */
export function useAcceptance() {
  const dispatch = useAppDispatch();
  // Read through a selector, so a configuration that arrives while the dialog is open still
  // supplies a photo.
  const lastUploaded = useAppSelector((state) => couplePhotos.configOf(state).last_uploaded_image);
  const { photo, pick, forget } = usePhotoPick(lastUploaded, { overDialog: true });
  const [openId, setOpenId] = useState<string | null>(null);
  const paidOrder = usePaidOrder();
  useBackKey(paidOrder.isRunning);

  // The id and the photo come as arguments because onConfirm clears openId before the delay has
  // passed; reading the state here would find null.
  const acceptCpAvator = useDebounce((order_id: string, chosen: Photo) => {
    paidOrder.send(chosen, (image_url) =>
      commandRequest(
        couplePhotos,
        { action: 'accept_generate_image', image_url, order_id },
        ({ message }) => {
          toast(message ?? '');
          dispatch(removeAiCpIAvatorInvite({ order_id }));
        },
      ),
    );
  }, ACCEPT_DELAY);

  // The id doubles as the visibility flag, so an open dialog without an invitation cannot occur.
  const visible = openId !== null;
  const onConfirm = () => {
    if (!photo) return toast('请选择头像');
    setOpenId(null);
    acceptCpAvator(openId ?? '', photo);
  };
  const dialog = {
    visible,
    sourceImage: photo,
    onOpenPicker: pick,
    // Cancelling drops the picked photo along with the id, whereas confirming clears just the id.
    onClose() {
      setOpenId(null);
      forget();
    },
    onConfirm,
  };
  return { open: setOpenId, dialog };
}
