import type { Device } from './device';
import { eventually, takeABreath } from './waiting';
import { worded } from './worded';

/** What the publishing form asks for at least. */
export async function fillActivityForm(device: Device, theme: string): Promise<void> {
  const { page } = device;
  await page.getByPlaceholder(worded('请输入活动房号')).fill('880023');
  await page.getByPlaceholder(worded('请输入活动主持人ID')).fill('100001');
  await page.getByPlaceholder(worded('请输入活动主题')).fill(theme);
  await page.getByPlaceholder(worded('请输入活动宣传语（简介）')).fill('带上一首歌，唱到月亮下班');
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

/** The home asks for the era of cultivation; its lobby counts on that. */
export async function waitForEra({ page, requests }: Device): Promise<void> {
  await eventually(async () =>
    expect((await requests()).map(({ query }) => query.action)).toContain('xx_lobby_user_info'),
  );
  await takeABreath(page);
}
