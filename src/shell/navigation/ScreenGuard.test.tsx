import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callAnyApi } from '@/core/api/callApi';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { Provider, useAppDispatch, useAppSelector } from '@/core/store/connect';
import { userInfo } from '@/socialData/state/userActions';
import { createTestStore, installHost, installHttp, ok } from '@/testing';
import { takeFaults } from '@/testing/faults';
import { pass, signIn } from '@/testing/screens';
import { ming } from '@/testing/users';
import { useMount } from '@/ui/hooks/useMount';
import { ScreenGuard } from './ScreenGuard';

/** Fails on a fan whose id is no text. */
function Fans() {
  const dispatch = useAppDispatch();
  const fans = useAppSelector(({ fansList }) => fansList.fansList);
  const viewer = useAppSelector(({ square }) => square.get('userId'));
  const name = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.name);
  useMount(() =>
    dispatch(callAnyApi({ api: '/fans', body: { skip: 0 }, success: actionType.UPDATE_FANS_LIST })),
  );
  return <Text>{[name, viewer, ...fans.map((fan) => fan.id!.trim())].join()}</Text>;
}

test('"重新加载" asks anew although the stored answer cannot be drawn, and forgets no more than it must', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {}); // the framework tells of the error
  installHost();
  let id: unknown = 7;
  const requests = installHttp(({ url }) => ok(url.endsWith('/fans') ? { datas: [{ id }] } : null));
  const store = createTestStore({}, [apiMiddleware]);
  store.dispatch(signIn(ming));
  store.dispatch({ type: actionType.SQUARE_HOME_RECOMMEND, response: { data: { datas: [{ _id: 'p' }] } } });
  const notRead = store.getState().squareHomeRecommend;
  render(
    <Provider store={store}>
      <ScreenGuard>
        <Fans />
      </ScreenGuard>
    </Provider>,
  );
  const reload = async () => {
    await pass();
    fireEvent.press(screen.getByText('重新加载'));
    await pass();
  };
  await reload();
  expect(requests.filter(({ url }) => url.endsWith('/fans'))).toHaveLength(2);

  id = 'sound';
  await reload();
  screen.getByText(`${ming.name},${ming.id},sound`);
  expect(store.getState().squareHomeRecommend).toBe(notRead);
  expect(takeFaults()).not.toEqual([]);
});

/** Fails on a level that is an object, and asks for nothing itself. */
function Level() {
  const level = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.game?.level);
  const rights = useAppSelector(({ square }) => square.get('feedMPermissions'));
  return <Text>{[level?.toFixed(), ...rights].join()}</Text>;
}

test('"重新加载" also asks for what only the start of the app loads, be it broken or just forgotten', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  installHost();
  installHttp(({ url }) => {
    if (url.includes(apiPaths.API_FEED_M_PERMISSIONS)) return ok(['delete_post']);
    return ok(url.includes(apiPaths.API_GET_USER_INFO) ? { ...ming, game: { level: 3 } } : null);
  });
  const store = createTestStore({}, [apiMiddleware]);
  store.dispatch(userInfo({ ...ming, token: { access_token: ming.token } }, true));
  store.dispatch({ type: legacyActionTypes.UPDATE_USER_INFO, data: { ...ming, game: { level: {} } } });
  store.dispatch({ type: actionType.UPDATE_FEED_M_PERMISSIONS, response: { data: ['delete_post'] } });
  render(
    <Provider store={store}>
      <ScreenGuard>
        <Level />
      </ScreenGuard>
    </Provider>,
  );
  // The first tap asks; the page fails again before the answer is there.
  for (let tap = 0; tap < 2; tap++) {
    fireEvent.press(screen.getByText('重新加载'));
    await pass();
  }
  screen.getByText('3,delete_post');
  expect(takeFaults()).not.toEqual([]);
});
