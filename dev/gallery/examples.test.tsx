import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from '@/core/store/connect';
import { createTestStore, installHost } from '@/testing';
import type { Examples } from './types';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

installHost();
const folder = join(__dirname, 'examples');
// The Finder leaves files of its own.
const files = readdirSync(folder).filter((name) => name.endsWith('.tsx'));

test.each(files)('all examples of %s can be drawn, with their dialogs open', (file) => {
  const { examples } = require(join(folder, file)) as Examples;
  for (const [name, Example] of Object.entries(examples)) {
    const { toJSON, unmount } = render(<Example />, {
      wrapper: ({ children }) => <Provider store={createTestStore()}>{children}</Provider>,
    });
    if (!toJSON()) throw new Error(`${name} draws nothing`);
    for (const opener of screen.queryAllByTestId('opener')) fireEvent.press(opener);
    act(() => jest.advanceTimersByTime(500));
    unmount();
  }
});
