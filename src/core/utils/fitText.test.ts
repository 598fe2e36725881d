import { fitText } from './fitText';

const family = '👨‍👩‍👧';

test.each([
  ['what fits stays', '', '你好', 2, '你好'],
  ['the end of a pasted text goes', '', '1234567', 5, '12345'],
  ['of what is put in between, not the old end', '你们好', '你和他们好', 4, '你和们好'],
  ['nothing is added to a full text', 'abc', 'axbc', 3, 'abc'],
  ['a replaced part makes room', 'abcd', 'aXYZd', 4, 'aXYd'],
  ['an emoji is whole', 'ab', 'ab😀', 3, 'ab'],
  ['two that begin alike', '😀', '😀😁', 3, '😀'],
  ['a joined emoji is whole', 'a', `a${family}b`, 8, 'a'],
  ['and is taken where it fits', 'a', `a${family}b`, 9, `a${family}`],
  ['a flag is whole', '🇹🇼', '🇹🇼🇯🇵', 6, '🇹🇼'],
  ['a skin tone stays with its hand', '', 'a👍🏽', 3, 'a'],
  ['a text that began too long may shrink', 'abcdef', 'abcde', 3, 'abcde'],
  ['but not grow', 'abcdef', 'abcdefg', 3, 'abcdef'],
])('%s', (_rule, before, changed, maxLength, expected) => {
  expect(fitText(before, changed, maxLength)).toBe(expected);
});
