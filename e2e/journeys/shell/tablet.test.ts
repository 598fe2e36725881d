/*
 * Runs the app inside an iframe that fills a window of 768 by 1024, then measures where its views
 * lie. Both tests get the frame from the same helper and do everything in it, since locators on
 * the page itself do not look into an iframe.
 */
import type { Frame } from 'playwright-core';
import { describeJourneys } from '../../app';
import type { Device } from '../../support/device';
import { planets } from '../../support/planets';
import { restingBox } from '../../support/waiting';
import { worded } from '../../support/worded';

const tablet = { width: 768, height: 1024 };

async function startOnTablet({ start, page, address }: Device): Promise<Frame> {
  await start();
  // A wide page would show the app in a phone's frame. In any other frame it takes the room that there is.
  await page.goto(`${address}/__dev/trouble`);
  await page.setViewportSize(tablet);
  // Needs the page loaded above: the new content keeps that address, against which "/" resolves.
  await page.setContent(
    '<iframe src="/" style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0">',
  );
  // Index 0 is the main frame, so 1 is the iframe just set.
  const app = page.frames()[1]!;
  await app.waitForSelector('[data-testid^="tab-"]', { state: 'attached' });
  return app;
}

describeJourneys('a tablet', (test) => {
  test('shows the lowest buttons whole, with nothing over them', async (device) => {
    const app = await startOnTablet(device);
    for (const [route, role, name, opener] of [
      ['Avatar3D', 'button', '编辑形象'],
      ['RecommendFriends', 'button', '打招呼'],
      ['UniversePage', 'button', '申请入驻', planets.superReward],
      ['HigHomePage', 'menuitem', '已开始', '全部对局'],
    ] as const) {
      await app.evaluate((to) => window.standInApp.open(to), route);
      // A dispatched event skips the checks for visibility and cover that a real click makes.
      if (opener) await app.getByRole('button', { name: worded(opener) }).dispatchEvent('click');
      const button = app.getByRole(role, { name: worded(name) });
      const { y, height } = await restingBox(button);
      expect(y + height).toBeLessThanOrEqual(tablet.height);
      // A trial click runs those checks without clicking, so it fails if something covers the
      // button.
      await button.click({ trial: true });
    }
  });

  test('moves a swiped card out of the window before it goes', async (device) => {
    const app = await startOnTablet(device);
    await app.evaluate(() => window.standInApp.open('RecommendFriends'));
    const card = app.getByTestId('top-card');
    // Not awaited yet, since the observer has to watch before the tap starts the movement.
    const lastPlace = card.evaluate(
      (view) =>
        new Promise<number>((resolve) => {
          let right = 0;
          new MutationObserver(() => {
            // A removed view measures as zero, so the answer is the right edge noted at the last
            // change before.
            if (!view.isConnected) resolve(right);
            else right = view.getBoundingClientRect().right;
          }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
        }),
    );
    await card.getByRole('button', { name: '跳过' }).click();
    expect(await lastPlace).toBeLessThan(0);
  });
});
