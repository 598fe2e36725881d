import { useState } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { push } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { useAppStore } from '@/core/store/connect';
import { CommonNormalModal } from '@/ui/dialog/CommonNormalModal';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useMount } from '@/ui/hooks/useMount';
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
    if (!binding || binding.cur_email) return;
    readStored<{ showed?: boolean }>(storageKeys.PROMPT_USER_BIND_EMAIL).then((prompt) => {
      if (prompt?.showed === true) return;
      setVisible(true);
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
