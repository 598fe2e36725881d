import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { render } from '@testing-library/react-native';
import { Provider } from '@/store/connect';
import { createTestStore, installHost } from '@/testing';
import type { Examples } from './types';

installHost();
const folder = join(__dirname, 'examples');

test.each(readdirSync(folder))('all examples of %s can be drawn', (file) => {
  const { examples } = require(join(folder, file)) as Examples;
  for (const [name, Example] of Object.entries(examples)) {
    const { toJSON, unmount } = render(<Example />, {
      wrapper: ({ children }) => <Provider store={createTestStore() as never}>{children}</Provider>,
    });
    if (!toJSON()) throw new Error(`${name} draws nothing`);
    unmount();
  }
});
