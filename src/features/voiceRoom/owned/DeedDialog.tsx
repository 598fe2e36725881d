import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ApiResponse } from '@/core/api/callApi';
import { showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { TcModal } from '@/ui/dialog/TcModal';
import { useEvent } from '@/ui/hooks/useEvent';
import { handOverDeed, purchaseDeed } from '../state/deedRequests';
import { clearRoomUsersList } from '../state/roomUsersActions';
import type { RoomUser } from '../state/roomUsersReducer';
import { type DeedChange, DeedTerms } from './DeedTerms';
import { OwnerPicker } from './OwnerPicker';

interface DeedDialogProps {
  /** Null hides the dialog. */
  change: DeedChange | null;
  onClose: () => void;
  /** The deed has changed hands, even if the dialog was closed meanwhile. */
  onChanged: () => void;
}

/** Buys a deed or hands it over. The terms and the choice of the new owner share one modal: iOS can't swap two. */
export function DeedDialog({ change, onClose, onChanged }: DeedDialogProps) {
  const dispatch = useAppDispatch();
  const [lastChange, setLastChange] = useState(change);
  if (change && change !== lastChange) setLastChange(change);

  /** A late answer must not close the dialog of another room. */
  const close = useEvent((closing: DeedChange) => {
    if (closing.roomId !== change?.roomId) return;
    onClose();
    dispatch(clearRoomUsersList());
  });

  return (
    <TcModal
      visible={!!change}
      animationType="fade"
      opacity={1}
      haveMask={false}
      maskRequestClose={false}
      wrapStyle={styles.dark}
    >
      {lastChange ? (
        <DeedForm change={lastChange} onClose={() => close(lastChange)} onChanged={onChanged} />
      ) : null}
    </TcModal>
  );
}

interface DeedFormProps extends DeedDialogProps {
  change: DeedChange;
}

function DeedForm({ change, onClose, onChanged }: DeedFormProps) {
  const dispatch = useAppDispatch();
  const [newOwner, setNewOwner] = useState<RoomUser | null>(null);
  const [isPicking, setIsPicking] = useState(false);
  const [isRequesting, setIsRequesting] = useState(false);

  const targets = (successText: string) => ({
    success: ({ message }: ApiResponse) => {
      onClose();
      onChanged();
      showToast(message || tranlationText(successText));
    },
    done: () => setIsRequesting(false),
  });

  const confirm = () => {
    const request =
      change.dialogType === 'apply'
        ? purchaseDeed(change.roomId, targets('购买成功'))
        : newOwner && handOverDeed(change.roomId, newOwner.id, targets('交接成功'));
    if (!request) toast('请选择移交房契者');
    else if (dispatch(request)) setIsRequesting(true);
  };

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
      isRequesting={isRequesting}
      onChooseOwner={() => setIsPicking(!isRequesting)}
      onCancel={onClose}
      onConfirm={confirm}
    />
  );
}

const styles = StyleSheet.create({ dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' } });
