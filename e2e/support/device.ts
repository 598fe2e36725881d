import { type Browser, chromium, type Page } from 'playwright-core';
import type { LogEntry } from '../../dev/host/log';
import type { StandInApp } from '../../dev/web/standInApp';
import type { RouteName } from '../../src/core/routing/routes';
import type { TabRow } from '../../src/core/routing/tabRoutes';
import type { Service } from './service';
import { patience } from './waiting';
import { locale, worded } from './worded';

declare global {
  interface Window {
    standInApp: StandInApp;
    standInHost: {
      log: LogEntry[];
      insets: { top: number; bottom: number };
      emit(event: string, payload: unknown): void;
      push(action: string, params?: unknown): void;
    };
  }
}

export const launchBrowser = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium',
    // People see scroll bars, so the tests do.
    ignoreDefaultArgs: ['--hide-scrollbars'],
    // Without UTF-8 it finds no picture in a folder with a Chinese name.
    env: { ...process.env, LC_ALL: 'C.UTF-8' },
    // A page lives for seconds: optimising its code took a fifth of all the time.
    args: ['--disable-gpu', '--js-flags=--liftoff-only --no-maglev --no-turbofan'],
  });

const phones = { ordinary: '912000001', new: '912000002', heavy: '912000003', single: '912000009' };
const homeStyles = { classic: 'appStyleV1', tabbed: 'appStyleV2', menu: 'appStyleV3' };
const tourist = {
  id: 'tourist',
  uid: 0,
  name: '游客1',
  sex: 1,
  isTourist: true,
  token: { access_token: '0'.repeat(40) },
  game: { level: 0, experience: 0, win: 0, lose: 0 },
};

export interface Start {
  /** "ordinary" when left out */
  account?: keyof typeof phones | 'tourist';
  /** The service's choice when left out. */
  home?: keyof typeof homeStyles;
  /** What earlier runs left on the device, by storage key. */
  stored?: Record<string, unknown>;
}

export interface Screen {
  width?: number;
  scale?: number;
  /** With the insets of a notch and a home indicator. */
  hasNotch?: boolean;
}

export type Device = Awaited<ReturnType<typeof openDevice>>;

/** A fresh phone with nothing on it, and the ways to steer the app on it. */
export async function openDevice(browser: Browser, service: Service, screen: Screen = {}) {
  const { width = 375, scale = 2, hasNotch = false } = screen;
  const context = await browser.newContext({
    viewport: { width, height: width < 375 ? 568 : 812 },
    deviceScaleFactor: scale,
    hasTouch: true,
    locale,
    permissions: ['clipboard-read', 'clipboard-write'],
  });
  context.setDefaultTimeout(patience());
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack?.slice(0, 600) ?? String(error)));

  return {
    page,
    errors,
    address: service.address,
    trouble: service.trouble,
    configure: service.configure,
    endTrouble: service.endTrouble,
    requests: service.requests,
    close: () => context.close(),
    /** Ends the app and empties the device. A page that is used again starts the app in half the time. */
    async wipe() {
      context.setDefaultTimeout(patience());
      await page.goto(`${service.address}/__dev/trouble`);
      const session = await context.newCDPSession(page);
      await session.send('Storage.clearDataForOrigin', {
        origin: service.address,
        storageTypes: 'local_storage,indexeddb',
      });
      await session.detach();
      await page.evaluate(() => navigator.clipboard.writeText('').catch(() => {}));
      await service.reset();
      errors.length = 0;
    },
    /** Starts the app as somebody who signed in before, and waits for the tabs. */
    async start(start: Start = {}) {
      await storeSignIn(page, service, start);
      await page.goto(hasNotch ? `${service.address}/?notch` : service.address);
      await page.waitForSelector('[data-testid^="tab-"]', { state: 'attached' });
    },
    open: (name: RouteName, params?: object) =>
      page.evaluate(([to, given]) => window.standInApp.open(to, given), [name, params] as const),
    tab: (name: TabRow['name']) => page.evaluate((to) => window.standInApp.tab(to), name),
    /** Waits until this route is on top, and answers its parameters. */
    async arriveAt(name: RouteName) {
      await page.waitForFunction((top) => window.standInApp.routes().at(-1)?.name === top, name);
      return page.evaluate(() => window.standInApp.routes().at(-1)?.params);
    },
    /** What shows with this text; covered screens stay in the page, unseen. */
    text: (text: string | RegExp) =>
      page.getByText(worded(text), { exact: true }).filter({ visible: true }).first(),
    /** What shows with this accessibility label. */
    labelled: (label: string | RegExp) =>
      page.getByLabel(worded(label), { exact: true }).filter({ visible: true }).first(),
    /** A message of the host to the app. */
    push: (action: string, params?: object) =>
      page.evaluate(([name, given]) => window.standInHost.push(name, given), [action, params] as const),
    /** Waits until the app has sent the host this message or call, and answers the latest. */
    async sentToHost(name: string) {
      await page.waitForFunction((wanted) => window.standInHost.log.some((e) => e.name === wanted), name);
      return page.evaluate((wanted) => window.standInHost.log.findLast((e) => e.name === wanted)?.data, name);
    },
  };
}

async function storeSignIn(page: Page, service: Service, { account = 'ordinary', home, stored }: Start) {
  const user =
    account === 'tourist'
      ? { ...tourist, image: `${service.address}/default_avatar/1.png` }
      : await service.ask('POST', '/account/login_v2', { phone: phones[account], password: 'hello123' });
  const entries = {
    userInfo: user,
    LAUNCHER_CONFIG: { show_at: 1 },
    ...(home && { APP_UI_STYLE: { style: homeStyles[home] } }),
    ...stored,
  };
  // An address of the same origin that runs nothing.
  await page.goto(`${service.address}/__dev/trouble`);
  await page.evaluate((given) => {
    for (const [key, value] of Object.entries(given))
      localStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
  }, entries);
}
