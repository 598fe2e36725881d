/*
 * Checks the video sheet with its web page mocked: the messages that go to the player, and the
 * drag that closes the sheet. The mock collects what is posted in mockSent and exposes the page's
 * handlers in mockPage, so say() can play the part of the page. The drag test feeds hand-made
 * touch events to the bar, with fake timers holding back the delayed reset.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { createTestStore } from '@/testing';
import { YoutubeModal } from './YoutubeModal';

/** The page in its web view: what it was sent, and what it says. */
const mockSent: object[] = [];
let mockPage: { html: string; onLoadEnd: () => void; onMessage: (text: string) => void };
jest.mock('@/core/platform/htmlPage', () => ({
  HtmlPage: ({ ref, ...props }: typeof mockPage & { ref: React.Ref<object> }) => {
    // The factory runs before the imports are ready, so React is required on the spot. Messages
    // are parsed as they come in, which also proves that they are valid JSON.
    require('react').useImperativeHandle(ref, () => ({
      postMessage: (text: string) => mockSent.push(JSON.parse(text)),
    }));
    mockPage = props;
    return null;
  },
}));

const say = (type: string, data?: object) => act(() => mockPage.onMessage(JSON.stringify({ type, data })));

function open(youtube?: object) {
  const onClose = jest.fn();
  render(
    <Provider store={createTestStore()}>
      <YoutubeModal visible youtube={youtube} onClose={onClose} />
    </Provider>,
  );
  return onClose;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mock keeps pushing to this same array.
  mockSent.length = 0;
});
afterEach(() => jest.useRealTimers());

test('a video plays by itself and rests at its start when it is over', () => {
  open({ key: 'aqz-KE-bpKQ</script>', title: '兔子的一天', thumbnail_url: 'https://x.test/1.jpg' });
  expect(screen.getByText('兔子的一天')).toBeTruthy();
  // The key holds a closing script tag. One match means that just the page's own tag is left, so
  // the key cannot end the script early.
  expect(mockPage.html.match(/<\/script>/g)).toHaveLength(1);
  mockPage.onLoadEnd();
  // A page may report its load end twice; the player must be told once. The broken JSON after it
  // must neither throw nor send anything.
  mockPage.onLoadEnd();
  act(() => mockPage.onMessage('{oops'));
  // Taking the messages out while reading them lets the next check see just what came later.
  expect(mockSent.splice(0)).toEqual([{ action: 'onLoadEnd' }]);
  expect(screen.getByTestId('youtube-cover')).toBeTruthy();

  say('onPlayerReady');
  expect(screen.queryByTestId('youtube-cover')).toBeNull();
  // A phone makes no view for an empty box unless it is told to.
  expect(screen.getByTestId('youtube-title-strip').props.collapsable).toBe(false);
  expect(mockSent.splice(0)).toEqual([{ method: 'playVideo' }]);
  // Time equals duration here, but at 0 of 0 nothing has played yet, so this must not count as the
  // end. Neither does 59 of 60; 60 of 60 does.
  say('onStateChange', { duration: 0, currentTime: 0 });
  say('onStateChange', { duration: 60, currentTime: 59 });
  expect(mockSent).toEqual([]);
  say('onStateChange', { duration: 60, currentTime: 60 });
  expect(mockSent).toEqual([
    { method: 'seekTo', args: { seconds: 0, allowSeekAhead: true } },
    { method: 'pauseVideo' },
  ]);
});

/** A finger that goes down on the bar and is lifted this far below half the window's height. */
function drag(below: number) {
  const bar = screen.getByTestId('video-sheet-bar');
  const startPageY = WINDOW_HEIGHT / 2 + 10;
  // PanResponder works out its gesture from touchHistory and not from the native event, so the
  // touch bank has to be filled in.
  const touch = (time: number, currentPageY: number) => ({
    nativeEvent: {},
    touchHistory: {
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      numberActiveTouches: 1,
      touchBank: [
        { touchActive: true, startPageY, currentPageY, currentTimeStamp: time, previousPageY: startPageY },
      ],
    },
  });
  fireEvent(bar, 'responderGrant', touch(1, startPageY));
  // The release is judged by moveY, which comes from the last move, so a drag without this event
  // would not be measured.
  fireEvent(bar, 'responderMove', touch(20, WINDOW_HEIGHT / 2 + below));
  fireEvent(bar, 'responderRelease', touch(30, WINDOW_HEIGHT / 2 + below));
}

test('the sheet is pulled away only when the finger goes far enough down', () => {
  const onClose = open();
  expect(screen.getByText('youtube.com')).toBeTruthy();
  // The limit is scaleSizeW(200) below half the window: -60 and scaleSizeW(150) fall short and put
  // the sheet back, while scaleSizeW(250) closes it.
  drag(-60);
  drag(scaleSizeW(150));
  expect(onClose).not.toHaveBeenCalled();
  drag(scaleSizeW(250));
  expect(onClose).toHaveBeenCalledTimes(1);
});
