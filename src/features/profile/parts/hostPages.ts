import { analyticsEvents } from '@/constants/analyticsEvents';
import { openFamilyInfo, sendMessage, shushuReport } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import type { Membership, ProfileUser, Relationships } from '@/socialData/serverUser';

/** The family's own page, or the list of families for somebody who has none. */
export function openFamily(group: Membership | null | undefined): void {
  const id = group?._id || group?.group_id;
  if (id) openFamilyInfo(id);
  else push('GroupList');
}

export function openGuardRanking({ id = '', image = '', name = '' }: ProfileUser): void {
  sendMessage({
    action: 'ACTION_USER_GUARD_RANK',
    params: { userID: id, avatarUrl: image, userName: name },
    type: 'RN_Native',
  });
}

export function openNexusList(user_id: string, relationships: Relationships | null): void {
  sendMessage({ action: 'ACTION_OPEN_NEXUS_LIST', params: { datas: relationships?.datas ?? [], user_id } });
}

export function openGiftCollection({ id = '', image = '', name = '' }: ProfileUser): void {
  sendMessage({ action: 'ACTION_OPEN_GIFT_COLLECTION', params: { id, image, name }, type: 'RN_Native' });
  shushuReport(analyticsEvents.EVENT_GIFT_CATALOG_CLICKED, {
    app_function_module: '礼物图鉴',
    entry_type: '我的',
  });
}
