import { simpleApi } from '@/core/api/simpleApi';
import { rnSendGift, sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { clipboard } from '@/core/platform/clipboard';
import { push } from '@/core/routing/navigation';
import type { AppThunk } from '@/core/store/types';
import type { HandleData } from '@/features/square/state/momentActions';
import { isVideoPost, posterOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { updatePlayMusicMomentInfo } from '@/features/square/state/squareMediaActions';
import type { PostScreenName } from './postScreens';

/** What a post's actions leave to the host, the player or another screen. */

/** From the square, the host's player goes on in the order of the video tab. */
export const openVideo =
  (post: Moment, screenName: PostScreenName, comment_display: boolean): AppThunk =>
  (_dispatch, getState) => {
    const list_sort_type =
      (screenName === 'Square' && getState().square.get('videoListSortType')) || undefined;
    const params = { item: post.toJS(), post_id: post._id ?? '', comment_display, list_sort_type };
    sendMessage({ action: 'ACTION_OPEN_SQUARE_VIDEO', params, type: 'RN_Native' });
  };

export const openPost =
  ({ item, index }: HandleData, screenName: PostScreenName): AppThunk =>
  (dispatch) => {
    if (isVideoPost(item)) dispatch(openVideo(item, screenName, false));
    else if (screenName !== 'MomentDetail') push('MomentDetail', { item, index });
  };

export function sendGift(post: Moment, screenName: PostScreenName): void {
  const poster = posterOf(post);
  rnSendGift({
    type: screenName,
    user_id: poster?.user_id,
    post_id: post._id,
    user_name: poster?.name,
    user_sex: '1',
    user_icon: poster?.image,
    needCards: false,
    needSendLeanCloud: false,
  });
}

export const playMusic =
  (post: Moment): AppThunk =>
  (dispatch, getState) => {
    if (getState().app.enterRoomStatus) toast('房间内无法播放音乐');
    else dispatch(updatePlayMusicMomentInfo(post));
  };

export async function copyLink(path: string): Promise<void> {
  if (await clipboard.copy(simpleApi.getHost() + path)) toast('链接已复制');
}
