import type { Page } from 'playwright-core';
import type { Face } from './stop';

/** Runs in the page before the app. It stands in the page, since routing requests would switch the cache off. */
function bendRequests() {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    const face = localStorage.getItem('face');
    if (face === 'loading') return;
    if (face === 'failed') return void setTimeout(() => this.dispatchEvent(new ProgressEvent('error')), 20);
    if (face === 'empty') {
      const withoutRows = (_key: string, value: unknown) => (Array.isArray(value) ? [] : value);
      Object.defineProperty(this, 'responseText', {
        get: () => JSON.stringify(JSON.parse(this.response, withoutRows)),
      });
    }
    send.call(this, body);
  };
}

export const prepareFaces = (page: Page) => page.addInitScript(bendRequests);

/** From now on the app's requests end as this face needs it. */
export const putOnFace = (page: Page, face: Face) =>
  page.evaluate((name) => localStorage.setItem('face', name), face);
