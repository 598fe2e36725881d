import { describeJourneys } from '../../app';

describeJourneys('language', (test) => {
  test('a reader of traditional Chinese gets it, or simplified without the dictionaries', async ({
    page,
    address,
  }) => {
    for (const [files, shown] of [
      ['none', '帳號登入'],
      ['**/cn2t-*.js', '账号登录'],
    ] as const) {
      const context = await page.context().browser()!.newContext({ locale: 'zh-TW' });
      await context.route(files, (route) => route.abort());
      const taipei = await context.newPage();
      await taipei.setViewportSize({ width: 375, height: 812 });
      await taipei.goto(address);
      await taipei.getByText(shown).waitFor();
      await context.close();
    }
  });
});
