import type { Page } from 'playwright-core';
import { describeJourneys } from '../../app';
import { signInByPhone, tabs } from '../../support/signIn';
import { eventually, takeABreath } from '../../support/waiting';

/** The number on the message tab, 0 when it shows none. */
async function unread(page: Page): Promise<number> {
  const label = await page.getByTestId('tab-MainMessage').innerText();
  return Number(label.replace(/\D/g, ''));
}

const expectUnread = (page: Page, count: number) =>
  eventually(async () => expect(await unread(page)).toBe(count));

/** What a home adds to that number. Without them it counts what the device alone knows. */
const countedByService = [
  '/chat_system/*',
  '/friend/requestList',
  '/group/member/require_count_by_admin_v2',
  '/activity/operator',
];

/** A chat message, as the host reports it. */
const receive = (page: Page, text: string) =>
  page.evaluate((message) => {
    const sender = { USER_ID: 'hua', USER_NAME: '阿花', USER_ICON: '', USER_SEX: 2 };
    const record = { MSG_TYPE: 'SINGLE', CONVERSATION_ID: 'hua', ...sender, CHAT_MESSAGE: message };
    window.standInHost.emit('EVENT_CHAT', record);
  }, text);

/** Has the host speak as soon as the app's code is there, long before its screens are. */
const speakEarly = (page: Page) =>
  page.addInitScript(() => {
    let host: Window['standInHost'];
    Object.defineProperty(window, 'standInHost', {
      get: () => host,
      set(given: typeof host) {
        host = given;
        host.push('app_goto', { url: 'https://app.test/share?action=openRNPage&pageName=Setting' });
        host.push('ACTION_OPEN_RN_HTML', { url: `${location.origin}/__dev/trouble` });
      },
    });
  });

describeJourneys('session', (test) => {
  test('what the host asks for while the app starts is open when the tabs have come', async ({
    page,
    start,
    arriveAt,
  }) => {
    await speakEarly(page);
    await start({ stored: { LAUNCHER_CONFIG: { show_at: 1500 } } });
    await arriveAt('Setting');
    const routes = await page.evaluate(() => window.standInApp.routes().map(({ name }) => name));
    expect(routes).toEqual(['BottomTabScreen', 'HtmlView', 'Setting']);
  });

  test('messages outlast a restart; after an expired sign-in the next user finds nothing of them', async ({
    address,
    page,
    trouble,
  }) => {
    // Each request is refused until the user answers: a late one of the page before must not use the refusal up.
    const expireSignIn = () => trouble({ path: '/config/home', code: 1004, message: '登录已过期' });
    const signInAgain = async () => {
      await page.getByText('去登录').click();
      await trouble({ path: '/config/home' });
    };
    for (const path of countedByService) await trouble({ path, code: 1000, data: {} });
    await page.goto(address);
    await signInByPhone(page, '912000001');
    await page.getByText('一起游戏吧').first().waitFor();
    const before = await unread(page);
    await receive(page, '在吗？');
    await receive(page, '来玩一局');
    await expectUnread(page, before + 2);

    await expireSignIn();
    // A browser's database is kept a moment after a change.
    await takeABreath(page);
    await page.reload();
    await page.waitForSelector(tabs);
    await page.getByText('登录已过期').waitFor();
    await expectUnread(page, before + 2);

    await takeABreath(page);
    await signInAgain();
    await page.getByText('选择其他登录方式').click();
    await signInByPhone(page, '912000003');
    await expectUnread(page, 0);

    // Signed in again, the first user has what the service knows; the two messages were on the device alone.
    await expireSignIn();
    await page.reload();
    await takeABreath(page);
    await signInAgain();
    await page.getByText('选择其他登录方式').click();
    await signInByPhone(page, '912000001');
    await expectUnread(page, before);
  });
});
