import { describeJourneys } from '../../app';
import { turnTo } from '../../support/lists';
import { takeABreath } from '../../support/waiting';

describeJourneys('late answers', (test) => {
  test('whoever goes on from a slow search or a web page is left where they are', async (device) => {
    const { page, start, open, labelled, trouble, arriveAt } = device;
    const routes = () => page.evaluate(() => window.standInApp.routes().map(({ name }) => name));
    await start();
    await open('GroupList');
    await turnTo(device, '榜单');
    await page.getByPlaceholder('请输入家族ID').fill('20005');
    await trouble({ path: '/group/find/gid/*', delay: 2000 });
    const answer = page.waitForResponse(/find\/gid/);
    await labelled('搜索').click();
    await open('Setting');
    await answer;
    await takeABreath(page);
    const asked = await page.evaluate(() => window.standInHost.log.map(({ name }) => name));
    expect(asked).not.toContain('ACTION_SHOW_FAMILY_INFO');

    await open('HtmlView', { url: '/hl/app/messages' });
    const close = page.frameLocator('iframe').last().getByText('关闭', { exact: true });
    await close.evaluate((button: HTMLElement) => void setTimeout(() => button.click(), 1500));
    await open('About');
    await page.waitForFunction(() => !window.standInApp.routes().some(({ name }) => name === 'HtmlView'));
    await arriveAt('About');
    expect(await routes()).toEqual(['BottomTabScreen', 'GroupList', 'Setting', 'About']);
  });
});
