import { fireEvent, render, screen } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import * as navigation from '@/core/routing/navigation';
import { Provider } from '@/core/store/connect';
import { Moment } from '@/features/square/state/records';
import { createTestStore, installHost } from '@/testing';
import { post } from '@/testing/posts';
import { SquareVideoCell } from './SquareVideoCell';

test.each([
  ['点赞', false, 'onPressPraise', 1, ['likeCount', 'likeCount']],
  ['点赞', true, 'onPressPraise', 0, ['likeCount', 'likeCount']],
  ['收藏', true, 'onPressCollect', 1, ['favoriteCount', 'favoriteCount']],
  ['分享', false, 'onPressShare', 2, []],
  ['分享', true, 'onPressShare', 0, []],
  ['关注', true, 'onPressConcernButton', 0, ['clickFollow', 'clickFollow']],
])('two quick taps on %s (tourist: %s)', (label, Tourist, callback, calls, reports) => {
  jest.spyOn(navigation, 'showRemindTourist').mockImplementation(() => {});
  const host = installHost();
  const store = createTestStore();
  store.dispatch({ type: legacyActionTypes.IS_TOURIST, Tourist });
  const onPress = jest.fn();
  render(
    <Provider store={store}>
      <SquareVideoCell moment={Moment(post('v', { feed_type: 3 }))} {...{ [callback]: onPress }} />
    </Provider>,
  );
  for (const _tap of [1, 2]) fireEvent.press(screen.getByRole('button', { name: label }));
  expect(onPress).toHaveBeenCalledTimes(calls);
  expect(host.sent('ACTION_REPORT_EVENT').map(({ event }) => event)).toEqual(reports);
});
