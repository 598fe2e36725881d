/*
 * Scrolls a feed of 1,100 posts by fired events and compares the post cells mounted after 1,000
 * rows with those after 100. A list that lets go of the cells it has passed gives two similar
 * counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native/pure';
import { Range } from 'immutable';
import { Provider } from '@/core/store/connect';
import { usePostActions } from '@/features/square/shared/actions/usePostActions';
import { PostList } from '@/features/square/shared/PostList';
import { Moment } from '@/features/square/state/records';
import { createTestStore } from '@/testing';
import { post } from '@/testing/posts';
import type { BenchRow } from '../row';

/**
 * A hundred more than are scrolled past, so the last position still has rows below it.
 */
const POSTS = 1100;
const ROW = 200;
const window = { width: 375, height: 800 };

const rows = Range(0, POSTS)
  .map((number) => Moment(post(`post ${number}`)))
  .toList();

/** Nothing is laid out here, so the list is told how high its rows are. */
function Feed() {
  return (
    <PostList testID="feed" rows={rows} rowHeight={ROW} actions={usePostActions({ screenName: 'Square' })} />
  );
}

const row: BenchRow = {
  name: 'post cells mounted after scrolling through 1,000',
  goal: 'no more than after 100',
  async run() {
    jest.useFakeTimers();
    render(
      <Provider store={createTestStore()}>
        <Feed />
      </Provider>,
    );
    const feed = screen.getByTestId('feed');
    const contentSize = { width: window.width, height: POSTS * ROW };
    // The list has to know its own height and its content's before a scroll offset means anything:
    // 800 of 220,000 here, which is four rows of 1,100.
    fireEvent(feed, 'layout', { nativeEvent: { layout: window } });
    fireEvent(feed, 'contentSizeChange', contentSize.width, contentSize.height);

    const mounted: number[] = [];
    for (let passed = 20; passed <= 1000; passed += 20) {
      const contentOffset = { x: 0, y: passed * ROW };
      fireEvent.scroll(feed, { nativeEvent: { contentOffset, contentSize, layoutMeasurement: window } });
      // Gives the list timed turns to mount and drop cells before the next step, 800 ms of fake
      // time in all.
      for (let batch = 0; batch < 8; batch++) await act(() => jest.advanceTimersByTimeAsync(100));
      // Counts are pushed in the order of scrolling, so index 0 belongs to 100 rows and index 1 to
      // 1,000.
      if (passed === 100 || passed === 1000) mounted.push(screen.getAllByTestId('post').length);
    }
    screen.unmount();
    jest.useRealTimers();
    return { value: mounted[1] ?? 0, yardstick: mounted[0], unit: 'cells' };
  },
};
export default row;
