/*
 * Walks through the pages reached from the square and checks the requests that the taps cause. The
 * helper that looks up a request takes a path and sometimes a count, and the counts build on each
 * other within a test, so an added step that sends the same request shifts the later ones.
 */
import { describeJourneys } from '../../app';
import { hotPost } from '../../support/feedSamples';
import { pullDown, tapBack } from '../../support/gestures';
import { asked } from '../../support/lists';
import { choosePictures, endCrop } from '../../support/posts';
import { takeABreath } from '../../support/waiting';

describeJourneys('the pages around the square', (test) => {
  test("a stranger's page, opened from a room: like, comment, follow or unfollow, report, share, and back to the room", async (device) => {
    const { start, page, text, labelled, push, sentToHost } = device;
    await start();
    const { poster } = await hotPost(device);
    await push('enter_square', { userId: poster.user_id });

    await labelled('点赞').click();
    await asked(device, '/feed/like/add');
    // The first tap unfolds the comments.
    await labelled('评论').click();
    // With the comments unfolded, the same word now leads to the field for writing one.
    await text('评论').click();
    await page.getByPlaceholder(`评论${poster.name}`).fill('写得真好');
    await text('发送').click();
    await text('写得真好').waitFor();

    const button = page.getByRole('button', { name: /^已?关注$/ }).last();
    // Read before the tap, as the label tells which way it will go: 关注 leads to the add path, 已关注
    // to the remove path.
    const follow = (await button.innerText()) === '关注' ? '/feed/follower/add' : '/feed/follower/remove';
    await button.click();
    // The pattern is tied only to the end of the question, so it fits the one for following and
    // the one for unfollowing.
    await text(new RegExp(`关注${poster.name}\\?$`)).waitFor();
    await text('确定').click();
    // The report below is confirmed with the same word, so this dialog has to be gone first.
    await text('确定').waitFor({ state: 'hidden' });
    await asked(device, follow);

    await labelled('更多操作').click();
    await text('举报').click();
    await text('欺诈').click();
    await text('确定').click();
    // The chosen reason travels as a number, with no text of its own.
    expect((await asked(device, '/feed/report/post/add'))?.body).toMatchObject({ report_type: 6, text: '' });
    await text('欺诈').waitFor({ state: 'hidden' });

    await takeABreath(page);
    await labelled('更多操作').click();
    await text('朋友圈').click();
    await text('分享到朋友圈').waitFor();
    await text('取消').click();

    await tapBack(device);
    await sentToHost('REENTER_ROOM');
    await text('离开房间').waitFor();
  });

  test('the own cover is replaced by a photo, which is saved on leaving', async (device) => {
    const { start, open, page, text, labelled } = device;
    await start();
    await open('Moment', { identity: 1 });
    await text('更换封面照片').click();
    // Holding the button down for 700 ms makes a long press, which offers to delete the photo
    // instead of choosing one.
    await labelled('自定义封面').click({ delay: 700 });
    await text('删除').click();
    await page.getByRole('radio', { name: '系统封面', checked: true }).waitFor();
    await labelled('自定义封面').click();
    await choosePictures(device, '从相册选择', ['square/film']);
    await endCrop(device);
    await page.getByRole('radio', { name: '自定义封面', checked: true }).waitFor();
    // Checked with a count of 0 before leaving and again after it, which ties the save to the way
    // back.
    await asked(device, '/feed/post/update_bg_img', 0);

    await tapBack(device);
    const saved = await asked(device, '/feed/post/update_bg_img');
    expect(saved?.body).toMatchObject({ use_sys: '0', feed_type: null });
    await page.locator(`img[src="${saved?.body.url}"]`).first().waitFor({ state: 'attached' });
  });

  test('a list pages on, and a pull by mouse or finger refreshes it without tapping a row', async (device) => {
    const { start, open, page, text, arriveAt } = device;
    const path = '/feed/userlist/recommends';
    await start();
    await open('MoreFollow');
    await text('推荐关注').waitFor();
    // The second request skips the ten rows of the first.
    expect((await asked(device, path, 2))?.query.skip).toBe('10');

    await pullDown(device, 80);
    // The expected count grows from 2 to 4 and then to 6, two requests for each pull.
    await asked(device, path, 4);

    const touch = await page.context().newCDPSession(page);
    // The same pull as a finger makes it, 180 pixels down in three moves.
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 180, y: 80 }] });
    for (const y of [110, 180, 260])
      await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 180, y }] });
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await asked(device, path, 6);
    // A pull taken for a tap on a row would have left this page.
    await arriveAt('MoreFollow');
  });
});
