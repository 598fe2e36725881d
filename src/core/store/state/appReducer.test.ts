import { settings } from '@/constants/settings';
import { createTestStore, hua, installHost, setPlatform } from '@/testing';
import type { TestAction } from '@/testing/store';
import {
  dismissBanCancellation,
  setAppStyle,
  showBanCancellation,
  takeServerStyle,
  updateCurrentBlurStatus,
} from './appActions';
import { appReducer } from './appReducer';

const stateAfter = (...actions: TestAction[]) =>
  actions.reduce(appReducer, appReducer(undefined, { type: '' }));

function openStore() {
  const { dispatch, getState } = createTestStore();
  return { dispatch, app: () => getState().app };
}

describe('a banned user', () => {
  beforeEach(() => setPlatform('android'));
  const answer = { code: 1301, message: '账号已被封禁', data: { ...hua, tmp_chat_id: 'chat-9' } };

  it('goes on as a tourist on the host until the notice closes', () => {
    const host = installHost({ permissionExit: (done) => done(0) });
    const { dispatch, app } = openStore();
    dispatch(showBanCancellation(answer));
    expect(app()).toMatchObject({
      remindBanCancellationModalVisible: true,
      remindBanCancellationMessage: '账号已被封禁',
    });
    expect(host.calls.map(({ name }) => name)).toEqual(['setHeaderPrivacyKey', 'syncLoginInfo']);
    expect(host.calls[0]?.args).toEqual(['chat-9']);
    expect(JSON.parse(host.calls[1]?.args[0])).toMatchObject({
      id: hua.id,
      isTourist: true,
      access_token: settings.defaultAccessToken,
      token: settings.defaultAccessToken,
    });
    expect(answer.data.token).toBe(hua.token);

    host.calls.length = 0;
    dispatch(dismissBanCancellation());
    expect(app()).toMatchObject({
      remindBanCancellationModalVisible: false,
      remindBanCancellationMessage: '账号已被封禁',
      banUserTempData: null,
    });
    expect(host.calls.map(({ name }) => name)).toEqual(['setHeaderPrivacyKey', 'permissionExit']);
    expect(host.calls[0]?.args).toEqual(['']);
  });

  it('sees the notice also when the host fails', () => {
    installHost({
      syncLoginInfo: () => {
        throw new Error('host');
      },
    });
    expect(stateAfter(showBanCancellation(answer)).banUserTempData).toMatchObject({ id: hua.id });
  });

  it('is told nothing to the host without data, and sees nothing without a message', () => {
    const host = installHost();
    expect(stateAfter(showBanCancellation({ code: 1301, message: '封禁' }))).toMatchObject({
      remindBanCancellationModalVisible: true,
      banUserTempData: null,
    });
    expect(stateAfter(showBanCancellation({ ...answer, message: '' }))).toBe(stateAfter());
    expect(host.calls).toEqual([]);
  });
});

it('wears the home style that the server chose, until one is chosen here, and tells the host each time', () => {
  const host = installHost();
  const { dispatch, app } = openStore();
  const answer = (styleKey: string) => takeServerStyle({ response: { code: 1000, data: { styleKey } } });
  dispatch(answer('appStyleV2'));
  dispatch(takeServerStyle({}));
  expect(app()).toMatchObject({ appHomeStyle: 'appStyleV2', isLocalAppHomeStyle: false });
  dispatch(setAppStyle({ style: 'appStyleV1', isLocalAppHomeStyle: true }));
  dispatch(answer('appStyleV2'));
  expect(app()).toMatchObject({ appHomeStyle: 'appStyleV1', isLocalAppHomeStyle: true });
  expect(host.sent('ACTION_SET_APP_STYLE_KEY').map((params) => params.app_style_key)).toEqual([
    'appStyleV2',
    'appStyleV2',
    'appStyleV1',
  ]);
});

const guide = 'UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT';
const comeback = 'UPDATE_SHOW_USER_BACK_FINISH_INFO';
const levels = { newbieGuideShowLevel: 3, userBackActivityShowLevel: 5 };

it.each([
  [
    guide,
    { state: 'finished', complete_count: 5 },
    { newbieGuideShowLevel: 0, newbieGuideHadFinishCount: 5 },
  ],
  [
    guide,
    { state: 'on_going', complete_count: 2 },
    { newbieGuideShowLevel: 3, newbieGuideHadFinishCount: 2 },
  ],
  [comeback, { status: false, awarding: true }, { userBackActivityShowLevel: -1, userBackHadFinishCount: 1 }],
  [comeback, { status: true }, { userBackActivityShowLevel: 5, userBackHadFinishCount: 0 }],
  [comeback, undefined, { userBackActivityShowLevel: 5, userBackHadFinishCount: 0 }],
])('%s with %j', (type, data, expected) => {
  expect(appReducer({ ...stateAfter(), ...levels }, { type, response: { data } })).toMatchObject(expected);
});

it('follows a hot update and keeps its error until the next one', () => {
  const status = (status: string, errorMessage = '') => ({
    type: 'SHIPLY_HOT_UPDATE_NEW_STATUS',
    payload: { status, errorMessage },
  });
  expect(stateAfter(status('failed', 'no space'))).toBe(stateAfter());
  const found = { type: 'SHIPLY_HOT_UPDATE_NEW', payload: { update: { label: 'v7' } } };
  expect(stateAfter(found, status('failed', 'no space'), status('retrying')).nextUpdate).toEqual({
    label: 'v7',
    hotStatus: 'retrying',
    errorMessage: 'no space',
  });
});

it('counts open profile pages, never below none', () => {
  const [open, close] = [{ visible: true }, { visible: false }].map(updateCurrentBlurStatus);
  expect(stateAfter(close!, open!, open!, close!).currentBlurCount).toBe(1);
});

it('forgets at sign-out what belongs to the user, and nothing else', () => {
  const state = stateAfter(
    { type: 'SHOW_RN_MODAL', payload: { name: 'PetModal' } },
    { type: 'SHOW_APP_TOKEN_CANCELLATION', payload: { loginMessage: '请重新登录' } },
    { type: 'SHOW_APP_TOKEN_CANCELLATION', payload: { loginMessage: 404 } },
    { type: 'ACTION_RESET_ROLE_POP', payload: {} },
    { type: 'ACTION_UPDATE_BINDEDEMAIL', payload: { cur_email: 'a@b.example' } },
    { type: 'ACTION_SET_APP_SEARCH_MODAL', payload: { visible: true } },
  );
  expect(state.rolePopInfo).toEqual({ can_show: false });
  const signedOut = appReducer(state, { type: 'USER_LOGOUT', payload: {} });
  expect(signedOut).toMatchObject({
    currentModal: 'PetModal',
    remindTokenCancellationModalVisible: true,
    remindTokenCancellationMessage: '请重新登录',
    rolePopInfo: null,
    userBindedEmail: null,
    searchModalVisible: false,
  });
  expect(appReducer(signedOut, { type: 'USER_LOGOUT', payload: {} })).toBe(signedOut);
});
