/*
 * Opens a gallery of 30 picture orders and counts the views that get a new props object while time
 * passes. It does so first with unchanged answers, then after the newest order has finished, which
 * gives the yardstick.
 */
import type { BenchRow } from '../row';

const row: BenchRow = {
  name: "views redrawn by an unchanged poll of the avatars' gallery, beside one that finishes a picture",
  goal: 'none',
  async run() {
    // Its clean-up after each test can't be set up from inside one.
    process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
    // Required here and not imported above, so that the variable is already set when the testing
    // library loads.
    const { ok } = require('@/testing') as typeof import('@/testing');
    const { pass } = require('@/testing/screens') as typeof import('@/testing/screens');
    const { allowance, openPictures, order } =
      require('@/testing/aiPictures') as typeof import('@/testing/aiPictures');
    const library =
      require('@testing-library/react-native') as typeof import('@testing-library/react-native');

    jest.useFakeTimers();
    // Read anew at each request for the page, so changing it later changes the next answer. Order
    // 0 is the one that carries it.
    let newest = 'generating';
    const firstPage = () =>
      ok({
        records: Array.from({ length: 30 }, (_, n) => order(`${n}`, n ? {} : { generate_status: newest })),
        pagination: { skip: 0, limit: 30, total: 30 },
      });
    await openPictures('AiAvatorHome', { info: () => allowance(), get_all_avatars: firstPage });
    await pass(1000);

    // Whatever draws again hands new properties to what it holds.
    const allProps = () => library.screen.UNSAFE_root.findAll(() => true).map(({ props }) => props);
    const redrawnByPoll = async () => {
      // Props are compared by identity: a view that React left alone keeps its object, while one
      // drawn again counts even if its values are equal.
      const before = new Set(allProps());
      await pass(10_000);
      return allProps().filter((props) => !before.has(props)).length;
    };
    const value = await redrawnByPoll();
    newest = 'success';
    const yardstick = await redrawnByPoll();

    library.screen.unmount();
    jest.useRealTimers();
    return { value, yardstick, unit: 'views' };
  },
};
export default row;
