import { describeJourneys } from '../app';
import { drawPattern, tap, tapBack } from '../support/gestures';
import { followLink } from '../support/host';
import { causesRequest, turnTo } from '../support/lists';
import { takeABreath } from '../support/waiting';

describeJourneys('settings', (test) => {
  test('somebody switches the colours, cleans the cache and signs out', async (device) => {
    const { start, open, page, text, sentToHost } = device;
    await start();
    await open('Setting');
    await tap(device, 'APP主题颜色');
    await text('浅色').waitFor();
    await tap(device, '黑名单');
    await text('完成').click();
    await tap(device, '清理缓存');
    await text('清理').click();
    await sentToHost('ACTION_CLEAR_NATIVE_CACHE');
    await tap(device, '退出登录');
    await page.getByTestId('login-phone_login').waitFor();
  });

  test('a theme and another home are there at once, and after a restart', async (device) => {
    const { start, open, page, text, labelled, arriveAt } = device;
    const tabs = () =>
      page.locator('[data-testid^="tab-"]').evaluateAll((all) => all.map((tab) => tab.textContent));
    await start({ stored: { ON_FINISH_GUIDE_STYLE: { finished: true } } });
    const before = await tabs();
    await open('Setting');
    await tap(device, '首页版本与主题设置');
    await text('春日').click();
    await text('装扮').click();
    await turnTo(device, '首页');
    await text('vu怀旧版').click();
    await text('确定').click();
    await page.getByRole('button', { name: /vu怀旧版/, disabled: true }).waitFor();
    await tapBack(device);
    await arriveAt('Setting');
    await tapBack(device);
    await arriveAt('BottomTabScreen');
    const after = await tabs();
    expect(after).not.toEqual(before);

    await page.reload();
    await page.waitForSelector('[data-testid^="tab-"]');
    expect((await tabs()).length).toBe(after.length);
    await followLink(device, 'AppTheme');
    await text('一键卸下').click();
    await labelled('使用中').waitFor({ state: 'hidden' });
    await followLink(device, 'AppHomeStyle');
    await page.getByRole('button', { name: /vu怀旧版/, disabled: true }).waitFor();
  });

  test('privacy and place stay as they were saved', async (device) => {
    const { start, open, page, text, labelled, arriveAt } = device;
    const option = (row: string, name: string, checked?: boolean) =>
      page.getByTestId(`privacy-${row}`).last().getByRole('radio', { name, exact: true, checked });
    await start();
    await open('SettingPrivacy');
    await option('roomLocation', '隐藏').click();
    await text('说明').click();
    await text('隐藏后，当送给“小狼人”的幸福火箭时').waitFor();
    await turnTo(device, '房间设置');
    await option('switch_room', '关闭').click();
    await tapBack(device);
    await causesRequest(device, '/user/info', () => text('保存更改').click());
    await arriveAt('BottomTabScreen');

    await open('SearchLocation', { from: 'profile' });
    await page.getByPlaceholder('搜索地理位置').fill('高雄');
    await labelled('搜索').click();
    await text('台湾 高雄市 左营区').click();
    await page.getByPlaceholder('输入你的详细位置').fill(' 莲池潭 ');
    await text('左营区·莲池潭').waitFor();
    await text('保存').click();
    await arriveAt('BottomTabScreen');

    await open('SettingPrivacy');
    await option('roomLocation', '隐藏', true).waitFor();
    await turnTo(device, '房间设置');
    await option('switch_room', '关闭', true).waitFor();
  });

  test('an account gets a password, a mail and a gesture, which is changed, forgotten and switched off', async (device) => {
    const { start, open, page, text, labelled, arriveAt } = device;
    const draw = async (pattern: string) => {
      await takeABreath(page);
      await drawPattern(page, pattern);
    };
    await start({ account: 'single' });
    await open('SecurityCenter');
    await text('修改密码').click();
    await page.getByPlaceholder('请输入密码').fill('garden42');
    await page.getByPlaceholder('请再次输入密码').fill('garden42');
    await tap(device, '确定');
    await arriveAt('SecurityCenter');
    await text('登录信息').click();
    await text('3/30').waitFor();
    await tapBack(device);
    await text('绑定').click();
    await text('完成绑定').click();
    await text('邮箱（100009@example.com）').waitFor();

    await page.getByRole('switch').click();
    await draw('0124');
    await draw('0124');
    await text('信任设备（1/5）').waitFor();
    await text('browser').click({ delay: 900 });
    await text('确定').click();
    await text('添加当前设备为信任设备').click();
    await tap(device, '确定');
    await text('信任设备（1/5）').waitFor();

    await text('修改手势密码').click();
    await draw('0124');
    await arriveAt('SetGesturePassword');
    await draw('6785');
    await draw('6785');
    await arriveAt('SecurityCenter');

    await page.getByRole('switch').click();
    for (const left of [4, 3, 2, 1, 0]) {
      await draw('0124');
      await text(`手势密码错误，你还可以输入${left}次`).waitFor();
    }
    await labelled('登录密码').fill('garden42');
    await text('确定').click();
    await arriveAt('SecurityCenter');
    await page.getByRole('switch', { checked: false }).waitFor();
  });

  test("a tester redeems a code and finds the developer's tools", async (device) => {
    const { start, open, page, text, labelled, address, arriveAt, sentToHost } = device;
    await start();
    await open('About');
    await text('官方Line').click();
    await text('官方Facebook Page').click();
    await labelled('应用图标').click();
    await text('开发者模式').click();
    await page.getByPlaceholder('输入操作密码').fill('standinx12345678');
    await text('确定').click();
    await text('点击选择地址>>>>>>>>>>>').click();
    await text('http://127.0.0.1:8203').click();
    await text('保存').click();
    expect(await sentToHost('updateRequestUrl')).toContain('http://127.0.0.1:8203');
    await page.getByPlaceholder('输入h5活动地址链接').fill(`${address}/aggrement`);
    await text('打开测试').click();
    expect(await arriveAt('HtmlView')).toMatchObject({ needToken: true });
    await page.evaluate(() => window.standInApp.back());
    await text('进入RN测试页面').click();
    await text('下载测试启动图').click();
    await text(/下载完成\s+成功150 失败0/).waitFor();
    await text('立即清理一次启动图缓存').click();
    await text(/删 10 个/).waitFor();
    await text('清理所有启动图缓存').click();
    await text('启动图缓存：0个 / 0KB').waitFor();

    await followLink(device, 'GiftPackage');
    await labelled('输入激活码').fill('VU2026');
    await text('确认').click();
    await text('x88').waitFor();
  });
});
