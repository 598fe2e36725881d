import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { callAnyApi } from '@/core/api/callApi';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { Provider, useAppDispatch, useAppSelector } from '@/core/store/connect';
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
  const requests = installHttp(() => ok({ datas: [{ id }] }));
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
  expect(requests).toHaveLength(2);

  id = 'sound';
  await reload();
  screen.getByText(`${ming.name},${ming.id},sound`);
  expect(store.getState().squareHomeRecommend).toBe(notRead);
  expect(takeFaults()).not.toEqual([]);
});
