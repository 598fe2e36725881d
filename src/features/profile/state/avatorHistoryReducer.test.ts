import { selectAcatorHistory, setAcatorHistoryIndex } from '@/socialData/state/userActions';
import { createTestStore } from '@/testing';

it('remembers the place of the chosen avatar when its mark is gone', () => {
  const store = createTestStore();
  const answer = (ids?: string[]) =>
    store.dispatch({
      type: 'UPDATE_AVATAR_HISTORY',
      response: { code: 1000, data: { avatars: ids?.map((image_id) => ({ image_id, url: 'u', at: 1 })) } },
    });
  const state = () => {
    const { avatorHistoryList, currentIndex } = store.getState().avatorHistoryReducer;
    return [
      avatorHistoryList.map(({ image_id, current }) => image_id + (current ? '*' : '')).join(),
      currentIndex,
    ];
  };

  answer(['a', 'b', 'c', 'b']);
  expect(state()).toEqual(['a*,b,c,b', 0]);
  store.dispatch(selectAcatorHistory({ id: 'b' }));
  expect(state()).toEqual(['a,b*,c,b*', 3]);
  store.dispatch(selectAcatorHistory({ id: '' }));
  expect(state()).toEqual(['a,b,c,b', 3]);
  answer();
  expect(state()).toEqual(['a,b,c,b', 3]);

  store.dispatch(setAcatorHistoryIndex({ index: 1 }));
  expect(state()).toEqual(['a,b,c,b', 1]);
  answer(['x', 'a', 'b']);
  expect(state()).toEqual(['x,a*,b', 1]);
  answer(['x']);
  expect(state()).toEqual(['x', 1]);
  answer(['x', 'a', '']);
  store.dispatch(selectAcatorHistory({ id: '' }));
  expect(state()).toEqual(['x,a,', 1]);
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(state()).toEqual(['', 0]);
});
