import { isIOS } from '@/core/platform/system';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { dismissVipExpiredRemind } from '@/core/store/state/appActions';
import { openVipPage } from '@/features/profile/shared/openVipPage';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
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
