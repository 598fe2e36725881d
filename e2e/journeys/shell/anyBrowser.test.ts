import { describeJourneys } from '../../app';
import { scrollUntil } from '../../support/lists';
import { choosePictures, endCrop } from '../../support/posts';
import { feedOf, withServerTabs } from '../../support/square';

describeJourneys('any browser', (test) => {
  test('a list goes on while a busy computer has no idle moment', async (device) => {
    // The browser then calls only what has a limit.
    await device.page.addInitScript(() => {
      window.requestIdleCallback = (work, { timeout } = {}) =>
        timeout ? window.setTimeout(work, timeout, { didTimeout: true, timeRemaining: () => 0 }) : 0;
    });
    await device.start(withServerTabs);
    await device.tab('Square');
    const posts = feedOf(device).getByTestId('post');
    await scrollUntil(device, 'square-newest', async () => (await posts.count()) > 10);
  });

  test('a picture is chosen where a late click opens no file field, as in Safari', async (device) => {
    const { page, start, open, labelled } = device;
    await page.addInitScript(() => {
      const { dispatchEvent } = EventTarget.prototype;
      EventTarget.prototype.dispatchEvent = function (event) {
        const isDropped = event.type === 'click' && this instanceof HTMLInputElement && this.type === 'file';
        return isDropped || dispatchEvent.call(this, event);
      };
    });
    await start();
    await open('UpdateCoverImage', { feedType: null, use_sys: true, defaultBgImgs: '', userBgImgs: '' });
    await labelled('自定义封面').click();
    await choosePictures(device, '从相册选择', ['square/film']);
    await endCrop(device, '取消');
  });
});
