/*
 * Plays through the lobby: entering a recommended room, being matched, creating a room, and
 * leaving a broken exam page. Each entry ends in leaving the room, which also hands back the
 * parameters it was entered with, and brings the lobby back for the next step.
 */
import { describeJourneys } from '../app';
import { leaveRoom } from '../support/host';
import { takeABreath } from '../support/waiting';

describeJourneys('zuvovere', (test) => {
  test('a player enters a recommended room, is matched after the video guide and creates a room', async (device) => {
    const { start, open, page, text, labelled, requests } = device;
    const recommendLoads = async () => (await requests('/room/high/recommendList')).length;
    await start();
    await open('ZuvovereHome');

    const card = page.locator('[data-testid^="recommendHouseItem-"]').nth(5);
    await card.scrollIntoViewIfNeeded();
    // Waits until the tab has come to rest within 20 pixels of the window's top, so that the card
    // no longer moves.
    await page.waitForFunction(() =>
      [...document.querySelectorAll('[role=tab]')].some(
        (tab) => tab.textContent === '观 战' && tab.getBoundingClientRect().top < 20,
      ),
    );
    // Counted after the scrolling, which may load pages of its own.
    const loadsBefore = await recommendLoads();
    await card.click();
    // Set up before the room is left, since leaving is what loads the first page again.
    const reloaded = page.waitForResponse(/recommendList\?page=1/);
    expect(await leaveRoom(device)).toMatchObject({ room_password: '', enter_room_from: 'vu推荐' });
    await reloaded;
    expect(await recommendLoads()).toBeGreaterThan(loadsBefore);

    await text('快速游戏').click();
    await labelled('6人猎人局').click();
    // Chosen so that the second match below starts without the video.
    await text('不再弹出该视频').click();
    await text('跳过引导').click();
    expect(await leaveRoom(device)).toMatchObject({ room_id: '', room_type: 'pre_simple_new' });
    await takeABreath(page);
    await labelled('6人猎人局').click();
    await leaveRoom(device);

    // Back to the top, from where the button for creating a room is reached.
    await page.getByTestId('lobby-quick-game').evaluate((list) => {
      list.scrollTop = 0;
    });
    await text('创建').click();
    await labelled('设置游戏模式').click();
    await page.getByRole('menuitem', { name: '竞技场' }).click();
    await labelled('设置游戏玩法').click();
    await page.getByRole('menuitem', { name: '12人白痴局' }).click();
    await page.getByRole('switch').click();
    await page.getByPlaceholder('设置密码（4位数字）').fill('2468');
    await takeABreath(page);
    await page.getByRole('dialog').getByText('创建', { exact: true }).click();
    // The two menus end up in room_type and child_type: 竞技场 as high_king, 白痴局 as idiot.
    expect(await leaveRoom(device)).toMatchObject({
      room_password: '2468',
      room_type: 'high_king',
      child_type: 'idiot',
    });
  });

  test('an exam whose page answers with an error can be left', async (device) => {
    const { start, open, page, text, labelled, trouble } = device;
    await start({
      account: 'tourist',
      stored: { NOT_FIRST_TIME_INSTALLATION: { isFirst: false }, SIGNED_ON_DEVICE_ID: 'x' },
    });
    await trouble({ path: '/wolf/new_user/answer', status: 502, raw: 'Bad Gateway' });
    await open('ZuvovereHome');
    // The entry may be a text or a label, and the first is taken because a click needs a single
    // match.
    await text('新手点我').or(labelled('新手点我')).first().click();
    await page.getByTestId('web-page-error').getByText('关闭').click();
    // This tap succeeds only if closing the error has uncovered the lobby.
    await text('快速游戏').click();
  });
});
