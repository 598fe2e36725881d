/*
 * Delays one request by five seconds and tries to disturb the app meanwhile. Positions are
 * measured before the request starts, and the clicks go to bare coordinates, because a click on a
 * locator would wait for whatever covers it to go away.
 */
import { describeJourneys } from '../../app';
import { tap, tapHeaderButton } from '../../support/gestures';

import { restingBox } from '../../support/waiting';
import { worded } from '../../support/worded';

describeJourneys('while the service takes its time', (test) => {
  test('a form takes no more text, since its answer will close it or empty it', async (device) => {
    const { start, open, page, trouble } = device;
    await start({ stored: { hasShowYoutubeRemmend: 'true' } });
    await trouble({ path: '/feed/post/add', delay: 5000 });
    await open('PushMoment');
    const field = page.getByPlaceholder(worded('这一刻的想法...'));
    await field.fill('今晚月亮很圆');
    const place = await restingBox(field);
    await tapHeaderButton(device);
    await page.getByTestId('loading-overlay').waitFor();
    // Lands inside the field's old box, so the typing would reach the field if the overlay let the
    // click through.
    await page.mouse.click(place.x + 20, place.y + 10);
    await page.keyboard.type('more');
    expect(await field.inputValue()).toBe('今晚月亮很圆');
    await field.waitFor({ state: 'detached' });
  });

  test('a dialog shows that its request runs, and nothing calls it off', async (device) => {
    const { start, open, page, text, trouble } = device;
    await start();
    await trouble({ path: '/pet/opt/give_up', delay: 5000 });
    await open('PetList');
    await tap(device, page.getByTestId('pet-200044').getByText('放生', { exact: true }));
    const cancel = await restingBox(text('取消'));
    await tap(device, page.getByRole('button', { name: '确定放生' }));
    await text('请求中...').waitFor();
    // One point lies on the former cancel button, the other near the window's corner.
    for (const [x, y] of [
      [cancel.x + 5, cancel.y + 5],
      [20, 20],
    ] as const)
      await page.mouse.click(x, y);
    // Gives a closing dialog time to vanish, yet stays well within the five seconds.
    await page.waitForTimeout(600);
    expect(await text('请求中...').isVisible()).toBe(true);
    await text(/后放生$/).waitFor();
    await text('请求中...').waitFor({ state: 'detached' });
  });
});
