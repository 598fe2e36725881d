/*
 * Checks the panel's wording at its limits: whole hours, waits under a minute or already over, and
 * names longer than six characters.
 */
import { MINUTE } from '@/constants/time';
import { titleOf, treasureText } from './panelTexts';

test.each([
  [3, 0, 'E宇宙今日剩余宝藏3份'],
  [0, 125 * MINUTE, '宝藏被挖空了，2小时5分钟后再来吧～'],
  [0, 45 * MINUTE, '宝藏被挖空了，45分钟后再来吧～'],
  [0, 180 * MINUTE, '宝藏被挖空了，3小时后再来吧～'],
  [0, MINUTE / 2, '宝藏被挖空了，稍后再来吧～'],
  [0, -90 * MINUTE, '宝藏被挖空了，稍后再来吧～'],
])('%d treasures and %d ms until new ones read %s', (left, wait, text) => {
  expect(treasureText(left, wait)).toBe(text);
});

// The emoji takes two UTF-16 units but must count as one character.
test.each([
  ['一二三四五六', '一二三四五六', '星主'],
  ['一二三四五🌍七', '一二三四五🌍', '...星主'],
])('the name %s is titled %s%s', (name, shown, suffix) => {
  expect(titleOf(name)).toEqual({ shown, suffix });
});
