import { describeJourneys } from '../app';
import { pullDown } from '../support/gestures';
import { leaveRoom } from '../support/host';
import { causesRequest, scrollUntil, turnTo } from '../support/lists';
import { eventually, takeABreath } from '../support/waiting';

describeJourneys('fun games', (test) => {
  test('a player starts a game, trains in another and enters a listed room', async (device) => {
    const { start, open, page, text, requests } = device;
    await start();
    await open('HigHomePage');

    const filterTop = (await text('全部对局').boundingBox())?.y ?? 0;
    await text('全部对局').click();
    // The menu grows out of its button.
    expect((await text('已开始').boundingBox())?.y).toBeGreaterThan(filterTop - 20);
    await page.getByTestId('menu-mask').click({ position: { x: 5, y: 5 } });

    await text('消消乐').click();
    expect(await leaveRoom(device)).toMatchObject({
      room_password: '',
      room_type: 'hig',
      entry_from: 'new_list',
    });
    for (const step of ['更多游戏 >', '欢乐赛车', '训练场']) await text(step).click();
    await leaveRoom(device);
    expect(await requests('/room/hig/start_sud_train')).toMatchObject([{ body: { game_type: 'RACE' } }]);

    const barSticks = async () => (await text('推荐').boundingBox())!.y < 90;
    await scrollUntil(device, 'hig-rooms-allHig', barSticks);
    await turnTo(device, '桌球');
    await page.getByTestId('hig-rooms-ZHUOQIU2').locator('[data-testid^="hig-room-"]').first().waitFor();
    expect(await barSticks()).toBe(true);
    await text('全部对局').click();
    await text('已开始').click();
    // The unfiltered list may ask for its next page at the same time.
    await eventually(async () =>
      expect(await requests('/room/higList')).toContainEqual(
        expect.objectContaining({
          query: expect.objectContaining({ gameType: 'ZHUOQIU2', isGaming: 'true', page: '1' }),
        }),
      ),
    );
    await page.getByTestId('menu-mask').waitFor({ state: 'detached' });
    const list = page.getByTestId('hig-rooms-ZHUOQIU2');
    await list.evaluate((element) => {
      element.scrollTop = 0;
    });
    await page.waitForFunction(
      () => document.querySelector('[data-testid="hall-banner"]')!.getBoundingClientRect().top > 40,
    );
    await causesRequest(device, '/room/higList', () => pullDown(device, 560));
    await scrollUntil(device, 'hig-rooms-ZHUOQIU2', () => list.getByText('- 没有更多数据了 -').isVisible());
    await list.locator('[data-testid^="hig-room-"]').last().click();
    expect(await leaveRoom(device)).toMatchObject({ room_password: '', entry_from: 'new_list' });
  });

  test('a newcomer to the championship reads the rules, buys a ticket and lands in the match', async (device) => {
    const { start, open, arriveAt, page, text, requests } = device;
    await start({ account: 'single' });
    await open('HigHomePage');
    await page.getByTestId('pool-banner').filter({ visible: true }).last().click();
    await arriveAt('Championship');
    await takeABreath(page);
    for (const step of ['赏金挑战赛', '我知道了', '购买1张券']) await text(step).click();
    await text('离开房间').waitFor();
    expect(await requests('/championships/buyTickets')).toHaveLength(1);
    expect(await requests('/room/hig/sud_match_start')).toHaveLength(1);
  });
});
