/*
 * Shows a made account on a card and offers to save it as a picture, to change the password or to
 * close. A save runs from the tap guard through a short timer to `saveCard`, whose outcome picks
 * the toast and the next step. Success, closing and changing the password all end in the same
 * `finish`.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { toast } from '@/core/host/toast';
import { push } from '@/core/routing/navigation';
import type { AppDispatch } from '@/core/store/types';
import { TcModal } from '@/ui/dialog/TcModal';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTimer } from '@/ui/hooks/useTimer';
import { dimmingMask } from '@/ui/theme/theme';
import { AccountCard, type MadeAccount } from './AccountCard';
import { type CardOutcome, saveCard } from './saveCard';

interface SetPasswordModalV2Props {
  visible?: boolean;
  pwData?: MadeAccount | null;
  dispatch: AppDispatch;
  onPress?: (result: 'set_password_success') => void;
  /** For the back button and taps beside the card; without it only the buttons close it. */
  onClose?: () => void;
}

const TAP_INTERVAL = 500;
const SAVE_DELAY = 200;

const toasts: Record<CardOutcome, string> = {
  saved: '保存成功',
  refused: '账号图片保存失败,请开启相册权限',
  'not captured': '账号图片保存失败，请尽快截图保存',
  'not saved': '账号图片保存失败，请尽快截图保存',
};

/** Has the user of an outside kit keep the account ID and the password that the service made for them. */
export function SetPasswordModalV2({ visible = false, pwData, onPress, onClose }: SetPasswordModalV2Props) {
  // Given to the card, which offers its close button after such a failure.
  const [saveFailed, setSaveFailed] = useState(false);
  const card = useRef<View>(null);
  const timer = useTimer();

  const finish = () => onPress?.('set_password_success');
  const onSave = async () => {
    const outcome = await saveCard(card);
    toast(toasts[outcome]);
    // `not saved` leaves the flag alone, so the card stays as it was for another try.
    if (outcome === 'saved') finish();
    else if (outcome !== 'not saved') setSaveFailed(true);
  };
  // One guard serves all three buttons, and its interval outlasts the delay before a save.
  const tap = useTapGuard(TAP_INTERVAL);

  return (
    <TcModal visible={visible} onClose={onClose} maskStyle={dimmingMask}>
      <AccountCard
        ref={card}
        account={pwData}
        saveFailed={saveFailed}
        onClose={() => tap(finish)}
        onSave={() =>
          tap(() => {
            timer.start(onSave, SAVE_DELAY);
          })
        }
        onChangePassword={() =>
          tap(() => {
            // The owner is told first, so it can hide the dialog before the next page is opened.
            finish();
            push('ResetPassword', { hasPwd: true, enterFrom: 'password_dialog' });
          })
        }
      />
    </TcModal>
  );
}
