import { createTestStore } from '@/testing';
import {
  addTrustedDevice,
  removeTrustedDevice,
  updateGestureErrorCount,
  updateGesturePasswordStatus,
} from './securityActions';

it('follows what the server says of the gesture password and the trusted devices', () => {
  const store = createTestStore();
  const start = store.getState().security;
  const security = () => store.getState().security;
  const devices = (did_list?: object[]) =>
    store.dispatch({ type: 'UPDATE_TRUSTED_DEVICE_LIST', response: { code: 1000, data: { did_list } } });

  store.dispatch({ type: 'user_info', data: { isGesture: 1 } });
  expect(security().gesturePsdVisible).toBe(true);
  store.dispatch(updateGesturePasswordStatus({ visible: true }));
  store.dispatch({ type: 'update_user_info', data: { isGesture: 0 } });
  expect(security().gesturePsdVisible).toBe(false);

  devices([
    { did: 'a', did_name: 'Pixel 8', add_time: 7, ip: '::1' },
    { did: 'b' },
    { did: 'a', did_name: '旧手机' },
  ]);
  store.dispatch(addTrustedDevice({ did: 'c', did_name: 'iPhone', add_time: 9 }));
  expect(security().didList.toArray()).toEqual(['a', 'b', 'a', 'c']);
  store.dispatch(removeTrustedDevice({ did: 'a' }));
  expect(
    security()
      .trustedList.map(({ did_name }) => did_name)
      .toArray(),
  ).toEqual(['', '旧手机', 'iPhone']);
  expect(security().didList.toArray()).toEqual(['b', 'a', 'c']);
  const before = security();
  store.dispatch(removeTrustedDevice({ did: 'z' }));
  expect(security()).toBe(before);

  store.dispatch(updateGestureErrorCount({ count: 2, total: 3 }));
  expect(security()).toMatchObject({ gestureErrorCount: 2, gestureTotalCount: 3 });
  store.dispatch(updateGestureErrorCount({ count: 3 }));
  expect(security()).toMatchObject({ gestureErrorCount: 3, gestureTotalCount: 5 });

  devices();
  expect([security().trustedList.size, security().didList.size]).toEqual([0, 0]);
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(security()).toBe(start);
});
