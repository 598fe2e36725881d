/*
 * Checks the displayed text for several device languages, from the locale tag through the region
 * to the converted text. It also checks that the dictionaries are loaded only when needed, and
 * that the piecewise reading agrees with the library's own converter.
 */
import { Converter } from 'opencc-js/cn2t';

const WEEK = '星期日_星期一_星期二_星期三_星期四_星期五_星期六';

/**
 * The region, the converter and the cache of seen texts live in module variables. Each language
 * therefore needs a fresh module registry, with the locale mocked before `require` reads it.
 */
function translationFor(languageTag: string): typeof import('./tranlation').tranlationText {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag }] }));
  return require('./tranlation').tranlationText;
}

test.each([
  ['zh-Hans-CN', '网络异常，请重新登录', '网络异常，请重新登录'],
  ['en-US', '3小时前', '3小时前'],
  ['zh-Hant-TW', '网络异常，请重新登录', '網路異常，請重新登入'],
  ['zh-Hant-TW', '最多只能添加10个，3天后到期', '最多只能添加10個，3天後到期'],
  ['zh-Hant-TW', '最多只有一个赞，点赞成功，赞助商', '最多只有一個讚，點讚成功，贊助商'],
  ['zh-Hant-TW', '3小时前', '3小時前'],
  ['zh-Hant-HK', '这里的网络', '這裏的網絡'],
  ['zh-Hant-HK', WEEK, WEEK],
])('%s: %s', (tag, source, shown) => {
  const translate = translationFor(tag);
  expect(translate(source)).toBe(shown);
  // The second call is answered from the cache where the text was converted, and has to give the
  // same result.
  expect(translate(source)).toBe(shown);
});

test('nothing to show is an empty text', () => {
  const translate = translationFor('zh-Hant-TW');
  expect([translate(''), translate(undefined), translate(null)]).toEqual(['', '', '']);
});

test('only readers of traditional Chinese load the dictionaries', () => {
  const loaded = jest.fn(() => jest.requireActual('opencc-js/cn2t'));
  // The mock has to be registered before `translationFor` requires the modules. It stays in force
  // through `resetModules`, so one counter covers both languages.
  jest.doMock('opencc-js/cn2t', loaded);
  translationFor('zh-Hans-CN')('消息');
  expect(loaded).not.toHaveBeenCalled();
  translationFor('zh-Hant-TW')('消息');
  expect(loaded).toHaveBeenCalledTimes(1);
  jest.dontMock('opencc-js/cn2t');
});

test('reading the dictionaries in pieces gives what the whole library gives', () => {
  // No words here that the app names its own way.
  const texts = [
    '一出戏干杯，头发很干净，发展；后来的皇后在面前吃面条',
    '血染钟楼 6-10人局 👻𠮷 里程在这里，台风、松树和放松',
    '您的好友已经准备好了，批准范围之内只有一只猫；复杂的回复重复了',
  ];
  const whole = Converter({ from: 'cn', to: 'tw' });
  // `map` also passes an index and the array, which `tranlationText` ignores.
  expect(texts.map(translationFor('zh-TW'))).toEqual(texts.map((text) => whole(text)));
});
