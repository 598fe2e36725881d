import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { signOutFromDialog } from '@/features/login/shared/signOutFromDialog';
import { updateLoginZuvovereData } from '@/features/zuvovere/state/zuvovereActions';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { ZuvovereLoginModal } from './ZuvovereLoginModal';

/** The sign-in prompt in the look of the zuvovere lobby. */
export function ZuvovereLogin() {
  const dispatch = useAppDispatch();
  const { visible: wanted, message } = useAppSelector(
    ({ zuvovereReducer }) => zuvovereReducer.goLoginVisibleData,
  );
  const { mounted, visible } = useOnDemand(!!wanted);
  if (!mounted) return null;
  return (
    <ZuvovereLoginModal
      visible={visible}
      haveMask={false}
      remindText={message || '登录后与Lunvale好友一起相爱相杀'}
      onClose={() => dispatch(updateLoginZuvovereData())}
      rightButtonOnpress={() => dispatch(signOutFromDialog())}
    />
  );
}
