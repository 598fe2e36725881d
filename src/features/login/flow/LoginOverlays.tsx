import { useAppSelector } from '@/core/store/connect';
import { GesturePasswordModal } from '../gesture/GesturePasswordModal';
import { LoginProgress } from './LoginProgress';
import type { Login } from './useLogin';

/** The notice of a ban is up, which no dialog may cover. */
export const useBanNotice = () => useAppSelector(({ app }) => app.remindBanCancellationModalVisible);

/** What a login shows over its screen. */
export function LoginOverlays({ login }: { login: Login }) {
  return (
    <>
      <LoginProgress isShown={login.isSending} />
      {login.gesture ? <GesturePasswordModal {...login.gesture} /> : null}
    </>
  );
}
