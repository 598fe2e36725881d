import { useAppSelector } from '@/store/connect';
import { GesturePasswordModal } from '../gesture/GesturePasswordModal';
import { LoginProgress } from './LoginProgress';
import type { Login } from './useLogin';

/** The notice of a ban is up, which no dialog may cover. */
export const useBanNotice = () => useAppSelector(({ app }) => app.remindBanCancellationModalVisible);

interface LoginOverlaysProps {
  login: Login;
  /** An account login can be made here, so a pattern may be asked for. */
  canDraw?: boolean;
}

/** What a login shows over its screen. */
export function LoginOverlays({ login, canDraw = true }: LoginOverlaysProps) {
  return (
    <>
      <LoginProgress isShown={login.isSending} />
      {canDraw ? <GesturePasswordModal {...login.gesture} /> : null}
    </>
  );
}
