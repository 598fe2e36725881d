import { describeJourneys } from '../../app';
import { takeABreath } from '../../support/waiting';

describeJourneys('fields', (test) => {
  test('a field that opens with the focus keeps it, also over a page with tabs and after a double tap', async ({
    page,
    text,
    start,
    open,
  }) => {
    await start();
    await open('GroupList');
    await open('SearchSubject');
    const field = page.getByPlaceholder('搜索话题');
    await field.waitFor();
    await takeABreath(page);
    await page.keyboard.type('12');
    expect(await field.inputValue()).toBe('12');

    await open('Remind');
    await text('搜索@好友昵称或备注').dblclick();
    await takeABreath(page);
    await page.keyboard.type('34');
    expect(await page.getByPlaceholder('搜索@好友昵称或备注').inputValue()).toBe('34');
  });

  test('a field keeps the focus when it is tapped, though a tap beside it takes it', async (device) => {
    const { page, start, text } = device;
    await start();
    await text('搜索').click();
    const field = page.getByTestId('search-number');
    await takeABreath(page);
    await field.click();
    await page.keyboard.type('3');
    await device.labelled('清空').click();
    await page.keyboard.type('12');
    await text('提示：查找到结果后，会直接跳转至该页面').click();
    await page.keyboard.type('34');
    expect(await field.inputValue()).toBe('12');
  });

  test('the last character of a full name can be spelled, and what is pasted too much goes', async (device) => {
    const { page, start, open } = device;
    await start();
    await open('EditUserInfo');
    const field = page.getByPlaceholder('请输入昵称');
    const [almost, full] = ['花'.repeat(19), `${'花'.repeat(19)}中`];
    await field.fill(almost);
    await field.press('End');

    const keyboard = await page.context().newCDPSession(page);
    const spell = (text: string) =>
      keyboard.send('Input.imeSetComposition', {
        text,
        selectionStart: text.length,
        selectionEnd: text.length,
      });
    for (const spelled of ['z', 'zh', 'zho', 'zhon', 'zhong']) {
      await spell(spelled);
      expect(await field.inputValue()).toBe(almost + spelled);
    }
    await keyboard.send('Input.insertText', { text: '中' });
    expect(await field.inputValue()).toBe(full);

    await spell('');
    await field.press('x');
    expect(await field.inputValue()).toBe(full);
    await field.press('ControlOrMeta+a');
    await keyboard.send('Input.insertText', { text: `${'长'.repeat(19)}👨‍👩‍👧` });
    await page.waitForFunction(
      (input) => (input as HTMLInputElement).value === '长'.repeat(19),
      await field.elementHandle(),
    );
  });
});
