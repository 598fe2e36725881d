import { Constant } from '@/constants/constant';
import { sendMessage } from '@/core/host/rnToNativeUtils';

/** The host shows the user's own names for friends in its chats. */
export function sendRemarksToHost(remarks: { readonly [friendId: string]: string }): void {
  sendMessage({
    action: 'FRIENDS_REMARK_NAME_LIST',
    params: { list: remarks },
    type: Constant.RN_NATIVE,
  });
}
