import { act } from '@testing-library/react-native';
import { updateAppHistoricalSearchNumbers } from '@/core/store/state/appActions';
import { initFriendVersion, touristLoginResetAppUI } from '@/core/store/state/configActions';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { hua, ming, ok, onEmptyPhone } from '@/testing';
import { heldAnswers, openScreens, pass } from '@/testing/screens';
import { createNewTourist } from '../tourist';
import { completeSignIn } from './signedIn';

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
