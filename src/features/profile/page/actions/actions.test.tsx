/*
 * Drives the profile page from outside: it opens the page for one user, taps through the menu or
 * the bottom bar, and checks the requests, host events and routes that follow. openHua prepares
 * the app and its replies, and choose walks through the sheet and its dialogs.
 */
import { act } from '@testing-library/react-native';
import { onHostEvent } from '@/core/platform/host';
import { parseJson } from '@/core/utils/parseJson';
import { updateTourist } from '@/socialData/state/userActions';
import { type Answers, hua, ok, onEmptyPhone, queryOf, refusal } from '@/testing';
import { openProfileScreens } from '@/testing/profiles';
import { pass, tap, type } from '@/testing/screens';
import { tapHeaderButton } from '@/testing/touches';

onEmptyPhone();

/**
 * record overrides single fields of the user; replies come last, so they could even replace the
 * '/user/info' answer.
 */
async function openHua(record: object, replies: Answers = {}) {
  const app = await openProfileScreens({ '/user/info': ok({ ...hua, ...record }), ...replies });
  await app.open('PersonalInfo', { userId: hua.id });
  return app;
}

/**
 * The wait after each tap gives the sheet time to close, since the next dialog is held until then.
 */
async function choose(...texts: string[]) {
  await tapHeaderButton();
  for (const text of texts) {
    await tap(text);
    await pass(400);
  }
}

// Each row gives the taps, the path, the expected query and the action that the host should hear.
test.each([
  [['拉黑'], `/block/add/${hua.id}`, {}, 'black_list_add'],
  [['解除好友关系', '删除'], '/friend/delete', { friend_id: hua.id }, 'ACTION_DELETE_FRIEND'],
])(
  '%j forgets the friend and closes the page, but not after a refusal',
  async (texts, path, query, action) => {
    // The first request is refused and the second succeeds; any further one would succeed too.
    const replies = [refusal(1001, '不行'), ok()];
    const { asked, routes } = await openHua({ is_friend: true }, { [path]: () => replies.shift() ?? ok() });
    const heard: unknown[] = [];
    const stopHearing = onHostEvent('ReactNativeBridge', ({ Data }) => heard.push(parseJson(Data)));
    await choose(...texts);
    // After the refusal the host has heard nothing and the profile is still the top route.
    expect([heard, routes()?.at(-1)]).toEqual([[], 'PersonalInfo']);
    await choose(...texts);
    stopHearing();
    // Two requests show that a refusal does not keep the same action from being sent again.
    expect(asked(path).map(queryOf)).toMatchObject([query, query]);
    expect([heard, routes()]).toEqual([[{ action, params: { user_id: hua.id } }], ['BottomTabScreen']]);
  },
);

test("a report names the page's user", async () => {
  const { asked } = await openHua({});
  await choose('举报');
  type('请描述要投诉的内容', '刷屏');
  await tap('确定');
  expect(asked('/account/report')).toMatchObject([{ body: { user_id: hua.id, message: '刷屏' } }]);
});

test.each([
  ['a user', false, [{ friend_id: hua.id }]],
  ['a tourist', true, []],
])('a friend request of %s', async (_who, isTourist, queries) => {
  const { asked, store } = await openHua({});
  // The viewer becomes a tourist after the page has opened, so the gate has to follow the store's
  // current state.
  act(() => void store.dispatch(updateTourist(isTourist)));
  await tap('加好友');
  expect(asked('/friend/add').map(queryOf)).toMatchObject(queries);
});
