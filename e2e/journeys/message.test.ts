/*
 * Exercises the messages tab and its neighbours: chats, notices, friends, friend requests and the
 * older pages that links open. Many taps lead to a page of the host, so the tests read the message
 * sent there and close that page before going on. Actions are confirmed twice where possible, by
 * the request or host message they cause and by what the lists show afterwards. Later steps in a
 * test often build on what earlier ones have deleted, read or accepted.
 */
import { describeJourneys } from '../app';
import type { Device } from '../support/device';
import { pullDown, tapBack, tapHeaderButton } from '../support/gestures';
import { closeHostPage } from '../support/host';
import { causesRequest, scrollUntil, turnTo } from '../support/lists';
import { takeABreath } from '../support/waiting';

/**
 * Keeps the button down for 700 milliseconds between press and release, which makes a click a long
 * press.
 */
const HOLD = { delay: 700 };

/**
 * Starts the app as well, so it belongs at the beginning of a test. After a reload the tests go to
 * the tab by hand instead.
 */
async function openTab(device: Device, title: '好友' | '消息') {
  await device.start();
  await device.tab('MainMessage');
  await turnTo(device, title);
}

/**
 * Opens the menu behind 更多 and picks an entry, which has to be unique on the page while the menu
 * is open.
 */
async function choose({ labelled, text }: Device, entry: string) {
  await labelled('更多').click();
  await text(entry).click();
}

/** From a page of the host. */
async function comeBack(device: Device) {
  await closeHostPage(device);
  await takeABreath(device.page);
}

describeJourneys('the messages tab', (test) => {
  test('opens a chat, both family rows and a notice, deletes a chat and reads all', async (device) => {
    const { page, text, arriveAt, sentToHost } = device;
    await openTab(device, '消息');
    // The request is kept because its `crowd_id` must be the conversation that the host is then
    // told to open.
    const cleared = await causesRequest(device, '/chat_system/crowd/clear_single_unread', () =>
      text('猫咪派出所小群').click(),
    );
    expect(await sentToHost('ACTION_START_CHAT')).toMatchObject({
      params: { conversation_id: cleared.body.crowd_id },
    });
    await comeBack(device);
    await text(/^族长：/).click();
    await comeBack(device);
    await causesRequest(device, '/group/member/require_count_readed_by_admin', () =>
      text('家族申请').click(),
    );
    await comeBack(device);

    // A plain click would open the chat; the long press brings up the question that is confirmed
    // next.
    await text('云上人家小群').click(HOLD);
    await text('确定').click();
    await sentToHost('ACTION_REMOVE_CONVERSATION_IDS');
    await text('云上人家小群').waitFor({ state: 'hidden' });

    // The notice may be below the visible part of the list, so the list is scrolled until it
    // shows.
    await scrollUntil(device, 'conversations', () => text('点赞').isVisible());
    await text('点赞').click();
    await arriveAt('SquareMessageLike');
    await tapBack(device);
    await choose(device, '全部已读');
    await sentToHost('ACTION_MESSAGES_READ');
    // Only the five birthdays stay unread.
    await page
      .getByRole('tab')
      .locator('..')
      .filter({ hasText: /^消息5$/ })
      .first()
      .waitFor();
  });

  test('prompts that were answered stay away after a restart; the QR code is saved', async (device) => {
    const { page, text, labelled } = device;
    // An empty answer stands for a user without a family, which brings up the family reminder that
    // is closed below.
    await device.trouble({ path: '/user/group/info', code: 1000, data: {} });
    await device.start({ stored: { standInNotifications: 'off' } });
    await device.tab('MainMessage');
    await text('以后再说').click();
    await turnTo(device, '消息');
    // The two reminders are closed one after the other, and the confirmation belongs to the
    // second.
    await labelled('关闭推送提醒').click();
    await labelled('关闭家族提醒').click();
    await text('确定').click();
    await takeABreath(page);
    await text('用户反馈').click();
    await text('微信').click();
    await text('长按图片保存二维码').click(HOLD);
    await text('保存成功').waitFor();

    await page.reload();
    await page.getByTestId('tab-MainMessage').click();
    await turnTo(device, '消息');
    // `count` looks once and does not wait. Without this pause, prompts that show up a little late
    // would go unnoticed.
    await takeABreath(page);
    expect(await page.getByText(/以后再说|打开推送|您还没有家族消息/).count()).toBe(0);
  });

  test('follows a friend into a room, invites, starts a group chat and finds a friend by number', async (device) => {
    const { page, text, arriveAt, sentToHost } = device;
    await openTab(device, '好友');
    await page.getByTestId('friend-row').first().hover();
    await causesRequest(device, '/friend/all_status', () => pullDown(device));
    await text(/^语音_/).click();
    // The message has to say that the room was entered by following a friend, not just that it was
    // entered.
    expect(await sentToHost('enterRoom')).toMatchObject({
      params: { where: 'friend', enter_room_from: '好友跟房' },
    });
    await comeBack(device);
    await choose(device, '发起群聊');
    await comeBack(device);

    await text('搜索昵称/备注/ID').click();
    await page.getByPlaceholder('搜索好友昵称/备注/ID').fill('100050');
    // The friends tab uses the same id for its rows and may still be in the document, so hidden
    // rows are left out and the last visible one is taken. The position keeps the click on the
    // left part of the row.
    await page
      .getByTestId('friend-row')
      .filter({ visible: true })
      .last()
      .click({ position: { x: 120, y: 20 } });
    expect(await arriveAt('PersonalInfo')).toMatchObject({ userInfo: { uid: '100050' } });

    // Leaves the search and the profile behind at once. `openTab` would start the app a second
    // time, so the tab is chosen by hand.
    await page.reload();
    await page.getByTestId('tab-MainMessage').click();
    await turnTo(device, '好友');
    await text('分享邀请').click();
    // The button in the dialog has the same words as the one that opened it.
    await page.getByRole('dialog').getByText('分享邀请').click();
    await sentToHost('ACTION_NATIVE_SHARE');
  });

  test('answers requests one by one and in batch; the new friends are listed', async (device) => {
    const { page, text } = device;
    const batch = async (entry: string, path: string) => {
      await tapHeaderButton(device);
      await text(entry).click();
      // Takes the last two requests, counted from the end, so that the ones at the top, answered
      // singly before, are not picked.
      for (const place of [-1, -2]) await page.getByRole('checkbox').nth(place).click();
      await takeABreath(page);
      await text('确定').click();
      // The first 确定 only opens the question; the one in the dialog sends the request, so that is
      // the click passed on here.
      const { body } = await causesRequest(device, path, () =>
        page.getByRole('dialog').getByText('确定').click(),
      );
      // The numbers travel as one string: "7,9" splits into two parts, one for each ticked box.
      expect(String(body.friend_ids).split(',')).toHaveLength(2);
      // The boxes must be gone before the next batch, which would otherwise count its places among
      // the old ones.
      await page.getByRole('checkbox').first().waitFor({ state: 'hidden' });
    };
    await openTab(device, '好友');
    await page.getByTestId('friend-row').first().waitFor();
    await text('新朋友').click();
    // The name is read before the request is accepted, because the sentence it is cut from is gone
    // after that.
    const name = (await text(/请求加你为好友$/).innerText()).replace('请求加你为好友', '');
    await text('同意').click();
    await text('已添加').waitFor();
    await causesRequest(device, '/friend/reject', () => text('拒绝').click());
    await batch('批量清除', '/friend/rejects');
    await batch('批量添加', '/friend/accepts');
    // One accepted singly and two in the batch make three. The rejected ones must not be counted.
    expect(await page.getByText('已添加').count()).toBe(3);

    await tapBack(device);
    // The new friend may stand anywhere in the contacts, so the list is scrolled until the exact
    // name turns up.
    await scrollUntil(
      device,
      'contacts',
      async () => (await page.getByTestId('contacts').getByText(name, { exact: true }).count()) > 0,
    );
  });

  test('deletes two friends, then a single and a group chat', async (device) => {
    const { page, text, arriveAt } = device;
    // Serves friends and chats alike, since the open tab decides what 批量删除 lists. It ends on the
    // tab screen, ready for another round.
    const remove = async (names: string[]) => {
      await choose(device, '批量删除');
      for (const name of names) await page.getByRole('checkbox').getByText(name, { exact: true }).click();
      await text('删除').click();
      await page.getByRole('dialog').getByText('删除', { exact: true }).click();
      await text('删除成功').waitFor();
      await arriveAt('BottomTabScreen');
    };
    await openTab(device, '好友');
    await page.getByTestId('friend-row').first().waitFor();
    await remove(['北极圈松鼠', '走神的小岛']);
    // The success message alone would not show that the rows are gone, so the text of the list is
    // searched for both names.
    expect(await page.getByTestId('contacts').innerText()).not.toMatch(/北极圈松鼠|走神的小岛/);

    await turnTo(device, '消息');
    await text('云上人家小群').waitFor();
    await remove(['走神的小熊', '云上人家小群']);
    expect(await page.getByTestId('conversations').innerText()).not.toMatch(/走神的小熊|云上人家小群/);
  });

  test('the pages that only links open load at a pull, delete and read all', async (device) => {
    const { page, text, open, sentToHost } = device;
    await device.start();
    await open('Message');
    await text('用户反馈').waitFor();
    await pullDown(device);
    await text('云上人家小群').click(HOLD);
    await text('确定').click();
    await text('云上人家小群').waitFor({ state: 'hidden' });
    await tapBack(device);

    // Another page with a list of its own, so deleting, pulling and reading are tried here again.
    await open('MessagePage');
    await text('猫咪派出所小群').click(HOLD);
    await text('确定').click();
    await text('猫咪派出所小群').waitFor({ state: 'hidden' });
    await causesRequest(device, '/chat_system/group/group_info', () => pullDown(device));
    await choose(device, '全部已读');
    await sentToHost('ACTION_MESSAGES_READ');
    // The pattern allows nothing after the name, so a number of unread messages left on the tab
    // would fail it.
    await page
      .getByRole('tab')
      .filter({ hasText: /^消息$/ })
      .filter({ visible: true })
      .last()
      .waitFor();
  });
});
