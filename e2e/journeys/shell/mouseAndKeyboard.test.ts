import type { Locator, Page } from 'playwright-core';
import { describeJourneys } from '../../app';
import { drag } from '../../support/gestures';
import { closeTaskPage, tabs } from '../../support/signIn';
import { feedOf, findPost } from '../../support/square';
import { eventually, restingBox, takeABreath } from '../../support/waiting';

const marked = (page: Page) => page.evaluate(() => String(getSelection()));
const placeOf = async (view: Locator) => (await restingBox(view)).x;

/** From the view's middle. */
async function dragAside(page: Page, view: Locator, distance: number): Promise<void> {
  const { x, y, width, height } = await restingBox(view);
  const [middle, level] = [x + width / 2, y + height / 2];
  await drag({ page }, [
    [middle, level],
    [middle + distance, level],
  ]);
}

describeJourneys('mouse and keyboard', (test) => {
  test('Tab leads from the phone to the password, and Enter signs in, also with earlier phones', async ({
    address,
    page,
  }) => {
    await page.goto(address);
    await page.evaluate(() =>
      localStorage.setItem('LOGIN_PHONE_HISTORY', JSON.stringify([{ id: '912000002' }])),
    );
    await page.reload();
    await page.getByRole('checkbox').click();
    await takeABreath(page);
    await page.getByTestId('login-phone_login').click();
    await page.getByLabel('历史记录').waitFor();
    await page.getByPlaceholder('请输入手机号').click();
    await page.keyboard.press('ControlOrMeta+a');
    await page.keyboard.type('912000001');
    await page.keyboard.press('Tab');
    await page.keyboard.type('hello123');
    await takeABreath(page);
    await page.keyboard.press('Enter');
    await page.waitForSelector(tabs);
  });

  test('Tab leads from the ID of a family to the button that looks it up', async ({ page, start, open }) => {
    await start();
    await open('GroupList');
    await page.getByRole('button', { name: '搜索' }).locator('..').locator('input').fill('20005');
    const lookup = page.waitForRequest(/find\/gid\/20005/);
    await takeABreath(page);
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await lookup;
  });

  test('Tab leads to the next page, but does not pull it over the one in front', async (device) => {
    const { page, start, text } = device;
    await start();
    const title = text('游戏中心');
    const place = await placeOf(title);
    const hasFocus = () => text('桌球').evaluate((game) => game.closest('button') === document.activeElement);
    while (!(await hasFocus())) await page.keyboard.press('Tab');
    await takeABreath(page);
    expect(await placeOf(title)).toBe(place);
  });

  test('Tab leaves a page of tasks below the window, where it waits', async ({ page, start, open }) => {
    await start({ account: 'new' });
    await closeTaskPage(page);
    await takeABreath(page);
    await open('SearchSubject');
    await page.getByPlaceholder('搜索话题').click();
    for (let step = 0; step < 3; step += 1) {
      await page.keyboard.press('Tab');
      expect(await page.evaluate(() => scrollY)).toBe(0);
    }
  });

  test('a drag turns the tab from a text without marking it, and moves a row instead of its tab', async (device) => {
    const { page, start, tab } = device;
    await start();
    await tab('Square');
    const post = await findPost(device, '写给一年前的自己');
    await dragAside(page, post.getByText('写给一年前的自己'), -150);
    expect(await marked(page)).toBe('');
    await eventually(async () => expect(await placeOf(post)).toBe(-375));

    const person = page.getByTestId('id_text_square_recommend_follow_name').nth(1);
    const place = await placeOf(person);
    await dragAside(page, person, -150);
    expect(await placeOf(person)).toBe(place - 150);
    expect(await page.evaluate(() => window.standInApp.routes().length)).toBe(1);
  });

  test('a tap beside a field ends the typing there, and what it holds can still be marked', async ({
    page,
    start,
    open,
  }) => {
    await start();
    await open('SearchSubject');
    const field = page.getByPlaceholder('搜索话题');
    await takeABreath(page);
    await page.keyboard.type('夜宵');
    await field.press('ControlOrMeta+a');
    await page.keyboard.type('晚霞');
    await page.mouse.click(180, 700);
    await page.keyboard.type('x');
    expect(await field.inputValue()).toBe('晚霞');
  });

  test('a copied link is known once it is pasted, where the browser would ask before', async ({
    page,
    text,
    start,
    open,
  }) => {
    await page.context().clearPermissions();
    await start();
    await open('PushMoment');
    await text('【提示】').click();
    const field = page.locator('textarea').last();
    await field.fill('https://youtu.be/abcdefghijk');
    await field.press('ControlOrMeta+a');
    await field.press('ControlOrMeta+x');
    const lookup = page.waitForRequest(/oembed.*abcdefghijk/);
    await field.press('ControlOrMeta+v');
    await lookup;
  });

  test('neither a list nor a web page gives up width to a scroll bar', async (device) => {
    const { page, start, tab, open } = device;
    await page.setViewportSize({ width: 375, height: 400 });
    await start();
    await tab('Square');
    await feedOf(device).getByTestId('post').first().waitFor();
    const measure = (view: HTMLElement) => [view.scrollHeight > view.clientHeight, view.clientWidth];
    expect(await feedOf(device).evaluate(measure)).toEqual([true, 375]);

    await open('UserAgreement');
    const agreement = page.frameLocator('iframe').locator('html');
    await agreement.getByText('用户协议').first().waitFor();
    expect(await agreement.evaluate(measure)).toEqual([true, 375]);
  });

  test('a wide page shows the whole phone, however small its window becomes', async ({ address, page }) => {
    await page.setViewportSize({ width: 1200, height: 900 });
    await page.goto(address);
    const phone = page.locator('iframe');
    const boxes = [];
    for (const [width, height] of [
      [1200, 500],
      [350, 700],
      [1200, 900],
    ]) {
      await page.setViewportSize({ width, height });
      const box = await restingBox(phone);
      boxes.push(box);
      expect(Math.min(box.x, box.y, width - box.x - box.width, height - box.y - box.height)).toBeGreaterThan(
        0,
      );
    }
    expect(boxes[2]).toMatchObject({ width: 375, height: 812 });
  });
});
