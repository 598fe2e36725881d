/*
 * Sends 1,000 requests one after another through a store with the API middleware, over an HTTP
 * layer that returns one ready answer. The fastest of five rounds, divided by the requests, is the
 * figure.
 */
import { callAnyApi } from '@/core/api/callApi';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { createTestStore, installHttp } from '@/testing';
import { type BenchRow, now } from '../row';

const REQUESTS = 1000;

const row: BenchRow = {
  name: 'one request through the store, without the network',
  goal: 'under 0.2 ms',
  async run() {
    const answer = { json: { code: 1000, data: {} } };
    installHttp(() => answer);
    const { dispatch } = createTestStore({}, [apiMiddleware]);
    const ask = (n: number) =>
      new Promise<void>((done) => {
        // Settles when the request calls `done`, so the time covers the way to the answer and not
        // the dispatch alone.
        dispatch(callAnyApi({ api: '/x', body: { n }, success: 'BENCH_ANSWER', done: () => done() }));
      });
    let best = Number.POSITIVE_INFINITY;
    for (let round = 0; round < 5; round++) {
      const begun = now();
      for (let n = 0; n < REQUESTS; n++) await ask(n);
      best = Math.min(best, (now() - begun) / REQUESTS);
    }
    return { value: best, unit: 'ms' };
  },
};
export default row;
