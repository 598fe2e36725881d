/*
 * Uses the square through its feeds: acting on a post, opening a profile from a badge, and loading
 * pages. Each test starts with the same server-given tabs and looks posts up by their text, within
 * which the buttons are then searched. Numbers such as the likes belong to the sample data, so a
 * change there has to be followed here.
 */
import { describeJourneys } from '../../app';
import { tapBack } from '../../support/gestures';
import { scrollUntil } from '../../support/lists';
import { feedOf, findPost, turnTo, withServerTabs } from '../../support/square';
import { restingBox, takeABreath } from '../../support/waiting';

describeJourneys('square', (test) => {
  test('a reader likes a post, follows its author, comments, gives a gift and keeps it', async (device) => {
    const { page, text } = device;
    await device.start(withServerTabs);
    await device.tab('Square');
    const post = await findPost(device, '写给一年前的自己');

    // Labels match in part unless told otherwise, and 取消点赞 contains this one.
    await post.getByLabel('点赞', { exact: true }).click();
    // The label and the count are awaited together, so a button that turns without counting fails.
    await post.getByLabel('取消点赞').filter({ hasText: '131' }).waitFor();
    await post.getByLabel('关注').click();
    // The button goes away once the author is followed, which the visit to the 关注 feed below
    // relies on.
    await post.getByLabel('关注').waitFor({ state: 'detached' });
    await post.getByText('... 全部').click();
    await post.getByText('收起').waitFor();

    await post.getByLabel('评论').click();
    await post.getByText('评论', { exact: true }).click();
    await page.getByPlaceholder(/^评论/).fill('写得真好');
    await text('发送').click();
    await post.getByText('写得真好').waitFor();
    await post.getByLabel('评论').filter({ hasText: '6' }).waitFor();

    await post.getByLabel('送礼').click();
    await text('赠送').click();
    await page.getByTestId('sent-gift').waitFor();
    await post.getByLabel('送礼').getByText('3', { exact: true }).waitFor();

    await post.getByLabel('更多操作').click();
    await text('收藏').click();
    await text('收藏成功').waitFor();

    await turnTo(device, '关注');
    // The same post now comes from another feed and has to carry the like given in the first.
    const followed = await findPost(device, '写给一年前的自己', 'follow');
    await followed.getByLabel('取消点赞').waitFor();
  });

  test("a tap on the badge of an avatar opens the person's profile", async (device) => {
    const { page } = device;
    await device.start(withServerTabs);
    await device.tab('Square');
    for (const [text, badge] of [
      ['报名开始啦', 'influencer'],
      ['在一起一千天啦', 'ic_female'],
    ] as const) {
      const post = await findPost(device, text);
      // The badge is found by a part of its image's address. The click goes to its centre as a
      // bare point, so it reaches whatever lies on top there, as a finger would.
      const { x, y, width, height } = await restingBox(post.locator(`img[src*="${badge}"]`));
      await takeABreath(page);
      await page.mouse.click(x + width / 2, y + height / 2);
      await device.arriveAt('PersonalInfo');
      // Back to the tabs, where the next round looks for its post.
      await tapBack(device);
      await device.arriveAt('BottomTabScreen');
    }
  });

  test('an untouched tab asks for its first page, and no other', async (device) => {
    const { page, requests } = device;
    await device.start(withServerTabs);
    await device.tab('Square');
    await page.getByTestId('post').first().waitFor();
    // An unwanted request for a further page would come without any touch, so it gets two seconds
    // to show up.
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 2000)));
    // This parameter picks the requests for feeds out of the whole log; a second page or another
    // feed would add a path to the list.
    const pages = (await requests()).filter(({ query }) => query.comment_sort_type);
    expect(pages.map(({ path }) => path)).toEqual(['/feed/list/public']);
  });

  test('a failed page is asked for again from the footer, and the list is read to its end', async (device) => {
    const { page, text } = device;
    await device.start(withServerTabs);
    await device.tab('Square');
    await turnTo(device, '树洞');
    const feed = feedOf(device, 'treeHole');
    await feed.getByTestId('post').first().waitFor();
    const scrollTo = (footer: string) =>
      scrollUntil(device, 'square-treeHole', () => feed.getByText(footer).isVisible());

    // Set only after the first posts are there, so that the one failure hits a later page.
    await device.trouble({ path: '/feed/tree_hole/list', code: 1001, message: '服务器开小差了', times: 1 });
    // This footer stands for the failed page. The tap on it has to bring the list back to loading,
    // or the footer at the end would never come.
    await scrollTo('点击加载更多');
    await text('点击加载更多').click();
    await scrollTo('没有更多了');

    await takeABreath(page);
    await device.labelled('id_button_square_list_scroll_to').click();
    await page.waitForFunction(
      () => document.querySelector('[data-testid="square-treeHole"]')?.scrollTop === 0,
    );
  });
});
