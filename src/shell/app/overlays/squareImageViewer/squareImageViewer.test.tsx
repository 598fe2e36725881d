/*
 * Exercises the picture viewer overlay through a test store and recorded HTTP calls, with the
 * shared viewer and the navigation mocked. open() renders the modal first and then dispatches the
 * picture data, so the overlay opens through the store. The mocked viewer leaves its latest props
 * in mockViewer, and the tests call onChange and closeFunc there as a user would. Outcomes are
 * read back from the store slice, the recorded requests, the footer's texts and the toasts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { navigateByLink } from '@/core/routing/navigationService';
import { Provider } from '@/core/store/connect';
import { Moment } from '@/features/square/state/records';
import { updateSquareImageViewerData } from '@/features/square/state/squareActions';
import { userInfo } from '@/socialData/state/userActions';
import {
  createTestStore,
  type HttpCall,
  hua,
  installHost,
  installHttp,
  ming,
  type RecordingHost,
  type TestStore,
} from '@/testing';
import { SquareImageViewerModal } from '.';

jest.mock('@/core/routing/navigationService', () => ({
  navigateByLink: jest.fn(),
  dangerouslyGetState: () => {},
}));

/** The shared viewer's part: it reports the picture on screen and asks to be closed. */
let mockViewer: { index: number; onChange: (index: number) => void; closeFunc: (flag?: true) => void };
// Jest lifts this call above the imports, and its factory may use an outer variable just because
// the name begins with "mock".
jest.mock('@/ui/pictures/ImageViewerModal', () => ({
  ImageViewerModal: (props: typeof mockViewer & { renderFooter: () => React.ReactNode }) => {
    // Replaced at each render, so a test that reads it after a change gets the current index and
    // handlers.
    mockViewer = props;
    // The footer is all that is drawn, so texts found on screen come from the overlay and not from
    // the viewer.
    return props.renderFooter();
  },
}));

const poster = { user_id: hua.id, name: hua.name, image: hua.image };
/**
 * Months count from 0, so 10 is November. Noon UTC keeps the date at 2023-11-14 in time zones from
 * twelve hours behind to eleven ahead.
 */
const post = Moment({
  _id: 'p1',
  poster,
  text: '今天的海',
  concerned: false,
  created_at: Date.UTC(2023, 10, 14, 12),
});
const images = ['1', '2', '3'].map((name) => ({ url: `https://x.test/${name}.jpg` }));

let store: TestStore;
let host: RecordingHost;
let requests: HttpCall[];
beforeEach(() => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  // The mocked function lives as long as the module, so calls from an earlier test would otherwise
  // still count.
  jest.mocked(navigateByLink).mockClear();
  host = installHost();
  requests = installHttp(() => ({ json: { code: 1000, data: {} } }));
  store = createTestStore({}, [apiMiddleware]);
});
afterEach(() => jest.useRealTimers());

const data = () => store.getState().squareCommon.squareImageViewerData;
const asked = () => requests.map(({ url, body }) => [new URL(url).pathname, body]);
const views = () => asked().filter(([path]) => path === '/feed/post/views/add/post').length;
/**
 * Runs timers due within 50 ms and lets pending promises go on, which a request needs before its
 * result reaches the store.
 */
const settled = () => act(() => jest.advanceTimersByTimeAsync(50));
/**
 * The void drops what dispatch returns: a promise handed back here would turn act into an
 * asynchronous call.
 */
const change = (change: Parameters<typeof updateSquareImageViewerData>[0]) =>
  act(() => void store.dispatch(updateSquareImageViewerData(change)));

/**
 * Reads the shared store when called, so a test that needs another state must replace the store
 * before it opens.
 */
function open(moment = post, startIndex = 0) {
  render(
    <Provider store={store}>
      <SquareImageViewerModal />
    </Provider>,
  );
  change({ moment, images, startIndex, visible: true, momentVisible: true });
}

test('the footer goes first and keeps the picture; the next close counts one view', async () => {
  open();
  expect(screen.getByText('2023-11-14', { exact: false })).toBeTruthy();
  act(() => mockViewer.onChange(2));
  // A press on the footer hides just the footer: visible stays true and the picture at index 2
  // stays on screen.
  fireEvent.press(screen.getByText('今天的海'));
  expect(data()).toMatchObject({ visible: true, momentVisible: false, startIndex: 2 });
  expect(screen.queryByText('今天的海')).toBeNull();
  await settled();
  expect(views()).toBe(0);

  // Taken once and called twice, as when a second close arrives through the same handler. The two
  // calls together may post one view.
  const { closeFunc } = mockViewer;
  act(() => closeFunc());
  act(() => closeFunc(true));
  await settled();
  expect(data()).toMatchObject({ visible: false, startIndex: 2 });
  expect(asked()).toEqual([['/feed/post/views/add/post', { post_id: 'p1' }]]);

  // The index 2 is still in the slice after closing, so a new opening has to win with its own
  // startIndex and bring the footer back.
  change({ moment: post, images, startIndex: 1, visible: true, momentVisible: true });
  expect(mockViewer.index).toBe(1);
  expect(screen.getByText('今天的海')).toBeTruthy();
});

test('a follow reaches the service once, and the button goes', async () => {
  store.dispatch(userInfo({ ...ming, token: { access_token: ming.token } }));
  open(post.set('poster', { ...poster, followStatus: 1 }));
  // Both presses come before any answer can arrive, so the second one meets a follow that is still
  // under way and must send nothing.
  fireEvent.press(screen.getByLabelText('关注'));
  fireEvent.press(screen.getByLabelText('关注'));
  await settled();
  expect(asked()).toEqual([['/feed/follower/add', { user_id: hua.id }]]);
  expect(data().moment?.concerned).toBe(true);
  expect(screen.queryByLabelText('关注')).toBeNull();
  expect(host.toasts()).toEqual(['关注成功']);
});

test('a tourist who wants to follow is taken to the login', async () => {
  // Borrows the reducer's initial record, so that isTourist is the one field that differs from a
  // usual start.
  const { userInfoReducer } = store.getState();
  store = createTestStore({ userInfoReducer: userInfoReducer.set('isTourist', true) }, [apiMiddleware]);
  open();
  fireEvent.press(screen.getByLabelText('关注'));
  await settled();
  // The single request is the view that closing counts, which proves that no follow was sent for
  // the tourist.
  expect([data().visible, views(), requests.length]).toEqual([false, 1, 1]);
  expect(navigateByLink).toHaveBeenCalledWith('SplashLogin', { updateBarColor: true });
});

test.each([
  ['own', post.set('isMaster', true)],
  ['anonymous', post.set('anonymous', true)],
  ['followed', post.set('concerned', true)],
])('the author of an %s post can not be followed here', (_kind, moment) => {
  open(moment);
  // Shows that the footer is there, since a missing button would prove nothing if the footer were
  // not drawn.
  expect(screen.getByText('今天的海')).toBeTruthy();
  expect(screen.queryByLabelText('关注')).toBeNull();
});

test('without pictures nothing opens', () => {
  open();
  // Changes the pictures and leaves visible out, so the empty list alone has to take the overlay
  // away.
  change({ images: [] });
  expect(screen.toJSON()).toBeNull();
});
