import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { legacyActionTypes } from '@/constants/actionTypes';
import { Provider } from '@/core/store/connect';
import { updateUserRemarkList } from '@/socialData/state/friendActions';
import { createTestStore, hua, ming } from '@/testing';
import { useShownName } from './useShownName';

test.each([
  ['a friend by the remark', hua.id, false, '阿花'],
  ['a stranger by the name that the list has', 'stranger', false, '旧名'],
  ['the reader by the name of now', ming.id, false, ming.name],
  ['an anonymous writer as the list does', ming.id, true, '旧名'],
])('shows %s', (_whom, id, isAnonymous, shown) => {
  const store = createTestStore();
  store.dispatch({ type: legacyActionTypes.USER_INFO, data: ming });
  store.dispatch(updateUserRemarkList({ [hua.id]: '阿花' }));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useShownName(id, '旧名', isAnonymous), { wrapper });
  expect(result.current).toBe(shown);
});
