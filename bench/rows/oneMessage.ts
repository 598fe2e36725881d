/*
 * Times one incoming message in a store that already holds 100 or 50,000 conversations, so a cost
 * that grows with the list shows in the ratio of the two.
 */
import { createAppStore } from '@/shell/store/configureStore';
import { getChatData, updateChatData, updateChatList } from '@/socialData/conversationStore';
import { openSocialData } from '@/testing/socialData';
import { type BenchRow, timeOf } from '../row';

/** A message in one of so many conversations, until the store holds the new list. */
function oneMessageAmong(count: number): number {
  const store = createAppStore();
  store.dispatch(getChatData('me', openSocialData()));
  const message = (at: number, CHAT_TIME: number) => ({
    CONVERSATION_ID: `conversation ${at}`,
    USER_ID: `user ${at}`,
    USER_NAME: '小明',
    CHAT_MESSAGE: '今晚一起玩吗？',
    CHAT_TIME,
  });
  store.dispatch(updateChatList(Array.from({ length: count }, (_, at) => message(at, at + 1))));
  // The conversations held have the times 1 to count, so counting on from here makes each new
  // message the latest.
  let time = count;
  return timeOf(() => {
    time += 1;
    // The stride shares no factor with either count, so messages move through all conversations:
    // among 100, time 101 gives conversation 19 and time 102 gives 38.
    store.dispatch(updateChatData(message((time * 7919) % count, time)));
  }, 300);
}

const row: BenchRow = {
  name: 'one message in, with 50,000 conversations beside 100',
  goal: 'under 1 ms, at most 1.5 times apart',
  run: () => ({ yardstick: oneMessageAmong(100), value: oneMessageAmong(50_000), unit: 'ms' }),
};
export default row;
