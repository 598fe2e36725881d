import { describeJourneys } from './app';

describeJourneys('start', (test) => {
  test('the app opens', async ({ page }) => {
    await page.waitForSelector('[data-testid="pending-Splash"]');
  });
});
