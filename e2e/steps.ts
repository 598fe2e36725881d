import type { Locator, Page } from 'playwright-core';
import type { Device } from './support/device';

/** The app drops a tap that follows another one within a second. */
export const takeABreath = (page: Page) => page.waitForTimeout(1050);

/** A tap, after the time in which the app drops a second one. */
export async function tap({ page, text }: Device, target: string | RegExp | Locator): Promise<void> {
  await takeABreath(page);
  await (typeof target === 'string' || 'exec' in target ? text(target) : target).click();
}

/** Taps the back button of the topmost page. */
export const tapBack = (device: Device) =>
  tap(device, device.page.getByTestId('id_button_pageheader_back').filter({ visible: true }).last());

export const tabs = '[data-testid^="tab-"]';

/** From the login face to the tabs, with phone and password. */
export async function signInByPhone(page: Page, phone: string): Promise<void> {
  const agreement = page.getByRole('checkbox');
  await page.getByTestId('login-phone_login').waitFor();
  await takeABreath(page);
  if (!(await agreement.isChecked())) await agreement.click();
  await page.getByTestId('login-phone_login').click();
  await page.getByPlaceholder('请输入手机号').fill(phone);
  await page.getByPlaceholder('请输入密码').fill('hello123');
  await takeABreath(page);
  await page.getByText('登录', { exact: true }).click();
  await page.waitForSelector(tabs);
}

/** A new account is greeted by the page of its first tasks. */
export const closeTaskPage = (page: Page) =>
  page.frameLocator('iframe[src*="/new_user_guid"]').getByText('知道了').click();

/** Moves the pointer over the pattern pad, from point to point. */
export async function drawPattern(page: Page, pattern: string) {
  const pad = (await page.getByTestId('gesture-pad').boundingBox())!;
  const at = (point: number): [number, number] => [
    pad.x + (pad.width / 3) * ((point % 3) + 0.5),
    pad.y + (pad.height / 3) * (Math.floor(point / 3) + 0.5),
  ];
  const [first, ...others] = [...pattern].map(Number);
  await page.mouse.move(...at(first!));
  await page.mouse.down();
  for (const point of others) await page.mouse.move(...at(point), { steps: 5 });
  await page.mouse.up();
}
