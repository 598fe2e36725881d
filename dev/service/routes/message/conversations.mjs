import { conversationsOf, familyChatOf } from '../../data/conversations.mjs';

const number = (value, fallback) => Number.parseInt(value, 10) || fallback;

/** One page over both kinds of chat; the skips of the answer begin the next page. */
function pageOf({ single, crowd }, query) {
  const limit = number(query.limit, 30);
  let p2p_skip = number(query.p2p_skip, 0);
  let crowd_skip = number(query.crowd_skip, 0);
  const datas = [];
  while (datas.length < limit) {
    const [one, other] = [single[p2p_skip], crowd[crowd_skip]];
    if (!one && !other) break;
    if (!other || (one && one.last_msg_at >= other.last_msg_at)) {
      datas.push(one);
      p2p_skip += 1;
    } else {
      datas.push(other);
      crowd_skip += 1;
    }
  }
  return { total: single.length + crowd.length, datas, p2p_skip, crowd_skip };
}

function markRead(conversation) {
  conversation.unread_count = 0;
  conversation.extra_count.gift_msg = 0;
  conversation.last_read_at = new Date().toISOString();
}

export default {
  'GET /chat_system/chat/list_v2': ({ state, user, query }) => pageOf(conversationsOf(state, user), query),
  'GET /chat_system/chat/unread_list_v2': ({ state, user, query }) => {
    const { single, crowd } = conversationsOf(state, user);
    const unread = (list) => list.filter(({ unread_count }) => unread_count > 0);
    const group_info = familyChatOf(state, user);
    return {
      ...pageOf({ single: unread(single), crowd: unread(crowd) }, query),
      ...(group_info && { group_info }),
    };
  },
  'GET /chat_system/group/group_info': ({ state, user }) => {
    const group_info = familyChatOf(state, user);
    return group_info ? { group_info } : {};
  },
  'GET /chat_system/feedback/list': ({ state, user }) => ({ datas: [feedback(state, user)] }),

  'POST /chat_system/clear_unread/p2p_and_group': ({ state, user }) => {
    const { single, crowd } = conversationsOf(state, user);
    for (const conversation of [...single, ...crowd]) markRead(conversation);
    const family = familyChatOf(state, user);
    if (family) family.unread_count = 0;
    feedback(state, user).unread_count = 0;
    return {};
  },
  'POST /chat_system/clear_unread/target_user': ({ state, user, body }) => {
    const found = conversationsOf(state, user).single.find(({ ui }) => ui.id === body.target_user_id);
    if (found) markRead(found);
    return {};
  },
  'POST /chat_system/crowd/clear_single_unread': ({ state, user, body }) => {
    const found = conversationsOf(state, user).crowd.find(({ cov_id }) => cov_id === body.crowd_id);
    if (found) markRead(found);
    return {};
  },
  'POST /chat_system/p2p/remove_user_ids': ({ state, user, body }) => {
    const chats = conversationsOf(state, user);
    chats.single = chats.single.filter(({ ui }) => !body.user_ids?.includes(ui.id));
    return {};
  },
  'POST /chat_system/crowd/remove_crowd_ids': ({ state, user, body }) => {
    const chats = conversationsOf(state, user);
    chats.crowd = chats.crowd.filter(({ cov_id }) => !body.removed_ids?.includes(cov_id));
    return {};
  },
};

const feedback = (state, user) =>
  state.part(`feedback ${user.id}`, () => ({
    name: '官方客服',
    image: '/img/service/helper.svg',
    last_msg_text: '您好，遇到问题可以随时告诉我们',
    last_msg_at: new Date(Date.now() - 26 * 3_600_000).toISOString(),
    unread_count: 1,
  }));
