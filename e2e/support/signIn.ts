import type { Page } from 'playwright-core';
import { takeABreath } from './waiting';

export const tabs = '[data-testid^="tab-"]';

/** From the login face to the tabs, with phone and password. */
export async function signInByPhone(page: Page, phone: string): Promise<void> {
  await sendPhoneLogin(page, phone);
  await page.waitForSelector(tabs);
}

/** `signInByPhone` to wherever the login leads. */
export async function sendPhoneLogin(page: Page, phone: string): Promise<void> {
  const agreement = page.getByRole('checkbox');
  await page.getByTestId('login-phone_login').waitFor();
  await takeABreath(page);
  if (!(await agreement.isChecked())) await agreement.click();
  await page.getByTestId('login-phone_login').click();
  await page.getByPlaceholder('请输入手机号').fill(phone);
  await page.getByPlaceholder('请输入密码').fill('hello123');
  await takeABreath(page);
  await page.getByText('登录', { exact: true }).click();
}

/** A new account is greeted by the page of its first tasks. */
export const closeTaskPage = (page: Page) =>
  page.frameLocator('iframe[src*="/new_user_guid"]').getByText('知道了').click();
