import { storageKeys } from '@/constants/storageKeys';
import { setNotifModalVisible, updateAuthority } from '@/store/state/configActions';
import type { AppDispatch } from '@/store/types';
import { checkNotifyAuthority as askHost } from '@/support/common/rnToNativeUtils';
import { DB } from '@/utils/storage';

/** For so long the user is not reminded again, in milliseconds. */
const REST = 15 * 24 * 3_600_000;

interface Reminder {
  closeTime?: number;
  showModalTime?: number;
}

/** Reminds a user who has switched notifications off, at most once in a while. */
export function checkNotifyAuthority(dispatch: AppDispatch): void {
  askHost(async (error, isAllowed) => {
    if (error) return;
    if (isAllowed) {
      dispatch(updateAuthority('notify', true));
      dispatch(setNotifModalVisible(false));
      return;
    }
    const reminder = await DB.get<Reminder>(storageKeys.NOTIFY_SETTINGS_DATA).catch(() => null);
    const passed = (time = 0) => Date.now() - time;
    dispatch(updateAuthority('notify', passed(reminder?.closeTime) < REST));
    if (passed(reminder?.showModalTime) > REST) dispatch(setNotifModalVisible(true));
  });
}
