/*
 * Checks that `downloadChats` tries again after a failed request and stops asking once the old
 * chats have arrived.
 */
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { getChatData } from '@/socialData/conversationStore';
import { createTestStore, type HttpReply, installHost, installHttp, settled } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { downloadChats } from './chatLoads';

installHost();

test('the old chats are asked for until they have come, and then no more', async () => {
  // The first request fails and the second brings one chat.
  const replies: HttpReply[] = ['offline', { json: { code: 1000, data: { datas: [{ cov_id: 'old' }] } } }];
  const requests = installHttp(() => replies.shift()!);
  const { dispatch, getState } = createTestStore({}, [apiMiddleware]);
  dispatch(getChatData('me', openSocialData()));
  // Each pair holds the requests sent so far and the chats then in the store; the third round must
  // add neither.
  for (const [asked, shown] of [
    [1, 0],
    [2, 1],
    [2, 1],
  ]) {
    dispatch(downloadChats());
    await settled();
    expect([requests.length, getState().chatReducer.data?.list.length]).toEqual([asked, shown]);
  }
});
