import { settings } from '@/constants/settings';
import {
  formatSquareCount,
  formatXiuXianCount,
  getTodayBeijing21Time,
  normalizeFileURI,
  numberConvertToUppercase,
  replaceWrap,
  squareImageOneCellWH,
  stringJudgeFold,
  transferShareString,
  updateImageWithLimit,
  zoomImage,
} from './formatUtils';

test('pictures on own hosts get a scaled copy, others stay', () => {
  const own = `https://${settings.imageHostWords[0]}/a.png`;
  const scaled = `${own}?imageMogr2%2Fformat%2Fjpg%2Fthumbnail%2F180x180%7Cimageslim`;
  expect(updateImageWithLimit(own, 180, 180)).toBe(scaled);
  expect(updateImageWithLimit(`${own}?imageslim`, 180, 180)).toBe(scaled);
  expect(updateImageWithLimit(own, 20, 10, false)).toBe(
    `${own}?imageView2%2F0%2Fw%2F20%2Fh%2F10%2Fq%2F90%7Cimageslim`,
  );
  expect(updateImageWithLimit(own)).toBe(`${own}?imageMogr2/format/jpg`);
  expect(updateImageWithLimit(own, null, null, false)).toBe(`${own}?imageslim`);
  expect(updateImageWithLimit('https://other.example/a.png', 180, 180)).toBe('https://other.example/a.png');
  expect(updateImageWithLimit('', 180, 180)).toBe('');
  expect(updateImageWithLimit(JSON.parse('5'), 180, 180)).toBe('');
});

test.each([
  ['', ''],
  [undefined, ''],
  ['none', ''],
  [0, '0'],
  [999, '999'],
  ['1000', '1k'],
  [1234, '1.23k'],
  [9999, '10k'],
  [12_345, '12.3k'],
  [99_999, '100k'],
  [999_999, '1000k'],
  [1_500_000, '1.5m'],
  [100_000_000, '100m'],
])('the feed counts %p as "%s"', (count, text) => {
  expect(formatSquareCount(count)).toBe(text);
});

test('the cultivation game counts in Chinese units', () => {
  expect(['', 9999, 12_345, 100_000_000].map(formatXiuXianCount)).toEqual(['', '9999', '1.23万', '1亿']);
  expect([0, 10, 11, 20, 21, 99, 100, -1].map(numberConvertToUppercase)).toEqual([
    '零',
    '十',
    '十一',
    '二十',
    '二十一',
    '九十九',
    undefined,
    undefined,
  ]);
});

test('texts of posts and shares', () => {
  expect(replaceWrap('a\nb\n')).toBe('a b ');
  expect(replaceWrap(undefined)).toBe('');
  expect(transferShareString('a\r\nb\nc↵d')).toBe('a b c d');
  expect(transferShareString(5)).toBe(5);
  expect([400, 401].map((length) => stringJudgeFold('字'.repeat(length)))).toEqual([false, true]);
  expect(stringJudgeFold('一\n二\n三', 2)).toBe(true);
});

test('pictures keep their shape within limits', () => {
  expect(squareImageOneCellWH(300, 200, 10)).toEqual({ width: 300, height: 60 });
  expect(squareImageOneCellWH(300, 200, 0.1)).toEqual({ width: 80, height: 200 });
  const wide = { width: 2160, height: 1000, name: 'wide' };
  expect(zoomImage(wide)).toBe(wide);
  expect(wide).toEqual({ width: 1080, height: 500, name: 'wide' });
  expect(zoomImage({ width: 1000, height: 3840 })).toEqual({ width: 500, height: 1920 });
  expect(zoomImage({ width: 100, height: 200 })).toEqual({ width: 100, height: 200 });
  expect(zoomImage({ width: 0, height: 5000 })).toEqual({ width: 0, height: 5000 });
});

test.each([
  ['/data/a.png', 'file:///data/a.png'],
  ['file:/data/a.png', 'file:///data/a.png'],
  ['file:///data/a.png', 'file:///data/a.png'],
  ['', ''],
])('%s is the file %s', (path, address) => {
  expect(normalizeFileURI(path)).toBe(address);
});

test('21:00 in UTC+8 belongs to the day there', () => {
  const nine = Date.parse('2024-05-06T21:00:00+08:00');
  for (const time of ['00:00:00', '20:59:59', '23:59:59']) {
    expect(getTodayBeijing21Time(Date.parse(`2024-05-06T${time}+08:00`))).toBe(nine);
  }
});
