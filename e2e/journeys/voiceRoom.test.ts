/*
 * Goes through the lists of the voice-room tab, whose names form the test ids by which rooms are
 * found. Scrolling and pulling are judged by the requests they cause, entering a room by the
 * message that reaches the host. Every test opens the tab through the same helper, which waits for
 * the first room, so the lists are filled before anything is tapped.
 */
import { describeJourneys } from '../app';
import type { Device } from '../support/device';
import { pullDown } from '../support/gestures';
import { causesRequest, scrollUntil, turnTo } from '../support/lists';
import { takeABreath } from '../support/waiting';

const roomsOf = ({ page }: Device, list: string) =>
  page.getByTestId(`rooms-${list}`).locator('[data-testid^="room-"]');

async function openTab(device: Device) {
  await device.start();
  await device.tab('VoiceRoomManager');
  await roomsOf(device, 'all').first().waitFor();
}

/**
 * Scrolls until the log holds a request for page 2 of this kind. Kinds can share a path, as scene
 * and hig do, so childType has to agree as well; left out, it matches only requests that carry
 * none.
 */
const pageOn = (device: Device, list: string, path: string, childType?: string) =>
  scrollUntil(device, `rooms-${list}`, async () =>
    (await device.requests(path)).some(({ query }) => query.page === '2' && query.childType === childType),
  );

describeJourneys('the voice-room tab', (test) => {
  test('picks a kind, pages on, goes back to the top and into a room', async (device) => {
    const { page, labelled, text, sentToHost } = device;
    await openTab(device);
    await labelled('全部类型').click();
    await page.getByTestId('kind-love').click();
    await roomsOf(device, 'love').first().waitFor();
    await pageOn(device, 'love', '/room/audioList', 'love');

    // The way back to the top also loads the first page anew, and keeps the chosen kind.
    const reload = await causesRequest(device, '/room/audioList', () =>
      page.getByLabel('回到顶部').last().click(),
    );
    expect(reload.query).toMatchObject({ page: '1', childType: 'love' });
    await roomsOf(device, 'love').first().click();
    await text('离开房间').waitFor();
    expect(await sentToHost('enterRoom')).toMatchObject({
      params: { room_type: 'audio', enter_room_from: '语音房列表' },
    });
  });

  test('pulls and pages the other lists; pushes change a KTV card', async (device) => {
    const { page, push } = device;
    await openTab(device);
    // Label of the tab, name of its list, path and kind; FM and KTV have no kind, as their paths
    // are their own.
    for (const [label, list, path, childType] of [
      ['FM', 'dataFmList', '/room/fmList'],
      ['主题房', 'dataSceneList', '/room/audioList', 'scene'],
      ['游戏房', 'hig', '/room/audioList', 'hig'],
      ['KTV', 'dataKtvList', '/room/ktvList'],
    ]) {
      await turnTo(device, label);
      await roomsOf(device, list).first().hover();
      // The pull comes before the paging, while the list still stands at its top.
      await causesRequest(device, path, () => pullDown(device));
      await pageOn(device, list, path, childType);
    }

    // Paging has left the list further down, and the card to watch is looked for from the top.
    await page.getByTestId('rooms-dataKtvList').evaluate((list) => list.scrollTo(0, 0));
    // Wraps a change in the envelope of a global socket message, for the same room each time. The
    // two updates then have to live side by side on one card.
    const update = (state: string, payload: object) =>
      push('ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET', {
        type: 'notify_server',
        payload: { type: 'rm_st_up', data: { state, roomId: '880002', payload } },
      });
    // The card turns large_chorus into the words 大合唱.
    await update('ktv_update', { ktv_curr_song: { info: '星河入梦', book_type: 'large_chorus' } });
    await update('mini_game_update', {
      status: 1,
      visible: true,
      higGame: { iconSmall: `${device.address}/img/game/DRAW.svg` },
    });
    const card = page.getByTestId('rooms-dataKtvList').getByTestId('room-880002');
    await card
      .getByText(/^星河入梦/)
      .first()
      .waitFor();
    await card.getByText('大合唱').waitFor();
    await card.locator('img[src$="DRAW.svg"]').first().waitFor();
  });

  test('finds a room by number, then creates an FM room with a password, behind a captcha', async (device) => {
    const { page, text, labelled, sentToHost } = device;
    await openTab(device);
    await turnTo(device, '推荐');
    await text('搜 索').click();
    await page.getByPlaceholder('请输入房间号').fill('880003');
    await takeABreath(page);
    await text('确定').click();
    // Leaving closes the room, so that the tab can be used for the second half.
    await text('离开房间').click();
    // Only the number was typed; the room's type was found out by the app.
    expect(await sentToHost('enterRoom')).toMatchObject({
      params: { room_id: '880003', room_type: 'fm', where: 'search' },
    });

    await takeABreath(page);
    await text('创 建').click();
    await text('FM房').click();
    await labelled('房间名称').fill('深夜读书会');
    // The switch brings up the field for the password.
    await page.getByRole('switch').click();
    await page.getByPlaceholder('请输入设置的密码').fill('2468');
    await takeABreath(page);
    await text('确定').click();
    // The room opens only after the check in this iframe is passed.
    await page.frameLocator('iframe[src*="verify_captcha"]').getByText('通过验证').click();
    await text('离开房间').waitFor();
    expect(await sentToHost('enterRoom')).toMatchObject({
      params: { room_password: '2468', room_type: 'fm' },
    });
    // The iframe has to be removed as well, not just covered by the room.
    expect(await page.locator('iframe[src*="verify_captcha"]').count()).toBe(0);
  });

  // Makes two tests from one body, as collected rooms stand in both lists.
  for (const [label, testId] of [
    ['推荐', 'recommended-rooms'],
    ['收藏', 'rooms-dataCollectList'],
  ]) {
    test(`gives a collected room a note and lets it go, on "${label}"`, async (device) => {
      const { page, text, labelled } = device;
      const list = page.getByTestId(testId);
      await openTab(device);
      await turnTo(device, label);
      await list.getByLabel('编辑').first().click();
      await text('设置备注名').click();
      // The spaces do not disturb the wait below, since a search by text ignores them at the ends.
      await labelled('备注名').fill(' 我的小窝 ');
      await text('修改').click();
      await list.getByText('我的小窝').waitFor();

      await list.getByLabel('编辑').first().click();
      await text('取消收藏').click();
      await text('操作成功').waitFor();
      // The note given before marks the room, so its absence shows that this very room has left
      // the list.
      await list.getByText('我的小窝').waitFor({ state: 'detached' });
    });
  }
});
