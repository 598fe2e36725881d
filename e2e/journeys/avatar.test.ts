import { decorations, paletteLink } from '../../dev/host/decorations';
import { describeJourneys } from '../app';
import { choosePictures } from '../support/posts';
import { patience, takeABreath } from '../support/waiting';

describeJourneys('avatars', (test) => {
  test('somebody orders avatars until they cost diamonds, and wears one that finished by itself', async (device) => {
    const { start, open, page, text, labelled, arriveAt, requests } = device;
    const unfinished = page.getByText('生成中', { exact: true }).filter({ visible: true });
    await start();
    await open('AiAvatorHome');
    for (const free of [2, 1, 0]) {
      await text(`免费使用次数：${free}次`).waitFor();
      await labelled('查看图片').waitFor();
      await takeABreath(page);
      await text('生成百变头像').click();
      if (free === 2) await choosePictures(device, '更换照片', ['ic_default_user']);
      await text('油画').click();
      await text('生成图像').click();
      if (free === 0) {
        await text('是否花费50钻生成图片？').waitFor();
        await text('确定').click();
      }
      await arriveAt('AiAvatorHome');
      await unfinished.first().waitFor();
    }
    await text('16').waitFor();
    await unfinished.first().waitFor({ state: 'hidden', timeout: 2 * patience() });

    await labelled('查看图片').click();
    await text('设置为头像').click();
    await text('修改成功').waitFor();
    expect(await requests('/account/changeProfile')).toHaveLength(1);
  });

  test('the host opens the palette, and gets the new colour back', async (device) => {
    const { start, page, text, labelled, push, address } = device;
    await start();
    await push('app_goto', paletteLink(address, decorations['frame with text']));
    await labelled('红').click({ position: { x: 184, y: 18 } });
    await text('80').waitFor();
    await text('文字颜色').click();
    await labelled('文字颜色2').click();
    await text('保存').click();
    await text('保存并替换').click();
    await page.getByTestId('loc_1').getByText('今晚赢').waitFor();
    await page.evaluate(() => window.standInApp.back());
    const handedBack = await page.waitForFunction(() =>
      window.standInHost.log.find(({ data }) => JSON.stringify(data)?.includes('refreshColors')),
    );
    const color_info = { data: { loc_1: { r: 80 } }, text_data: { loc_1: { style_id: 'style0' } } };
    expect(await handedBack.jsonValue()).toMatchObject({
      data: {
        params: { operate: 'closeRN', sendAction: { params: { card_count: 7, item: { color_info } } } },
      },
    });
  });
});
