import { describeJourneys } from '../../app';
import { planets } from '../../support/planets';
import { restingBox } from '../../support/waiting';
import { worded } from '../../support/worded';

const tablet = { width: 768, height: 1024 };

describeJourneys('a tablet', (test) => {
  test('shows the lowest buttons whole, with nothing over them', async ({ start, page, address }) => {
    await start();
    // A wide page would show the app in a phone's frame. In any other frame it takes the room that there is.
    await page.goto(`${address}/__dev/trouble`);
    await page.setViewportSize(tablet);
    await page.setContent(
      '<iframe src="/" style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0">',
    );
    const app = page.frames()[1]!;
    await app.waitForSelector('[data-testid^="tab-"]', { state: 'attached' });

    for (const [route, name] of [
      ['Avatar3D', '编辑形象'],
      ['RecommendFriends', '打招呼'],
      ['UniversePage', '申请入驻'],
    ] as const) {
      await app.evaluate((to) => window.standInApp.open(to), route);
      if (route === 'UniversePage') await app.getByLabel(planets.superReward).dispatchEvent('click');
      const button = app.getByRole('button', { name: worded(name), exact: true });
      const { y, height } = await restingBox(button);
      expect(y + height).toBeLessThanOrEqual(tablet.height);
      await button.click({ trial: true });
    }
  });
});
