import type { Page, Request, Route } from 'playwright-core';
import type { TabRow } from '../../src/utils/tabRoutes';
import type { Device, Start } from '../support/device';
import type { Face, Stop } from './stop';

const tabs: Record<TabRow['component'], { name: TabRow['name']; home?: Start['home'] }> = {
  Home: { name: 'Home', home: 'classic' },
  HomeV2: { name: 'Home', home: 'tabbed' },
  HomeMenu: { name: 'Home', home: 'menu' },
  HomeGame: { name: 'HomeGame', home: 'tabbed' },
  Square: { name: 'Square' },
  VoiceRoomManager: { name: 'VoiceRoomManager' },
  MainMessage: { name: 'MainMessage' },
  Me: { name: 'Me' },
};

export const tabComponents = Object.keys(tabs);

const withoutRows = (value: unknown): unknown => {
  if (Array.isArray(value)) return [];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, withoutRows(inner)]));
};

const answers: Record<Exclude<Face, 'full'>, (route: Route) => Promise<void>> = {
  empty: async (route) => route.fulfill({ json: withoutRows(await (await route.fetch()).json()) }),
  loading: async () => {},
  failed: (route) => route.abort(),
};

const isApiCall = (request: Request) => request.resourceType() === 'xhr';

/** Takes the device to a stop, and answers what is wrong there. */
export async function visit(device: Device, stop: Stop, face: Face): Promise<string[]> {
  const { page } = device;
  const traffic = watchTraffic(page);
  const tab = 'tab' in stop ? tabs[stop.tab] : undefined;
  const putOnFace = async () => {
    if (face === 'full') return;
    traffic.ignoreApiCalls = face === 'loading';
    await page.route('**/*', (route) =>
      // The page may have closed meanwhile.
      (isApiCall(route.request()) ? answers[face](route) : route.continue()).catch(() => {}),
    );
  };

  // A home opens with the app.
  const opensAtStart = tab?.name === 'Home' && !stop.before;
  if (opensAtStart) await putOnFace();
  await device.start({ ...stop, home: stop.home ?? tab?.home });
  await traffic.rest(200);
  if (stop.before) {
    await stop.before(device);
    await traffic.rest(200);
  }
  if (!opensAtStart) await putOnFace();

  if (stop.reach) await stop.reach(device);
  else if (tab) await device.tab(tab.name);
  else if ('route' in stop && stop.route) await device.open(stop.route, stop.params);
  await stop.after?.(device);
  await traffic.rest(500);

  const unknown = (await device.requests()).filter((request) => request.unknown);
  return [
    ...device.errors,
    ...traffic.lostPictures.map((address) => `a picture did not load: ${address}`),
    ...unknown.map(({ method, path }) => `the stand-in service doesn't know ${method} ${path}`),
    ...(await page.evaluate(findFlaws)),
  ];
}

function watchTraffic(page: Page) {
  const open = new Set<Request>();
  let lastSign = Date.now();
  const traffic = {
    ignoreApiCalls: false,
    lostPictures: [] as string[],
    /** Waits until nothing has been asked or answered for so long, and the page has drawn. */
    async rest(quiet: number) {
      lastSign = Date.now();
      const limit = Date.now() + 6000;
      do {
        await page.waitForTimeout(50);
        await page.evaluate(() => new Promise(requestAnimationFrame));
      } while (Date.now() < limit && (open.size > 0 || Date.now() - lastSign < quiet));
    },
  };
  const end = (request: Request) => {
    if (open.delete(request)) lastSign = Date.now();
  };
  page.on('request', (request) => {
    if (request.resourceType() === 'media' || (traffic.ignoreApiCalls && isApiCall(request))) return;
    open.add(request);
  });
  page.on('requestfinished', end);
  page.on('requestfailed', (request) => {
    end(request);
    const isCancelled = request.failure()?.errorText === 'net::ERR_ABORTED';
    if (request.resourceType() === 'image' && !isCancelled) traffic.lostPictures.push(request.url());
  });
  page.on('response', (response) => {
    const isPicture = response.headers()['content-type']?.startsWith('image/');
    if (response.request().resourceType() === 'image' && !isPicture)
      traffic.lostPictures.push(response.url());
  });
  return traffic;
}

/** Runs in the page. */
function findFlaws(): string[] {
  const flaws: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { parentElement, textContent } = texts.currentNode;
    if (!textContent || !parentElement?.matches('[class*="css-"]')) continue;
    if (/undefined|NaN|\[object Object\]|^重新加载$/.test(textContent))
      flaws.push(`on screen: ${textContent}`);
    // A phone can't draw this: the app would end.
    if (!parentElement.closest('[dir="auto"], textarea')) flaws.push(`outside a Text: "${textContent}"`);
  }
  return flaws;
}
