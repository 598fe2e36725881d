/*
 * Opens the app and waits for the guest login button.
 */
import { describeJourneys } from './app';

describeJourneys('start', (test) => {
  test('the app opens', async ({ page }) => {
    await page.getByTestId('login-guest_login').waitFor();
  });
});
