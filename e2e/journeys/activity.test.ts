import { describeJourneys } from '../app';
import { chooseStartTime, fillActivityForm } from '../support/activities';
import { dragBy } from '../support/gestures';
import { choosePictures } from '../support/posts';

describeJourneys('activities', (test) => {
  test('somebody makes a poster on an own picture and finds the activity under review', async (device) => {
    const { start, open, page, text, labelled, arriveAt } = device;
    await start();
    await open('PushActivity');
    await fillActivityForm(device, '月光歌会');
    await labelled('添加时间').click();
    await chooseStartTime(device);
    await labelled('招募信息').click();
    await text('主持人').click();
    await page.getByPlaceholder(/^请填写招募简介/).fill('找一位主持人');
    await labelled('添加图片').click();
    await choosePictures(device, '从相册选择', ['xiuxian/female']);
    await labelled('我的图片').waitFor();
    await text('编辑/预览').click();

    const theme = page.getByTestId('box-theme');
    await theme.hover();
    const before = (await theme.boundingBox())!;
    await dragBy(device, theme, -40, -10);
    await dragBy(device, theme.getByTestId('resize'), 60, 20);
    const { x, y, width, height } = before;
    expect(await theme.boundingBox()).toEqual({
      x: x - 40,
      y: y - 10,
      width: width + 60,
      height: height + 20,
    });

    await theme.click();
    await labelled('#FFD84D').click();
    const field = page.getByTestId('poster-text');
    await field.fill('月\n光\n歌\n会\n。');
    const letters = (await theme.getByText('月').boundingBox())!;
    expect((await theme.boundingBox())!.height).toBeGreaterThan(letters.height);
    await field.fill('月光歌会第二季');
    await page.getByTestId('modal-mask').click({ position: { x: 5, y: 5 } });
    const sent = page.waitForRequest((request) => request.url().includes('/notify/from_user/release'));
    await text('确认').click();
    expect((await sent).postDataJSON()).toMatchObject({
      theme: ' 月光歌会第二季',
      is_model: false,
      origin_url: expect.stringContaining('/upload/'),
      customize_url: expect.stringContaining('/upload/'),
      recruit_info: { type: ['host'], introduction: '找一位主持人' },
    });

    await arriveAt('BottomTabScreen');
    await open('MyActivity');
    await text('我的创建').click();
    const card = page.getByTestId('short-activity').filter({ hasText: '月光歌会第二季' });
    await card.getByText('审核中').waitFor();

    // A tap beside the menu closes it, also one on the picture.
    await card.getByLabel('更多').click();
    await text('编辑').waitFor();
    await card.click({ position: { x: 60, y: 90 } });
    await text('编辑').waitFor({ state: 'hidden' });
  });
});
