import type { Locator } from 'playwright-core';
import type { Device } from './device';

/** With the mouse, from a point near the view's upper middle. */
export async function dragBy({ page }: Device, view: Locator, dx: number, dy: number): Promise<void> {
  await view.hover();
  const { x, y, width, height } = (await view.boundingBox())!;
  const from = { x: x + width / 2, y: y + Math.min(height / 2, 70) };
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + dx, from.y + dy, { steps: 8 });
  await page.mouse.up();
}

/** What the publishing form asks for at least. */
export async function fillActivityForm(device: Device, theme: string): Promise<void> {
  const { page } = device;
  await page.getByPlaceholder('请输入活动房号').fill('880023');
  await page.getByPlaceholder('请输入活动主持人ID').fill('100001');
  await page.getByPlaceholder('请输入活动主题').fill(theme);
  await page.getByPlaceholder('请输入活动宣传语（简介）').fill('带上一首歌，唱到月亮下班');
  await chooseStartTime(device);
}

/** For the first row without one: first the day, then the time of day. */
export async function chooseStartTime({ text }: Device): Promise<void> {
  await text('请输入活动日期').click();
  await text('确定').click();
  await text('选择时间').waitFor();
  await text('确定').click();
  await text('选择时间').waitFor({ state: 'hidden' });
}
