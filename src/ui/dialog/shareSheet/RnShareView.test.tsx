import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from '@/core/store/connect';
import { Moment } from '@/features/square/state/records';
import { createTestStore } from '@/testing';
import { RnShareView, type RnShareViewProps } from './RnShareView';
import { shareChannelKeys as keys } from './shareChannels';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms = 400) => act(() => jest.advanceTimersByTime(ms));

/** The sheet with an owner that shows and hides it. */
function open(props: Partial<RnShareViewProps> = {}) {
  const store = createTestStore();
  const events: string[] = [];
  const element = (visible: boolean) => (
    <Provider store={store}>
      <RnShareView
        {...props}
        visible={visible}
        onPress={({ share_channel }) => events.push(`tap ${share_channel}`)}
        onClose={() => events.push('close')}
        onAnimationEnd={(key) => events.push(`end ${key}`)}
      />
    </Provider>
  );
  const { rerender } = render(element(false));
  rerender(element(true));
  return { events, hide: () => rerender(element(false)) };
}

test('the choice is told at once, and again when the sheet has gone', () => {
  const { events, hide } = open();
  wait();
  expect(events).toEqual(['end ']);
  fireEvent.press(screen.getByText('微信'));
  fireEvent.press(screen.getByText('朋友圈'));
  hide();
  wait();
  expect(events.slice(1)).toEqual(['tap weixin', 'close', 'tap weixin_circle', 'close', 'end weixin_circle']);
});

test('a tap while the sheet still arrives counts when it has gone; closing it chooses nothing', () => {
  const { events, hide } = open();
  wait(100);
  fireEvent.press(screen.getByText('QQ'));
  hide();
  expect(events).toEqual(['tap qq', 'close', 'end ']);
  wait();
  expect(events.pop()).toBe('end qq');

  const next = open();
  wait();
  fireEvent.press(screen.getByTestId('modal-mask'));
  next.hide();
  wait();
  expect(next.events).toEqual(['end ', 'close', 'end ']);
});

const all = Object.values(keys).map((share_channel) => ({ share_channel }));
const hidden = ['取消发布', '编辑', '复制链接', '申请加精', '申请删除'];

test.each([
  ['a text', Moment({ feed_type: 1 }), ['收藏', ...hidden], ['取消收藏']],
  ['a collected text', Moment({ feed_type: 1, is_favorite: true }), ['取消收藏', ...hidden], ['收藏']],
  ['a video', Moment({ feed_type: 3 }), ['收藏', '举报', '(管)加精'], hidden],
])('%s offers what can be done with it', (_kind, item, offered, missing) => {
  open({ operations: all, handleData: { item } });
  for (const label of offered) expect(screen.getByText(label)).toBeTruthy();
  for (const label of missing) expect(screen.queryByText(label)).toBeNull();
});
