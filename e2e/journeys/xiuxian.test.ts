/*
 * Follows one player from the guide over an edited notice to a battle, which is checked by the
 * message sent to the host.
 */
import { describeJourneys } from '../app';
import { waitForEra } from '../support/activities';
import { tap } from '../support/gestures';

describeJourneys('cultivation', (test) => {
  test('a sect master closes the guide, saves a notice and watches a battle', async (device) => {
    const { start, open, page, text, labelled, sentToHost } = device;
    await start();
    await waitForEra(device);
    await open('XiuXianHome');
    await labelled('关闭').click();
    await text(/^今晚八点集合/).click();
    // Typed without choosing a field: the tap on the notice must have opened it for writing, with
    // the caret at the end.
    await page.keyboard.type('!');
    expect(await labelled('宗门公告').inputValue()).toMatch(/^今晚八点集合.*!$/s);
    await labelled('宗门公告').fill('守东城 & 攻北境 #1');
    await tap(device, '保存');
    await labelled('宗门公告').waitFor({ state: 'hidden' });
    await text('守东城 & 攻北境 #1').waitFor();
    await text('观战').click();
    await text('2').click();
    expect(JSON.stringify(await sentToHost('ACTION_OPEN_XIUXIAN'))).toContain('audience_world_id_');
  });
});
