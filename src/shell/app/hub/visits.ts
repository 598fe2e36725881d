import { hostModule } from '@/core/platform/host';
import type { HostEvents } from '@/core/platform/hostTypes';
import { taskInfo } from '@/core/store/state/taskInfoActions';
import { updateShopDots } from '@/features/home/state/homeRequests';
import { hasAccount, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import type { HubTools } from './types';

/** The user comes back from a web page of the host, such as the store: what was bought there shows at once. */
export function onReturnFromWebPage({ dispatch, getState }: HubTools): void {
  const state = getState();
  if (!hasAccount(state)) return;
  dispatch(getUserInfo(userIdOf(state)));
  dispatch(taskInfo());
  dispatch(updateShopDots());
}

/** An answer of WeChat that reached the app goes on to the part of the host that asked. */
export function onWeChat(response: HostEvents['WeChat_Resp']): void {
  if (response) hostModule('NativeJSModule')?.weChatCallback?.(response.type, response.errCode);
}
