import { describeJourneys } from '../app';
import { swipe, tap } from '../support/gestures';
import { scrollUntil, turnTo } from '../support/lists';
import { openPlanet, planets } from '../support/planets';
import { takeABreath } from '../support/waiting';

describeJourneys('the universe and the gift rank', (test) => {
  test('spins the sphere, explores and applies, reads on and answers two join requests', async (device) => {
    const { page, text, labelled, arriveAt, requests } = device;
    await device.start();
    await device.open('UniversePage');
    const badge = page.getByTestId('join-requests-entry');
    await badge.getByText('5').waitFor();

    await swipe(device, [110, 400], 270);
    expect(await requests('/galaxy/star')).toEqual([]);
    await openPlanet(device, planets.superReward);
    await tap(device, '探索宝藏');
    await tap(device, '确认');
    await text('已探索').waitFor();
    await tap(device, '申请入驻');
    await page.getByTestId('planet-panel').getByText('已申请').click({ force: true });
    await text(/日占领$/).click();
    expect(await badge.count()).toBe(0);
    await page.mouse.click(40, 200);

    await tap(device, '规则');
    expect(await arriveAt('HtmlView')).toMatchObject({ url: '/hl/app/universe_rule?hideBack=true' });
    await page.evaluate(() => window.standInApp.back());
    await tap(device, '星球历史');
    await scrollUntil(device, 'records-all', async () => (await requests('/galaxy/record_all')).length > 1);
    await turnTo(device, '我的占领记录');
    await scrollUntil(device, 'records-own', () =>
      page.getByTestId('records-own').getByText('- 没有更多数据了 -').isVisible(),
    );
    await labelled('返回').click();

    await tap(device, '入驻申请');
    await tap(device, '同意');
    await tap(device, '忽略');
    await page.getByTestId('join-requests').getByText('同意').nth(3).waitFor({ state: 'detached' });
    await badge.getByText('3').waitFor({ state: 'attached' });
  });

  test("swipes the gifts, changes the group and opens a gift's ranking", async (device) => {
    const { page, text, sentToHost } = device;
    await device.start();
    await device.open('GiftsRank');
    await text('幸福火箭之王').click({ trial: true });
    await swipe(device, [290, 430], 90);
    await text('2/5').waitFor();
    await text('甜蜜时光').click();
    await text('2/3').waitFor();
    await takeABreath(page);
    await text('玫瑰之王').click();
    expect(await sentToHost('ACTION_OPEN_WEBVIEW')).toMatchObject({
      params: { url: expect.stringContaining('gift_rank?group=group_2&gift_type=rose&'), needToken: true },
    });
  });
});
