/*
 * Covers a post from three sides: reading and commenting, publishing and editing, and playing its
 * song. Slow or failing uploads are set up just before the step that meets them, and the request
 * log then shows what was sent and how often. Waits for a response are created before the action
 * that causes it, as the response may arrive before the next line runs.
 */
import type { Page } from 'playwright-core';
import { describeJourneys } from '../../app';
import { dragBy } from '../../support/gestures';
import { choosePictures, posts, tabOfPost } from '../../support/posts';
import { restingBox, takeABreath } from '../../support/waiting';

/**
 * The pattern for the placeholder tells a comment's field from a reply's, so a field opened for
 * the wrong purpose is not filled.
 */
async function writeInHost(page: Page, placeholder: RegExp, words: string): Promise<void> {
  await page.getByPlaceholder(placeholder).fill(words);
  await page.getByRole('button', { name: '发送', exact: true }).click();
}

describeJourneys('posts', (test) => {
  test('a reader comments, replies, likes both and pages the comments', async (device) => {
    const { start, open, page, text, labelled, requests } = device;
    await start();
    await open('MomentDetail', { postId: posts.withPictures });
    // Keeps just the digits of the tab's label, so "评论 12" gives 12 and a label without digits
    // gives 0.
    const commentCount = async () => Number((await tabOfPost(device, '评论').innerText()).replace(/\D/g, ''));
    // Once a comment is there, the count can be read as the starting value.
    await labelled('回复评论').waitFor();
    const before = await commentCount();

    await page.getByRole('button', { name: '评论', exact: true }).click();
    await writeInHost(page, /^评论/, '拍得真好');
    await text('拍得真好').waitFor();
    expect(await commentCount()).toBe(before + 1);

    await labelled('回复评论').click();
    await writeInHost(page, /^回复/, '我也觉得');
    await text('我也觉得').waitFor();

    await labelled('点赞评论').click();
    await labelled('取消点赞评论').waitFor();
    const liked = page.waitForResponse(/\/feed\/like\/add/);
    await page.getByRole('button', { name: '赞', exact: true }).click();
    await liked;

    const nextPage = page.waitForResponse(/comment\/list\/post.*skip=10/);
    // The wheel scrolls what lies under the pointer, so the pointer has to be over the page first.
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 5000);
    await nextPage;
    // Two likes were given, but the one for the comment does not count under this path.
    expect(await requests('/feed/like/add')).toHaveLength(1);
  });

  test('a post with pictures and a topic is published during its uploads, and edited', async (device) => {
    const { start, open, arriveAt, page, text, labelled, trouble, requests } = device;
    await start();
    await open('PushMoment');
    await text('【提示】').click();
    // The closing # starts the search for a topic and is gone from the text that is sent.
    await page.getByPlaceholder('这一刻的想法...').fill('周末去看海#');
    await page.getByPlaceholder('添加话题可以获得更多动态').fill('旅行');
    await text('更多话题').waitFor();
    await text('#旅行的意义').click();
    await text('谁可以看').click();
    await text('好友').click();

    // Only one upload fails, and its picture must not turn up in the post.
    await trouble({ path: '/__dev/upload', status: 503, times: 1 });
    await labelled('添加图片').click();
    await choosePictures(device, '从相册选择', ['profile/solo_sing']);
    await text('图片上传失败一张，请重新选择').waitFor();

    // Three seconds keep the uploads running while the post is being published.
    await trouble({ path: '/__dev/upload', delay: 3000 });
    await takeABreath(page);
    await labelled('添加图片').click();
    await choosePictures(device, '从相册选择', ['profile/solo_sing', 'profile/hig_rocket']);
    await labelled('删除图片').waitFor();
    await text('发布').click();
    await labelled('正在上传...').waitFor();
    // The post waits for its pictures: nothing has been sent while they upload.
    expect(await requests('/feed/post/add')).toEqual([]);
    await arriveAt('BottomTabScreen');
    const uploaded = expect.stringContaining('/upload/');
    // An array has to match in length too, so this also proves a single post with exactly two
    // pictures.
    expect((await requests('/feed/post/add')).map(({ body }) => body)).toMatchObject([
      {
        text: '周末去看海',
        showed_to: 3,
        subjects: [{ name: '旅行的意义' }],
        pictures: [{ url: uploaded, aspect_ratio: '1.00' }, { url: uploaded }],
      },
    ]);

    await open('MomentDetail', { postId: posts.own });
    await labelled('更多操作').click();
    await text('编辑').click();
    await page.getByPlaceholder('这一刻的想法...').fill('改好了');
    await text('发布').click();
    await arriveAt('MomentDetail');
    await page.getByTestId('post').getByText('改好了').waitFor();
  });

  test('a song plays on the disc until the disc is dropped on the red bar', async (device) => {
    const { start, open, page, labelled, arriveAt } = device;
    await start();
    await open('MomentDetail', { postId: posts.song });
    await labelled('播放').click();
    await labelled('音乐播放器').click();
    await labelled('暂停播放').waitFor();
    // A click hits the middle of the bar, after which the clock reads 00:30 to 00:39.
    await labelled('播放进度').click();
    await page
      .getByText(/^00:3\d$/)
      .first()
      .waitFor();
    await labelled('收藏歌曲').click();
    await labelled('取消收藏歌曲').waitFor();
    await labelled('查看动态').click();
    expect(await arriveAt('MomentDetail')).toHaveProperty('item');

    await labelled('音乐播放器').click();
    await takeABreath(page);
    const disc = await restingBox(labelled('音乐播放器'));
    // Moves the centre of the disc to a height of 790: from y 500 with a height of 60, that is 790
    // - 530 = 260 down.
    await dragBy(device, labelled('音乐播放器'), 0, 790 - (disc.y + disc.height / 2));
    await page.getByLabel('音乐播放器').waitFor({ state: 'detached' });
    // The post offers to play again, so dropping the disc also ended the song.
    await labelled('播放').waitFor();
  });
});
