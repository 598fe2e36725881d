import { idOf, randomFrom } from '../lib/random.mjs';
import { friendsOf } from './friends.mjs';
import { chatLines, familyNames } from './names.mjs';
import { pictureFor } from './pictureFor.mjs';
import { beginsWithNothing, users } from './users.mjs';

/** How many single and group chats the accounts start with, by user number. */
const starts = { 1: [30, 5], 2: [1, 0], 3: [1800, 200] };

/** One of the configuration's `system_message_roles`. */
const official = {
  id: '000000000000000000000d01',
  name: '活动小助手',
  image: '/img/service/helper.svg',
  sex: 2,
};

/** The one whose `role_type` is "xiuxian". */
const gameHerald = {
  id: '000000000000000000000d03',
  name: '修仙传音',
  image: '/img/service/herald.svg',
  sex: 1,
};

/** Where its chat stands, by user number; the heavy account has not read it. */
const heraldPlaces = { 1: 16, 3: 14 };

/** A user's conversations, newest first, single and group chats apart as the server pages them. */
export function conversationsOf(state, user) {
  return state.part(`conversations ${user.id}`, () => {
    const directory = users(state);
    const n = user.uid - 100000;
    const [singles, crowds] = starts[n] ?? (beginsWithNothing(user) ? [0, 0] : [8, 1]);
    const random = randomFrom(`conversations${n}`);
    const friendIds = [...friendsOf(state, user).byId.keys()];
    let time = Date.now() - 4 * 60_000;

    const make = (i, crowd) => {
      time -= random.int(1, 90) * 60_000 * (i < 20 ? 1 : 4);
      const isOfficial = n === 1 && i === 2 && !crowd;
      const isHerald = heraldPlaces[n] === i && !crowd;
      const peer = isOfficial
        ? official
        : isHerald
          ? gameHerald
          : (directory.get(friendIds[i]) ?? directory.at(2000 + i));
      const unread = random.chance(i < 12 ? 0.35 : 0.03) ? random.int(1, 9) : 0;
      const own = !unread && random.chance(0.4);
      return {
        cov_id: idOf(crowd ? 'crowd' : `p2p${n}`, i + 1),
        chat_type: crowd ? 'crowd' : 'p2p',
        ui: { id: peer.id, image: peer.image, name: peer.name, sex: peer.sex },
        ...(crowd && {
          crowd_ui: {
            name: `${familyNames[(i + 7) % familyNames.length]}小群`,
            image: `/img/cover/${pictureFor(familyNames[(i + 7) % familyNames.length], `crowd${i + 1}`)}.svg`,
          },
        }),
        last_msg_at: new Date(time).toISOString(),
        last_msg_text: random.pick(chatLines),
        unread_count: isHerald && n === 3 ? 3 : unread,
        last_read_at: new Date(unread ? time - 3_600_000 : time).toISOString(),
        recallFlag: random.chance(0.02) ? 1 : 0,
        from_id: own ? user.id : peer.id,
        is_top: i < 2 && n === 1 && !crowd,
        is_disable: random.chance(0.05),
        extra_count: { gift_msg: unread && random.chance(0.1) ? 1 : 0 },
      };
    };
    const single = Array.from({ length: singles }, (_, i) => make(i, false));
    time = Date.now() - 11 * 60_000;
    return { single, crowd: Array.from({ length: crowds }, (_, i) => make(i, true)) };
  });
}

/** The chat of the user's family, or null without one. */
export function familyChatOf(state, user) {
  if (!user.group) return null;
  return state.part(`family chat ${user.id}`, () => ({
    cov_id: user.group.lc_id,
    last_msg_text: '族长：今晚八点老地方，别迟到哦',
    last_msg_at: Date.now() - 25 * 60_000,
    unread_count: 3,
  }));
}
