import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { legacyStorage } from '@/core/storage';
import { logout } from '@/core/store/logout';
import { createTestStore, type HttpReply, hua, installHost, installHttp, ming, settled } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { getUserInfo, tempInitUser, updateTourist, userInfo } from './userActions';

const record = ({ token, ...user }: typeof ming, more = {}) => ({ ...user, ...more });
const signedIn = (user: typeof ming, more = {}) => ({
  ...record(user, more),
  token: { access_token: user.token },
});
const answer = (data: unknown): HttpReply => ({ json: { code: 1000, message: 'ok', data } });
const stored = () => new Promise<any>((resolve) => legacyStorage.getStorageData('userInfo', resolve));

/** The service answers "/user/info" with what `reply` says, and that the newbie task is open. */
function start(reply: (userId: string) => HttpReply | Promise<HttpReply>) {
  openSocialData();
  const host = installHost();
  const calls = installHttp(({ url }) => {
    const id = /user\/info\?user_id=(.*)/.exec(url)?.[1];
    if (id !== undefined) return reply(id);
    return answer(url.includes('new_member') ? { state: 'on_going', display: true, complete_count: 2 } : {});
  });
  const store = createTestStore({}, [apiMiddleware]);
  const asked = (path: string) => calls.filter(({ url }) => url.includes(path)).length;
  return { ...store, host, asked, user: () => store.getState().userInfoReducer };
}

test('the record is refreshed, keeps its token, and tells once that the VIP has run out', async () => {
  const app = start(() => answer(record(ming, { name: '小明二世', vipInfo: { active: false } })));
  const vip = signedIn(ming, { vipInfo: { active: true } });
  app.dispatch(userInfo(vip, true));
  app.dispatch(getUserInfo({ not: 'an id' }));
  await settled();
  expect(app.user().data).toMatchObject({ name: '小明二世', token: { access_token: ming.token } });
  expect(await stored()).toMatchObject({ name: '小明二世', token: { access_token: ming.token } });
  expect(app.host.sent('ACTION_RN_LOGGER')).toMatchObject([{ currentId: ming.id }]);
  expect(app.getState().app.vipExpiredRemind.visible).toBe(false);
  expect(app.getState().app.newbieGuideShowLevel).toBe(3);

  app.dispatch(getUserInfo(ming.id, true, vip as any));
  await settled();
  expect(app.getState().app.vipExpiredRemind).toMatchObject({ visible: true, type: 'vip' });
  expect(app.asked('new_member')).toBe(1);

  app.dispatch(userInfo(vip, true));
  app.dispatch(getUserInfo(ming.id));
  await settled();
  expect(app.asked('new_member')).toBe(2);
  expect(app.getState().app.newbieGuideShowLevel).toBe(1);
});

test.each([
  ['nobody', undefined],
  ['another user', hua],
])('an answer that arrives when %s is signed in changes and stores nothing', async (_name, next) => {
  let send = (_reply: HttpReply) => {};
  const app = start(
    () =>
      new Promise((resolve) => {
        send = resolve;
      }),
  );
  app.dispatch(userInfo(signedIn(ming), true));
  app.dispatch(getUserInfo(ming.id));
  await settled();
  logout(ming, () => {}, app.dispatch);
  if (next) app.dispatch(userInfo(signedIn(next), true));
  send(answer(record(ming)));
  await settled();
  expect(app.user().data?.id).toBe(next?.id);
  expect(await stored()).toBeNull();

  if (next) return;
  app.dispatch(getUserInfo(ming.id));
  await settled();
  expect(app.asked('/user/info')).toBe(1);
});

test('before the sign-in is taken up, the stored user is refreshed', async () => {
  await jest.isolateModulesAsync(async () => {
    const fresh: typeof import('./userActions') = require('./userActions');
    const app = start((id) => answer(record(ming, { id, name: 'new' })));
    app.dispatch(fresh.getUserInfo());
    await settled();
    expect(app.asked('/user/info')).toBe(0);

    legacyStorage.saveUserInfo(JSON.stringify(signedIn(ming)));
    app.dispatch(fresh.getUserInfo());
    await settled();
    expect(await stored()).toMatchObject({ id: ming.id, name: 'new', token: { access_token: ming.token } });
  });
});

test('a record that is asked for while another is under way comes after it, and replaces it', async () => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const app = start(() => new Promise((resolve) => answers.push(resolve)));
  app.dispatch(userInfo(signedIn(ming), true));
  for (let count = 0; count < 9; count += 1) app.dispatch(getUserInfo(ming.id));
  await settled();
  for (const name of ['older', 'newer']) {
    answers.shift()?.(answer(record(ming, { name })));
    await settled();
  }
  expect([app.asked('/user/info'), app.user().data?.name]).toEqual([2, 'newer']);
});

test('a refused or failed refresh leaves the record', async () => {
  const replies: HttpReply[] = [{ json: { code: 1001, message: 'busy' } }, 'offline'];
  const app = start(() => replies.shift()!);
  app.dispatch(userInfo(signedIn(ming), true));
  const { data } = app.user();
  app.dispatch(getUserInfo(ming.id));
  await settled();
  expect(app.user()).toMatchObject({ code: 1001, message: 'busy' });
  app.dispatch(getUserInfo(ming.id));
  await settled();
  expect(app.user().code).toBe(0);
  expect(app.user().data).toBe(data);
});

test('a new user is greeted and reported, a restored one is not; a tourist and a half signed-in user are told apart', () => {
  const app = start(() => answer(null));
  const newcomer = signedIn(ming, { is_new_user: true });
  app.dispatch(userInfo(newcomer));
  expect(app.user()).toMatchObject({ isNewUser: true, isLoginIn: true, token: ming.token });
  expect(app.host.sent('ACTION_REPORT_FIREBASE')).toMatchObject([{ event: 'app_report_register_ios' }]);
  app.dispatch(userInfo(newcomer, true));
  expect(app.user().isNewUser).toBe(false);
  expect(app.host.sent('ACTION_REPORT_FIREBASE')).toHaveLength(1);

  app.dispatch({ type: 'USER_LOGOUT' });
  app.dispatch(tempInitUser(signedIn(hua)));
  expect(app.user()).toMatchObject({ isLoginIn: false, token: hua.token, data: { id: hua.id } });
  app.dispatch(updateTourist(true));
  expect(app.user()).toMatchObject({ isTourist: true, tabName: 'action_home' });
});
