/*
 * Decides on mount whether to show the dialog, from the binding in the store and a flag kept on
 * the device. Confirming closes it and opens the security page; the other ways out just close it.
 * `useMayShow` can hold the dialog back, and `useModalMark` is told it is up only when both
 * conditions hold.
 */
import { useState } from 'react';
import { push } from '@/actions/navigation';
import { CommonNormalModal } from '@/components/CommonNormalModal';
import { storageKeys } from '@/constants/storageKeys';
import { useMayShow } from '@/hooks/useMayShow';
import { useModalMark } from '@/hooks/useModalMark';
import { useMount } from '@/hooks/useMount';
import { useAppStore } from '@/store/connect';
import { DB } from '@/utils/storage';
import { readStored } from './useMeData';

const NAME = 'CommonNormalModal';

/** Asks a user without an e-mail address for one, once on each device. */
export function BindEmailPrompt() {
  const store = useAppStore();
  const mayShow = useMayShow(NAME);
  const [visible, setVisible] = useState(false);
  useModalMark(NAME, visible && mayShow);

  useMount(() => {
    const binding = store.getState().app.userBindedEmail;
    // Without a binding record nothing is known about the address, so the user is not asked.
    if (!binding || binding.cur_email) return;
    readStored<{ showed?: boolean }>(storageKeys.PROMPT_USER_BIND_EMAIL).then((prompt) => {
      if (prompt?.showed === true) return;
      setVisible(true);
      // Stored on showing, not on answering, so dismissing counts too. If the write fails, the
      // question may return on a later mount.
      DB.put(storageKeys.PROMPT_USER_BIND_EMAIL, { showed: true }).catch(() => {});
    });
  });

  if (!mayShow) return null;
  return (
    <CommonNormalModal
      visible={visible}
      title="提示"
      message="当前您的账号存在风险，为了您的账户安全，请为当前账号绑定邮箱"
      confirmMessage="去绑定"
      cancelMessage="暂不绑定"
      dispatch={store.dispatch}
      onClose={() => setVisible(false)}
      cancelFunc={() => setVisible(false)}
      confirmFunc={() => {
        setVisible(false);
        push('SecurityCenter');
      }}
    />
  );
}
