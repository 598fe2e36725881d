import { act } from '@testing-library/react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { hua, ming, ok, onEmptyPhone } from '@/testing';
import { openProfileScreens } from '@/testing/profiles';
import { pass, tap } from '@/testing/screens';

onEmptyPhone();

const switches = {
  gift_map: true,
  support_vip: true,
  pet_home: true,
  open_nexus: true,
  open_guard_gift: true,
  open_constellation: true,
};
const partner = { couple_user_id: 'partner', couple_info_id: 'pair' };
const record = {
  group: { group_id: 'family' },
  couple: { ...partner, display: true, has_couple: true },
  use_new_gift: true,
};
const datas = [{ relation_name: '闺蜜' }];
const relationships = ok({ datas, base_relation_count: 1 });

const guardsOf = ({ id, image, name }: typeof ming) => ({ userID: id, avatarUrl: image, userName: name });
const giftsOf = ({ id, image, name }: typeof ming) => ({ id, image, name });
const webPage = (path: string, options?: object) => ({
  url: simpleApi.getHost() + path,
  needToken: true,
  noTitleBar: true,
  ...options,
});

const ME = 'Me';
const PROFILE = 'PersonalInfo';
const WEB = 'ACTION_OPEN_WEBVIEW';
const BARE = '?hideBack=true&show_close=1&push=1';

test.each<[typeof ME | typeof PROFILE, string, string, object]>([
  [ME, '所属家族', 'ACTION_SHOW_FAMILY_INFO', { group_id: 'family' }],
  [ME, '礼物图鉴', 'ACTION_OPEN_GIFT_COLLECTION', giftsOf(ming)],
  [ME, '装扮图鉴', WEB, webPage('/hl/activity/gift_map')],
  [ME, '我的VIP', WEB, webPage(`/hl/app/vip${BARE}`)],
  [ME, '我的装扮', WEB, webPage(`/hl/app/dress${BARE}&switch_controller=true`, { hideBack: true })],
  [ME, '星座守护', WEB, webPage(`/constellation/list${BARE}`, { hideBack: true })],
  [ME, '我的家园', 'ACTION_OPEN_PET_HOME', { userInfo: expect.objectContaining({ id: ming.id }) }],
  [ME, 'CP伴侣', 'ACTION_LAUNCH_COUPLE', { user_id: ming.id, ...partner }],
  [ME, '亲密关系(1)', 'ACTION_OPEN_NEXUS_LIST', { user_id: ming.id, datas }],
  [ME, '我的守护', 'ACTION_USER_GUARD_RANK', guardsOf(ming)],
  [PROFILE, '所属家族', 'ACTION_SHOW_FAMILY_INFO', { group_id: 'hers' }],
  [PROFILE, 'Ta的伴侣', 'ACTION_ENTER_CP_DETAIL', { user_id: hua.id, ...partner }],
  [PROFILE, '亲密关系(1)', 'ACTION_OPEN_NEXUS_LIST', { user_id: hua.id, datas }],
  [PROFILE, 'Ta的守护', 'ACTION_USER_GUARD_RANK', guardsOf(hua)],
  [PROFILE, '已收集礼物 3 款 查看详情', 'ACTION_OPEN_GIFT_COLLECTION', giftsOf(hua)],
  [PROFILE, '送礼物', 'ACTION_SHOW_NATIVE_GIFT', expect.objectContaining(giftsOf(hua))],
  [PROFILE, '发私信', 'ACTION_START_CHAT', expect.objectContaining({ id: hua.id })],
])('on %s, "%s" sends %s', async (route, text, action, params) => {
  const shown = route === ME ? { ...ming, ...record } : { ...hua, ...record, group: { _id: 'hers' } };
  const { open, store, host } = await openProfileScreens(
    {
      '/user/info': ok(shown),
      '/nexus/list': relationships,
      '/nexus/list_v2': relationships,
      '/gift_map/received_gift_list': ok({
        gift: [],
        gift_cat_meta: [{ cat_type: 1, enabled: true }],
        received_count: 3,
        cur_level: { level: 'level.png' },
      }),
    },
    record,
  );
  act(() => void store.dispatch({ type: 'check_open_register', data: switches }));
  await open(route, { userId: shown.id });
  await pass(1000);
  await tap(text);
  expect(host.sent(action)).toEqual([params]);
});
