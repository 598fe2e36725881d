/*
 * Plays through a race: the user reads the likes while a count of them is still on its way. The
 * late answer must be thrown away and the count asked for again.
 */
import { readNotices } from '@/features/message/state/chatChanges';
import { getChatData } from '@/socialData/conversationStore';
import { type HttpReply, installHost, ok, settled } from '@/testing';
import { signedInStore } from '@/testing/requests';
import { openSocialData } from '@/testing/socialData';
import { refreshFeedNotices } from './countFeedNotices';

test('likes that are read while they are counted bring no badge back', async () => {
  installHost();
  // Requests stay open until `answer` resolves the oldest, so the test decides what happens in
  // between.
  const answers: ((reply: HttpReply) => void)[] = [];
  const { calls, dispatch, getState } = signedInStore(() => new Promise((resolve) => answers.push(resolve)));
  dispatch(getChatData('me', openSocialData()));
  const likes = (count: number) => ok([{ type: 1, count, last_time: 5000 }]);
  const answer = async (reply: HttpReply) => {
    await settled();
    answers.shift()?.(reply);
    await settled();
  };
  dispatch(refreshFeedNotices());
  await answer(likes(3));
  dispatch(refreshFeedNotices());
  await settled();
  // The second request is now out, with the read marks from before this line.
  dispatch(readNotices(getState().squareMessage.likeCount!));
  await answer(likes(3));
  await answer(likes(0));
  // Three calls: the first count, the outdated one and its repeat, which brings 0.
  expect([calls.length, getState().squareMessage.likeCount?.unreadNumber]).toEqual([3, 0]);
  expect(getState().chatReducer.messageNumber).toBe(0);
});
