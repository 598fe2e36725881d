import { dismissVipExpiredRemind } from '@/actions/appState';
import { useAfterClose } from '@/hooks/useAfterClose';
import { useOnDemand } from '@/hooks/useOnDemand';
import { isIOS } from '@/platform/system';
import { openVipPage } from '@/profile/shared/openVipPage';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { VipExpiredModal } from './VipExpiredModal';

/** iOS opens no page of the host while a window of the app is still going. */
const pageDelay = () => (isIOS() ? 500 : 0);

/** Tells once that the user's VIP membership has run out. */
export function VipExpired() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const remind = useAppSelector(({ app }) => app.vipExpiredRemind);
  const { mounted, visible } = useOnDemand(remind.visible);
  const afterClose = useAfterClose();
  if (!mounted || !isOnTop) return null;
  return (
    <VipExpiredModal
      visible={visible}
      remindText={remind.message || '您的VIP已到期，VIP福利已经消失，请尽快购买'}
      rightButtonText={remind.rightText || '立即购买'}
      onClose={() => dispatch(dismissVipExpiredRemind())}
      rightButtonOnpress={() => afterClose.hold(() => setTimeout(openVipPage, pageDelay()))}
      onAnimationEnd={afterClose.onAnimationEnd}
    />
  );
}
