import type { Page } from 'playwright-core';

/** The app drops a tap that follows another one within a second. */
export const takeABreath = (page: Page) => page.waitForTimeout(1050);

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
