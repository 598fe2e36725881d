/*
 * Signs a new user up by phone, from the choice of country to the finished profile, with two
 * failures on the way: a code that is not sent and a code that is wrong. Both are recovered from
 * on the same form. In the end the stored user, the uploaded picture and the whole local storage
 * are inspected, since the screen alone would not show what was kept.
 */
import { join } from 'node:path';
import { describeJourneys } from '../../app';
import { takeABreath } from '../../support/waiting';

describeJourneys('register', (test) => {
  test('somebody new signs up with a phone, a name and a picture', async ({ address, page, trouble }) => {
    await page.goto(address);
    // Screens further down can have fields with the same placeholder, so the last match in the
    // document is used; `tap` does the same with texts.
    const type = (field: string, text: string) => page.getByPlaceholder(field).last().fill(text);
    const tap = async (text: string) => {
      await takeABreath(page);
      await page.getByText(text, { exact: true }).last().click();
    };

    await page.getByRole('checkbox').click();
    await takeABreath(page);
    await page.getByLabel('Phone').click();
    await page.getByText('去注册').click();
    await page.getByText('手机号注册').waitFor();
    await tap('国家/地区');
    await takeABreath(page);
    await page.getByLabel('M', { exact: true }).click();
    // Choosing a letter has to scroll the list. The scrolling is done when the row of 马来西亚 has its
    // top less than 300 pixels from the upper edge.
    await page.waitForFunction(() =>
      [...document.querySelectorAll('[role=button]')].some(
        (row) => row.textContent?.startsWith('马来西亚') && row.getBoundingClientRect().top < 300,
      ),
    );
    await tap('新加坡');
    await page.getByText('+65').last().waitFor();

    // Fails one request for a code. The second tap must get through at once, so a failure may not
    // start the countdown.
    await trouble({ path: '/account/regCode_v2', code: 1005, message: '短信发送失败', times: 1 });
    await type('请输入手机号', '81234567');
    await tap('获取验证码');
    await page.getByText('短信发送失败').waitFor();
    await tap('获取验证码');
    // Matches 50s to 59s, which leaves the test about ten seconds to see the countdown begin.
    await page.getByText(/^5\ds$/).waitFor();

    await type('请输入验证码', '000000');
    await type('请输入密码', 'hello123');
    await type('请再次输入密码', 'hello123');
    await tap('下一步');
    await page.getByText('验证码错误，请重新输入').waitFor();
    // Just the code is entered again; the form has to have kept the phone number and both
    // passwords.
    await type('请输入验证码', '123456');
    await tap('下一步');

    await page.getByLabel('选择头像').click();
    // The wait is set up before the click that opens the chooser, as the event would be missed if
    // it came first. It is awaited afterwards.
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('从相册选择').click();
    await (await chooser).setFiles(join(__dirname, '../../../assets/img/launcher4_3.jpg'));
    await page.getByText('从相册选择').waitFor({ state: 'detached' });
    await type('请输入昵称', '小橙子');
    await tap('请选择性别');
    await page.getByText('女', { exact: true }).click();
    await tap('立即进入');
    await page.getByText('消息', { exact: true }).waitFor();

    // With nothing stored this yields an empty object, so the comparison below reports the missing
    // fields instead of failing on null.
    const user = await page.evaluate(() => JSON.parse(localStorage.getItem('userInfo') ?? '{}'));
    expect(user).toMatchObject({ name: '小橙子', sex: 2, image: expect.stringContaining('/upload/') });
    // The picture was cut to a square. (The build turns async functions into something that no page knows.)
    const size = await page.evaluate(
      (address) =>
        fetch(address)
          .then((answer) => answer.blob())
          .then((picture) => createImageBitmap(picture))
          .then((bitmap) => [bitmap.width, bitmap.height]),
      user.image,
    );
    expect(size).toEqual([600, 600]);
    // Spreading copies the stored entries into a plain object, so the search covers all keys and
    // values. The password must not be kept in readable form under any of them.
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('hello123');
  });
});
