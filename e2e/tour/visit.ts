import type { Page, Request } from 'playwright-core';
import type { TabRow } from '../../src/core/routing/tabRoutes';
import type { Device, Start } from '../support/device';
import { putOnFace } from './faces';
import { findCoveredTexts } from './insets';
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

/** Takes the device to a stop, and answers what is wrong there. */
export async function visit(device: Device, stop: Stop, face: Face): Promise<string[]> {
  const { page } = device;
  const traffic = watchTraffic(page);
  const tab = 'tab' in stop ? tabs[stop.tab] : undefined;

  // A home opens with the app.
  const opensAtStart = tab?.name === 'Home' && !stop.before;
  const stored = { ...stop.stored, ...(opensAtStart && { face }) };
  await device.start({ ...stop, home: stop.home ?? tab?.home, stored });
  await traffic.rest(200);
  if (stop.before) {
    await stop.before(device);
    await traffic.rest(200);
  }
  await putOnFace(page, face);

  if (stop.reach) await stop.reach(device);
  else if (tab) await device.tab(tab.name);
  else if ('route' in stop && stop.route) await device.open(stop.route, stop.params);
  await stop.after?.(device);
  await traffic.rest(500);

  const unknown = (await device.requests()).filter((request) => request.unknown);
  return [
    // An odd row may be left out, but nothing around it.
    ...device.errors.filter((error) => face !== 'odd' || !error.startsWith('Error: Row not drawn')),
    ...traffic.lostPictures.map((address) => `a picture did not load: ${address}`),
    ...unknown.map(({ method, path }) => `the stand-in service doesn't know ${method} ${path}`),
    ...(await page.evaluate(findFlaws)),
    ...(face === 'full' ? await page.evaluate(findCoveredTexts) : []),
  ];
}

function watchTraffic(page: Page) {
  const open = new Set<Request>();
  let lastSign = Date.now();
  const traffic = {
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
  // Those of the visit before.
  for (const event of ['request', 'requestfinished', 'requestfailed', 'response'])
    page.removeAllListeners(event);
  const end = (request: Request) => {
    if (open.delete(request)) lastSign = Date.now();
  };
  page.on('request', (request) => {
    if (request.resourceType() !== 'media') open.add(request);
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
    if (!textContent || !parentElement?.matches('[class*="css-"], svg text')) continue;
    if (/undefined|null|NaN|\[object Object\]|^重新加载$/.test(textContent))
      flaws.push(`on screen: ${textContent}`);
    // A phone can't draw this: the app would end.
    if (!parentElement.closest('[dir="auto"], textarea, svg')) flaws.push(`outside a Text: "${textContent}"`);
  }
  // Android ends the app over a label that is no text.
  for (const view of document.querySelectorAll('[aria-label*="[object "]'))
    flaws.push(`a label is no text: ${view.outerHTML.slice(0, 100)}`);
  return flaws;
}
