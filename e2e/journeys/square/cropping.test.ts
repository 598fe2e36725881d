/*
 * Checks a crop by colour: the photo is a ramp in which each place has its own red and green, so
 * two sampled points tell which part of it a picture shows. The test pinches and drags the photo,
 * samples a screenshot of the frame, and later samples the uploaded cover in the same way. The two
 * sets of numbers have to agree, which needs the screenshot taken before the crop is ended.
 */
import type { Page } from 'playwright-core';
import { describeJourneys } from '../../app';
import { drag, swipe, tapBack } from '../../support/gestures';
import { asked } from '../../support/lists';
import { choosePictures, endCrop } from '../../support/posts';
import { restingBox, takeABreath } from '../../support/waiting';

/** A photo whose red tells how far right a point lies, and whose green how far down. */
async function drawRamp(page: Page): Promise<Buffer> {
  // The value of the block is its last expression, the data URL. The divisors spread the photo
  // over one byte: 1199 / 4.71 and 1599 / 6.28 both give about 254.6.
  const address = await page.evaluate<string>(`{
    const canvas = Object.assign(document.createElement('canvas'), { width: 1200, height: 1600 });
    const pixels = new ImageData(1200, 1600);
    for (let i = 0; i < 1200 * 1600; i++) pixels.data.set([(i % 1200) / 4.71, i / 1200 / 6.28, 128, 255], i * 4);
    canvas.getContext('2d').putImageData(pixels, 0, 0);
    canvas.toDataURL();
  }`);
  return Buffer.from(address.split(',')[1] ?? '', 'base64');
}

/** Red and green near the upper left corner, then near the lower right one. */
const cornersOf = (page: Page, picture: Buffer) =>
  page.evaluate<number[]>(`(async () => {
    const image = Object.assign(new Image(), { src: 'data:image;base64,${picture.toString('base64')}' });
    await image.decode();
    const pen = new OffscreenCanvas(100, 100).getContext('2d');
    pen.drawImage(image, 0, 0, 100, 100);
    return [5, 95].flatMap((at) => [...pen.getImageData(at, at, 1, 1).data.slice(0, 2)]);
  })()`);

/**
 * Sends raw touch events through the DevTools protocol. The fingers keep their ids 0 and 1 and go
 * from 60 to 240 pixels apart, four times the distance, around a fixed centre.
 */
async function spreadFingers(page: Page, x: number, y: number): Promise<void> {
  const touch = await page.context().newCDPSession(page);
  const fingers = (gap: number) => [-gap, gap].map((aside, id) => ({ x: x + aside, y, id }));
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(30) });
  for (let gap = 35; gap <= 120; gap += 5)
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(gap) });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

describeJourneys('cropping', (test) => {
  test('the saved cover is what stood in the frame, and a cancel saves nothing', async (device) => {
    const { start, open, page, text, labelled } = device;
    await start();
    await open('UpdateCoverImage', { feedType: null, use_sys: true, defaultBgImgs: '', userBgImgs: '' });
    await labelled('自定义封面').click();
    await choosePictures(device, '从相册选择', ['square/film']);
    await endCrop(device, '取消');
    await takeABreath(page);
    // After the cancelled crop the system cover is still the chosen one.
    await page.getByRole('radio', { name: '系统封面', checked: true }).waitFor();

    const buffer = await drawRamp(page);
    await labelled('自定义封面').click();
    // Waits for the chooser before the tap that opens it, or the event could be missed.
    const chooser = page.waitForEvent('filechooser');
    await text('从相册选择').click();
    await (await chooser).setFiles({ name: 'ramp.png', mimeType: 'image/png', buffer });
    const frame = await restingBox(page.getByTestId('crop-frame'));
    expect(frame.width / frame.height).toBeCloseTo(750 / 334, 1);
    const [x, y] = [frame.x + frame.width / 2, frame.y + frame.height / 2];
    await spreadFingers(page, x, y);
    await takeABreath(page);
    await swipe(device, [x + 160, y], x - 160);
    await drag(device, [
      [x, y],
      [x - 100, y + 200],
    ]);
    await takeABreath(page);
    const framed = await cornersOf(page, await page.screenshot({ clip: frame }));
    const [left = 0, top = 0, right = 0, bottom = 0] = framed;
    // Zoomed in, and moved to the upper right of the photo.
    expect(right - left).toBeLessThan(150);
    // Samples centred on the photo would add up to about 255, so more means right of the middle
    // and, for green, less means above it.
    expect(left + right).toBeGreaterThan(275);
    expect(top + bottom).toBeLessThan(235);

    await endCrop(device);
    await page.getByRole('radio', { name: '自定义封面', checked: true }).waitFor();
    await tapBack(device);
    const saved = await asked(device, '/feed/post/update_bg_img');
    const cover = await cornersOf(page, await (await page.request.get(String(saved?.body.url))).body());
    // Four levels of red are about 4 × 4.71 = 19 of the photo's 1200 pixels.
    for (const [index, value] of cover.entries())
      expect(Math.abs(value - (framed[index] ?? 0))).toBeLessThan(4);
  });
});
