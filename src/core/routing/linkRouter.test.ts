/*
 * Follows links through `NavigationManager` and checks what comes out at the far end: screens and
 * tabs at the mocked navigation service, commands and calls at a fake host, and changes in a test
 * store. Most tests go through `follow`, which hands over a link the way a notification would. The
 * manager keeps its state between calls, above all whether a home screen is up, so each test
 * starts from a fresh host and store and a manager that follows links at once.
 */
import { createTestStore, hua, installHost, ming, setPlatform, type TestStore } from '@/testing';
import { NavigationManager } from './linkRouter';
import { dispatch as dispatchNavigation, navigate } from './navigationService';

jest.mock('./navigationService');

const opened = () => jest.mocked(navigate).mock.calls;
/**
 * A jump to a tab is a dispatched action, not a call of `navigate`; its payload holds the tab's
 * name and params.
 */
const jumps = () => jest.mocked(dispatchNavigation).mock.calls.map(([action]) => action.payload);

const tourist = { id: 't', isTourist: true };
let host: ReturnType<typeof installHost>;
let store: TestStore;

beforeEach(() => {
  jest.clearAllMocks();
  setPlatform('android');
  host = installHost();
  store = createTestStore();
  // Lets links through at once. The manager outlives a single test, and the one about waiting
  // links ends after a `resetInitStatus`, so without this call the tests after it would find their
  // links held back.
  NavigationManager.checkHandeNotifyMessage(null);
});

/**
 * The values after the user stand for what comes with the link: no opener of the caller's own, `{
 * tag: 'b' }` as `popData` and `{ from: 'push' }` as `allParams`. With a null opener, screens go
 * through the mocked service, where `opened` sees them.
 */
function follow(link: string, kind: 1 | 2 | '' = '', user: object = ming): void {
  NavigationManager.navigationTool(
    kind,
    link,
    store.dispatch,
    user,
    '',
    null,
    { tag: 'b' },
    { from: 'push' },
  );
}

describe('a link opens a screen', () => {
  // The rows show which values are decoded: `n=100%25` stays as written, while a title comes out
  // as readable text. The two rows with only a `user_id` differ in whose it is: the signed-in
  // user's gives identity 1, another's gives 3.
  it.each<[link: string, name: string, params?: object]>([
    ['action=showUserInfo&user_id=7', 'PersonalInfo', { userId: '7' }],
    [
      'zuri://x?action=openRNPage&pageName=Words&n=100%25',
      'Words',
      { n: '100%25', allParams: { from: 'push' } },
    ],
    ['action=openRNPage&pageName=A&title=%E7%83%AD%E9%97%A8', 'A', { title: '热门' }],
    ['action=openRNPage&pageName=A&allParams=x', 'A', { allParams: { from: 'push' } }],
    [`action=enterSquare&user_id=${ming.id}`, 'Moment', { user_id: ming.id, identity: 1 }],
    [`action=enterSquare&user_id=${hua.id}`, 'Moment', { user_id: hua.id, identity: 3 }],
    [
      'action=enterSquare&square_type=musicAlbum&user_id=7',
      'Moment',
      { user_id: '7', identity: 3, isAudio: true },
    ],
    [
      'action=enterSquare&type=1&needLogin=true&square_type=momentDetail&postId=p',
      'MomentDetail',
      { postId: 'p' },
    ],
    [
      'action=enterSquare&square_type=momentDetail&postId=p&user_id=7',
      'MomentDetail',
      { poster: { user_id: '7' } },
    ],
    ['action=enterSquareMessage&messageType=3', 'FansList', { title: '新的粉丝' }],
    ['action=squarePushVideo&video_from=youtube', 'PushVideo', { video_type: 2 }],
  ])('%s', (link, name, params) => {
    follow(link);
    expect(opened()).toEqual([[name, params && expect.objectContaining(params)]]);
  });
});

// The texts of the link arrive as numbers and booleans. A missing `tabIndex` counts as 0, yet a
// missing `initialPage` leaves the params undefined.
it.each([
  [
    'action=gotoTabBas&tabName=square&initialPage=2&forcedSwitch=true',
    'Square',
    { initialPage: 2, forcedSwitch: true },
  ],
  ['action=gotoTabBas&tabName=audioHome&childTabName=fm', 'VoiceRoomManager', { tabIndex: 3 }],
  ['action=gotoTabBas&tabName=audioHome&childTabName=constructor', 'VoiceRoomManager', undefined],
  ['action=gotoTabBas&tabName=message', 'MainMessage', undefined],
  ['action=gotoTabBas&tabName=me', 'Me', undefined],
  ['action=gotoTabBas&tabName=nowhere', 'Home', undefined],
  ['action=jumpAudioPage', 'VoiceRoomManager', { tabIndex: 0 }],
])('%s jumps to the tab %s', (link, name, params) => {
  follow(link);
  expect(jumps()).toEqual([{ name, params }]);
});

describe('a link gives the host a command', () => {
  const page = { noTitleBar: false, webType: 'normal' };

  // Kind 2 says that the link itself is the page to open. With an empty kind the link decides, and
  // `jump_type=2` in its query has the same effect; `type=1` beside it changes nothing.
  it.each<[link: string, kind: 1 | 2 | '', action: string, params: object]>([
    [
      'action=enterRoom',
      '',
      'enterRoom',
      { room_id: '', room_password: '', room_type: '', child_type: '', entry_from: '' },
    ],
    ['action=openSquareVideo&post_id=9', '', 'ACTION_OPEN_SQUARE_VIDEO', { post_id: '9' }],
    ['action=openSquareVideo', '', 'ACTION_SHOW_NATIVE_TOAST', { message: '无效的数据', time: 1000 }],
    ['action=openPetHome', '', 'ACTION_OPEN_PET_HOME', { userInfo: ming }],
    ['action=openHigRocket', '', 'hig_rocket_home', { where: '' }],
    [
      'action=openNativePage&pageAction=black_list&a=1',
      '',
      'black_list',
      { action: 'openNativePage', pageAction: 'black_list', a: '1' },
    ],
    [
      'https://h5.own.example/p?noTitleBar=true',
      2,
      'ACTION_OPEN_WEBVIEW',
      { ...page, needToken: true, noTitleBar: true },
    ],
    [
      'https://x.example/?jump_type=2&type=1&webType=game',
      '',
      'ACTION_OPEN_WEBVIEW',
      { ...page, needToken: false, webType: 'game' },
    ],
  ])('%s', (link, kind, action, params) => {
    follow(link, kind);
    expect(host.sent(action)).toEqual([expect.objectContaining(params)]);
    // Counts the messages of every action, so a command that brings a second one along fails here.
    expect(host.messages).toHaveLength(1);
  });

  it('with the chat opener and feedback among its calls', () => {
    follow('action=enterChatRoom&id=7&name=%E8%8A%B1&sex=2');
    // The link has no `image`, and the host still gets an empty text for it.
    expect(host.sent('ACTION_START_CHAT')[0]).toMatchObject({
      id: '7',
      name: '%E8%8A%B1',
      sex: 2,
      image: '',
    });
    follow('action=feedback');
    expect(host.calls[0]).toEqual({ name: 'launchFeedBack', args: ['{"type":"default"}'] });
  });
});

it.each([
  'https://evil.example?x=.own.example',
  'https://evil.example#.own.example',
  'https:/evil.example/a.own.example/p',
  'https:evil.example/b/c.own.example',
  'https://evil.example\\.own.example/',
  'https://h5.own.example@evil.example/',
  'https://h5.own.example.evil.example/',
  'javascript://h5.own.example/%0aalert(1)',
])('never shows the token to %s', (address) => {
  follow(address, 2);
  // The second way to a web page, by a command in which the link itself asks for the token.
  follow(`zuri://go?action=openNativePage&pageAction=ACTION_OPEN_WEBVIEW&needToken=true&url=${address}`, 1);
  // Two entries, so both pages do open; only the token is withheld.
  expect(host.sent('ACTION_OPEN_WEBVIEW').map(({ needToken }) => needToken)).toEqual([false, false]);
});

// Several rows name a real action without the value it needs. `toString` and `__proto__` are names
// that a plain object would inherit, so they must not be found as actions. `jump_type=3` stops a
// link that would otherwise open a profile, and the store link has an id only for the other
// system.
it.each([
  '',
  'https://h5.own.example/p',
  'action=toString',
  'action=__proto__&__proto__=1',
  'action=showUserInfo',
  'action=openRNPage',
  'action=openNativePage',
  'action=enterSquare&square_type=momentDetail',
  'action=showUserInfo&user_id=7&jump_type=3',
  'action=linkingAppStore&ios_appid=1',
  '=&&&==?',
])('"%s" does nothing', (link) => {
  follow(link);
  // A missing link is harmless too, even with the kind that opens a web page and without the later
  // arguments.
  NavigationManager.navigationTool(2, undefined, store.dispatch);
  expect([opened(), jumps(), host.messages, host.calls]).toEqual([[], [], [], []]);
});

it('lets a page of the app come in front of a native one on Android', () => {
  const link = 'action=openRNPage&pageName=MomentDetail&postId=p';
  const open = jest.fn();
  // Neither a dispatch nor a user is needed to open a screen. The caller's opener is used in place
  // of the navigation service, and with no notification `allParams` is an empty object.
  NavigationManager.navigationTool(1, link, null, null, '', open);
  expect(open).toHaveBeenCalledWith('MomentDetail', expect.objectContaining({ postId: 'p', allParams: {} }));
  setPlatform('ios');
  follow(link);
  // The host has recorded both runs, so a single message means that Android sent it and iOS added
  // none.
  expect(host.sent('ACTION_SWITCH_CONTROLLER')).toEqual([{ operate: 'openRN' }]);
});

it('keeps the latest link until a home screen is up, also over a sign-out', () => {
  const waiting = () => store.getState().configReducer.handleNotifyData;
  NavigationManager.resetInitStatus();
  follow('action=showUserInfo&user_id=1');
  // There is room for one link: this one replaces the link to user 1, which is never opened.
  follow('action=showUserInfo&user_id=2');
  // A sign-out comes between the link and the home screen when the user changes accounts, and the
  // waiting link must survive it.
  store.dispatch({ type: 'USER_LOGOUT', payload: {} });
  expect(opened()).toEqual([]);

  // What a home screen does once it is up: it hands back the waiting link, which is then followed
  // and removed from the store.
  NavigationManager.checkHandeNotifyMessage(waiting(), store.dispatch, ming);
  expect(opened()).toEqual([['PersonalInfo', { userId: '2' }]]);
  expect(waiting()).toBeNull();

  NavigationManager.resetInitStatus();
  follow('action=showUserInfo&user_id=3');
  follow('action=showUserInfo&user_id=4&needLogin=false');
  // One call is from the link to user 2 above, so only one was added. The link with
  // `needLogin=false` doesn't wait for a home screen, and the link kept before it is dropped.
  expect(opened()).toHaveLength(2);
  expect(waiting()).toBeNull();
});

it('keeps tourists from what needs an account', () => {
  // A profile is open to tourists by default; here `disableTourists=true` in the link closes it.
  // The two links after it are refused by their own actions.
  follow('action=showUserInfo&user_id=7&disableTourists=true', '', tourist);
  follow('action=openPetHome', '', tourist);
  follow('action=openHigRocket', '', tourist);
  expect([opened(), host.messages]).toEqual([[], []]);
  // Unlike the others, this one answers a tourist with the login screen.
  follow('action=shareAddFriends&code=c', '', tourist);
  expect(opened()).toEqual([['SplashLogin', { updateBarColor: true }]]);
});

describe('a shared code', () => {
  // Follows the link and answers the request that was dispatched for it. The tests then play the
  // server by calling its `success` or `fail` themselves.
  const ask = () => {
    follow('action=shareAddFriends&code=c7');
    const { payload } = store.actions.find(({ type }) => type === 'CALL_API')!;
    expect(payload).toMatchObject({ api: '/share/add_friend', method: 'GET', body: { code: 'c7' } });
    return payload;
  };
  const offered = () => store.getState().app.addFriendsModal;

  it('offers who shared it as a friend', () => {
    // The user lies beside `data` in the whole reply, so an empty `data` does no harm.
    ask().success({ code: 1000, data: null, payload: { user: hua } });
    expect(offered()).toEqual(hua);
  });

  it('shows a friend as one, and says why it failed', () => {
    const { fail } = ask();
    fail({ code: 1002, message: '已过期' });
    expect(host.sent('ACTION_SHOW_NATIVE_TOAST')[0].message).toBe('已过期');
    // The code for an existing friendship comes with an empty message, and the user in `others`
    // opens the dialog in place of a toast.
    fail({ code: 1005, message: '', others: { user: hua } });
    expect(offered()).toEqual({ ...hua, isFriend: true });
  });
});

it('opens a birthday surprise with what the notification brought', () => {
  follow('action=birthdaySurprise&discount_id=5&tag=a');
  // Both the link and the notification bring a `tag`, "a" and "b": the notification's wins, while
  // `discount_id` comes from the link alone.
  expect(store.actions.at(-1)).toMatchObject({ payload: { visible: true, discount_id: '5', tag: 'b' } });
});

it('takes a picked video to the post composer', async () => {
  // One answer for each pick, as the arguments of the callback: a video, a refusal without a
  // result, and a text that can't be parsed.
  const answers = [
    [null, '{"video_path":"/v.mp4","video_ratio":1.5}'],
    [{ message: '已取消' }],
    [null, 'no json'],
  ];
  installHost({ openVideoPicker: (_options, done) => done(...(answers.shift() as [any])) });
  for (let pick = 0; pick < 3; pick++) follow('action=squarePushVideo');
  // Gives promise callbacks that are already queued their turn before the screens are counted.
  await Promise.resolve();
  // Three picks, one screen: the refusal and the broken text must not open the composer.
  expect(opened()).toEqual([
    ['PushVideo', expect.objectContaining({ video_type: 1, video_path: '/v.mp4', video_ratio: 1.5 })],
  ]);
});

it('shares to the feed once the user has an account', () => {
  const shareParams = { text: 'hi' };
  store.dispatch({ type: 'ACTION_UPDATE_SHARE_TO_SQUARE_DATA', payload: { params: shareParams } });
  const waiting = () => store.getState().app.shareSquareData;
  // The first argument says whether the user is a tourist. If so, the login opens and the data
  // stays in the store as the same object, ready for the next call.
  NavigationManager.handelShareToSquare(true, store.dispatch, shareParams);
  expect(waiting()).toBe(shareParams);
  NavigationManager.handelShareToSquare(false, store.dispatch, shareParams);
  // Taken out once the composer has it, so the same share can't open twice.
  expect(waiting()).toBeNull();
  // The store is empty by now, so this call passes null and gets a toast instead of a screen.
  NavigationManager.handelShareToSquare(false, store.dispatch, waiting());
  expect(host.sent('ACTION_SHOW_NATIVE_TOAST')[0].message).toBe('分享到广场参数错误');
  expect(opened()).toEqual([
    ['SplashLogin', { updateBarColor: true }],
    ['PushMoment', { shareParams, isShareToSquare: true }],
  ]);
});
