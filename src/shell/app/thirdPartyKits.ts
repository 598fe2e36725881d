import { Constant } from '@/constants/constant';
import { hostModule } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';
import { updateThirdPartyStatus } from '@/core/store/state/appActions';
import type { AppDispatch } from '@/core/store/types';

/** The login screen offers only what is installed; Apple's review asks for that. */
export function noteInstalledKits(dispatch: AppDispatch): void {
  if (!isIOS()) return;
  const kits = [
    [Constant.WE_CHAT_LOGIN, hostModule('WeChatKit')],
    [Constant.QQ_LOGIN, hostModule('QQKit')],
  ] as const;
  for (const [type, kit] of kits) {
    kit
      ?.isInstalled?.()
      .then((visible) => dispatch(updateThirdPartyStatus({ type, visible })))
      .catch(() => {});
  }
}
