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

    for (const [route, role, name, opener] of [
      ['Avatar3D', 'button', '编辑形象'],
      ['RecommendFriends', 'button', '打招呼'],
      ['UniversePage', 'button', '申请入驻', planets.superReward],
      ['HigHomePage', 'menuitem', '已开始', '全部对局'],
    ] as const) {
      await app.evaluate((to) => window.standInApp.open(to), route);
      if (opener) await app.getByRole('button', { name: worded(opener) }).dispatchEvent('click');
      const button = app.getByRole(role, { name: worded(name) });
      const { y, height } = await restingBox(button);
      expect(y + height).toBeLessThanOrEqual(tablet.height);
      await button.click({ trial: true });
    }
  });
});
