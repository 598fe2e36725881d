import { act } from '@testing-library/react-native';
import { DB } from '@/core/storage';
import { updateAppHistoricalSearchNumbers } from '@/core/store/state/appActions';
import { initFriendVersion, touristLoginResetAppUI } from '@/core/store/state/configActions';
import type { AppThunk } from '@/core/store/types';
import { rememberNumber } from '@/features/home/shared/search/searchedNumbers';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { hua, ming, ok, onEmptyPhone } from '@/testing';
import { heldAnswers, openScreens, pass } from '@/testing/screens';
import { signOutFromDialog } from '../shared/signOutFromDialog';
import { createNewTourist } from '../tourist';
import { completeSignIn } from './signedIn';
import { signInTourist } from './touristSignIn';

onEmptyPhone();

const signedIn = (user: typeof ming) => ({ ...user, token: { access_token: user.token } });

test.each([
  ['another account', signedIn(hua), { searched: 0, routes: ['BottomTabScreen'] }],
  ['the same account', signedIn(ming), { searched: 1, routes: ['BottomTabScreen', 'Setting'] }],
  ['a tourist', createNewTourist(), { searched: 1, routes: ['BottomTabScreen', 'Setting'] }],
])('a login that a page asks for while %s is signed in', async (_name, former, expected) => {
  const version = heldAnswers();
  const { store, routes, asked } = await openScreens({
    real: [],
    stack: ['BottomTabScreen', 'Setting', 'SplashLogin'],
    reply: ({ url }) => (url.includes('/friend/version') ? version.answer() : ok({})),
  });
  store.dispatch(userInfo(former, true));
  store.dispatch(updateTourist('isTourist' in former));
  store.dispatch(updateAppHistoricalSearchNumbers(['100002']));
  store.dispatch(initFriendVersion());
  store.dispatch(touristLoginResetAppUI({ resetApp: false }));

  act(() => store.dispatch(completeSignIn(signedIn(ming), { loginType: 'id_login' })));
  await pass(500);
  await version.give(0, ok({ version: 7 }));
  const { app, configReducer } = store.getState();
  expect({ searched: app.historicalSearchNumbers.size, routes: routes() }).toEqual(expected);
  expect(configReducer.friendVersion).toBe(0);
  expect(asked('/config').map(({ headers }) => headers['x-access-token'])).toEqual([ming.token]);
});

test.each([
  ['the same user', completeSignIn(signedIn(ming), { loginType: 'id_login' }), true],
  ['another user', completeSignIn(signedIn(hua), { loginType: 'id_login' }), false],
  ['a tourist', signInTourist(), false],
])('the numbers and topics of before a sign-out, when %s signs in next', async (_who, next, finds) => {
  const { store } = await openScreens({ real: [], stack: ['BottomTabScreen'], reply: () => ok({}) });
  const goOn = async (step: AppThunk) => {
    act(() => store.dispatch(step));
    await pass(500);
  };
  await goOn(completeSignIn(signedIn(ming), { loginType: 'id_login' }));
  await goOn(rememberNumber('100002'));
  await DB.put('historyHashtags', [{ name: '早安' }]);
  await goOn(signOutFromDialog());
  await goOn(next);
  expect({
    shown: store.getState().app.historicalSearchNumbers.toArray(),
    numbers: await DB.get('HISTORICAL_SEARCH_NUMBERS'),
    topics: await DB.get('historyHashtags'),
  }).toEqual(
    finds
      ? { shown: ['100002'], numbers: { numbers: ['100002'] }, topics: [{ name: '早安' }] }
      : { shown: [], numbers: null, topics: null },
  );
});

test('nobody sees what a tourist had searched for before signing out', async () => {
  const { store } = await openScreens({ real: [], stack: ['BottomTabScreen'], reply: () => ok({}) });
  const signInMing = completeSignIn(signedIn(ming), { loginType: 'id_login' });
  const asTourist = [signInTourist(), rememberNumber('100003'), signOutFromDialog()];
  for (const step of [signInMing, signOutFromDialog(), ...asTourist, signInMing]) {
    act(() => store.dispatch(step));
    await pass(500);
  }
  expect(store.getState().app.historicalSearchNumbers.toArray()).toEqual([]);
  expect(await DB.get('HISTORICAL_SEARCH_NUMBERS')).toBeNull();
});
