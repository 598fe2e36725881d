import {
  checkPassWord,
  colorRgba,
  filePathFormat,
  getDomainName,
  getParamValue,
  parseQueryString,
  regroupFilePath,
} from './commonUtils';

test.each([
  ['abc123', true],
  ['a123456789012345', true],
  ['abcdef', false],
  ['123456', false],
  ['abc12', false],
  ['a1234567890123456', false],
  ['abc12!', false],
  ['abc123é', false],
  ['abc123\n', false],
  ['', false],
  [undefined, false],
])('password %p: %p', (password, fits) => {
  expect(checkPassWord(password)).toBe(fits);
});

test.each([
  ['https://a.b/c?x=1&name=%25E4%25BD%25A0', '你'],
  ['https://a.b/c?name=%E4%BD%A0', '你'],
  ['https://a.b/c?name=100%', '100%'],
  ['https://a.b/c?name=100%25', '100%'],
  ['https://a.b/c?rename=1', null],
  ['https://a.b/c?name=', null],
  [undefined, null],
])('the name in %s is %p', (address, value) => {
  expect(getParamValue(address, 'name')).toBe(value);
});

test('addresses', () => {
  expect(parseQueryString('zoz://go?a=b=c&d&e=%20&e=2')).toEqual({ a: 'b', d: undefined, e: '2' });
  expect(parseQueryString('a=1')).toEqual({ a: '1' });
  expect(parseQueryString(undefined)).toEqual({});
  expect(getDomainName('https://a.example:80/b/c')).toBe('a.example:80');
  expect([getDomainName(''), getDomainName('a/b')]).toEqual(['', '']);
});

test('paths of files', () => {
  const paths: string[] = [];
  const keep = (path: string) => paths.push(path);
  filePathFormat('file://', 'file:///a', keep);
  filePathFormat('file://', '/a', keep);
  filePathFormat('', 'file:///a', keep);
  regroupFilePath('/a', keep);
  regroupFilePath('file:/a', keep);
  regroupFilePath('', keep);
  expect(paths).toEqual(['/a', '/a', 'file:///a', 'file:///a', 'file:/a', '']);
});

test.each([
  ['#FFF', 0.5, 'rgba(255,255,255,0.5)'],
  ['#5b6dfa', undefined, 'rgba(91,109,250,1)'],
  ['Red', 0.5, 'red'],
  ['#ffff', 0.5, '#ffff'],
])('%s with opacity %p is %s', (color, opacity, result) => {
  expect(colorRgba(color, opacity)).toBe(result);
});
