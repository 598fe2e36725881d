import { readFileSync } from 'node:fs';
import { friendsOf } from '../../data/friends.mjs';
import { users } from '../../data/users.mjs';
import { Answer, codes, envelope, fail } from '../../lib/answers.mjs';

/** The account with the gesture password has been away for long. */
const RETURNING_USER = 100004;

/** The app's own still picture stands for the moving one. */
const still = (name) => () =>
  new Answer(readFileSync(new URL(`../../../../assets/img/${name}.png`, import.meta.url)), {
    type: 'image/png',
  });

/** Small answers that the app asks for around its start: tasks, warnings, pop-ups. */
export default {
  'GET /task/info': ({ visitor }) => ({ complete: visitor && !visitor.isTourist ? 2 : 0 }),
  'GET /task/do': () => ({}),
  'GET /task/new_member/state': ({ user }) =>
    user.is_new_user
      ? { state: 'on_going', display: true, complete_count: 2 }
      : { state: 'finished', display: false, complete_count: 0 },
  'GET /activity/operator?type=userback_activity&action=comeback_status': ({ visitor }) => ({
    status: visitor?.uid === RETURNING_USER,
    awarding: visitor?.uid === RETURNING_USER,
  }),
  'GET /activity/operator?type=mibao2021&action=state': () => ({ state: false }),
  'GET /shop_v2/get_show_detail': () => ({ is_show: true }),
  'GET /server/warning': () => ({}),
  'GET /game/warning': () => ({}),
  'GET /get_show_web_push': () => ({}),
  'POST /some_pop/role_pop/finish_first_pop': () => ({}),
  'POST /recommend_pop/finish': () => ({}),

  'GET /webp/apertures.webp': still('aperture0'),
  'GET /webp/receive_button.webp': still('receive_button0'),
  /** What a tourist gets for signing up. */
  'GET /guestGiftView': () => ({
    list: [
      ['头像框', 'thing/frame'],
      ['金币 x500', 'thing/coins'],
      ['入场特效', 'thing/firework'],
      ['宠物蛋', 'pet/egg-cat'],
    ].map(([name_zh_TW, picture]) => ({
      name_zh_TW,
      url: `/img/${picture}.svg`,
    })),
  }),

  /** The code of a shared invitation is the inviter's number. */
  'GET /share/add_friend': ({ state, user, query }) => {
    const found = users(state).byUid(query.code);
    if (!found) return fail(codes.notFound, '邀请已失效');
    const isFriend = friendsOf(state, user).byId.has(found.id);
    if (isFriend) return new Answer({ code: 1005, message: '你们已经是好友了', payload: { user: found } });
    return envelope({ data: {}, payload: { user: found } });
  },
};
