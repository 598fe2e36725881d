import { people } from '../people';
import type { BenchRow } from '../row';

// Taken before the fake timers replace it.
const realClock = process.hrtime.bigint;
const now = () => Number(realClock()) / 1e6;

/** From the first drawing of the tab until both its lists stand, with so much on the device. */
async function timeToOpen(friendCount: number, chatCount: number): Promise<number> {
  const library = require('@testing-library/react-native');
  const { chatWith, openSignedIn } = require('@/testing/signedIn') as typeof import('@/testing/signedIn');
  let begun = 0;
  await openSignedIn({
    tab: () => require('@/features/message/tab/MainMessage').default,
    friends: people(friendCount),
    chats: Array.from({ length: chatCount }, (_, n) => chatWith(n, { READ: false })),
    prepare: (store) => {
      // As after a start: the device holds everything, the store a first page.
      store.dispatch(require('@/features/message/state/localPages').showFirstChats());
      begun = now();
    },
  });
  const time = now() - begun;
  library.screen.unmount();
  return time;
}

const row: BenchRow = {
  name: 'the messages tab opened with 5,000 friends and 2,000 chats, beside 46 and 35',
  goal: 'at most 1.3 times',
  async run() {
    // Its clean-up after each test can't be set up from inside one.
    process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
    jest.useFakeTimers();
    const ordinary: number[] = [];
    const heavy: number[] = [];
    for (let round = 0; round < 7; round++) {
      ordinary.push(await timeToOpen(46, 35));
      heavy.push(await timeToOpen(5000, 2000));
    }
    jest.useRealTimers();
    return { value: Math.min(...heavy), yardstick: Math.min(...ordinary), unit: 'ms' };
  },
};
export default row;
