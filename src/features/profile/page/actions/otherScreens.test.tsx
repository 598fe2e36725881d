/*
 * Checks that a follow or an answered friend request shows on every screen that holds the same
 * user. openHua fills the store's lists and then opens her profile; each case of the table reads
 * those lists, taps through the profile and reads them again. The last test goes the other way,
 * dispatching the change and looking at the profile's button.
 */
import { act, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import type { RootState } from '@/core/store/types';
import { updateMomentConcernOneStatus } from '@/features/square/state/momentActions';
import { offersFollow } from '@/features/square/state/postKinds';
import { hua, ok, onEmptyPhone } from '@/testing';
import { page, post, success } from '@/testing/posts';
import { openProfileScreens } from '@/testing/profiles';
import { pass, tap } from '@/testing/screens';

onEmptyPhone();

/** 花's profile over screens that show her too. */
async function openHua(record: { is_followed?: boolean; has_be_friend_req?: boolean }) {
  const app = await openProfileScreens({ '/user/info': ok({ ...hua, ...record }) });
  // The post and the fan entry repeat the record's follow state, so the lists and the profile
  // agree before the first tap.
  const { is_followed = false } = record;
  act(() => {
    for (const action of [
      success(
        actionType.UPDATE_SUBJECT_MOMENT_LIST,
        { postData: { datas: [post('p', { is_followed })], now: 50 } },
        page('topic'),
      ),
      success(actionType.UPDATE_FANS_LIST, { datas: [{ id: hua.id, is_followed }] }),
      success(actionType.UPDATE_FRIEND_REQUEST, { list: [{ id: hua.id, status: 'pending' }] }),
    ])
      app.store.dispatch(action);
  });
  await app.open('PersonalInfo', { userId: hua.id });
  return app;
}

/**
 * Both values mean "can still be followed", so a follow turns [true, true] into [false, false].
 */
const followButtons = ({ momentCommonList, fansList }: RootState) => [
  offersFollow(momentCommonList.get('topic')!.momentList.first()!),
  !fansList.fansList.first()!.concerned,
];
const requests = ({ friendRequest }: RootState) =>
  friendRequest.requetList.map(({ status }) => status).toArray();

// Each row holds a name, the user's record, the texts to tap in order, the reader, and what it
// gives before and after. A refused request leaves the list, hence the empty array.
test.each([
  ['a follow', {}, ['关注'], followButtons, [true, true], [false, false]],
  [
    'the end of one',
    { is_followed: true },
    ['取消关注', '确定'],
    followButtons,
    [false, false],
    [true, true],
  ],
  [
    'a yes to a friend',
    { has_be_friend_req: true },
    ['通过好友申请', '成为好友'],
    requests,
    ['pending'],
    ['accept'],
  ],
  ['a no', { has_be_friend_req: true }, ['通过好友申请', '拒绝'], requests, ['pending'], []],
])('%s on a profile shows on the other screens', async (_name, record, taps, look, before, after) => {
  const { store } = await openHua(record);
  expect(look(store.getState())).toEqual(before);
  for (const text of taps) await tap(text);
  await pass(1000);
  expect(look(store.getState())).toEqual(after);
});

test('a follow on a screen above shows on the profile', async () => {
  const { store } = await openHua({});
  // act lets the profile render before the next look. getByText throws when the text is missing,
  // so these lines need no expect.
  const follow = (follows: boolean) =>
    act(() => store.dispatch(updateMomentConcernOneStatus({ followId: hua.id, follows })));
  follow(true);
  screen.getByText('取消关注');
  follow(false);
  screen.getByText('关注');
});
