/*
 * Plays 250 random steps on a real store and, beside it, on a plain map of what the device should
 * hold. After each step the shown conversations must be the beginning of the map's sorted list,
 * must not have shrunk without cause, and must tell rightly whether more follow. At last it
 * scrolls to the end and expects to see all of them. The seeds are fixed, so a failure can be
 * repeated.
 */
import * as chats from '@/socialData/conversationStore';
import { createTestStore, installHost } from '@/testing';
import { seeded } from '@/testing/random';
import { openSocialData } from '@/testing/socialData';
import { showFirstChats, showMoreChats, shownChats } from './localPages';

const NOTICES = ['square_message_like_id', 'square_message_at_id', 'family_apply_message_conversion_id'];

/** What the device holds, as a plain list. */
interface Held {
  time: number;
  isPinned: boolean;
}

test.each([1, 2, 3])(
  'whatever happens to the conversations, all stay within reach of scrolling (%d)',
  (seed) => {
    installHost();
    const store = createTestStore();
    store.dispatch(chats.getChatData('me', openSocialData()));
    const random = seeded(seed);
    const held = new Map<string, Held>();
    // Pinned conversations come first, and within both groups the newest leads.
    const ordered = () =>
      [...held].sort(([, one], [, other]) => +other.isPinned - +one.isPinned || other.time - one.time);
    const shown = () => shownChats(store.getState()).map(({ conversation_id }) => conversation_id);
    const isAtEnd = () => store.getState().chatReducer.isNoMore;

    let time = 0;
    // With nothing held the index finds no key, and "none" stands in. Steps thus also meet an id
    // that the store does not know.
    const some = () => [...held.keys()][random(held.size || 1)] ?? 'none';
    const put = (id: string) => {
      // Each change gets a later time than the last, so no two rows tie and the expected order is
      // unambiguous.
      time += 1000;
      held.set(id, { time, isPinned: held.get(id)?.isPinned ?? false });
      return time;
    };
    const message = () => {
      // The id is built before `put` moves the time on: the first new chat is "chat 0" with the
      // time 1000. As the time only grows, a new id never repeats.
      const id = random(2) ? `chat ${time}` : some();
      return { CONVERSATION_ID: id, CHAT_TIME: put(id) };
    };
    const messages = () => Array.from({ length: 1 + random(14) }, message);
    const remove = (ids: string[]) => {
      for (const id of ids) held.delete(id);
      return ids;
    };
    const notice = () => NOTICES[random(NOTICES.length)]!;
    const scroll = () => isAtEnd() || store.dispatch(showMoreChats());

    const steps = [
      () => store.dispatch(chats.updateChatData(message())),
      () => store.dispatch(chats.updateChatList(messages())),
      () => {
        // The host covers the list meanwhile.
        store.dispatch(chats.updateChatList(messages(), false));
        store.dispatch(chats.refreshChats());
      },
      () => store.dispatch(chats.readMessageData(some())),
      () => store.dispatch(chats.readAllMessage()),
      () => store.dispatch(chats.deleteChatData(remove([some()])[0]!)),
      () => store.dispatch(chats.deleteAllChatData(remove(Array.from({ length: random(12) }, some)))),
      () => {
        const id = some();
        const status = random(2) > 0;
        // Pinning an unknown id leaves the map as it is, so the store must not gain a row by it
        // either.
        if (held.has(id)) held.set(id, { ...held.get(id)!, isPinned: status });
        store.dispatch(chats.updateConversationPinned({ conversation_id: id, status }));
      },
      () => {
        const id = notice();
        store.dispatch(chats.mergeExtraMessage({ id, time: put(id) }));
      },
      () => {
        const id = notice();
        store.dispatch(chats.updateSquareMessage([{ id, count: 1, last_time: put(id) }]));
      },
      scroll,
      scroll,
    ];

    for (let step = 0; step < 250; step += 1) {
      const before = shown().length;
      steps[random(steps.length)]!();
      const rows = shown();
      const all = ordered().map(([id]) => id);
      expect(rows).toEqual(all.slice(0, rows.length));
      // Deletions may shorten the list, but only as far as the rows run out: with 20 shown before
      // and 19 left in all, 19 must still show.
      expect(rows.length).toBeGreaterThanOrEqual(Math.min(before, all.length));
      expect(isAtEnd()).toBe(rows.length === all.length);
      // Comes after the checks, because going back to the first page may rightly shorten the list.
      if (random(40) === 0) store.dispatch(showFirstChats());
    }
    while (!isAtEnd()) {
      const before = shown().length;
      scroll();
      // Without a gain in rows the loop would never end, so the test fails here instead.
      expect(shown().length).toBeGreaterThan(before);
    }
    expect(shown()).toHaveLength(held.size);
  },
);
