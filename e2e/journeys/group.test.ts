/*
 * Walks through the family screens as a user would: browsing the directory and its tabs, founding
 * a family, and applying to one that a number search turns up. The tests get a `device`, start the
 * app through it and then open a screen. From there taps alternate with waits, on visible text, on
 * recorded requests or on messages to the host, and the next tap relies on what the wait before it
 * has established.
 */
import { describeJourneys } from '../app';
import { pullDown, swipe } from '../support/gestures';
import { causesRequest, scrollUntil, turnTo } from '../support/lists';
import { choosePictures } from '../support/posts';
import { eventually, takeABreath } from '../support/waiting';

describeJourneys('families', (test) => {
  test('somebody looks through the directory and opens a family by its number', async (device) => {
    const { start, open, page, text, labelled, requests, arriveAt, sentToHost } = device;
    await start();
    await open('GroupList');
    await text('我的家族').waitFor();
    await text('全部').click();
    await text('收起').waitFor();
    await causesRequest(device, '/group/list/broadcast', () => pullDown(device));
    // The count includes requests sent before the scrolling, such as the one from the pull, so the
    // scrolling ends once a fourth has been recorded.
    await scrollUntil(
      device,
      'families-feed',
      async () => (await requests('/group/list/broadcast')).length > 3,
    );
    // The star list must not be fetched while its tab is still closed. This has to stand before
    // the turn to 明星, which may ask for it.
    expect(await requests('/star/group/datas')).toEqual([]);

    await turnTo(device, '明星');
    const second = text('月光骑士团分社');
    await second.waitFor();
    await swipe(device, [90, 340], 320);
    // The row may still be moving after the swipe, so its place is polled. The middle of a 375
    // pixel wide page is 187.5: a card at x 37.5 with a width of 300 hits it exactly.
    await eventually(async () => {
      const { x, width } = (await second.boundingBox())!;
      expect(Math.abs(x + width / 2 - 187.5)).toBeLessThan(2);
    });
    await page.getByTestId('podium-place').first().click();
    expect(await arriveAt('PersonalInfo')).toMatchObject({ userId: expect.any(String) });
    await page.evaluate(() => window.standInApp.back());

    await arriveAt('GroupList');
    await causesRequest(device, '/group/list/random', () => turnTo(device, '活跃'));
    await turnTo(device, '榜单');
    await page.frameLocator('iframe').last().getByRole('heading', { name: '家族周榜' }).waitFor();
    await page.getByPlaceholder('请输入家族ID').fill('20005');
    await labelled('搜索').click();
    await sentToHost('ACTION_SHOW_FAMILY_INFO');
    await text('家族主页').waitFor();
  });

  test('somebody without a family founds one', async (device) => {
    const { start, open, page, text, requests, arriveAt } = device;
    await start({ account: 'single' });
    await open('GroupList');
    await text('创建家族').click();
    await text('确定').click();
    await arriveAt('CreateGroup');
    await takeABreath(page);
    await text('上传家族图标').click();
    await choosePictures(device, '从相册选择', ['logo']);
    // The preview may be a blob or a JPEG data address. Waiting for it keeps the form from being
    // sent before there is a picture.
    await page.locator('img[src^="blob:"], img[src^="data:image/jpeg"]').last().waitFor();
    await page.getByPlaceholder('请输入2-16个字符').fill('周末茶话会');
    await page.getByPlaceholder('请输入2个汉字').fill('茶话');
    await page.getByPlaceholder('家族最多输入200个字符').fill('每个周末一起聊天');
    await takeABreath(page);
    // The directory that led here has the same words on it, so the last match in the document is
    // taken.
    await page.getByRole('button', { name: '创建家族' }).last().click();
    await arriveAt('BottomTabScreen');
    // Without a request `created` is undefined; the `?.` then lets the matcher fail instead of a
    // TypeError.
    const [created] = await requests('/group/create_v2');
    expect(created?.body).toMatchObject({ lc_id: expect.any(String), image: expect.any(String) });

    await open('GroupList');
    // The name has to be in the card marked 我的家族; finding it elsewhere in the directory would not
    // do.
    await page.getByTestId('family-card').filter({ hasText: '我的家族' }).getByText('周末茶话会').waitFor();
  });

  test('a number with several hits leads to a friend request and an application', async (device) => {
    const { start, open, page, text } = device;
    await start({ account: 'single' });
    await open('SearchView');
    await page.getByPlaceholder('房间号/用户ID/家族ID').fill('8888');
    await page.getByTestId('search-button').click();
    await causesRequest(device, '/friend/add', () => text('添加好友').click());
    await takeABreath(page);
    await text('申请加入').click();
    await page.getByPlaceholder('请输入10-100字的家族申请理由').fill('每天晚上都在线，想和大家一起玩');
    await text('确定').click();
    await text('等待审核').waitFor();
  });
});
