/*
 * Opens the Avatar3D screen as a signed-in user and checks its effects outside the screen: the
 * launch message to the host, the display choice sent on leaving, and the dress version kept in
 * the store and in storage.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { DB } from '@/core/storage';
import { ming, ok, onEmptyPhone, refusal } from '@/testing';
import { success } from '@/testing/posts';
import { pass, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { leavePage } from '@/testing/touches';

onEmptyPhone();
const UPDATE = '/user/noru_config_update';
const user = { noru: { noru_display: true, noru_user_big_url: 'https://a.example/me.png' } };

// A null answer and a refusal both launch with an empty code. The empty list of toasts shows that
// even the refusal stays silent.
test.each([
  [ok({ code: 'once' }), 'once'],
  [ok(null), ''],
  [refusal(1001, '不行'), ''],
])('the answer %j launches the app with "%s", silently', async (answer, code) => {
  const { host, toasts } = await openSignedIn({
    route: 'Avatar3D',
    answers: { '/account/getThirdCode': answer },
  });
  await tap('获取形象');
  await tap('跳转至Noru');
  expect([host.sent('ACTION_LAUNCH_APP'), toasts()]).toEqual([[expect.objectContaining({ code })], []]);
});

// Only a net change by the same user is sent. The switch starts at true, so one flip to false is
// sent, false and then true cancel out, and signing out drops the choice.
test.each([
  [[false], false, [{ noru_display: false }]],
  [[false, true], false, []],
  [[false], true, []],
  [[], true, []],
])('switched to %j, signed out: %s, leaving sends %j', async (flips, signsOut, sent) => {
  const { asked, store } = await openSignedIn({ route: 'Avatar3D', user });
  for (const value of flips) fireEvent(screen.getByLabelText('是否展示profile页面'), 'valueChange', value);
  if (signsOut) act(() => void store.dispatch({ type: actionType.USER_LOGOUT }));
  await leavePage();
  expect(asked(UPDATE).map(({ body }) => body)).toEqual(sent);
});

// The store turns to false while the switch still holds true from the opening. Comparing the two
// on leaving would send true and undo the newer choice.
test('an untouched switch does not undo a choice that arrived meanwhile', async () => {
  const { asked, store } = await openSignedIn({ route: 'Avatar3D', user });
  const data = { ...ming, noru: { ...user.noru, noru_display: false } };
  act(() => void store.dispatch({ type: legacyActionTypes.TEMP_USER_INFO, data, token: 'token' }));
  await leavePage();
  expect(asked(UPDATE)).toEqual([]);
});

// A stored object keeps its other entries, while a stored string is dropped.
test.each([
  [{ other: { version: 1 } }, { other: { version: 1 } }],
  ['broken', {}],
])('new dress items are marked for this visit and count as seen beside %j', async (stored, kept) => {
  await DB.put('USED_AVATAR_3D', stored);
  const { store } = await openSignedIn({
    route: 'Avatar3D',
    prepare: ({ dispatch }) =>
      dispatch(success(newActionTypes.UPDATE_NORU_DRESS_INFO, { version: 5, icons: ['a', 'b'] })),
  });
  await pass();
  // The route brings no version, so both icons count as new although the store's local version has
  // already become 5.
  expect([screen.getAllByTestId('new-dress').length, store.getState().appTheme.noruLocalVersion]).toEqual([
    2, 5,
  ]);
  expect(await DB.get('USED_AVATAR_3D')).toEqual({ ...kept, [ming.id]: { version: 5 } });
});
