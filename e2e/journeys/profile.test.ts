import { describeJourneys } from '../app';
import type { Device } from '../support/device';
import { tap, tapHeaderButton } from '../support/gestures';
import { followLink } from '../support/host';
import { choosePictures, endCrop } from '../support/posts';
import { people, scrollTo } from '../support/profiles';
import { sendPhoneLogin } from '../support/signIn';
import { takeABreath } from '../support/waiting';

const scrollProfile = ({ page }: Device, top: number) =>
  page
    .getByTestId('profile-scroll')
    .last()
    .evaluate((view, y) => {
      view.scrollTop = y;
    }, top);

const countOver = async ({ text }: Device, caption: string) =>
  Number.parseInt(await text(caption).locator('..').innerText(), 10);

describeJourneys('profiles', (test) => {
  test('from the Me tab a user changes the cover, then name, sex, signature, birthday and avatar', async (device) => {
    const { start, tab, page, text, labelled, arriveAt, requests } = device;
    await start();
    await tab('Me');
    await text('ID:100001').click();
    await arriveAt('PersonalInfo');

    await labelled('更换封面').click();
    const coverSaved = page.waitForResponse(/change_bg_img/);
    await choosePictures(device, '从相册选择', ['profile/clocktower']);
    await endCrop(device);
    expect((await (await coverSaved).json()).code).toBe(1000);
    const titleBar = page.getByTestId('profile-title-bar');
    expect(await titleBar.evaluate((bar) => getComputedStyle(bar).opacity)).toBe('0');
    await scrollProfile(device, 400);
    await titleBar.and(page.locator('[style*="opacity: 1"]')).waitFor();

    await tapHeaderButton(device);
    await page.getByPlaceholder('请输入昵称').fill('小鹿改名了');
    const signature = page.getByPlaceholder(/个性签名/);
    const heightWith = async (typed: string) => {
      await signature.fill(typed);
      return (await signature.boundingBox())?.height;
    };
    // Lines of 20 points.
    expect(await heightWith('长'.repeat(200))).toBeGreaterThan(200);
    expect(await heightWith('今晚\n不见不散')).toBe(20);
    await tap(device, '性别');
    await text('男').click();
    await tap(device, '出生日期');
    await text('继续').click();
    await text('确定').click();
    await text('生日设置成功').waitFor();
    await tap(device, '头像');
    await text('最近修改的头像').click();
    await labelled('头像3').click();
    await page.getByTestId('id_button_pageheader_back').last().click();
    await arriveAt('EditUserInfo');
    await tapHeaderButton(device);

    await arriveAt('PersonalInfo');
    await text('今晚不见不散').waitFor();
    const saved = (await requests()).find(({ path }) => path === '/account/changeProfile');
    expect(saved?.body).toMatchObject({ name: '小鹿改名了', gender: 1, objectId: expect.any(String) });
    await page.getByTestId('id_button_pageheader_back').first().click();
    await arriveAt('BottomTabScreen');
    await text('小鹿改名了').waitFor();
  });

  test("a finger's tap on the photo wall acts once", async (device) => {
    const { start, open, page, text, labelled } = device;
    await start();
    await open('EditUserInfo');
    await text('照片墙').click();
    await labelled('添加照片').click();
    await choosePictures(device, '从相册选择', ['profile/clocktower']);
    await page.getByTestId('upload-mask').waitFor({ state: 'detached' });
    await takeABreath(page);

    await labelled('查看照片').tap();
    await takeABreath(page);
    expect(await page.getByRole('dialog').count()).toBe(1);
    await page.keyboard.press('Escape');
    await takeABreath(page);
    await labelled('删除照片').tap({ position: { x: 8, y: 20 } });
    await takeABreath(page);
    expect(await page.getByLabel('查看照片').count()).toBe(0);
    expect(await text('从相册选择').count()).toBe(0);
    await labelled('添加照片').tap();
    await text('从相册选择').waitFor();
  });

  test('the photo wall is filled, thinned, sorted and saved', async (device) => {
    const { start, open, page, text, labelled, arriveAt, requests } = device;
    await start();
    await open('EditUserInfo');
    await text('照片墙').click();
    await labelled('添加照片').click();
    await choosePictures(device, '从相册选择', [
      'profile/clocktower',
      'profile/solo_sing',
      'profile/hig_rocket',
    ]);
    const photos = page.getByLabel('查看照片');
    await photos.nth(2).waitFor();
    await page.getByTestId('upload-mask').first().waitFor({ state: 'detached' });
    await page.getByLabel('删除照片').first().click();
    await photos.nth(2).waitFor({ state: 'detached' });

    const dragged = await photos.first().locator('img').last().getAttribute('src');
    await photos.first().hover();
    await page.mouse.down();
    await labelled('添加照片').waitFor({ state: 'hidden' });
    const target = (await photos.last().boundingBox())!;
    await page.mouse.move(target.x + target.width * 0.8, target.y + target.height / 2, { steps: 20 });
    await takeABreath(page);
    await page.mouse.up();
    await labelled('添加照片').waitFor();

    await takeABreath(page);
    await page.locator(`[aria-label="查看照片"]:has(img[src="${dragged}"])`).click();
    await text('2 / 2').waitFor();
    await page.keyboard.press('Escape');
    await tapHeaderButton(device);
    await arriveAt('EditUserInfo');
    const saved = (await requests()).find(({ path }) => path === '/account/updatePhotos');
    expect(saved?.body.photos).toHaveLength(2);
    await open('PersonalInfo', { userId: people.self });
    await labelled('照片2').waitFor();
  });

  test('a visitor likes, follows, asks and gives; a request is accepted', async (device) => {
    const { start, open, page, text, labelled, sentToHost } = device;
    await start();
    await open('PersonalInfo', { userId: people.stranger });
    await labelled('宠物').waitFor();
    const [likes, fans] = [await countOver(device, '点赞'), await countOver(device, '粉丝')];

    await labelled('点赞').click();
    await text(String(likes + 1)).waitFor();
    await tap(device, '关注');
    await text(String(fans + 1)).waitFor();
    await tap(device, '取消关注');
    await text('确定').click();
    await text(String(fans)).waitFor();
    await tap(device, '加好友');
    await text('好友申请已发送').waitFor();
    await tap(device, '送礼物');
    await text('赠送').click();
    await page.getByTestId('sent-gift').waitFor();

    await open('PersonalInfo', { userId: people.asksToBeFriends });
    await tap(device, '通过好友申请');
    await text('成为好友').click();
    await tap(device, '发私信');
    expect(await sentToHost('ACTION_START_CHAT')).toMatchObject({ params: { id: people.asksToBeFriends } });
  });

  test("a friend's gifts grow at the end of the page; the friend is renamed, pinned, reported and dropped", async (device) => {
    const { start, open, page, text, arriveAt } = device;
    await start();
    await open('PersonalInfo', { userId: people.friend });
    const gifts = page.getByTestId('received-gift');
    await gifts.nth(19).waitFor();
    expect(await gifts.count()).toBe(20);
    await scrollProfile(device, 100_000);
    await gifts.nth(20).waitFor();
    await scrollTo(device, '星座');
    await text('星座').click();
    await text('白羊座').waitFor();

    const choose = async (option: string) => {
      await tapHeaderButton(device);
      await text(option).click();
    };
    await choose('修改备注');
    await page.getByPlaceholder('输入该好友的备注名称').fill('老灯');
    await text('确认备注').click();
    await text('老灯').waitFor();
    await choose('置顶');
    await text('置顶成功').waitFor();
    await choose('举报');
    await text('确定').click();
    await text(/我们已经收到您到举报/).waitFor();
    await choose('解除好友关系');
    await text('删除').click();
    await arriveAt('BottomTabScreen');
  });

  test('links open a banned user under the notice, and another with their honours', async (device) => {
    const { start, text } = device;
    await start();
    await followLink(device, 'PersonalInfo', `userId=${people.banned}`);
    await text('此人因嚴重違反社區規則，賬號已經被封禁。').waitFor();
    await takeABreath(device.page);
    await followLink(device, 'PersonalInfo', `userId=${people.stranger}&with_mg_ranks=1`);
    await text('荣誉奖励').waitFor();
    await text(/全区第\d+名/).waitFor();
  });

  test('a tourist who signs in on the profile of a friend finds a friend there', async (device) => {
    const { start, open, text, page, arriveAt } = device;
    await start({ account: 'tourist' });
    await open('PersonalInfo', { userId: people.friend });
    await text('加好友').click();
    await arriveAt('SplashLogin');
    await sendPhoneLogin(page, '912000001');
    await arriveAt('PersonalInfo');
    await text('加好友').waitFor({ state: 'hidden' });
    await text('发私信').waitFor();
  });
});
