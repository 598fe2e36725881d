import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { List } from 'immutable';
import { Text, VirtualizedList } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { perfReporter } from '@/core/perf/perfReporter';
import { Provider, useAppSelector } from '@/core/store/connect';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import type { Fans } from '@/features/square/state/records';
import { createTestStore, type HttpReply, installHost, installHttp, ok, refusal } from '@/testing';
import { takeFaults } from '@/testing/faults';
import { madeUp } from '@/testing/requests';
import { PagedList } from './PagedList';
import { type Paging, usePaging } from './usePaging';

beforeEach(() => void jest.useFakeTimers());
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const renderFan = (fan: Fans) => <Text>{fan.id}</Text>;
const page = (skip: number, ...ids: string[]) =>
  ok({ datas: ids.map((id) => ({ id })), skip, limit: 2, total: 6 });

let paging: Paging;

function FanList({ filter, hold }: { filter: string; hold?: number }) {
  const ask = (skip: number) =>
    madeUp({ api: '/fans', body: { skip, filter }, success: actionType.UPDATE_FANS_LIST });
  paging = usePaging({
    key: filter,
    hold,
    first: () => ask(0),
    next: ({ fansList }) => (fansList.fansList.size < 6 ? ask(fansList.fansList.size) : null),
  });
  const rows = useAppSelector((state) => state.fansList.fansList);
  return <PagedList testID="list" rows={rows} renderRow={renderFan} paging={paging} />;
}

/** A window of 800 points, with so much to show; the list below draws its rows only then, which may make it `drawn`. */
async function layOut(content: number, drawn = content) {
  const shown = screen.getByTestId('list');
  fireEvent(shown, 'layout', { nativeEvent: { layout: { width: 375, height: 800 } } });
  fireEvent(shown, 'contentSizeChange', 375, content);
  await pass(50);
  if (drawn) fireEvent(shown, 'contentSizeChange', 375, drawn);
}

/** A list of fans whose requests wait until the test answers them. */
async function openList(hold?: number) {
  installHost();
  const waiting: ((reply: HttpReply) => void)[] = [];
  const asked = installHttp(() => new Promise((resolve) => waiting.push(resolve)));
  const store = createTestStore({}, [apiMiddleware]);
  const tree = (filter: string) => (
    <Provider store={store}>
      <FanList filter={filter} hold={hold} />
    </Provider>
  );
  render(tree('a'));
  await pass();
  const run = async (step: () => void) => {
    act(step);
    await pass();
  };
  return {
    run,
    paging: () => paging,
    filter: (filter: string) => run(() => screen.rerender(tree(filter))),
    reachEnd: () => run(() => screen.getByTestId('list').props.onEndReached()),
    layOut,
    answer: (request: number, reply: HttpReply) => run(() => waiting[request]!(reply)),
    skips: () => asked.map(({ body }) => body.skip),
    held: () =>
      store
        .getState()
        .fansList.fansList.map(({ id }) => id)
        .join(''),
  };
}
type OpenList = Awaited<ReturnType<typeof openList>>;

test('asks for one next page at a time, none before the first or during a refresh, none after the last', async () => {
  const list = await openList();
  await list.reachEnd();
  await list.answer(0, page(0, 'a', 'b'));
  await list.run(list.paging().refresh);
  await list.reachEnd();
  expect(list.skips()).toEqual([0, 0]);
  await list.answer(1, page(0, 'a', 'b'));
  await list.reachEnd();
  await list.reachEnd();
  await list.answer(2, page(2, 'c', 'c', 'd', 'e'));
  await list.reachEnd();
  expect(list.skips()).toEqual([0, 0, 2]);
  expect(screen.getAllByText('c')).toHaveLength(2);
  expect(screen.getByText('- 没有更多数据了 -')).toBeTruthy();
});

test.each<[string, (list: OpenList) => Promise<void>]>([
  ['a refresh', (list) => list.run(list.paging().refresh)],
  ['another filter', (list) => list.filter('b')],
  ['closing', (list) => list.run(screen.unmount)],
])('a page overtaken by %s never reaches the store', async (_name, overtake) => {
  const list = await openList();
  await list.answer(0, page(0, 'a', 'b'));
  await list.reachEnd();
  await overtake(list);
  await list.answer(1, page(2, 'c', 'd'));
  await list.run(list.paging().loadMore);
  expect(list.held()).toBe('ab');
  expect(list.skips().filter(Boolean)).toEqual([2]);
});

test('telemetry names a page by the action that its answer becomes', async () => {
  const track = jest.spyOn(perfReporter, 'trackApiRequest');
  const list = await openList();
  await list.answer(0, page(0, 'a', 'b'));
  const action = actionType.UPDATE_FANS_LIST;
  expect(track.mock.calls).toMatchObject([[{ requestName: action, actionType: action }]]);
});

test('a closed list is not loaded again', async () => {
  const list = await openList();
  await list.run(screen.unmount);
  await list.run(list.paging().reload);
  expect(list.skips()).toEqual([0]);
});

test('an empty page ends the list until it is refreshed', async () => {
  const list = await openList();
  await list.answer(0, page(0, 'a', 'b'));
  await list.reachEnd();
  await list.answer(1, page(2));
  await list.reachEnd();
  expect([list.skips(), list.paging().ended]).toEqual([[0, 2], true]);
  await list.run(list.paging().refresh);
  await list.answer(2, page(0, 'a', 'b'));
  expect(list.paging().ended).toBe(false);
});

test.each<HttpReply>([refusal(1004, '过期'), refusal(1301, '封禁'), refusal(1001, '不行'), 'offline'])(
  'after %j the spinner ends and the page can be asked again',
  async (failure) => {
    const list = await openList();
    await list.answer(0, failure);
    await list.run(() => fireEvent.press(screen.getByText('重试')));
    await list.answer(1, page(0, 'a', 'b'));
    await list.reachEnd();
    await list.answer(2, failure);
    await list.reachEnd();
    expect(list.skips()).toEqual([0, 0, 2]);
    await list.run(() => fireEvent.press(screen.getByText('加载失败，点击重试')));
    await list.answer(3, page(2, 'c', 'd'));
    await list.run(list.paging().refresh);
    await list.answer(4, failure);
    expect([list.held(), list.paging().refreshing]).toEqual(['abcd', false]);
  },
);

test('an end reached during the hold is made up for after it', async () => {
  const list = await openList(1000);
  await list.answer(0, page(0, 'a', 'b'));
  await list.layOut(200);
  await list.reachEnd();
  await list.answer(1, page(2, 'c', 'd'));
  await list.reachEnd();
  await pass(999);
  expect(list.skips()).toEqual([0, 2]);
  await pass(1);
  await pass(400);
  expect(list.skips()).toEqual([0, 2, 4]);
});

test('pages that do not fill the window follow each other without any scrolling', async () => {
  const list = await openList();
  await list.answer(0, page(0, 'a', 'b'));
  await list.layOut(200);
  await pass(400);
  await list.answer(1, page(2, 'c', 'd'));
  await list.layOut(400);
  await pass(400);
  expect(list.skips()).toEqual([0, 2, 4]);
});

test('after pages that bring nothing new the list asks on, but not for ever', async () => {
  const loadMore = jest.fn();
  const rows = ['a'];
  const list = (busy: boolean) => (
    <PagedList
      testID="list"
      rows={rows}
      renderRow={(row) => <Text>{row}</Text>}
      paging={{ loaded: true, busy, loadMore } as unknown as Paging}
    />
  );
  render(list(false));
  await layOut(900);
  for (let pages = 0; pages < 20; pages++) {
    await pass(400);
    screen.rerender(list(true));
    screen.rerender(list(false));
  }
  expect(loadMore).toHaveBeenCalledTimes(6);
});

test('rows that have just been drawn are measured before the list asks for more', async () => {
  const list = await openList();
  await list.answer(0, page(0, 'a', 'b'));
  await list.layOut(200, 0);
  await pass(300);
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 375, 1080);
  await pass(700);
  expect(list.skips()).toEqual([0]);
});

test('an end that is reached before the last rows are drawn asks for the next page', async () => {
  const list = await openList();
  await list.layOut(9000);
  await list.answer(0, page(0, 'a', 'b'));
  await pass(400);
  expect(list.skips()).toEqual([0]);
  // Past the list itself, which misses such an end.
  const { onScroll } = screen.UNSAFE_getByType(VirtualizedList).props;
  await list.run(() => onScroll({ nativeEvent: { contentOffset: { y: 8200 } } }));
  await pass(400);
  expect(list.skips()).toEqual([0, 2]);
});

test.each([1, 3])('in %i columns only a window is drawn, and a changed row alone again', (columns) => {
  const renderRow = jest.fn(({ id }: { id: number }) => <Text>{id}</Text>);
  const rows = List(Array.from({ length: 5000 }, (_, id) => ({ id })));
  render(<PagedList rows={rows} columns={columns} renderRow={renderRow} />);
  expect(renderRow).toHaveBeenCalledTimes(10 * columns);
  renderRow.mockClear();
  screen.rerender(<PagedList rows={rows.set(4, { id: 4 })} columns={columns} renderRow={renderRow} />);
  expect(renderRow.mock.calls).toEqual([[{ id: 4 }, 4]]);
});

test('the first answer draws only the held rows that it changes; a later one draws all', () => {
  const renderRow = jest.fn(({ id }: { id: string; likes: number[] }) => <Text>{id}</Text>);
  const drawn = (likes: number[], loading = false) => {
    const rows = [
      { id: 'a', likes: [1] },
      { id: 'b', likes },
    ];
    const list = <PagedList rows={rows} renderRow={renderRow} paging={{ loading } as Paging} />;
    renderRow.mockClear();
    (loading ? render : screen.rerender)(list);
    return renderRow.mock.calls.map(([{ id }]) => id).join('');
  };
  expect([drawn([], true), drawn([2]), drawn([2])]).toEqual(['ab', 'b', 'ab']);
});

test('rows of a known height open with one screenful', () => {
  const renderRow = jest.fn((id: number) => <Text>{id}</Text>);
  render(<PagedList rows={[1, 2, 3, 4, 5, 6]} rowHeight={WINDOW_HEIGHT / 2.5} renderRow={renderRow} />);
  expect(renderRow).toHaveBeenCalledTimes(3);
});

const Name = ({ name }: { name?: string }) => <Text>{name!.trim()}</Text>;

test('a row or a header that fails to draw costs only itself, and shows once it is sound', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // the framework tells of the error
  type Person = { id: string; name?: string };
  const renderRow = ({ name }: Person) => <Text>{name!.trim()}</Text>;
  const store = createTestStore();
  const list = (name?: string) => (
    <Provider store={store}>
      <PagedList
        rows={[
          { id: 'a', name },
          { id: 'b', name: 'sound' },
        ]}
        renderRow={renderRow}
        header={<Name name={name} />}
      />
    </Provider>
  );
  render(list());
  screen.getByText('sound');
  expect(takeFaults()).toHaveLength(2);
  screen.rerender(list('mended'));
  expect(screen.getAllByText('mended')).toHaveLength(2);
});
