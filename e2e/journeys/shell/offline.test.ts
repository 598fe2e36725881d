import type { Page } from 'playwright-core';
import { describeJourneys } from '../../app';
import { eventually, takeABreath } from '../../support/waiting';

/** What is of no use any more: the picture of this very start, and telemetry's settings. */
const passing = /^\/(launch\/|api\/perf\/|get_show_web_push)/;

/** Keeps the service's answers and pictures from the page until `reconnect`. */
async function cutOff(page: Page) {
  const missed = new Set<string>();
  const asked: string[] = [];
  let isOffline = true;
  const ofService = ({ pathname }: URL) => !/^\/(assets|__dev)\//.test(pathname) && !passing.test(pathname);
  await page.route(ofService, (route) => {
    const request = route.request();
    if (!['xhr', 'image'].includes(request.resourceType())) return route.fallback();
    if (!isOffline) asked.push(request.url());
    if (!isOffline) return route.fallback();
    missed.add(request.url());
    return route.abort('internetdisconnected');
  });
  return {
    asked,
    missing: () => [...missed].filter((url) => !asked.includes(url)),
    async reconnect() {
      await page.context().setOffline(true);
      isOffline = false;
      await page.context().setOffline(false);
    },
  };
}

describeJourneys('offline', (test) => {
  test('a start without a network gets all that it lacks once the network is there, without a touch', async ({
    page,
    start,
    tab,
    text,
  }) => {
    const { asked, missing, reconnect } = await cutOff(page);
    await start({ home: 'classic' });
    await takeABreath(page);
    await tab('Square');
    await text('加载失败，请稍后再试').waitFor();
    expect(missing().length).toBeGreaterThan(30);

    await reconnect();
    await text('加载失败，请稍后再试').waitFor({ state: 'hidden' });
    await eventually(async () => expect(missing()).toEqual([]));
    const counts = new Map<string, number>();
    for (const url of asked) counts.set(url, (counts.get(url) ?? 0) + 1);
    expect([...counts].filter(([, count]) => count > 2)).toEqual([]);
  });
});
