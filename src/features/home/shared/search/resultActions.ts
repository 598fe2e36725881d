import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { openFamilyInfo, sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { navigate } from '@/core/routing/navigationService';
import type { SearchResult } from './results';

/** Closes the panel and does what follows once it has gone. */
export type Leave = (then?: () => void) => void;

/** Goes to what was found. Pages of the host open when the panel is out of their way. */
export function openResult({ kind, data }: SearchResult, leave: Leave): void {
  switch (kind) {
    case 'user':
      leave();
      navigate('PersonalInfo', { userId: data.id, userInfo: data, isCompleteInfo: true });
      break;
    case 'family':
      leave(() => openFamilyInfo(data._id ?? ''));
      break;
    case 'crowd':
      leave(() => sendMessage({ action: 'ACTION_ENTER_CROWD', params: data, type: 'RN_Native' }));
      break;
    case 'room': {
      const room = {
        room_id: data.room_id as string,
        room_password: '',
        room_type: data.level ?? undefined,
        where: 'search',
      };
      leave(() => sendMessage({ action: 'enterRoom', params: room, type: 'RN_Native' }));
    }
  }
}

export const addFriend = (friend_id: string, loading: boolean) =>
  callApi({
    api: apiPaths.API_ADD_FRIEND,
    method: 'GET',
    body: { friend_id },
    loading,
    success: () => toast('申请已发送'),
  });
