/** Requests of pets, games, cultivation, activities, avatars and events, from the stand-in service into the store. */

import { fromJS } from 'immutable';
import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { callAnyApi } from '@/core/api/callApi';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { getNamed } from '@/core/store/namedFields';
import type { RootState } from '@/core/store/types';
import { petActionTypes } from '@/features/pet/state/petActionTypes';
import { noCards } from '@/features/pet/state/petSelectors';
import { squareExtraActionTypes } from '@/features/square/state/records';
import { createTestStore, installHost } from '@/testing';
import { useService } from '@/testing/service';

/**
 * Its origin goes into the store's props as the host, which is how the requests below find the
 * service.
 */
const service = useService();

/**
 * Without success the promise gives the answer's data. With an action type the data goes to the
 * store and the promise gives undefined, so the result has to be read from the state.
 */
type Ask = (method: 'GET' | 'POST', api: string, body: object, success?: string) => Promise<any>;

/**
 * Builds a new host and store, logs in through the service and puts the user into the store, so
 * that later requests are made as that user. The login itself uses the same ask as the tests,
 * before any user is known.
 */
async function signIn(phone: string) {
  installHost();
  const { dispatch, getState } = createTestStore({ props: fromJS({ host: service.origin }) as any }, [
    apiMiddleware,
  ]);
  // Turns the callbacks of callAnyApi into a promise, so that a test can await one request before
  // it makes the next.
  const ask: Ask = (method, api, body, success) =>
    new Promise((resolve, reject) => {
      // Filled by keep and read by done, which relies on success being called before done.
      let data: any;
      const keep = (answer: any) => {
        data = answer.data;
      };
      // A promise settles once, so after this rejection the resolve in done has no effect. The api
      // in the message tells which request of a long test failed.
      const fail = ({ message }: { message?: string }) => reject(new Error(`${api}: ${message}`));
      dispatch(callAnyApi({ api, method, body, success: success ?? keep, fail, done: () => resolve(data) }));
    });
  const user = await ask('POST', '/account/login_v2', { phone, password: 'hello123' });
  // The login answer nests the token under token.access_token, while the action carries it as
  // plain text beside the user.
  dispatch({ type: 'user_info', data: user, token: user.token.access_token });
  // The state is handed out as the function getState, not as a snapshot; call it again after a
  // request to see the change.
  return { ask, user, state: getState };
}

/**
 * Several features share this address and are told apart by type and action in the body.
 */
const operator = '/activity/operator';
const recommend = '/recommend/operator/';

/** What is asked, and how many rows the store then holds. */
const lists: [
  method: 'GET' | 'POST',
  api: string,
  body: object,
  success: string,
  size: (state: RootState) => number,
][] = [
  [
    'POST',
    '/pet/opt/list',
    { page: 0, limit: 30 },
    petActionTypes.GET_PET_OPT_LIST,
    ({ pet }) => pet.get('petList').size,
  ],
  ['POST', '/pet/opt/egg_info', {}, petActionTypes.GET_PET_EGG_LIST, ({ pet }) => pet.get('eggList').size],
  [
    'POST',
    '/pet/opt/skin_shop',
    {},
    petActionTypes.GET_PET_DECOR_SKIN_SHOP,
    ({ pet }) => pet.get('petShopTabs').size,
  ],
  [
    'POST',
    '/pet/opt/skin_shop',
    { type: 'category' },
    petActionTypes.GET_PET_DECOR_SKIN_SHOP,
    ({ pet }) => pet.get('petTypes').size,
  ],
  [
    'POST',
    '/pet/opt/skin_shop',
    { type: 'pet_decor_suit', page: 0 },
    petActionTypes.GET_PET_DECOR_SKIN_SHOP,
    ({ pet }) => getNamed(pet, 'pet_decor_suitProducts', noCards).size,
  ],
  [
    'GET',
    '/pet_decor/unused_special_card',
    {},
    petActionTypes.GET_PET_DECOR_PACK_LIST,
    ({ pet }) => pet.get('petPackList').size,
  ],
  [
    'GET',
    '/friend/list_v2/3,2,1',
    { withInfo: 1, limit: 100 },
    actionType.PET_SEND_GIFT_USERS,
    ({ users }) => users.petSendGiftUsers.size,
  ],
  [
    'GET',
    '/hig/typeList',
    {},
    types.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
    ({ higGame }) => higGame.quickStartTypes.size,
  ],
  [
    'GET',
    '/championships/config',
    {},
    types.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG,
    ({ higGame }) => higGame.championshipsMap.size,
  ],
  [
    'POST',
    '/championships/getTicketList',
    { skip: 0, limit: 10 },
    types.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST,
    ({ higGame }) => higGame.ticketsList.size,
  ],
  [
    'POST',
    '/championships/getRecordList',
    { skip: 0, limit: 10 },
    types.ACTION_UPDATE_CHAMPIONSHIPS_RECORD,
    ({ higGame }) => higGame.recordUserInfoMaps.size,
  ],
  [
    'POST',
    '/championships/getServerRecordList',
    { skip: 0 },
    types.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD,
    ({ higGame }) => higGame.publicRecordList.size,
  ],
  [
    'GET',
    '/room/sudMatchList',
    { page: 1, gameType: 'ZHUOQIU2' },
    types.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS,
    ({ higGame }) => higGame.watchOthers.size,
  ],
  [
    'GET',
    '/room/hig/sud_battle/team/list',
    { page: 1 },
    types.ACTION_UPDATE_VEXOR_TEAM_LIST,
    ({ higGame }) => higGame.vexorTeamList.size,
  ],
  [
    'GET',
    '/room/hig/sud_battle/room/list',
    { page: 1 },
    types.ACTION_UPDATE_VEXOR_BATTLE_LIST,
    ({ higGame }) => higGame.vexorBattleList.size,
  ],
  ['GET', '/game/list', {}, actionType.UPDATE_MINIGAME_INFO, ({ myFight }) => myFight.miniGame.size],
  [
    'POST',
    '/vocabulary/class/list',
    { type: 'draw' },
    actionType.UPDATE_WORDS,
    ({ words }) => words.wordsDraw.size,
  ],
  [
    'GET',
    '/xx/activity/operator',
    { type: 'cultivation', action: 'xx_lobby_friend_list' },
    types.UPDATE_XIUXIAN_RECOMMEND_USERS,
    ({ xiuxian }) => xiuxian.recommendUsers.size,
  ],
  [
    'GET',
    operator,
    { type: 'zongmen_battle', action: 'world_battle_rooms' },
    types.UPDATE_XIUXIAN_WORLD_LIST,
    ({ xiuxian }) => xiuxian.worldBattleRoomList.size,
  ],
  [
    'GET',
    '/notify/get_activity_list_v1',
    { page: 1 },
    actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST,
    ({ activity }) => activity.activityList.size,
  ],
  [
    'GET',
    '/notify/from_user/list',
    { page: 1, get_type: 3 },
    actionType.UPDATE_NOTIFY_FROM_USER_LIST,
    ({ activity }) => activity.myActivityList.size,
  ],
  [
    'GET',
    '/notify/from_user/model_list',
    {},
    actionType.UPDATE_NOTIFY_MODEL_LIST,
    ({ activity }) => activity.activityModelList.size,
  ],
  [
    'POST',
    `${recommend}getTodayRecommendList`,
    {},
    types.UPDATE_RECOMMEND_TODAY_USER_LIST,
    ({ recommendUser }) => recommendUser.recommendNewUserList.size,
  ],
  [
    'POST',
    `${recommend}getLikeRecommendUserList`,
    { start: 0, limit: 20 },
    types.GET_LIKE_RECOMMEND_USER_LIST,
    ({ recommendUser }) => recommendUser.recommendLikeUserList.size,
  ],
  [
    'GET',
    '/anonymous/list',
    {},
    actionType.UPDATE_ANONYMOUS_SOURCE,
    ({ anonymousSource }) => anonymousSource.anonymousList.length,
  ],
  [
    'GET',
    operator,
    { type: 'activity_ai_avatar', action: 'info' },
    types.UPDATE_AI_AVATAR_CONFIG,
    ({ aiAvator }) => aiAvator.aiAvatorStyleList.size,
  ],
  [
    'GET',
    operator,
    { type: 'activity_ai_avatar', action: 'get_all_avatars', skip: 0 },
    types.UPDATE_AI_AVATAR_LIST,
    ({ aiAvator }) => aiAvator.aiAvatorList.size,
  ],
  [
    'GET',
    operator,
    { type: 'activity_ai_cp_avatar', action: 'get_all_avatars' },
    types.UPDATE_AI_CP_AVATAR_LIST,
    ({ aiAvator }) => aiAvator.aiCpAvatorList.size,
  ],
  [
    'GET',
    operator,
    { type: 'activity_ai_cp_avatar', action: 'get_invite_list' },
    types.UPDATE_AI_CP_AVATOR_INVITE_LIST,
    ({ aiAvator }) => aiAvator.aiCpAvatorInviteList.size,
  ],
  [
    'GET',
    operator,
    { type: 'birthday', action: 'paging_events', offset: 0 },
    types.GET_BIRTHDAY_REMINDER_LIST,
    ({ birthday }) => birthday.reminderList.size,
  ],
  [
    'GET',
    operator,
    { type: 'birthday', action: 'bless_config' },
    types.GET_BIRTHDAY_THEME_LIST,
    ({ birthday }) => birthday.birthdayThemes.size,
  ],
  [
    'GET',
    operator,
    { type: 'birthday', action: 'bless_recv_list', offset: 0 },
    types.GET_BIRTHDAY_RECV_LIST,
    ({ birthday }) => birthday.recvList.size,
  ],
  [
    'GET',
    operator,
    { type: 'birthday', action: 'discount_info' },
    types.GET_BIRTHDAY_PRODUCT_LIST,
    ({ birthday }) => birthday.birthdayProducts.size,
  ],
  [
    'GET',
    '/galaxy/info',
    {},
    types.ACTION_UPDATE_UNIVERSE_PLANETS,
    ({ eUniverse }) => eUniverse.planets.size,
  ],
  [
    'GET',
    '/galaxy/record_all',
    { skip: 0, limit: 10 },
    types.ACTION_GET_UNIVERSE_RECORD,
    ({ eUniverse }) => eUniverse.universeRecord.size,
  ],
  [
    'GET',
    '/galaxy/join_request_list',
    {},
    types.ACTION_GET_PLANET_JOIN_REQUEST_LIST,
    ({ eUniverse }) => eUniverse.joinRequestList.size,
  ],
  [
    'GET',
    '/rank_1/gift/group/info_list',
    {},
    types.ACTION_UPDATE_GIFT_GROUPS,
    ({ rank }) => rank.giftGroups.size,
  ],
  [
    'GET',
    '/rank_1/gift/group/a',
    { group: 'group_1' },
    types.ACTION_UPDATE_GIFT_GROUP_INFO,
    ({ rank }) => rank.rankGiftInfo.size,
  ],
];

test('every list of the ordinary account has something to show', async () => {
  const { ask, state } = await signIn('912000001');
  // Empty lists are collected instead of failing at once, so one run names them all.
  const empty: string[] = [];
  // The rows run one after another on the same store, and each size is read right after its own
  // request. Some rows share an address and an action type and differ in the body alone: the three
  // for the skin shop fill the tabs, the types and the products of the pet state.
  for (const [method, api, body, success, size] of lists) {
    await ask(method, api, body, success);
    // Written as a negation so that an undefined size counts as empty too; undefined <= 0 would be
    // false and let it pass. The body is added to the name because an address can stand in several
    // rows.
    if (!(size(state()) > 0)) empty.push(`${api} ${JSON.stringify(body)}`);
  }
  expect(empty).toEqual([]);
});

// Follows one pet, the second of the list, from feeding to being given up, and reads the result of
// each step back from the service.
test('pets are fed, shown, dressed, hatched and let go', async () => {
  const { ask, user, state } = await signIn('912000001');
  // The requests that change a pet name no action type and so leave the store's list as it was.
  // Whoever needs the new state has to call this again.
  const load = async () => {
    await ask('POST', '/pet/opt/list', { page: 0, limit: 30 }, petActionTypes.GET_PET_OPT_LIST);
    return state().pet.get('petList');
  };
  // Takes the first two pets, so the account must own at least two. The shown pet stands first and
  // is the one named in the login answer.
  const [shown, second] = await load();
  expect([shown!.enable, shown!._id]).toEqual([true, user.pet.id]);
  const pet_id = second!._id;
  const fed = await ask('POST', '/pet/opt/feed', { pet_id, count: '3', wealth_type: 'gold' });
  // The count is sent as text but has to be added as a number: 5 becomes 8, not 53.
  expect(fed.active.count).toBe(second!.active.count! + 3);
  await ask('POST', '/pet/opt/log', { pet_id, type: 'grow_up', page: 0 }, petActionTypes.GET_PET_OPT_LOG);
  // The newest entry of the log comes first, so the feeding just done is at index 0.
  expect(state().pet.get('petGrowList').get(0)).toMatchObject({ type: 'feed', count: 3, showTime: true });

  await ask('POST', '/pet/opt/active', { pet_id });
  // The pet made active moves to the front, which puts the former second pet at index 0.
  expect((await load()).get(0)).toMatchObject({ _id: pet_id, enable: true });
  // A card is worn by pid, whereas feeding, showing and giving up go by _id; the two are not
  // interchangeable here.
  const card = { user_id: user.id, card_id: 'glasses_4', pid: second!.pid, load_type: 'load' };
  await ask('POST', '/pet_decor/load_or_unload', card);
  const worn = await ask('GET', '/pet_decor/get_self', { main_type: 'pet_decor_face', pid: second!.pid });
  // Other cards may be worn as well, so the test asks whether this one is among them and not for
  // an exact list.
  expect(worn.loaded.map(({ _id }: any) => _id)).toContain('glasses_4');

  await ask('POST', '/pet/opt/hatch', { name: '新来的', gender: 1, type: 'pet_egg_cat' });
  // A new egg joins at the end of the list and is still hatching, so it does not take the place of
  // the shown pet.
  expect((await load()).last()).toMatchObject({ state: 'hatching', profile: { name: '新来的' } });
  // By now this is the pet being shown, since it was made active above; the request carries force.
  await ask('POST', '/pet/opt/give_up', { pet_id, force: true });
  expect((await load()).some(({ _id }) => _id === pet_id)).toBe(false);
  // toThrow looks for a part of the message, so the api that ask puts in front does no harm.
  await expect(ask('POST', '/pet/opt/feed', { pet_id })).rejects.toThrow('宠物不存在');
});

// Each part changes something through one request and then reads it back with another, so the
// values checked come from the service and not from what the test sent.
test('what the user does in the other features is there on the next request', async () => {
  const { ask, state } = await signIn('912000001');
  const activities = () =>
    ask('GET', '/notify/get_activity_list_v1', { page: 1 }, actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST);
  await activities();
  // Taken before the change, as the later request replaces the list in the store.
  const { _id: activity_id, is_join, join_total } = state().activity.activityList.get(0)!;
  // Works from either starting point: a joined activity is left and any other is joined, so the
  // test does not depend on how the account begins.
  await ask('POST', '/notify/from_user/apply_or_cancel', { activity_id, type: is_join ? 'cancel' : 'apply' });
  await activities();
  // With 12 people in it, joining must give 13 and leaving 11.
  const joined = is_join ? join_total - 1 : join_total + 1;
  expect(state().activity.activityList.get(0)).toMatchObject({ is_join: !is_join, join_total: joined });
  // Serves both as the request's body and as the expected row. toMatchObject allows the row to
  // hold further fields, such as those about the user.
  const offer = { activity_id, type: 'host', comment: '我来主持' };
  await ask('POST', '/notify/from_user/sign_up_recruit', offer);
  await ask(
    'GET',
    '/notify/from_user/recruit',
    { activity_id, page: 1 },
    squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT,
  );
  expect(state().activity.recruitUserList.get(0)).toMatchObject(offer);

  // The notice travels with a GET request. In a query & starts the next parameter and # ends the
  // query, so the text comes back whole only if it was escaped on the way.
  const notice = '胜&败，第#1';
  const battle = { type: 'zongmen_battle' };
  await ask('GET', operator, { ...battle, action: 'world_battle_update_notice', notice });
  await ask('GET', operator, { ...battle, action: 'world_battle_info' }, types.UPDATE_WORLD_BATTLE_INFO);
  expect(state().xiuxian.worldBattleInfo?.notice).toBe(notice);

  const pictures = { type: 'activity_ai_avatar' };
  // The picture asked for here is expected first in the list below and still waiting, since the
  // request only starts its making.
  await ask('GET', operator, { ...pictures, action: 'gen_avatar', image_url: 'a.png', style: 'single1' });
  await ask(
    'GET',
    operator,
    { ...pictures, action: 'get_all_avatars', skip: 0 },
    types.UPDATE_AI_AVATAR_LIST,
  );
  expect(state().aiAvator.aiAvatorList.get(0)).toMatchObject({
    style: 'single1',
    generate_status: 'waiting',
  });

  await ask('GET', '/galaxy/info', {}, types.ACTION_UPDATE_UNIVERSE_PLANETS);
  // Takes the first planet whose first owner does not bear this name. A planet with an empty owner
  // list qualifies too, because the missing name is undefined, but one without any list would
  // throw.
  const galaxy_id = state().eUniverse.planets.find(
    ({ owner_infos }) => owner_infos![0]?.name !== '爱笑的小鹿',
  )!._id;
  // Exploring must come before the planet is read, or is_explore could not yet be true in the
  // check below.
  await ask('GET', '/galaxy/explore', { galaxy_id }, types.ACTION_GET_PLANET_BOX);
  await ask('GET', '/galaxy/star', { galaxy_id }, types.ACTION_GET_PLANET_INFO);
  expect(state().eUniverse).toMatchObject({
    remainderExploreCount: 4,
    onTapPlanetInfo: { _id: galaxy_id, is_explore: true },
  });
});
