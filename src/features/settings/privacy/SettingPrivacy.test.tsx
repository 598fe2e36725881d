/*
 * Runs the privacy page inside the signed-in app, pressing real options and checking the requests
 * sent, the toasts and the open routes. The cases cover how choices become the mask, a save that
 * is refused in part, and leaving with unsaved changes. Screens are driven by their Chinese texts
 * and by the rows' test ids.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { navigationRef } from '@/core/routing/navigationService';
import { ok, onEmptyPhone, queryOf, refusal } from '@/testing';
import { heldAnswers, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { leavePage, tapBack } from '@/testing/touches';

onEmptyPhone();
const MASK = '/user/updatePrivacy';
const RECOMMEND = '/recommend/operator/setRecommendUserInfoPublic';

/**
 * The search stays within one row, because texts such as '显示' and '接收' occur in several rows.
 */
const choose = (row: string, option: string) =>
  fireEvent.press(within(screen.getByTestId(`privacy-${row}`)).getByText(option));

// Each case gives a title, the user's record, the presses and the mask expected. In the first,
// showing the location clears 32 and accepting strangers sets 64, while 1024 and 8192 come through
// untouched. In the last, 0 becomes 256 + 1 = 257.
test.each<[string, object, [string, string][], number]>([
  [
    'bits without a row stay',
    { privacy: { state: 1024 + 8192 + 32 } },
    [
      ['geoLocation', '显示'],
      ['strangerChat', '接收'],
    ],
    1024 + 8192 + 64,
  ],
  ['no record refuses friend requests', {}, [], 128],
  ['the VIP row is fixed for others', { privacy: { state: 256 } }, [['vipSyncMessage', '不同步']], 256],
  [
    'a VIP changes it',
    { privacy: { state: 0 }, vipInfo: { active: true } },
    [
      ['vipSyncMessage', '同步'],
      ['roomLocation', '隐藏'],
    ],
    257,
  ],
])('%s', async (_title, user, choices, mask) => {
  const { asked, toasts, routes } = await openSignedIn({ route: 'SettingPrivacy', user });
  for (const [row, option] of choices) choose(row, option);
  await tap('保存设置');
  // Exactly one mask request is expected, even where no option was pressed or the press fell on a
  // disabled row.
  expect(asked(MASK).map(queryOf)).toEqual([{ state: String(mask) }]);
  expect([asked(RECOMMEND), toasts(), routes()]).toEqual([[], ['保存成功'], ['BottomTabScreen']]);
});

test('nothing counts as saved while the recommendation is refused', async () => {
  // Kept in a variable because the test replaces the answer further down, between the two saves.
  const answers = { [RECOMMEND]: refusal(1001, '请先完善资料') };
  const { toasts, routes, store } = await openSignedIn({ route: 'SettingPrivacy', answers });
  choose('openRecommendSelf', '不展示');
  await tap('保存设置');
  expect([toasts(), routes()?.at(-1)]).toEqual([['请先完善资料', '保存失败'], 'SettingPrivacy']);

  // The refusal left the store's value as it was, so the second save asks again instead of taking
  // the recommendation as already saved.
  answers[RECOMMEND] = ok({ public: false });
  await tap('保存设置');
  expect([toasts().at(-1), routes()]).toEqual(['保存成功', ['BottomTabScreen']]);
  expect(store.getState().recommendUser.recommendUserConfig.public).toBe(false);
});

test.each([
  ["the header's arrow", tapBack],
  ["Android's key", leavePage],
  ["iOS's swipe", () => act(() => navigationRef.dispatch(StackActions.pop()))],
])(
  'changes can be given up after a question, and a late answer closes no other page: %s',
  async (_, leave) => {
    // Holds the mask's answer back until `give`, which lets the page be left while its save is
    // still under way.
    const server = heldAnswers();
    const { asked, host, open, routes } = await openSignedIn({
      route: 'SettingPrivacy',
      answers: { [MASK]: server.answer },
    });
    choose('roomLocation', '不隐藏');
    await leave();
    expect(routes()?.at(-1)).toBe('SettingPrivacy');
    await tap('不保存');
    expect([asked(MASK), host.sent('ACTION_UPDATE_SWITCH_ROOM_STATUS'), routes()]).toEqual([
      [],
      [],
      ['BottomTabScreen'],
    ]);

    // No option is pressed this time: the save alone must be enough to raise the question on
    // leaving.
    await open('SettingPrivacy');
    await tap('保存设置');
    await leave();
    await tap('不保存');
    await open('About');
    // The answer arrives with another page on top; closing whatever is topmost would take About
    // away.
    await server.give(0);
    expect(routes()).toEqual(['BottomTabScreen', 'About']);
  },
);
