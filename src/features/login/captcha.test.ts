import type * as Captcha from './captcha';

const BUSINESS_ID = '0'.repeat(32);

/** The app on a device of this platform and language, with a captcha service that writes down what it is asked. */
function start(platform: 'android' | 'ios', languageTag: string) {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag }] }));
  const asked: unknown[][] = [];
  const write =
    (name: string) =>
    (...args: unknown[]) =>
      void asked.push([name, ...args.filter((argument) => typeof argument !== 'function')]);
  const { standInForHost } = require('@/core/platform/host');
  standInForHost({
    CaptchaHelper: {
      showNoSenseCaptcha: write('invisible'),
      showCaptcha: (id: string, flag: string, callback: (answer: string) => void) => {
        write('dialog')(id, flag);
        callback('{"type":"validate","validate":"passed"}');
      },
    },
    NTESRNRouter: {
      configVerifyCode: write('configure'),
      showVerifyCode: write('show'),
      addListener: () => {},
      removeListeners: () => {},
    },
  });
  require('@/testing').setPlatform(platform);
  return { asked, ...(require('./captcha') as typeof Captcha) };
}

test.each([
  ['zh-Hans-CN', '0'],
  ['zh-Hant-HK', '1'],
  ['en-US', '0'],
])('Android in %s runs the invisible check or the dialog', (language, flag) => {
  const { asked, captchaBridge, validationOf } = start('android', language);
  const answers: string[] = [];
  captchaBridge.configVerifyCode('id');
  captchaBridge.showVerifyCode();
  captchaBridge.showVerifyCode('id', 1, (answer) => answers.push(validationOf(answer)));
  captchaBridge.showVerifyCode(7 as never, 1);
  expect(asked).toEqual([
    ['invisible', BUSINESS_ID, flag],
    ['dialog', 'id', flag],
    ['dialog', '7', flag],
  ]);
  expect(answers).toEqual(['passed']);
});

test('iOS is configured first and answers by an event', () => {
  const { asked, captchaBridge, validationOf } = start('ios', 'zh-Hant-TW');
  captchaBridge.configVerifyCode(undefined, 1);
  captchaBridge.showVerifyCode();
  expect(asked).toEqual([
    ['configure', { captchaid: BUSINESS_ID, mode: 1, captchaLangTypeIos: 3 }],
    ['show'],
  ]);

  const answers: string[] = [];
  const listener = captchaBridge.NTESRNRouterEmitter.addListener('verifyCodeValidateFinish', (answer) =>
    answers.push(validationOf(answer)),
  );
  const { raiseHostEvent } = require('@/core/platform/host');
  raiseHostEvent('verifyCodeValidateFinish', { result: true, validate: 'passed' });
  listener.remove();
  raiseHostEvent('verifyCodeValidateFinish', { result: true, validate: 'late' });
  expect(answers).toEqual(['passed']);
});

test.each([
  [{ result: true, validate: '' }],
  [{ result: false, validate: 'x' }],
  ['{"type":"close","validate":"x"}'],
  ['no JSON'],
  ['null'],
  [undefined],
])('%j is no passed captcha', (answer) => {
  expect(start('android', 'zh-CN').validationOf(answer)).toBe('');
});
