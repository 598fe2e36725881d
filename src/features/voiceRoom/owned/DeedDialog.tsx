/*
 * Runs the purchase or the handover of a room's deed in one modal, which shows either the terms or
 * the choice of the new owner. `DeedDialog` controls the modal and remembers the last change;
 * `DeedForm` holds the chosen owner, checks what is needed and sends the request. When an answer
 * comes through `finish`, the dialog closes, the parent is told and a toast appears.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SECOND } from '@/constants/time';
import type { ApiResponse } from '@/core/api/callApi';
import { useIsRunning } from '@/core/api/useIsRunning';
import { showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { getAudioConfig } from '@/core/store/state/appConfigActions';
import { isWithin } from '@/core/utils/isWithin';
import { textOf } from '@/core/utils/values';
import { TcModal } from '@/ui/dialog/TcModal';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { deedTarget, handOverDeed, purchaseDeed } from '../state/deedRequests';
import { clearRoomUsersList } from '../state/roomUsersActions';
import type { RoomUser } from '../state/roomUsersReducer';
import { type DeedChange, DeedTerms } from './DeedTerms';
import { OwnerPicker } from './OwnerPicker';

interface DeedDialogProps {
  /** Null hides the dialog. */
  change: DeedChange | null;
  onClose: () => void;
  /** The deed has changed hands, or may have. */
  onChanged: () => void;
}

/** Buys a deed or hands it over. The terms and the choice of the new owner share one modal: iOS can't swap two. */
export function DeedDialog({ change, onClose, onChanged }: DeedDialogProps) {
  const dispatch = useAppDispatch();
  const [lastChange, setLastChange] = useState(change);
  // Setting state while rendering makes React render again at once with the new value; the
  // comparison stops this from repeating. The last change is kept so that the form still has its
  // content while the modal fades out with `change` already null.
  if (change && change !== lastChange) setLastChange(change);
  const isBusy = useIsRunning(deedTarget(change?.roomId ?? ''));

  // Cancelling and finishing both pass through here, so the users loaded for a room don't outlast
  // the dialog.
  const close = () => {
    onClose();
    dispatch(clearRoomUsersList());
  };

  return (
    <TcModal
      visible={!!change}
      isBusy={isBusy}
      busyText="正在请求中"
      animationType="fade"
      opacity={1}
      haveMask={false}
      maskRequestClose={false}
      wrapStyle={styles.dark}
    >
      {lastChange ? <DeedForm change={lastChange} onClose={close} onChanged={onChanged} /> : null}
    </TcModal>
  );
}

interface DeedFormProps extends DeedDialogProps {
  change: DeedChange;
}

function DeedForm({ change, onClose, onChanged }: DeedFormProps) {
  const dispatch = useAppDispatch();
  const [newOwner, setNewOwner] = useKeptState<RoomUser | null>('newOwner', null);
  const [isPicking, setIsPicking] = useState(false);

  const hasPrice = useAppSelector(
    ({ checkRegisterReducer }) => textOf(checkRegisterReducer.audioConfig?.room_price) !== '',
  );
  // In milliseconds; stays 0 if the price was known from the start. A ref, since a change of it
  // needn't draw anything.
  const priceCame = useRef(0);
  // The cleanup runs when `hasPrice` turns true, so it notes the moment at which the price
  // appears. It also runs on unmounting, when the ref is no longer read.
  useEffect(() => {
    if (hasPrice) return;
    dispatch(getAudioConfig());
    return () => {
      priceCame.current = Date.now();
    };
  }, [hasPrice, dispatch]);

  const showRooms = () => {
    onClose();
    onChanged();
  };
  // Called first with the fallback text, then with the answer. The server's own message goes
  // before the fallback, which also covers an empty message.
  const finish =
    (successText: string) =>
    ({ message }: ApiResponse) => {
      showRooms();
      showToast(message || tranlationText(successText));
    };

  // A purchase without a known price only asks for the price again and stops. A handover skips
  // both price checks.
  const confirm = () => {
    if (change.dialogType === 'apply' && !hasPrice) {
      dispatch(getAudioConfig());
      return toast('网络异常，请稍后重试');
    }
    // The user was still asking for the price, and can't have read it.
    if (change.dialogType === 'apply' && isWithin(SECOND, priceCame.current)) return;
    // Without a chosen owner the handover yields null, and the toast appears in place of a
    // request.
    const request =
      change.dialogType === 'apply'
        ? purchaseDeed(change.roomId, finish('购买成功'), showRooms)
        : newOwner && handOverDeed(change.roomId, newOwner.id, finish('交接成功'));
    if (!request) toast('请选择移交房契者');
    else dispatch(request);
  };

  // Has to stay below all hooks, which must run in the same order whichever view is shown. The
  // form itself stays mounted, so the choice survives the switch.
  if (isPicking) {
    return (
      <OwnerPicker
        onCancel={() => setIsPicking(false)}
        onPick={(user) => {
          setNewOwner(user);
          setIsPicking(false);
        }}
      />
    );
  }
  return (
    <DeedTerms
      {...change}
      newOwner={newOwner}
      onChooseOwner={() => setIsPicking(true)}
      onCancel={onClose}
      onConfirm={confirm}
    />
  );
}

const styles = StyleSheet.create({ dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' } });
