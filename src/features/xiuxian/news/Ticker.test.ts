import { getText, getVariables } from './RichTextMessage';
import { Ticker } from './Ticker';

beforeEach(() => void jest.useFakeTimers());

function start(ids: string, onLoadMore?: () => void) {
  const window = { minDisplay: 3, maxDisplay: 12, defaultDisplay: 3, itemTotalHeight: 40 };
  const times = { pollInterval: 3000, expandAnimationDuration: 300 };
  const ticker = new Ticker(
    { ...window, ...times, preloadThreshold: 5, loadMoreEnabled: true, onLoadMore },
    () => {},
  );
  const offer = (list: string) => ticker.appendNewData([...list].map((id) => ({ id })));
  offer(ids);
  return { ticker, offer, shown: () => ticker.rows.map(({ id }) => id).join('') };
}
const pass = (ms: number) => jest.advanceTimersByTime(ms);

test('a newer list waits for the end of the pass', () => {
  const { offer, shown } = start('abcde');
  expect(shown()).toBe('abcd');
  offer('xy');
  pass(3600);
  expect(shown()).toBe('cde');
  pass(6000);
  expect(shown()).toBe('exy');
});

test.each([
  [1000, 2000],
  [5000, 0],
])('after a pause of %i ms the next step comes in %i ms', (pause, wait) => {
  const { ticker, shown } = start('abcdef');
  ticker.pause();
  pass(pause);
  expect(shown()).toBe('abcd');
  ticker.resume();
  if (wait) {
    pass(wait - 1);
    expect(shown()).toBe('abcd');
    pass(1);
  }
  expect(shown()).toBe('bcde');
});

test('a stopped scroll goes on once, however often the ticker is paused and resumed', () => {
  const { ticker, shown } = start('abcdef');
  pass(3000);
  ticker.pause();
  ticker.pause();
  pass(2000);
  expect(shown()).toBe('bcde');
  ticker.resume();
  pass(600);
  ticker.resume();
  pass(2000);
  expect(shown()).toBe('cde');
});

test('expanding goes on after the last row, collapsing after the fourth', () => {
  const { ticker, shown } = start('abcdef');
  ticker.expand();
  pass(400);
  expect(shown()).toBe('abcdefabcdefa');
  ticker.collapse();
  pass(3100);
  expect(shown()).toMatch(/cde$/);
});

test('more is asked for once, with five messages left', () => {
  const onLoadMore = jest.fn();
  start('abcdefghijkl', onLoadMore);
  pass(2 * 3000);
  expect(onLoadMore).not.toHaveBeenCalled();
  pass(20 * 3000);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
});

test('only word characters make a placeholder, and only an own value fills it', () => {
  const template = '{a}{甲}{b-c}{constructor}{a}';
  expect(getText(template, { a: { name: 0 } })).toBe('0{甲}{b-c}{constructor}0');
  expect(getVariables(template)).toEqual(['a', 'constructor']);
});
