/*
 * Goes through the ways into the app: as a tourist, with a newly made account, and by phone. The
 * login buttons depend on the agreement box, so it is ticked before a login is expected to work.
 * Success is mostly read from the tab bar appearing. The phone journey meets its obstacles in a
 * fixed order, and each has to be cleared before the next one shows.
 */
import type { Page } from 'playwright-core';
import { describeJourneys } from '../../app';
import { drawPattern } from '../../support/gestures';
import { tabs } from '../../support/signIn';
import { takeABreath } from '../../support/waiting';

const agree = (page: Page) => page.getByRole('checkbox').click();

describeJourneys('login', (test) => {
  test('somebody new looks around as a tourist, and still does after a restart', async ({
    address,
    page,
  }) => {
    await page.goto(address);
    // Tapped without the agreement on purpose: this must bring up the reminder, and the same
    // button works after the box is ticked.
    await page.getByTestId('login-guest_login').click();
    await page.getByText('请先勾选同意后再进行登录').waitFor();
    await agree(page);
    await takeABreath(page);
    await page.getByTestId('login-guest_login').click();
    await page.waitForSelector(tabs);
    // The tab bar has to return without another login, so the tourist's session must outlive the
    // page.
    await page.reload();
    await page.waitForSelector(tabs);
  });

  test('the password made for a new account is on its card again after a look at changing it', async ({
    address,
    page,
    text,
  }) => {
    await page.goto(address);
    await agree(page);
    await takeABreath(page);
    await page.getByTestId('login-facebook_login').click();
    await page.getByText('同意', { exact: true }).click();
    await text('立即进入').waitFor();
    await takeABreath(page);
    await text('立即进入').click();
    const password = page.getByText(/^vu\d+$/);
    await password.waitFor();
    // Kept as text, since `password` is only a locator and looks the element up anew at each use.
    const made = await password.innerText();
    // To copy it, it can be marked.
    await password.dblclick({ position: { x: 10, y: 10 } });
    expect(await page.evaluate(() => String(getSelection()))).toBe(made);
    await takeABreath(page);
    await text('修改密码').click();
    await page.getByPlaceholder('请再次输入密码').waitFor();
    // The card has to be gone before going back. Otherwise the last comparison could read the old
    // card and prove nothing.
    await password.waitFor({ state: 'detached' });
    await takeABreath(page);
    await page.getByTestId('id_button_pageheader_back').last().click();
    await text('保存到相册').waitFor();
    expect(await password.innerText()).toBe(made);
  });

  test('a phone login takes a wrong password, a captcha and a gesture password', async ({
    address,
    page,
    trouble,
  }) => {
    await page.goto(address);
    await page.getByTestId('login-phone_login').waitFor();
    await agree(page);
    await page.getByTestId('login-phone_login').click();
    await page.getByPlaceholder('请输入手机号').fill('912000004');
    await page.getByPlaceholder('请输入密码').click();
    // Differs from the right password, hello123, in its last digit alone.
    await page.keyboard.type('hello124');
    await takeABreath(page);
    await page.getByText('登录', { exact: true }).click();
    await page.getByText('账号或密码错误').waitFor();

    await page.getByPlaceholder('请输入密码').fill('hello123');
    const data = { captchaId: 'stand-in', mode: 1, engine: '' };
    // Answers a single login with the demand for a captcha. The login after it gets the ordinary
    // answer, so passing the captcha can lead on to the gesture password.
    await trouble({ path: '/account/login_v2', code: 5302, data, times: 1 });
    await takeABreath(page);
    await page.getByText('登录', { exact: true }).click();
    await page.getByText('通过验证').click();

    await page.getByText('请输入手势密码').waitFor();
    // The first wrong pattern must leave four tries. The right one is then drawn on the same
    // screen, without starting over.
    await drawPattern(page, '036');
    await page.getByText('手势密码错误，你还可以输入4次').waitFor();
    await drawPattern(page, '0124678');
    await page.waitForSelector(tabs);
  });
});
