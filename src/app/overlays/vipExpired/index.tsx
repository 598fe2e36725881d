import { useRef } from 'react';
import { dismissVipExpiredRemind } from '@/actions/appState';
import { isIOS } from '@/platform/system';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { sendMessage } from '@/support/common/rnToNativeUtils';
import { simpleApi } from '@/utils/simpleApi';
import { useOnDemand } from '../useOnDemand';
import { VipExpiredModal } from './VipExpiredModal';

/** iOS opens no page of the host while a window of the app is still going. */
const pageDelay = () => (isIOS() ? 500 : 0);

/** Tells once that the user's VIP membership has run out. */
export function VipExpired() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const remind = useAppSelector(({ app }) => app.vipExpiredRemind);
  const { mounted, visible } = useOnDemand(remind.visible);
  const wantsToBuy = useRef(false);
  if (!mounted || !isOnTop) return null;
  return (
    <VipExpiredModal
      visible={visible}
      remindText={remind.message || '您的VIP已到期，VIP福利已经消失，请尽快购买'}
      rightButtonText={remind.rightText || '立即购买'}
      onClose={() => {
        wantsToBuy.current = false;
        dispatch(dismissVipExpiredRemind());
      }}
      rightButtonOnpress={() => {
        wantsToBuy.current = true;
      }}
      onAnimationEnd={(shown) => {
        if (shown || !wantsToBuy.current) return;
        wantsToBuy.current = false;
        setTimeout(openVipPage, pageDelay());
      }}
    />
  );
}

function openVipPage(): void {
  const url = `${simpleApi.getHost()}/hl/app/vip?hideBack=true&show_close=1&push=1`;
  sendMessage({
    action: 'ACTION_OPEN_WEBVIEW',
    params: { url, needToken: true, noTitleBar: true },
    type: 'RN_Native',
  });
}
