import { installHost, setPlatform } from '@/testing';
import * as bridge from '.';

const done = () => {};

type Call = [name: string, ...args: unknown[]];
type Expected = Call | null;

/** What each function asks of the Android host, then of the iOS host; null for nothing. */
const cases: [title: string, run: () => void, android: Expected, ios?: Expected][] = [
  [
    'greeting a new friend',
    () => bridge.sendTextWhenAgreeFriend('a', 'b', 0),
    ['sendTextWhenAgreeFriend', 'a', 'b', 1, ''],
    ['sendUserWelcomeMessage', 'a', 'b', '1', ''],
  ],
  [
    'a mini-game in a room',
    () => bridge.rnStartMiniGameWithRoomId('g', 'r'),
    ['rnStartMiniGameWithRoomId', 'g', 'r'],
    null,
  ],
  ['the key of a banned user', () => bridge.setHeaderPrivacyKey(), ['setHeaderPrivacyKey', ''], null],
  [
    'an event with a value',
    () => bridge.uMengReport('launch', { key: 'path', value: 7 }),
    ['uMengReportEvents', 'launch', '{"key":"path","value":7}'],
    ['rnMobAnalytics', 'launch', '{"path":7}'],
  ],
  [
    'an attribution event',
    () => bridge.adjustReport('abc123', { code: 't' }),
    ['adjustReport', 'abc123'],
    ['adjustReport', '{"code":"t"}'],
  ],
  [
    'a plain event',
    () => bridge.onStatistics('upgrade'),
    ['uMengReport', 'upgrade'],
    ['mobAnalytics', 'upgrade'],
  ],
  ['an error text', () => bridge.onErrorReport('db', 'full'), ['uMengErrorReport', 'db', 'full'], null],
  ['no error', () => bridge.onErrorReport('db'), ['uMengErrorReport', 'db', ''], null],
  [
    'an error record',
    () => bridge.onErrorReport('db', { code: 3 }),
    ['uMengErrorReport', 'db', '{"code":3}'],
    null,
  ],
  [
    'an error object with its message',
    () => bridge.onErrorReport('db', new TypeError('no table')),
    ['uMengErrorReport', 'db', '{"name":"TypeError","message":"no table"}'],
    null,
  ],
  ['a permission', () => bridge.getAuthState('photo', done), null, ['getAuthState', 'photo', done]],
  [
    'notifications',
    () => bridge.checkNotifyAuthority(done),
    ['isNotifyEnabled', done],
    ['getAuthState', 'notification', expect.any(Function)],
  ],
  ['first permissions', bridge.onApplyPermission, ['applyPermission'], ['checkPermission']],
  ['the position', () => bridge.getAndroidCurrentPosition(done), ['getCurrentPosition', done], null],
  ['the treasure box', bridge.openBox, ['openTreasureBox'], ['gameAndMissionCenter']],
  ['closing the app', bridge.exitApp, ['exitApp'], null],
  [
    'another API host',
    () => bridge.updateRequestUrl('u'),
    ['updateRequestUrl', 'u', 'u'],
    ['updateRequestUrl', 'u'],
  ],
  ['a flag', () => bridge.updateResumeHack(true), ['updateResumeHack', 'true'], null],
  ['a flag that is no boolean', () => bridge.updateResumeHack('true'), ['updateResumeHack', 'false'], null],
  ['another app', () => bridge.androidCheckApkExist('a', 'b'), ['checkApkExist', 'a', 'b'], null],
  ['the store', bridge.openStoreRecharge, ['openStoreRecharge']],
  [
    'a coloured web page',
    () => bridge.openWebViewWithColor('u', '#fff'),
    ['openWebViewWithColor', 'u', '#fff'],
  ],
  [
    'picking pictures',
    () => bridge.openIosMultiplePicker({ maxFiles: 2 }, done),
    null,
    ['openNativePicker', '{"maxFiles":2}', done],
  ],
  [
    'a text with mentions',
    () => bridge.openMentionsTextInput(undefined, done),
    ['openMentionsTextInput', '{}', done],
  ],
  [
    'deleting a song',
    () => bridge.deleteLocalRecordMusic('s1', '/s1', done),
    ['deleteLocalRecordMusic', 's1', '/s1', done],
    ['deleteLocalRecordMusic', 's1', done],
  ],
  ['inviting somebody', () => bridge.onShareMessage('小明'), ['rnShareMessage', '小明'], ['share']],
  [
    'received gifts',
    () => bridge.enterExhibitionRecord('u1'),
    ['enterExhibitionRecord', 'u1'],
    ['showAllGifts', 'u1'],
  ],
];

describe.each(['android', 'ios'] as const)('named calls on %s', (platform) => {
  beforeEach(() => setPlatform(platform));

  it.each(cases)('%s', (_title, run, android, ios = android) => {
    const host = installHost();
    run();
    const expected = platform === 'ios' ? ios : android;
    expect(host.calls.map(({ name, args }) => [name, ...args])).toEqual(expected ? [expected] : []);
  });

  it('report the use of services after the call, and not when it fails', () => {
    const host = installHost();
    bridge.onCheckUpgrade(true);
    bridge.onFeedback();
    bridge.onApplicationMarket();
    const report = platform === 'ios' ? 'mobAnalytics' : 'uMengReport';
    expect(host.calls.map(({ name, args }) => [name, ...args])).toEqual([
      platform === 'ios' ? ['checkUpdate'] : ['checkUpgrade', true],
      [report, 'upgrade'],
      [platform === 'ios' ? 'feedBack' : 'launchFeedBack', '{"type":"default"}'],
      [report, 'feedback'],
      platform === 'ios' ? ['appStoreReviewAndRating'] : ['launchAppDetail', ''],
      [report, 'application_market'],
    ]);

    const fail = () => {
      throw new Error('no store');
    };
    const broken = installHost({ checkUpdate: fail, checkUpgrade: fail });
    bridge.onCheckUpgrade(false);
    expect(broken.calls).toHaveLength(1);
  });

  it('say so where the user waits for a method that the host lacks', () => {
    const name = platform === 'ios' ? 'iOS' : 'Android';
    const host = installHost({
      previewLocalVideo: null,
      openVideoPicker: null,
      exitApp: null,
      openPayFAQ: null,
    });
    const answer = jest.fn();
    bridge.previewLocalVideo('a.mp4', 1);
    bridge.openVideoPicker({}, answer);
    bridge.openPayFAQ();
    bridge.exitApp();
    expect(answer.mock.calls).toEqual([[new Error(`${name} native method not available`)]]);
    expect(host.toasts()).toEqual(
      platform === 'ios'
        ? ['error:iOS 未注册该func']
        : ['error:Android 未注册该func', 'error:Android 未注册该 exitApp func'],
    );
  });

  it('tell the host two seconds after the start that the app is ready', () => {
    jest.useFakeTimers();
    const host = installHost();
    bridge.onReactNativeInitDone();
    jest.advanceTimersByTime(1999);
    expect(host.calls).toEqual([]);
    jest.advanceTimersByTime(1);
    expect(host.calls[0].name).toBe(platform === 'ios' ? 'checkServiceRegion' : 'reactNativeInitDone');
    jest.useRealTimers();
  });
});

it('hands a text to each method that declares one, whatever the service sent', () => {
  setPlatform('android');
  const host = installHost({ clearAllNotification: null });
  const odd = 404 as never;
  bridge.onShareMessage(odd);
  bridge.enterExhibitionRecord(odd);
  bridge.openPersonalInfo(odd);
  bridge.closeLeanCloud(odd);
  bridge.setHeaderPrivacyKey(odd);
  bridge.onSetLocation(odd);
  bridge.getGiftInfo([{ type: odd }], done);
  expect(host.calls.map(({ args }) => args[0])).toEqual(Array(7).fill('404'));
});

it.each([
  [1, true],
  [0, false],
  [2, false],
])('of the states of iOS, %s means notifications are on: %s', async (state, isOn) => {
  setPlatform('ios');
  installHost({ getAuthState: (_kind, answer) => answer(null, state) });
  const answer = jest.fn();
  bridge.checkNotifyAuthority(answer);
  await null;
  expect(answer).toHaveBeenCalledWith(null, isOn);
});

it('device ids come through one callback on both platforms', async () => {
  const ids: string[] = [];
  const answerOf = (...answer: any[]) => installHost({ getDeviceId: (callback: any) => callback(...answer) });
  setPlatform('android');
  answerOf('a1');
  bridge.getDeviceId((id) => ids.push(id));
  await null;
  setPlatform('ios');
  answerOf(null, 'i1');
  bridge.getDeviceId((id) => ids.push(id));
  answerOf('locked');
  bridge.getDeviceId((id) => ids.push(id));
  bridge.getDevicePid((id) => ids.push(`pid ${id}`));
  await null;
  expect(ids).toEqual(['a1', 'pid ', 'i1']);
});

it('asks only iOS whether a dialog may show, and for the permission to open the camera', () => {
  setPlatform('android');
  const android = installHost();
  bridge.checkReactModalAllowed({ force: true }, done);
  bridge.checkPermissions('camera');
  expect(android.calls).toEqual([]);
  expect(android.messages.map(({ params }) => params.message)).toEqual(['error:Android 未注册该func']);

  setPlatform('ios');
  const ios = installHost();
  bridge.checkReactModalAllowed({ force: true }, done);
  bridge.checkPermissions('camera');
  expect(ios.calls).toEqual([
    { name: 'checkReactModalAllowed', args: ['{"force":true}', expect.any(Function)] },
  ]);
  expect(ios.sent('EVENT_CHECK_PERMISSIONS')).toEqual([{ type: 'camera' }]);
});

it('sends usage reports without an envelope type, and none without a name', () => {
  const host = installHost();
  bridge.shushuReport('');
  bridge.firebaseReport('');
  bridge.shushuReport('feed_action');
  bridge.firebaseReport('app_report_login_ios', { uid: 1 });
  expect(host.messages).toEqual([
    { action: 'ACTION_REPORT_EVENT', params: { event: 'feed_action', properties: {} } },
    { action: 'ACTION_REPORT_FIREBASE', params: { event: 'app_report_login_ios', properties: { uid: 1 } } },
  ]);
});
