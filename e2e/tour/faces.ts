import type { Page } from 'playwright-core';
import type { Face } from './stop';

/** Runs in the page before the app. It stands in the page, since routing requests would switch the cache off. */
function bendRequests() {
  type Bend = (key: string, value: unknown) => unknown;
  const copy = (value: unknown, bend: Bend) => JSON.parse(JSON.stringify(value), bend);

  /** What becomes of a row's texts and numbers, in each of its odd twins. */
  const oddities: ((value: string | number) => unknown)[] = [
    (value) => (typeof value === 'string' ? { odd: true } : value),
    (value) => (typeof value === 'string' ? 7 : value),
    () => null,
  ];
  /** Ids are the server's own: a twin has sound ones, so that it isn't dropped as a repeat. */
  const twinOf = (row: unknown, twin: number) =>
    copy(row, (key, value) => {
      if (typeof value !== 'string' && typeof value !== 'number') return value;
      if (!/^(_?|user_|room_)id$/.test(key)) return oddities[twin](value);
      return typeof value === 'string' ? `${value}${twin}` : value + (twin + 1) * 1e9;
    });

  const bends: Record<string, Bend | undefined> = {
    empty: (_key, value) => (Array.isArray(value) ? [] : value),
    odd(_key, value) {
      const row = Array.isArray(value) && value.find((entry) => entry && typeof entry === 'object');
      return row ? [null, ...oddities.map((_, twin) => twinOf(row, twin)), ...value] : value;
    },
  };

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    const face = localStorage.getItem('face');
    if (face === 'loading') return;
    if (face === 'failed') return void setTimeout(() => this.dispatchEvent(new ProgressEvent('error')), 20);
    const bend = bends[face ?? ''];
    if (bend) {
      Object.defineProperty(this, 'responseText', {
        get: () => JSON.stringify(JSON.parse(this.response, bend)),
      });
    }
    send.call(this, body);
  };
}

export const prepareFaces = (page: Page) => page.addInitScript(bendRequests);

/** From now on the app's requests end as this face needs it. */
export const putOnFace = (page: Page, face: Face) =>
  page.evaluate((name) => localStorage.setItem('face', name), face);
