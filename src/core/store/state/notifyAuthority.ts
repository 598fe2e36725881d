import { storageKeys } from '@/constants/storageKeys';
import { DAY } from '@/constants/time';
import { checkNotifyAuthority as askHost } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import type { AppDispatch } from '@/core/store/types';
import { isWithin } from '@/core/utils/isWithin';
import { setNotifModalVisible, updateAuthority } from './configActions';

/** For so long the user is not reminded again, in milliseconds. */
const REST = 15 * DAY;

interface Reminder {
  /** when the user closed the banner above the messages */
  closeTime?: number;
  close?: boolean;
  /** when the dialog was last shown */
  showModalTime?: number;
}

const readReminder = () => DB.get<Reminder>(storageKeys.NOTIFY_SETTINGS_DATA).catch(() => null);

/** Changes some fields of the stored record and keeps the others. */
export async function noteReminder(change: Reminder): Promise<void> {
  const reminder = await readReminder();
  await DB.put(storageKeys.NOTIFY_SETTINGS_DATA, { ...reminder, ...change }).catch(() => {});
}

/** Reminds a user who has switched notifications off, at most once in a while. */
export function checkNotifyAuthority(dispatch: AppDispatch, onModalSet?: () => void): void {
  const setModal = (visible: boolean) => {
    dispatch(setNotifModalVisible(visible));
    onModalSet?.();
  };
  askHost(async (error, isAllowed) => {
    if (error) return;
    if (isAllowed) {
      dispatch(updateAuthority('notify', true));
      setModal(false);
      return;
    }
    const reminder = await readReminder();
    dispatch(updateAuthority('notify', isWithin(REST, reminder?.closeTime ?? 0)));
    if (!reminder || (reminder.showModalTime && !isWithin(REST, reminder.showModalTime))) setModal(true);
  });
}
